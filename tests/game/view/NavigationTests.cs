/*
 * Commands are run against empty screens, and the tests check which screen or dialog ends up on
 * top and with what properties. A typical test goes to a starting screen, changes the GameModel,
 * runs one command through TestPlaces.Run, which also answers the server requests, and then reads
 * Top. Small helpers at the end build the commands and put the model into the states that redirect
 * the player. They rely on the test clock standing at 1000 seconds.
 */
using VantorGames.HarnockAndZindle.Startup;

namespace VantorGames.HarnockAndZindle.Tests.View;

public sealed class NavigationTests : IDisposable
{
    private readonly TestPlaces _game = new();

    public NavigationTests()
    {
        // Some ways lead to screens that ScreenTable may not have. They are added by hand, and the
        // check leaves out those that TestPlaces has already put into the pool, since each type is
        // added there by its key.
        foreach (var screen in new[] { ScreenType.Calendar, ScreenType.DungeonContinue, ScreenType.IdleGame }.Where(screen =>
            !ScreenTable.Has(screen)))
            TestPlaces.Add(screen);
    }

    private GameModel Model => _game.Model;

    /// <summary>
    /// A row holds the starting screen, a change to the model, the command and the expected screen.
    /// Changes and commands are delegates because this table is static: they must run against the
    /// model of the current test, not when the table is built.
    /// </summary>
    public static TheoryData<ScreenType, Action<GameModel>?, Func<ACommand>, ScreenType> Ways { get; } = new()
    {
        // the way back
        { ScreenType.None, null, Back, ScreenType.PlayerSelect },
        { ScreenType.Stable, null, Back, ScreenType.Town },
        { ScreenType.Stable, HasBonus, Back, ScreenType.Calendar },
        { ScreenType.Calendar, HasBonus, Back, ScreenType.Town },
        { ScreenType.Town, null, Back, ScreenType.Dialog },
        { ScreenType.RegisterSelectClassScreen, null, Back, ScreenType.PlayerSelect },
        { ScreenType.Stable, model => model.Server.IsConnected = false, Back, ScreenType.PlayerSelect },
        // the tavern and what keeps the player busy
        { ScreenType.Town, null, Tavern, ScreenType.Tavern },
        { ScreenType.Tavern, HasToilet, Tavern, ScreenType.Toilet },
        { ScreenType.Toilet, HasToilet, Tavern, ScreenType.Tavern },
        { ScreenType.Town, HasBonus, Tavern, ScreenType.Calendar },
        { ScreenType.Town, HasBonus, () => new OpenTavernCommand(forceOpenTavern: true), ScreenType.Tavern },
        { ScreenType.Town, model => Busy(model, ActionStatus.Questing, 60), Tavern, ScreenType.Adventure },
        { ScreenType.Adventure, model => Busy(model, ActionStatus.Questing, 60), Tavern, ScreenType.Tavern },
        { ScreenType.Tavern, model => Busy(model, ActionStatus.Questing, -1), Tavern, ScreenType.Fight },
        { ScreenType.Tavern, model => Busy(model, ActionStatus.Working, -1), Tavern, ScreenType.Work },
        { ScreenType.Tavern, model => model.Dungeons.Status = DungeonStatus.Dead, Tavern, ScreenType.DungeonContinue },
        { ScreenType.Town, model => model.Dungeons.Status = DungeonStatus.Dead, Tavern, ScreenType.Tavern },
        { ScreenType.Town, model => Busy(model, ActionStatus.Questing, 60), () => new OpenCityGuardCommand(), ScreenType.Dialog },
        // who is busy does not fight, but his other self may play on
        { ScreenType.Town, null, () => new OpenArenaCommand(), ScreenType.Arena },
        { ScreenType.Town, model => Busy(model, ActionStatus.Working, 60), () => new OpenArenaCommand(ScreenType.Arena), ScreenType.Dialog },
        { ScreenType.Town, model => Busy(model, ActionStatus.Working, 60, level: 105), () =>
            new OpenArenaCommand(ScreenType.Arena), ScreenType.IdleGame },
        // the calendar comes first where it is due
        { ScreenType.Town, HasBonus, () => new OpenWheelCommand(), ScreenType.Calendar },
        { ScreenType.Calendar, HasBonus, () => new OpenWheelCommand(), ScreenType.Wheel },
        { ScreenType.Calendar, HasBonus, Tavern, ScreenType.Tavern },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void Every_way_leads_somewhere(ScreenType from, Action<GameModel>? given, Func<ACommand> command, ScreenType to)
    {
        // None stands for having opened no screen at all. The model is changed only after
        // arriving, because a state such as a due calendar would already divert the way to the
        // starting screen.
        if (from != ScreenType.None) Go(from);
        given?.Invoke(Model);
        _game.Run(command());
        Assert.Equal(to, _game.Top);
    }

    [Fact]
    public void A_button_with_two_screens_returns_to_the_last_one_also_after_a_logout()
    {
        _game.Run(new OpenInboxCommand());
        _game.Run(new OpenInboxCommand());
        _game.Run(Back());
        _game.Run(new OpenInboxCommand());
        Assert.Equal(ScreenType.ToDo, _game.Top);

        _game.Run(new LogoutCommand("test"));
        Assert.Equal(ScreenType.ToDo, ScreenManager.Instance!.Choices.Cycle([ScreenType.Inbox, ScreenType.ToDo]));
    }

    [Fact]
    public void What_was_to_happen_in_the_town_happens_after_the_calendar()
    {
        HasBonus(Model);
        bool hasHappened = false;
        // The action for the town has to survive the detour. The calendar carries it on as its
        // follow-up, which closing the calendar runs, so the flag is still false while the
        // calendar is on top.
        _game.Run(new OpenTownCommand(afterOpenAction: () => hasHappened = true));
        Assert.Equal((ScreenType.Calendar, false), (_game.Top, hasHappened));
        _game.Run(new CloseCurrentScreenAction());
        Assert.Equal((ScreenType.Town, true), (_game.Top, hasHappened));
    }

    [Fact]
    public void The_shop_button_leads_on_to_the_neighbour_in_the_shop_itself()
    {
        Model.Players.Own.Character.Level = 90;
        // The same command has two results. Magic asked for in the weapon shop only changes the
        // shop type, while Magic asked for in the magic shop moves on to the Witch screen.
        _game.Run(new OpenShopCommand(ShopType.Weapon));
        _game.Run(new OpenShopCommand(ShopType.Magic));
        Assert.Equal(ShopType.Magic, _game.With<ShopScreenProperties>().ShopType);
        _game.Run(new OpenShopCommand(ShopType.Magic));
        Assert.Equal(ScreenType.Witch, _game.Top);
    }

    [Fact]
    public void A_short_way_back_is_remembered()
    {
        // Guild and ranking are both set to show which comes first: the guild wins, the ranking
        // counts once the guild is null, and with neither there is no action to run. The rank 12
        // must arrive in the properties of the ranking screen.
        var info = new HZSourceScreenInfo { Guild = new Guild(Model) { ID = 3, Name = "Owls" }, Ranking = RankingType.Guilds, Rank = 12 };
        Assert.IsType<OpenGuildCommand>(HZSourceScreenInfo.GetAfterCloseAction(info));
        info.Guild = null;
        _game.Run(HZSourceScreenInfo.GetAfterCloseAction(info)!);
        Assert.Equal((RankingType.Guilds, 12), (_game.With<RankingScreenProperties>().RankingType, _game.With<RankingScreenProperties>().Rank));
        info.Ranking = RankingType.None;
        Assert.Null(HZSourceScreenInfo.GetAfterCloseAction(info));
    }

    [Theory]
    [InlineData(110, "6")]
    [InlineData(100, "5")]
    [InlineData(0, "0")]
    public void Who_leaves_the_guild_in_a_tournament_learns_what_it_loses(long points, string lost)
    {
        // The tournament runs from 1 to 5000, so the clock at 1000 lies within it. The expected
        // losses fit a twentieth of the points: 100 gives 5, and 110 gives 5.5, which is shown as
        // 6 and not cut down to 5.
        var tournament = Model.GuildTournament;
        (tournament.StartTime, tournament.EndTime, tournament.Level, tournament.Points) = (1, 5000, 1, points);
        _game.Run(new LeaveGuildCommand());
        Assert.Equal(["5", lost, "24"], _game.Dialog.ContentTextValues!);
    }

    [Fact]
    public void A_hint_is_read_once_and_closing_one_ends_them_all()
    {
        // The status is a set of bits. Starting from 1, confirming the hint adds the bit of value
        // 2 and sends 3, while cancelling sends 268435455, which is 2 to the power of 28 less 1,
        // so that all the 28 lowest bits are set.
        Model.Tutorial.Status = 1;
        _game.Run(new ShowTutorialAction(TutorialCategory.Tavern));
        _game.Dialog.OKAction!();
        _game.Dialog.CancelAction!();
        Assert.Equal(["PlayerTutorialStatus:3", "PlayerTutorialStatus:268435455"], ARequest.Requests.Select(request => request.ToString()));
    }

    [Fact]
    public void A_logout_leaves_no_dialog_of_the_old_player()
    {
        Go(ScreenType.Town);
        // Two dialogs are opened or queued, so that closing the one in front would not be enough:
        // a dialog still waiting in the queue would come up after the logout and be seen as Top.
        foreach (var news in new[] { ScreenType.Achievement, ScreenType.MountEnded })
            _game.Screens.OpenOrQueueDialog(news, NullScreenProperties.Properties, PopupType.Queueable);
        _game.Run(new LogoutCommand("test"));
        Assert.Equal(ScreenType.None, _game.Top);
    }

    public void Dispose() => _game.Dispose();

    private static CloseCurrentScreenAction Back() => new();
    private static OpenTavernCommand Tavern() => new();
    /// <summary>
    /// TestPlaces sets this date to the largest long so that no calendar is due. Zero lies before
    /// the test clock and makes it due.
    /// </summary>
    private static void HasBonus(GameModel model) => model.Calendar.NextDate = 0;
    private static void HasToilet(GameModel model) => model.Tavern.Aura = 1;

    /// <summary>
    /// The end time is counted from the test clock at 1000. With 60 seconds left it is 1060 and the
    /// action still runs; with -1 it is 999, so the action is over and the player is led to its
    /// result. The level is overwritten too, with 1 unless a test asks for more.
    /// </summary>
    private static void Busy(GameModel model, ActionStatus action, long secondsLeft, int level = 1)
    {
        var state = model.GameStateMachine;
        (state.ActionStatus, state.ActionEndTime, model.Players.Own.Character.Level) = (action, 1000 + secondsLeft, level);
    }

    /// <summary>
    /// The tavern is forced open so that nothing in the model can divert the way there. The last
    /// arm hands over empty properties and so fits screens whose page in TestPlaces.Add takes
    /// NullScreenProperties, such as Stable or Toilet.
    /// </summary>
    private void Go(ScreenType screen) => _game.Run(screen switch
    {
        ScreenType.Town => new OpenTownCommand(),
        ScreenType.Tavern => new OpenTavernCommand(forceOpenTavern: true),
        ScreenType.Calendar => new OpenCalendarAction(),
        ScreenType.RegisterSelectClassScreen => new OpenRegisterSelectClassAction(),
        _ => new OpenScreenAction<NullScreenProperties>(screen, NullScreenProperties.Properties),
    });
}
