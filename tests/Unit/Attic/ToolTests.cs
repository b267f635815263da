/*
 * Checks tools that need no world: easing curves, line and plane geometry, zip archives, packed
 * text and purchases read from JSON. Expected values are worked out by hand from the formulas or
 * the input. Archives and texts are packed and unpacked again, so both directions have to agree,
 * and the folder test works in a temporary directory that it deletes at its end.
 */
using System.IO.Compression;
using System.Numerics;
using com.pexlo.android.storebilling;
using QV.Util;
using Xunit;

namespace Unit;

public sealed class ToolTests
{
    /// <summary>
    /// Curves take the change, the time, the duration and the start, so calls are (8, time, 4, 10).
    /// QuadIn after one second has gone (1/4)^2 = 1/16 of the 8, which makes 10.5; after three it
    /// is 9/16, which makes 14.5.
    /// </summary>
    public static TheoryData<string, Ease.Curve, float, float, float> Curves => new()
    {
        { "Linear", Ease.Linear, 12, 14, 16 }, { "Swing", Ease.Swing, 13.5f, 16, 17.5f },
        { "QuadIn", Ease.QuadIn, 10.5f, 12, 14.5f }, { "QuadInOut", Ease.QuadInOut, 11, 14, 17 }, { "QuadOutIn", Ease.QuadOutIn, 13, 14, 15 },
        { "SineOut", Ease.SineOut, 13.0615f, 15.6569f, 17.3910f }, { "SineInOut", Ease.SineInOut, 11.1716f, 14, 16.8284f },
        { "CubicOutIn", Ease.CubicOutIn, 13.5f, 14, 14.5f }, { "QuartOut", Ease.QuartOut, 15.46875f, 17.5f, 17.96875f },
        { "QuintInOut", Ease.QuintInOut, 10.125f, 14, 17.875f }, { "ExpoIn", Ease.ExpoIn, 10.0442f, 10.25f, 11.4142f },
        { "ExpoOutIn", Ease.ExpoOutIn, 13.875f, 14.0039f, 14.125f }, { "CircInOut", Ease.CircInOut, 10.5359f, 14, 17.4641f },
        { "CircOutIn", Ease.CircOutIn, 13.4641f, 14, 14.5359f },
    };

    /// <summary>From 10 to 18 in 4 seconds, after each of the first three.</summary>
    [Theory]
    [MemberData(nameof(Curves))]
    public void ACurveLeadsFromItsStartToItsEnd(string name, Ease.Curve curve, float first, float second, float third)
    {
        foreach (var (time, value) in new[] { (1, first), (2, second), (3, third) }) Assert.Equal(value, curve(8, time, 4, 10), 3f / 1000);
        // At time 0 ExpoIn is already at 2^-10 of the way, 10.008 instead of 10, so the exact ends
        // below would fail.
        if (name.StartsWith("Expo")) return;            // never quite
        // Time before the start or after the end is held to the ends, and a duration of 0 is at
        // its end at once instead of dividing by zero.
        Assert.Equal((10, 18, 18), (curve(8, -1, 4, 10), curve(8, 9, 4, 10), curve(8, 0, 0, 10)));
    }

    [Fact]
    public void LinesBowsAndPlanes()
    {
        // The line falls from y = 5 to the plane at y = 2, so 1.5 times its direction. One that
        // runs along the plane gives false.
        Assert.True(Math3d.LinePlaneIntersection(out var at, new(1, 5, 0), new(0, -2, 0), Vector3.UnitY, new(9, 2, 9)));
        Assert.Equal(new(1, 2, 0), at);
        Assert.False(Math3d.LinePlaneIntersection(out _, default, Vector3.UnitX, Vector3.UnitY, default));
        // (0, 3, 4) has length 5 and is doubled. A vector this short counts as having no direction
        // and gives zero, not a length of 10.
        Assert.Equal((new Vector3(0, 6, 8), default), (Math3d.SetVectorLength(new(0, 3, 4), 10), Math3d.SetVectorLength(new(.000001f, 0, 0), 10)));
        // Halfway the three points weigh 1/4, 1/2 and 1/4: x = .5 + .5 and y = 1.
        Assert.Equal(new(1, 1, 0), new Bezier(default, new(1, 2, 0), new(2, 0, 0)).GetPointAtTime(.5f));
    }

