namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>The face of the player in a frame of brass, or in the golden one that he has bought.</summary>
internal sealed class HeroFace : Component
{
    private const float Rim = 20;

    private readonly PortraitComponent _portrait = new(PortraitFrame.None);

    public HeroFace() => this.With(Artwork.Frame("slot", Dye.Brass).Fill(), _portrait.Hidden());

    public void SetPlayer(Player? player)
    {
        bool isGolden = player is { HasGoldFrame: true, HideGoldFrame: false };
        _portrait.Fill(isGolden ? 0 : Rim).Shown = player != null;
        _portrait.SetPlayer(player, ScreenType.None);
    }
}
