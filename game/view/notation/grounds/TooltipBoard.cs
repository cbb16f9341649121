namespace VantorGames.HarnockAndZindle.View;

/// <summary>A slate that explains what lies under the pointer. It grows with its text; columns make it as wide as they need.</summary>
public sealed class TooltipBoard : ToolTipWindow, IGround
{
    private const float Inset = 30, Widest = 560, WidestUpright = 760, WidestWithColumns = 1100;

    public TooltipBoard() : base(Artwork.Frame("tooltip"), new LocaText { Size = ScreenManager.IsPortrait ? 34 : 30 })
    {
        Background.Fill();
        Text.Fill(Inset);
        Text.Color = Roles[Role.Text];
    }

    public Roles Roles => Roles.OnWood;

    public override void FitText()
    {
        Text.Text = Text.Text.TrimEnd();
        bool hasColumns = Text.Text.Contains("<pos=") || Text.Text.Contains("<end=");
        float widest = hasColumns ? WidestWithColumns : ScreenManager.IsPortrait ? WidestUpright : Widest;
        if (ScreenManager.IsPortrait) widest = Math.Min(widest, Upright.Width - 2 * Inset - 2);
        float width = Math.Min(Text.PreferredSize.X, widest);
        // One more, so that the last word is not taken for too long.
        Rect.SizeDelta = new(MathF.Ceiling(width) + 1 + 2 * Inset, Text.Measure(Text.Text, width + 1).Y + 2 * Inset);
    }
}
