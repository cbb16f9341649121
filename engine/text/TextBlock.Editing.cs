namespace VantorGames.Engine.Text;

/// <summary>What a text input has to know about its text. Points and boxes are as in <see cref="BoxesOf"/>.</summary>
public partial class TextBlock
{
    /// <summary>A caret may stand behind the last letter.</summary>
    public bool IsEdited { get; set => Set(ref field, value); }

    /// <summary>What is shown, without tags; a picture is one letter.</summary>
    public string Letters => Read().Letters.ToString();

    /// <summary>All lines.</summary>
    internal SKRect Box => Placed(SetText().Box);

    /// <summary>The left edge of a letter, as high as its line.</summary>
    public SKRect EdgeOf(int letter)
    {
        var layout = SetText();
        int index = layout.LineOf(letter);
        var line = layout.Lines[index];
        float x = layout.LeftOf(letter, index);
        return Placed(new SKRect(x, line.Base - line.Ascent, x, line.Base + line.Descent));
    }

    internal int NearestLetter(Vector2 point) => SetText().NearestLetter(point - Origin(_layout));

    /// <summary>Where the line of a letter begins and ends.</summary>
    internal (int First, int Last) LineOf(int letter)
    {
        var lines = SetText().Lines;
        int index = _layout.LineOf(letter);
        return (lines[index].Letter, index < lines.Length - 1 ? lines[index + 1].Letter - 1 : _flow.Letters.Length);
    }

    internal Vector2 FromCorner(Vector2 worldPoint)
    {
        var point = Rect.WorldToLocal(worldPoint);
        return new(point.X - Rect.Min.X, Rect.Max.Y - point.Y);
    }
}
