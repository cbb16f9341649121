using VantorGames.App.Devices;
using VantorGames.Core.UI;
using VantorGames.World;

namespace VantorGames.App.Tour;

/// <summary>Whom a stop needs, where <see cref="HarnockAndZindle.Rules.OpensAt"/> does not say it.</summary>
internal static class Needs
{
    /// <summary>The stop begins at the first screen of the game.</summary>
    public const int NoHero = 0;
    /// <summary>He has things in his backpack and fights behind him.</summary>
    public const int HeroWithPast = HeroStart.New + 1;
    /// <summary>He leads his guild.</summary>
    public const int GrownHero = HeroStart.Grown;
}

/// <summary>How the tour reaches a screen. Every stop has a game and a world of its own, and begins in the town.</summary>
/// <param name="Way">Leads to the screen, whose first picture is taken afterwards.</param>
/// <param name="From">The level from which on a hero gets there.</param>
internal sealed record TourStop(ScreenType Screen, Action<Visitor> Way, int From = HeroStart.New)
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
    /// <summary>The level from which on something else is there.</summary>
    public int Until { get; init; } = int.MaxValue;
    /// <summary>For what only some devices show.</summary>
    public Func<Device, bool> IsOn { get; init; } = _ => true;
    /// <summary>For what only a certain time shows; it holds over the date of the tour.</summary>
    public DateTimeOffset? Date { get; init; }

    public string Name => Variant == "" ? $"{Screen}" : $"{Screen}-{Variant}";

    /// <summary>A stop gets the hero that it needs, but the whole tour of one hero keeps to what he can reach.</summary>
    public bool IsWanted(Options options) => IsOn(options.Device)
        && (options.Screens.Count == 0 ? From <= (options.Hero ?? HeroStart.Grown) : options.Screens.Contains(Screen));

    /// <summary>His level.</summary>
    public int HeroIn(Options options)
    {
        int level = options.Hero ?? HeroStart.New;
        return From == Needs.NoHero || level >= Until ? HeroStart.New : level < From ? HeroStart.Grown : level;
    }

    public DateTimeOffset DateIn(Options options) => Date ?? options.Date ?? UsualDate;

    public static bool Wide(Device device) => device != Device.Phone;
}
