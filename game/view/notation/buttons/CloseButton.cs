namespace VantorGames.HarnockAndZindle.View;

/// <summary>Leaves the screen, at its upper right corner. An upright window has one for all screens in its top bar.</summary>
public sealed class CloseButton : Tool
{
    public CloseButton(Sign sign = Sign.Close) : base(sign, 96) => this.At(2424, 36).Shown = ScreenManager.IsLandscape;
}
