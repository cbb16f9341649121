namespace VantorGames.HarnockAndZindle.View;

/// <summary>A button with words. They may begin with a sign and end with a price.</summary>
public abstract class WordButton : FramedButton
{
    private readonly Caption _caption;

    protected WordButton(string frame, string textID, Sign? sign, float size, float height) : base(frame, height * 3, height)
    {
        _caption = new Caption("", size) { Settings = new() { PartIndex = -1, PostProcess = Complete } };
        Face.AddChild(_caption.Fill(height * 0.3f, 0, height * 0.3f, 0));
        (Text, Sign, TextID) = (_caption, sign, textID);
    }

    public string TextID { get => _caption.TextID; set => _caption.TextID = value; }
    public Sign? Sign { get; set => Change(ref field, value); }
    /// <summary>An amount with the sign of what is paid.</summary>
    public string Price { get; set => Change(ref field, value); } = "";

    /// <summary>Other words, with their values.</summary>
    public void Show(string textID, params string[]? values)
    {
        _caption.Values = values == null ? null : [values];
        TextID = textID;
    }

    private string Complete(string words) =>
        string.Join(' ', ((string[])[Sign is { } sign ? Artwork.InText(sign) : "", words, Price]).Where(part => part.Length > 0));

    private void Change<T>(ref T field, T value)
    {
        field = value;
        _caption.Localize();
    }
}
