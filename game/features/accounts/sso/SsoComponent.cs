using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lies on the portrait of a stored hero: the seals of those who vouch for him, and a shadow where he has no face yet.</summary>
public sealed class SsoComponent : Component
{
    private const float SealSize = 84;

    private readonly Showcase _noFace = new(Sign.Hero);
    private readonly SideBySide _seals = new() { Along = Engine.Layout.Align.Start, Spacing = 0 };

    public SsoComponent()
    {
        _noFace.Thing.Color = Veil.Color(0.55f);
        this.With(_noFace.Fill(), _seals.At(-14, -12, 2 * SealSize, SealSize));
    }

    public void UpdateView(PlayerData playerData, bool showSocialOverlays)
    {
        _noFace.Shown = !playerData.HasFace;
        _seals.Node.DestroyChildren();
        string key = showSocialOverlays ? SsoManager.Normalize(playerData.SSO) : "";
        foreach (string method in SsoSeal.MethodNames)
            if (key.Contains(SsoManager.Normalize(method), StringComparison.Ordinal)) _seals.With(new SsoSeal(method, SealSize));
    }
}
