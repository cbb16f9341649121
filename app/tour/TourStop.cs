using VantorGames.App.Devices;
using VantorGames.Core.UI;
using VantorGames.World;

namespace VantorGames.App.Tour;

/// <summary>Whom a stop needs.</summary>
internal enum Needs
{
    AnyHero,
    NewHero,
    GrownHero,
    /// <summary>The stop begins at the first screen of the game.</summary>
    NoHero
}

/// <summary>How the tour reaches a screen. Every stop has a game and a world of its own, and begins in the town.</summary>
/// <param name="Way">Leads to the screen, whose first picture is taken afterwards.</param>
internal sealed record TourStop(ScreenType Screen, Action<Visitor> Way, Needs Needs = Needs.AnyHero)
{
    private static readonly DateTimeOffset UsualDate = new(2026, 6, 1, 12, 0, 0, TimeSpan.Zero);

    /// <summary>Tells apart the stops of one screen.</summary>
    public string Variant { get; init; } = "";
    /// <summary>Prepares the device or its web before the game starts.</summary>
    public Action<GameLoop>? Before { get; init; }
    /// <summary>Why there is no second visit that shows the same.</summary>
    public string OnlyOnce { get; init; } = "";
    /// <summary>Goes on from the first picture and takes more.</summary>
    public Action<Visitor>? Then { get; init; }
    /// <summary>For what only some devices show.</summary>
    public Func<Device, bool> IsOn { get; init; } = _ => true;
    /// <summary>For what only a certain time shows; it holds over the date of the tour.</summary>
    public DateTimeOffset? Date { get; init; }

    public string Name => Variant == "" ? $"{Screen}" : $"{Screen}-{Variant}";

    /// <summary>A stop gets the hero that it needs, but the whole tour of a new hero keeps to what he can reach.</summary>
    public bool IsWanted(Options options) => IsOn(options.Device)
        && (options.Screens.Count == 0 ? options.Hero != HeroStart.New || Needs != Needs.GrownHero : options.Screens.Contains(Screen));

    public int HeroIn(Options options) => Needs switch
    {
        Needs.GrownHero => HeroStart.Grown,
        Needs.AnyHero => options.Hero ?? HeroStart.New,
        _ => HeroStart.New
    };

    public DateTimeOffset DateIn(Options options) => Date ?? options.Date ?? UsualDate;

    public static bool Wide(Device device) => device != Device.Phone;
}
