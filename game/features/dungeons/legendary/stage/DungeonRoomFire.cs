using VantorGames.Core.Helper;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The torches of the gallery and of the rooms. It lies on the painting of a <see cref="DotView"/>.</summary>
public sealed class DungeonRoomFire : Component
{
    private const int GreenhouseLevel = 2;

    [Flags]
    private enum Torches { None = 0, Corridor = 1, RoomLeft = 2, RoomRight = 4, Room = RoomLeft | RoomRight }

    private readonly TorchFlame _corridorFireLeft = new(), _corridorFireRight = new(), _roomFireLeft = new(), _roomFireRight = new();

    public DungeonRoomFire() => this.Fill().With(_corridorFireLeft, _corridorFireRight, _roomFireLeft, _roomFireRight);

    private TorchFlame[] Flames => [_corridorFireLeft, _corridorFireRight, _roomFireLeft, _roomFireRight];

    public void Setup(DotInfo info, IADungeonType dungeonType, int currentLevel, int look)
    {
        info.SetCorridorTorches(_corridorFireLeft.Rect, _corridorFireRight.Rect, dungeonType, currentLevel, look);
        info.SetRoomTorches(_roomFireLeft.Rect, _roomFireRight.Rect, dungeonType, currentLevel, look);
        foreach (var flame in Flames) flame.Kindle(info, currentLevel);
    }

    /// <summary>Lights those that the painting of this room has.</summary>
    public void Set(DungeonStep stepType, IADungeonType dungeonType, int currentLevel)
    {
        foreach (var flame in Flames) flame.SetAlpha(dungeonType == IADungeonType.Birthday && currentLevel == 0 ? 0.5f : 1);
        Light(IsUnlit(dungeonType, currentLevel) ? Torches.None : TorchesOf(stepType, dungeonType, currentLevel));
    }

    public void TurnOff() => Light(Torches.None);

    /// <summary>Nobody takes fire into the wizard's greenhouse.</summary>
    public static bool IsUnlit(IADungeonType dungeonType, int level) => dungeonType == IADungeonType.Wizard && level == GreenhouseLevel;

    private static Torches TorchesOf(DungeonStep step, IADungeonType theme, int level)
    {
        bool isParty = theme == IADungeonType.Birthday;
        return step switch
        {
            Special_Balrog => theme == IADungeonType.Gloria ? Torches.Corridor : Torches.None,
            Special_Karvossa => isParty ? Torches.Corridor : Torches.None,
            Special_Pigs or Special_Rainbow or Special_Auction when isParty => Torches.None,
            Container or Empty => Torches.Corridor,
            _ when DotTools.HasMonster(step) => Torches.Corridor,
            MiniBoss or Boss or Special or Special_Rocks or Special_Lava or Special_Water or Special_Wood or Special_Souls or Special_Arcane =>
                Torches.Room,
            Special_Life_Fountain or Special_Narrator or Special_Wishing_Well or Special_Rock_Paper_Scissors or Special_Sewer or Special_Grave
                or Special_Changing_Room or Special_Merchant or Special_Wheel or Special_Spider or Special_DebuffMerchant or Special_Rainbow
                or Special_Auction => isParty && level == 0 ? Torches.Room : Torches.RoomRight,
            _ => Torches.None,
        };
    }

    private void Light(Torches torches)
    {
        _corridorFireLeft.Shown = _corridorFireRight.Shown = torches.HasFlag(Torches.Corridor);
        (_roomFireLeft.Shown, _roomFireRight.Shown) = (torches.HasFlag(Torches.RoomLeft), torches.HasFlag(Torches.RoomRight));
    }
}
