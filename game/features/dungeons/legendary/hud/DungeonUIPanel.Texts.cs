/*
 * Chooses the words that stand over a view of the dungeon: a beginner's hint when DotTutorial has
 * one for the room or door, otherwise a line of the narrator. The methods that set a line hide the
 * tutorial box before they unroll the room description, and SetText hides the description before
 * it looks for a hint, so that the two do not cover each other. What is shown here also decides in
 * Frame whether the floor ribbon may appear.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The narrator, and the hints that beginners get in his place.</summary>
public sealed partial class DungeonUIPanel
{
    /// <summary>Upright, a merchant or a player has moved up into the narrator's place, above his panel.</summary>
    public bool IsKeeperUp { get; set; }

    private static DotVoiceMapping VoiceMapping => DotData.Current!.VoiceMapping;

    public void SetText(Dungeons dungeons, bool isDoorRoom, bool isRespawn)
    {
        IsKeeperUp = false;
        HideRoomDescription();
        if (isDoorRoom && DotTutorial.TryGetDecisionData(dungeons, out bool isLeft) is { } doorHint)
        {
            ShowTutorial(doorHint, isLeft ? DungeonDoor.Left : DungeonDoor.Right);
            // A door hint counts as seen as soon as it is up; a room hint is not marked by this
            // method.
            DotTutorial.MarkAsSeen(doorHint.PrefKey);
        }
        else if (!isDoorRoom && DotTutorial.TryGetRoomData(dungeons) is { } roomHint) ShowTutorial(roomHint, door: null);
        else
        {
            HideTutorial();
            bool hasLine = isDoorRoom
                ? DotTexts.SetDoorRoomText(_roomDescription.Words, VoiceMapping, dungeons, isRespawn)
                : DotTexts.SetRoomText(_roomDescription.Words, VoiceMapping, dungeons);
            // Without a line the description stays hidden, as HideRoomDescription left it.
            if (hasLine) _roomDescription.Unroll();
        }
    }

    public void SetTextAfterDoorTry(bool isBlocked)
    {
        HideTutorial();
        if (isBlocked) DotTexts.Blocked(_roomDescription.Words, VoiceMapping);
        else DotTexts.Locked(_roomDescription.Words, VoiceMapping);
        _roomDescription.Unroll();
    }

    /// <summary>
    /// Hands back which line was picked, so that EmptyContainer can load the recording that goes
    /// with the written words.
    /// </summary>
    public DotVoiceInfo SetEmptyContainerText()
    {
        HideTutorial();
        var sample = DotTexts.SetEmptyContainerText(_roomDescription.Words, VoiceMapping);
        _roomDescription.Unroll();
        return sample;
    }

    public void HideRoomDescription() => _roomDescription.Shown = false;

    public void HideTutorial() => _tutorialBox.Hide();

    private void ShowTutorial(DotHint hint, DungeonDoor? door)
    {
        PlaceTutorial(door != null);
        _tutorialBox.Show(hint, door);
    }
}
