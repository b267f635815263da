namespace Engine;

/// <summary>A text that the player writes into the label on its node. A click begins it, Enter or a click elsewhere ends it.</summary>
public sealed class TextField : Component, ISelect
{
    public int Longest = 20;                    // characters
    [Filled] string text = "";

    bool isWriting;

    public string Text
    {
        get => text;
        set
        {
            int length = Math.Min(value.Length, Longest);
            text = value[..(length > 0 && char.IsHighSurrogate(value[length - 1]) ? length - 1 : length)];      // half a smiley is no text
            Show();
        }
    }

    /// <summary>Hears the text when the player has finished.</summary>
    public Action<string>? Written { get; set; }

    protected internal override void Created()
    {
        if (Get<Label>() is { } label) label.Typed = true;
        Show();
    }

    protected internal override void Disabled() => isWriting = false;

    void ISelect.OnSelect() => (isWriting, Text) = (true, text);

    void ISelect.OnStillSelected()
    {
        if (Input.WasPressed(Key.Enter) || Input.WasPressed(Key.Escape)) Pointer.Select(null);
        else if (Input.WasPressed(Key.Backspace) && text != "") Text = text[..^(char.IsLowSurrogate(text[^1]) ? 2 : 1)];
        else if (Input.Typed != "") Text = text + Input.Typed;
    }

    void ISelect.OnDeselect()
    {
        isWriting = false;
        Show();
        Written?.Invoke(text);
    }

    void Show()
    {
        if (Get<Label>() is { } label) label.Text = isWriting ? text + "|" : text;
    }
}
