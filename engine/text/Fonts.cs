namespace VantorGames.Engine.Text;

/// <summary>The fonts that are always there.</summary>
public static class Fonts
{
    public static readonly Font Title = Load("Title.ttf");
    public static readonly Font Bold = Load("Bold.ttf");
    public static readonly Font Text = Load("Text.ttf", Bold);

    // A script that is loaded for bold texts serves captions too.
    static Fonts() => Title.AddFallback(Bold);

    /// <summary>
    /// For the script of a language, to be added as a fallback: the best one that is installed. Nothing where there is none, or where
    /// the game's own will do, which have Latin, Greek and Cyrillic. May be asked from any thread.
    /// </summary>
    public static Font? For(string language) => SystemFonts.For(language, weight: 700);

    private static Font Load(string file, Font? bold = null) =>
        new(SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", file)) ?? SKTypeface.Default) { Bold = bold };
}
