using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>A plain sentence in a window, for what ends a start before there is a scene to say it.</summary>
public static partial class Notice
{
    /// <summary>Says it, and returns when the player has read it.</summary>
    public static void Show(string text)
    {
        Tell(text);
        if (World.IsDriven || OperatingSystem.IsWindows()) return;
        using var window = new Window();
        Write(text);
        Loop.Run(window);
    }

    /// <summary>Says it without a picture: on the terminal, and in a window where the system has one for this.</summary>
    internal static void Tell(string text)
    {
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows() && !World.IsDriven) _ = MessageBox(0, text, "Plinkfield", 0);
    }

    /// <summary>A sentence and a button, made of what needs no file of the game's content.</summary>
    static void Write(string text)
    {
        var screen = new Node("notice");
        screen.Add<Canvas>();
        var panel = Piece(screen, new(64, 318, 64, 318), KitPiece.Panel, Kit.Paper);
        var words = new Node("words", panel);
        words.Add<Rect>().Fill(new(36, 36, 36, 176));
        var label = words.Add<Label>();
        (label.Text, label.Size, label.Weight, label.Style, label.Fit) = (text, 30, FontWeight.Bold, LetterStyle.Ink, Fit.Break);
        var close = Piece(panel, new(126, 352, 126, 48), KitPiece.Button, Kit.Blue);
        (label = close.Add<Label>()).Text = Words.Of("CLOSE");
        label.Size = 36;
        close.Add<Button>().Clicked = App.Quit;
    }

    static Node Piece(Node above, Vector4 margins, KitPiece piece, Color paint)
    {
        var node = new Node("piece", above);
        node.Add<Rect>().Fill(margins);
        var skin = node.Add<Skin>();
        (skin.Piece, skin.Paint) = (piece, paint);
        return node;
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
