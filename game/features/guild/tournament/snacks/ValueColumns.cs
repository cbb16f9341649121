namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where the parts of a line stand that compares two values, as tags.</summary>
internal readonly record struct ValueColumns(string Current, string Arrow, string Raised)
{
    /// <summary>Numbers end below each other.</summary>
    public static ValueColumns Numbers => ScreenManager.IsPortrait
        ? new("<end=500>", "<pos=530>", "<end=700>")
        : new("<end=430>", "<pos=456>", "<end=600>");

    /// <summary>The least, the most and the mean damage of a weapon take more room.</summary>
    public static ValueColumns Damage => ScreenManager.IsPortrait
        ? new("<pos=130>", "<pos=470>", "<pos=510>")
        : new("<pos=150>", "<pos=500>", "<pos=545>");
}
