using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

internal static class FieldComplaints
{
    // The title of the field has the rest.
    private const float WidthOfRemarks = 0.75f;

    /// <summary>Says what is missing in a field, and lets the player write there.</summary>
    public static void Complain(this Field field, string textID)
    {
        field.Remark(textID)?.Text.Color = ColorProvider.FontColors.Red;
        field.Focus();
    }

    /// <summary>Floats above the end of a field, where it covers neither the title nor what is written there.</summary>
    public static FloatingText? Remark(this Field field, string textID)
    {
        var remark = FloatingTextManager.CreateLocalized(field, textID);
        if (remark == null) return null;
        var (room, words) = (field.Rect.Size, remark.Text.PreferredSize);
        remark.Rect.Scale = new(Math.Min(1, WidthOfRemarks * room.X / words.X));
        remark.Move((room + words * new Vector2(-1, 1) * remark.Rect.Scale) / 2);
        return remark;
    }

    /// <summary>Green when what is written there will do, red when not, and plain while nobody knows.</summary>
    public static void Judge(this Field field, bool? isGood) =>
        field.Label.Color = Roles.OnParchment[field.Value.Length == 0 || isGood == null ? Role.Text : isGood.Value ? Role.Good : Role.Bad];
}
