/*
 * Owns four flames, a pair for the corridor and one for each side of the room, and decides which
 * of them burn. Setup places and colours them for a floor without changing which are shown. Set
 * then picks the torches for a step through TorchesOf, and Light turns that choice into visible
 * flames.
 */
using VantorGames.Core.Helper;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The torches of the gallery and of the rooms. It lies on the painting of a <see cref="DotView"/>.</summary>
public sealed class DungeonRoomFire : Component
{
    private const int GreenhouseLevel = 2;

    private readonly TorchFlame _corridorFireLeft = new(), _corridorFireRight = new(), _roomFireLeft = new(), _roomFireRight = new();

    public DungeonRoomFire() => this.Fill().With(_corridorFireLeft, _corridorFireRight, _roomFireLeft, _roomFireRight);

    private TorchFlame[] Flames => [_corridorFireLeft, _corridorFireRight, _roomFireLeft, _roomFireRight];

    public void Setup(DotInfo info, IADungeonType dungeonType, int currentLevel, int look)
    {
        // The places are set before Kindle, which picks a frame at once and reads the flame's
        // anchor to do so.
        info.SetCorridorTorches(_corridorFireLeft.Rect, _corridorFireRight.Rect, dungeonType, currentLevel, look);
        info.SetRoomTorches(_roomFireLeft.Rect, _roomFireRight.Rect, dungeonType, currentLevel, look);
        foreach (var flame in Flames) flame.Kindle(info, currentLevel);
    }

    /// <summary>Lights those that the painting of this room has.</summary>
    public void Set(DungeonStep stepType, IADungeonType dungeonType, int currentLevel)
    {
        // Alpha is written on each call, so flames dimmed on the first Birthday floor are back at
        // 1 elsewhere.
        foreach (var flame in Flames) flame.SetAlpha(dungeonType == IADungeonType.Birthday && currentLevel == 0 ? 0.5f : 1);
        Light(IsUnlit(dungeonType, currentLevel) ? Torches.None : TorchesOf(stepType, dungeonType, currentLevel));
    }

    public void TurnOff() => Light(Torches.None);

    /// <summary>Nobody takes fire into the wizard's greenhouse.</summary>
    public static bool IsUnlit(IADungeonType dungeonType, int level) => dungeonType == IADungeonType.Wizard && level == GreenhouseLevel;

    private static Torches TorchesOf(DungeonStep step, IADungeonType theme, int level)
    {
        bool isParty = theme == IADungeonType.Birthday;
        // The order matters: the first two cases never reach KindOf, while the three under the
        // party guard do so on other themes. A step without a kind gets no torches.
        return step switch
        {
            Special_Balrog => theme == IADungeonType.Gloria ? Torches.Corridor : Torches.None,
            Special_Karvossa => isParty ? Torches.Corridor : Torches.None,
            Special_Pigs or Special_Rainbow or Special_Auction when isParty => Torches.None,
            _ => DungeonRoomScreen.KindOf(step)?.Torches switch
            {
                Torches.RoomRight when isParty && level == 0 => Torches.Room,
                var torches => torches ?? Torches.None,
            },
        };
    }

    private void Light(Torches torches)
    {
        // Each flame is set either way, so those lit for the last step go out. The corridor pair
        // shares one flag, while the room's flames have one each.
        _corridorFireLeft.Shown = _corridorFireRight.Shown = torches.HasFlag(Torches.Corridor);
        (_roomFireLeft.Shown, _roomFireRight.Shown) = (torches.HasFlag(Torches.RoomLeft), torches.HasFlag(Torches.RoomRight));
    }
}
