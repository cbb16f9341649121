using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The face of a stored hero, or a stranger for one who was imported and has not played here yet.</summary>
internal sealed class StoredPortrait : Component
{
    private readonly PortraitComponent _portrait = new();
    private readonly SsoComponent _stranger = new();

    public StoredPortrait() => this.With(_portrait.Fill(), _stranger.Fill());

    public void Show(PlayerData player)
    {
        _portrait.Character = player.HasFace ? player : null;
        _portrait.ShowGoldFrame = player.ShowGoldFrame;
        _stranger.UpdateView(player, showSocialOverlays: false);
    }
}
