namespace VantorGames.HarnockAndZindle.View;

/// <summary>No two neighbouring doors look alike, so each list has a picture for every door.</summary>
/// <param name="Shutters">The right one of a door that can be opened.</param>
public sealed record AdventCalendarSprites(Sprite[] DoorOpened, Sprite[] DoorClosed, Sprite[] DoorCanOpen, Sprite[] Shutters, Sprite[] DoorNumbers,
    Sprite OpenedCheckmark, Sprite Star, Sprite Glow);
