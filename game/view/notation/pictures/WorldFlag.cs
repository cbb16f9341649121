/*
 * Looks up the country of a world's domain and shows its flag, loading the flag sprites first if
 * they are not there yet. The image stays disabled until a sprite is found.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The flag of the country that a world is in.</summary>
public sealed class WorldFlag : Image
{
    private string _country = "";

    public WorldFlag() => (PreserveAspect, Enabled) = (true, false);

    public void Show(string domain)
    {
        WorldSelectLocaHelper.GetShortWorldName(domain, out _country);
        if (ContentManager.GetContent<FlagSprites>() == null) ContentManager.LoadContent<FlagSprites>(Hoist);
        else Hoist();
    }

    private void Hoist()
    {
        // The load may end after this flag is gone.
        if (IsGone) return;
        Sprite = ContentManager.GetContent<FlagSprites>()?.GetCountrySprite(_country, noFallback: false);
        Enabled = Sprite != null;
    }
}
