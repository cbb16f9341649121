using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lies on the portrait of a stored hero: the seals of those who vouch for him, and a stranger in a hood where he has no face yet.</summary>
public sealed class SsoComponent : Component
{
    private const float SealSize = 84, Rim = 12;

    private readonly Group _noFace = new Group().With(new HeroPicture { Subject = "stranger" }.Fill(Rim), Artwork.Frame("rim").Fill());
    private readonly SideBySide _seals = new() { Along = Engine.Layout.Align.Start, Spacing = 0 };

    public SsoComponent() => this.With(_noFace.Fill(), _seals.At(-14, -12, 2 * SealSize, SealSize));

    public void UpdateView(PlayerData playerData, bool showSocialOverlays)
    {
        _noFace.Shown = !playerData.HasFace;
        _seals.Node.DestroyChildren();
        string key = showSocialOverlays ? SsoManager.Normalize(playerData.SSO) : "";
        foreach (string method in SsoSeal.MethodNames)
            if (key.Contains(SsoManager.Normalize(method), StringComparison.Ordinal)) _seals.With(new SsoSeal(method, SealSize));
    }
}
