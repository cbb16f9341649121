namespace VantorGames.Art.Monsters;

internal enum Mood { Calm, Angry, Hurt }

/// <summary>One monster: its family comes from the table, everything else from its variant.</summary>
internal readonly record struct Beast(int Variant, Mood Mood, Dice Dice)
{
    /// <summary>Neighbours never share a choice.</summary>
    public T Pick<T>(params ReadOnlySpan<T> options) => options[Variant % options.Length];

    /// <summary>A second choice that is independent of the first.</summary>
    public T Other<T>(params ReadOnlySpan<T> options) => options[(Variant / 2 + Variant / 7) % options.Length];

    /// <summary>One eye as the mood wants it; side -1 is the far one.</summary>
    public void Eye(Ink ink, float x, float y, float radius, Tone skin, SKColor iris, int side, float lid = 0.26f, float lean = 14, bool slit = false)
    {
        if (Mood == Mood.Hurt)
        {
            float r = radius * 0.8f;
            ink.Stroke(Form.Line(x + side * r, y - r * 0.8f, x + side * r, y - r * 0.8f, x - side * r, y, x - side * r, y,
                x + side * r, y + r * 0.8f), radius * 0.34f, null, 0.9f, 0.9f);
        }
        else
            ink.Eye(x, y, radius, iris, skin, Mood == Mood.Angry ? lid + 0.1f : lid, -side * (Mood == Mood.Angry ? lean + 8 : lean), slit: slit);
    }
}
