namespace VantorGames.HarnockAndZindle.View;

public sealed record AdventCalendarSprites(Sprite DoorOpened, Sprite DoorClosed, Sprite DoorCanOpen, Sprite[] DoorNumbers,
    Sprite OpenedCheckmark, Sprite Star);
