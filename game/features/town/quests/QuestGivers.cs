using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Those who have jobs for heroes. One of them is in the tavern at a time.</summary>
internal static class QuestGivers
{
    private const int NoQuestgiverIndex = -1;
    private const string QuestgiverBundleRoot = "tavern/questgivers/";

    // By their numbers: the bundle of each, and what he greets with.
    private static readonly (string Name, string Voice)[] QuestgiverMapping =
    [
        ("orc", "questgiver/orc"), ("farmer", "questgiver/farmer"), ("magician", "questgiver/magician"), ("questgiver", "dealer"),
        ("tourist", "questgiver/tourist"), ("conan", "questgiver/conan"), ("elf", "questgiver/elf"), ("zindel", "questgiver/zindel"),
        ("paladin", "questgiver/paladin"), ("wizard", "questgiver/wizard")
    ];

    /// <summary>-1 when nobody waits for the player: he is busy, or has done all that a day holds.</summary>
    public static int IndexOf(GameModel model)
    {
        var tavern = model.Tavern;
        bool hasTime = tavern.AdventureTimeLeft || tavern.BeerBought < tavern.MaxBeer;
        return hasTime && model.GameStateMachine.ActionStatus == ActionStatus.None
            ? QuestLocaHelper.QuestGiverIndex(tavern.Quests)
            : NoQuestgiverIndex;
    }

    public static ContentIdentifier Identify(int index)
    {
        string name = QuestgiverMapping[index].Name + ContentIdentifierHelper.Suffix;
        return new(typeof(QuestGiverSprite), QuestgiverBundleRoot + name, name);
    }

    public static void PlayQuestGiverSound(int index) => new PlayGreetingVoiceAction(QuestgiverMapping[index].Voice, "").Execute();
}
