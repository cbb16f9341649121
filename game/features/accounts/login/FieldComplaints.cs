namespace VantorGames.HarnockAndZindle.View.Screens;

internal static class FieldComplaints
{
    /// <summary>Says what is missing in a field, over it, and lets the player write there.</summary>
    public static void Complain(this Field field, string textID)
    {
        FloatingTextManager.CreateLocalized(field, textID)?.Text.Color = ColorProvider.FontColors.Red;
        field.Focus();
    }

    /// <summary>Green when what is written there will do, red when not, and plain while nobody knows.</summary>
    public static void Judge(this Field field, bool? isGood) =>
        field.Label.Color = Roles.OnParchment[field.Value.Length == 0 || isGood == null ? Role.Text : isGood.Value ? Role.Good : Role.Bad];
}
