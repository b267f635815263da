using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>A plain sentence in a window, for what ends a start before there is a scene to say it.</summary>
public static class Notice
{
    /// <summary>Says it, and returns when the player has read it.</summary>
    public static void Show(string text)
    {
        if (World.IsDriven || !OperatingSystem.IsLinux()) Tell(text);
        else
        {
            Console.Error.WriteLine(text);
            using var window = new Window();            // the system's own knows neither all letters nor the end of a line
            Write(text);
            Loop.Run(window);
        }
    }

    /// <summary>Says it without the game's pictures: on the terminal, and in a window of the system's.</summary>
    internal static unsafe void Tell(string text)
    {
        Console.Error.WriteLine(text);
        if (!World.IsDriven) SDL_ShowSimpleMessageBox(0, "Plinkfield", text, null);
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
}
