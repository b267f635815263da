using System.Collections.Specialized;
using System.Text.RegularExpressions;

namespace QV.Network;

/// <summary>Writes a text as old servers of the form protocol read it, and takes an address apart.</summary>
public static partial class HttpUtil
{
    const string notEncoded = "!'()*-._";

    /// <summary>A letter that isn't plain becomes its number, with two digits or with a "u" and four.</summary>
    public static string UrlEncodeUnicode(string text) => string.Concat(text.Select(static c =>
        c == ' ' ? "+" : char.IsAsciiLetterOrDigit(c) || notEncoded.Contains(c) ? $"{c}" : c < 128 ? $"%{(int)c:x2}" : $"%u{(int)c:x4}"));

    public static void ParseUrl(string url, out string baseUrl, out NameValueCollection nvc)
    {
        string[] parts = url.Split('?', 2);
        baseUrl = parts[0];
        ParseParameter(parts.ElementAtOrDefault(1) ?? "", out nvc);
    }

    /// <summary>A name that comes twice keeps both values.</summary>
    public static void ParseParameter(string argus, out NameValueCollection nvc)
    {
        nvc = [];
        foreach (Match pair in Pair().Matches(argus)) nvc.Add(pair.Groups[1].Value, pair.Groups[2].Value);
    }

    [GeneratedRegex(@"(\w+)=([^&]+)")]
    private static partial Regex Pair();
}
