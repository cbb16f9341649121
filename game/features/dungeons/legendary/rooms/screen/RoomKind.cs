using static VantorGames.HarnockAndZindle.Common.Network.Requests.DungeonInteractionType;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where the camera looks while the player chooses.</summary>
internal enum RoomAim { Passage, Foe, Giant, Boss, Container, Sides, Hole, Still }

/// <summary>The torches that the painting of a room can have.</summary>
[Flags]
internal enum Torches { None = 0, Corridor = 1, RoomLeft = 2, RoomRight = 4, Room = RoomLeft | RoomRight }

/// <summary>What one kind of room needs. They stand in <see cref="DungeonRoomScreen.KindOf"/>.</summary>
/// <param name="Make">Makes the object that plays the room. Kinds that share it share the object.</param>
internal sealed record RoomKind(Func<DungeonRoomScreen, ADungeonRoom> Make, RoomChoices Choices)
{
    public RoomAim Aim { get; init; }
    public Torches Torches { get; init; } = Torches.Room;
    /// <summary>What stands in it shines by itself, and does not take the colour of the floor.</summary>
    public bool Shines { get; init; }
    /// <summary>What the two choices stand for.</summary>
    public DungeonInteractionType Left { get; init; } = SpecialUse;
    public DungeonInteractionType Right { get; init; } = SpecialUse;
}
