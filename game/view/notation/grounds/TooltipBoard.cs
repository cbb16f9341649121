namespace VantorGames.HarnockAndZindle.View;

/// <summary>A slate that explains what lies under the pointer. It grows with its text; columns make it as wide as they need.</summary>
public sealed class TooltipBoard : ToolTipWindow, IGround
{
    private const float Inset = 30, Widest = 560, WidestWithColumns = 1100;

    public TooltipBoard() : base(Artwork.Frame("tooltip"), new LocaText { Size = 30 })
    {
        Background.Fill();
        Text.Fill(Inset);
        Text.Color = Roles[Role.Text];
    }

    public Roles Roles => Roles.OnWood;

    public override void FitText()
    {
        Text.Text = Text.Text.TrimEnd();
        float width = Math.Min(Text.PreferredSize.X, Text.Text.Contains("<pos=") ? WidestWithColumns : Widest);
        // One more, so that the last word is not taken for too long.
        Rect.SizeDelta = new(MathF.Ceiling(width) + 1 + 2 * Inset, Text.Measure(Text.Text, width + 1).Y + 2 * Inset);
    }
}
