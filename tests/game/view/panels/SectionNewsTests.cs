/*
 * Checks what SectionNews reports for a section of the game: whether it calls for attention, which
 * time it tells and how far the work has come. Each row of Cases holds an action that changes a
 * fresh model, and the theory then asks for the news and compares all three. Work, Build and Mine
 * write start and end as server seconds, judged against the current time of 1000. A second test
 * counts eggs and dungeon keys from two lists of unlocks.
 */
namespace VantorGames.HarnockAndZindle.Tests.View.Panels;

/// <summary>Server time stands at 1000.</summary>
public sealed class SectionNewsTests : IDisposable
{
    private readonly TestWorld _world = new();

    private GameModel Model => _world.Model;

    /// <summary>What is given, where it is looked for, whether it calls, the time that it tells, and how far it has come.</summary>
    public static TheoryData<NavigationSection, Action<GameModel>, bool, string?, float> Cases { get; } = new()
    {
        { NavigationSection.Tavern, _ => { }, false, null, 0 },
        { NavigationSection.Tavern, model => Work(model, 900, 1300), false, "05:00", 0.25f },
        { NavigationSection.Tavern, model => Work(model, 900, 999), true, null, 0 },
        { NavigationSection.Tavern, model =>
            (model.Tavern.DailyQuestType, model.Tavern.DailyQuestCounter, model.Tavern.DailyQuestTarget) = (1, 3, 3), true, null, 0 },
        { NavigationSection.Mail, model => (model.Messages.Capacity, model.Messages.MessageCount) = (100, 98), false, null, 0 },
        { NavigationSection.Mail, model => (model.Messages.Capacity, model.Messages.MessageCount) = (100, 99), true, null, 0 },
        { NavigationSection.Mail, model => (model.Messages.Capacity, model.Messages.UnreadMessages) = (100, 1), true, null, 0 },
        { NavigationSection.Stable, model => model.Players.Own.MountDurationTo = 1060, false, "01:00", 0 },
        // finished work calls, whatever else is under way
        { NavigationSection.Fortress, model =>
        {
            // Ends one second before 1000, so it is finished and wins over the mine, which runs
            // until 2000. No time or progress is told then.
            Build(model, 500, 999);
            Mine(model, 500, 2000);
        }, true, null, 0 },
        { NavigationSection.Fortress, model =>
        {
            // The time is that of the build, 1300 - 1000 = 300 s. The progress is that of the mine
            // below, 500 of 1500 s or 1/3, and not the build's 100 of 400 s.
            Build(model, 900, 1300);
            Mine(model, 500, 2000);
        }, false, "05:00", 1 / 3f },
        // the wait between attacks hides the builders
        { NavigationSection.Fortress, model =>
        {
            Build(model, 900, 1300);
            // 150 s are left, hence 02:30. The build would have given 05:00 and 0.25.
            model.Fortresses.Own.NextFreeEnemyDate = 1150;
        }, false, "02:30", 0.5f },
        { NavigationSection.Fortress, model => model.Players.Own.Character.Level = 25, true, null, 0 },
    };

    /// <summary>
    /// The rows also hold the limits: mail calls at 99 of 100 messages but not at 98, and a single
    /// unread one is enough.
    /// </summary>
    [Theory]
    [MemberData(nameof(Cases))]
    public void A_section_tells_what_happens_there(NavigationSection section, Action<GameModel> given, bool calls, string? time, float progress)
    {
        _ = new TestTexts();
        given(Model);
        var news = SectionNews.Of(section, Model);
        // Time is a function of the model, or null when there is none to tell.
        Assert.Equal((calls, time), (news.Calls, news.Time?.Invoke(Model)));
        Assert.Equal(progress, news.Progress, 0.01f);
    }

    [Fact]
    public void What_has_been_found_is_counted_once()
    {
        var own = Model.Players.Own;
        // Pet 3 stands in both lists and must count once, while Pet 4 is only in the second.
        own.FeatureUnlocks = [new(UnlockType.PetNest, 0), new(UnlockType.Pet, 3), new(UnlockType.Dungeon, 1)];
        own.IncompleteSessionUnlocks.AddRange([new(UnlockType.Pet, 3), new(UnlockType.Pet, 4), new(UnlockType.SinglePortal, 0)]);
        Assert.Equal((7, 2), (SectionNews.Eggs(Model), SectionNews.DungeonKeys(Model)));
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// From 900 to 1300 a quarter is done and 300 s are left; an end of 999 means that the work is
    /// over and calls.
    /// </summary>
    private static void Work(GameModel model, long start, long end)
    {
        var state = model.GameStateMachine;
        (state.ActionStatus, state.ActionStartTime, state.ActionEndTime) = (ActionStatus.Working, start, end);
    }

    private static void Build(GameModel model, long start, long end)
    {
        var fortress = model.Fortresses.Own;
        (fortress.BuildIndex, fortress.BuildStartTime, fortress.BuildFinishTime) = (BuildingType.Fortress, start, end);
    }

    private static void Mine(GameModel model, long start, long end)
    {
        var fortress = model.Fortresses.Own;
        (fortress.GemstoneIndex, fortress.GemstoneStartTime, fortress.GemstoneFinishTime) = (1, start, end);
    }
}