    [Fact]
    public void AFolderIsPackedUnderItsNameAndUnpackedAgain()
    {
        string root = Directory.CreateTempSubdirectory().FullName, folder = Path.Combine(root, "Config"), archive = Path.Combine(folder, "all.zip");
        // Only the first and third belong in the archive. The .meta and .DS_Store files are left
        // out, old and tmp by the filter in the call, and all.zip because it is the archive being
        // written.
        foreach (string name in new[] { "a.bin", "a.bin.meta", "in/b", "in/.DS_Store", "old/c", "tmp/d", "all.zip" })
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, name))!);
            File.WriteAllText(Path.Combine(folder, name), name);
        }
        ZipClass.ZipDirectory(folder + "/", archive, CompressionLevel.Fastest, "old/|tmp");
        Assert.True(UnZipClass.UnZip(archive, Path.Combine(root, "out")));
        // The paths begin with the packed folder's own name, although it was given with a slash at
        // its end. They are sorted because the file system promises no order.
        Assert.Equal(["Config/a.bin", "Config/in/b"], Directory.GetFiles(Path.Combine(root, "out"), "*", SearchOption.AllDirectories).Select(f => Path.GetRelativePath(Path.Combine(root, "out"), f)).Order());
        Assert.Equal("in/b", File.ReadAllText(Path.Combine(root, "out/Config/in/b")));
        Directory.Delete(root, true);
    }

    [Fact]
    public void ATextIsPackedAsLetters()
    {
        string text = string.Concat(Enumerable.Repeat("Grüße, 中文\n", 50)), packed = DeflateEx.Compress(text);
        Assert.True(packed.Length < text.Length / 4);
        Assert.Equal(text, DeflateEx.Decompress(packed));
        Assert.Equal("abc", DeflateEx.Decompress("S0xKBgA="));         // no header
        // Text that is not Base64 fails before any unpacking; Base64 that holds no deflate data
        // fails in it, with another exception.
        Assert.Throws<FormatException>(() => DeflateEx.Decompress("no letters!"));
        Assert.Throws<InvalidDataException>(() => DeflateEx.Decompress("/////w=="));
    }

    /// <summary>
    /// Without a quantity there is 1. State 4 becomes 2, while 2 or none becomes 1. A time too
    /// large for an int stops at its maximum. A token of its own goes before purchaseToken. The
    /// single productId is added behind the productIds and is null afterwards.
    /// </summary>
    [Theory]
    [InlineData("""{"productId":"a","purchaseToken":"t"}""", 1, 1, 0, "t", "a")]
    [InlineData("""{"purchaseState":4,"quantity":3,"token":"own","purchaseToken":"t","productIds":["a"],"productId":"b","purchaseTime":99999999999,"more":1}""", 3, 2, int.MaxValue, "own", "a b")]
    [InlineData("""{"purchaseState":2,"quantity":-1,"purchaseTime":-5}""", -1, 1, -5, null, "")]
    public void APurchaseIsCompleted(string json, int quantity, int state, int time, string? token, string products)
    {
        // The same purchase is read alone and as the first of a list, and both ways must complete
        // it alike.
        foreach (var bought in new[] { Purchase.FromJson(json)!, Purchase.FromJsonArray($$"""{"items":[{{json}},{}]}""")[0] })
        {
            Assert.Equal((quantity, state, time, token, null), (bought.quantity, bought.purchaseState, bought.purchaseTime, bought.token, bought.productId));
            Assert.Equal(products, string.Join(' ', bought.productIds));
        }
        Assert.Empty(Purchase.FromJsonArray("{}"));
        // The price is more than an int can hold, so it has to be read as a long.
        Assert.Equal(4_990_000_000, ProductDetails.FromJson("""{"name":"Bag","priceAmountMicros":4990000000}""")!.priceAmountMicros);
    }
}
