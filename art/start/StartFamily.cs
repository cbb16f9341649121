/*
 * Keeps a fixed table of the pictures for the start and for the wait before a world opens, by
 * bundle and then by asset name. Contents lists that table and Find looks things up in it, so a
 * new entry shows up in both. The drawing itself is left to TitleScene and ShutGate.
 */
namespace VantorGames.Art.Start;

/// <summary>What is seen while the game gets ready, and while a world has not opened yet.</summary>
internal sealed class StartFamily : IFamily
{
    private static readonly Dictionary<string, Dictionary<string, Picture>> Bundles = new()
    {
        ["start"] = new() { ["title"] = Title(isWinter: false), ["title_winter"] = Title(isWinter: true) },
        ["prestart/prestartcommonassets"] = new()
        {
            ["harnock"] = ShutGate.Harnock, ["zindle"] = ShutGate.Zindle,
            ["frame_left"] = ShutGate.Flag(Palette.Wine, Sign.WeaponShop), ["frame_right"] = ShutGate.Flag(Palette.Royal, Sign.MagicShop)
        },
        ["prestart/prestartingameassets"] = new()
        {
            ["background"] = ShutGate.Background, ["gate_timer"] = ShutGate.Timer(1000, hasClockwork: false),
            ["gate_timer_portrait"] = ShutGate.Timer(920, hasClockwork: false)
        },
        ["prestart/prestartoverlayassets"] = new()
        {
            ["background"] = ShutGate.Background, ["machine"] = ShutGate.Timer(1080, hasClockwork: true), ["lights"] = ShutGate.Lights
        }
    };

    /// <summary>
    /// The cast is needed: a tuple that holds a KeyCollection does not turn into one that holds an
    /// IEnumerable by itself.
    /// </summary>
    public IEnumerable<(string Bundle, IEnumerable<string> Assets)> Contents =>
        Bundles.Select(bundle => (bundle.Key, (IEnumerable<string>)bundle.Value.Keys));

    /// <summary>
    /// An unknown bundle or asset gives null.
    /// </summary>
    public Picture? Find(string bundle, AssetName asset) => Bundles.GetValueOrDefault(bundle)?.GetValueOrDefault(asset.Name);

    private static Picture Title(bool isWinter) => new(TitleScene.Width, TitleScene.Height, () => TitleScene.Render(isWinter)) { IsOpaque = true };
}
