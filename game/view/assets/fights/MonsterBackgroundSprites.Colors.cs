/*
 * Supplies the background colours for guild tournaments and portal enemies, which Load in the same
 * class lays over a gradient. Both methods turn a number into an index by integer division and
 * handle what lies past the end of their table.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>The light behind those who have no home.</summary>
public static partial class MonsterBackgroundSprites
{
    /// <summary>
    /// Levels 1 to 50 give the first tournament colour, 51 the second, and 451 and above the last.
    /// Level 0, used for replays, also gives the first.
    /// </summary>
    private const int LevelsPerColor = 50, EnemiesPerColor = 10;

    private static readonly SKColor[] Tournament =
    [
        new(255, 231, 65), new(97, 89, 10), new(255, 45, 152), new(25, 62, 152), new(40, 79, 83),
        new(91, 37, 24), new(166, 40, 133), new(169, 132, 2), new(213, 4, 4), new(22, 107, 186)
    ];

    private static readonly SKColorF[] Portal =
    [
        new(0.6452830f, 0.6765816f, 1), new(0.9528302f, 0.7735099f, 0.4260769f), new(0.2935565f, 0.7169812f, 0.4319838f),
        new(0.7075472f, 0.1524486f, 0.04271979f), new(0.38f, 0.38f, 0.38f), new(0.2800285f, 0.4895874f, 0.7169812f),
        new(0.6226415f, 0.4717723f, 0.2431826f), new(0.5943396f, 0.4157426f, 0.3947312f), new(0.5283019f, 0.3209683f, 0.4182881f),
        new(0.2657707f, 0.4687104f, 0.5943396f)
    ];

    /// <summary>Another one every fifty levels.</summary>
    public static SKColorF GetGuildTournamentBackgroundColor(long currentLevel) =>
        Tournament[Math.Clamp((currentLevel - 1) / LevelsPerColor, 0, Tournament.Length - 1)];

    /// <summary>
    /// Enemies 500 to 509 share entry 0, and 599 gets entry 9. Past the end the default colour has
    /// alpha 0, which fails the pattern and leads to PortraitDefault.
    /// </summary>
    public static SKColorF GetPortalEnemyBackgroundColor(int id) =>
        Portal.ElementAtOrDefault((id - FirstPortalEnemy) / EnemiesPerColor) is { Alpha: > 0 } color ? color : ColorProvider.PortraitDefault;
}
