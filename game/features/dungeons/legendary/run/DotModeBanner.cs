using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A ribbon in the colour of the mode, with a horned skull that looks over it. The screen has loaded <see cref="DotModeSprites"/>.</summary>
internal sealed class DotModeBanner : Component
{
    public const float Height = 104;

    private readonly Ribbon _banner = new();
    private readonly Image _bannerDecoration = new();

    public DotModeBanner(float titleSize = Sizes.Ribbon)
    {
        _banner.Text.Size = titleSize;
        this.With(_bannerDecoration.AtUpperEdge(112, 306, 130), _banner.Fill());
    }

    public void SetSprites(bool ultimate) => (_banner.Cloth, _bannerDecoration.Sprite) =
        (ultimate ? Dye.Wine : Dye.Royal, ContentManager.GetContent<DotModeSprites>()?.GetBannerDecoration(ultimate));

    public void SetTitle(string localizedTitle) => _banner.Text.Text = localizedTitle;

    /// <summary>With the name of the mode.</summary>
    public void Show(bool ultimate)
    {
        SetSprites(ultimate);
        SetTitle(DotLocaHelper.GetModeTitle(ultimate, withBreak: false));
    }
}
