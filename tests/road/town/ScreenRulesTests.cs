/*
 * Plays a game from the town on with keys, clicks and commands, and checks which screen ends up on
 * top and what was sent to the server. A test case gets its own game, since xUnit builds the class
 * anew for it: the field makes the hero, then the constructor opens the town. Input goes in
 * through _game, or as raw events into the loop of its stage where the order of key downs and ups
 * matters. Results are read from Road.Top, from Top and from the log through Sent. Tests about
 * late answers create a SlowLine, act while it holds the answers back, and then call Open.
 */
using VantorGames.Core.Loca;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Widgets;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Models.GameActions;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.PlayerModel;

namespace VantorGames.Road.Tests;

/// <summary>What holds on every screen: how it closes, whose key Return is, how it asks the server, and where the drawers lead.</summary>
public sealed class ScreenRulesTests : IDisposable
{
    private readonly Road _game = Road.WithHero(HeroStart.Grown);

    public ScreenRulesTests() => _game.Run(new OpenTownCommand());

    /// <summary>
    /// A dialog wins over the screen beneath it, so this changes with whatever opens or closes.
    /// Keep the result in a variable when the same screen is needed later.
    /// </summary>
    private static AScreen Top => ScreenManager.Instance!.CurrentDialog ?? ScreenManager.Instance.CurrentScreen!;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(ScreenType.Arena)]
    [InlineData(ScreenType.PreDungeonScreen)]
    public void What_moves_in_front_of_a_painting_does_so_on_the_first_visit(ScreenType place)
    {
        // Whatever is not the arena goes to the dungeon, so a further place in the data needs its
        // own branch here.
        _game.Run(place == ScreenType.Arena
            ? new OpenArenaCommand(place)
            : new OpenPreDungeonScreenCommand(DungeonType.SinglePortal, isShadow: false, DungeonScreenMode.Default));
        // First throws when no animation plays by itself with its sprites loaded, so a missing one
        // fails here already.
        var film = Top.Node.GetAllBelow<SpriteFrameAnimation>().First(film => film is { AutoPlay: true, HasAnimationSprites: true });
        int picture = film.CurrentAnimationFrame;
        _game.Stage.Advance(0.5);
        Assert.NotEqual(picture, film.CurrentAnimationFrame);
    }

    [Fact]
    public void OK_closes_its_dialog_and_leaves_the_chat_alone()
    {
        int paid = 0;
        _game.Run(new OpenDialogAction(new DialogScreenProperties { Message = "Pay?", OKAction = () => paid++ }));
        var dialog = Top;
        _game.Press(Key.Space);
        // A dialog that has just opened does not take clicks yet, as the test of the quick clicks
        // shows. Paid counts Space and the click on OK together and must come to 1.
        _game.Stage.Advance(1);
        _game.Click(LocaProvider.Localize("ok"));
        Assert.Equal((1, ScreenType.Town, true), (paid, Road.Top, PanelManager.Instance!.ChatPanel!.IsVisible));

        // The dialog is closed already. Closing it again must neither reach the town beneath it
        // nor hide the chat.
        dialog.OnCloseClicked();
        Assert.Equal((ScreenType.Town, true), (Road.Top, PanelManager.Instance.ChatPanel.IsVisible));
    }

    [Fact]
    public void Quick_clicks_do_not_answer_the_question_that_the_first_has_asked()
    {
        int paid = 0;
        var question = new DialogScreenProperties { Message = "Pay?", OKAction = () => paid++ };
        _game.Run(new OpenDialogAction(question));
        // This first dialog is opened to learn where its OK lies. The later clicks go to that
        // point, whatever is there at the time.
        var ok = _game.Stage.Find(LocaProvider.Localize("ok")).Rect;
        var point = ok.LocalToWorld(ok.Center);
        _game.Press(Key.Escape);
        // The button fills the stage, so the first click at the point hits it, and the question
        // then opens with its OK under the pointer.
        var asking = _game.Stage.Show(new MainButton().Fill());
        asking.OnClick(() =>
        {
            asking.Node.Destroy();
            new OpenDialogAction(question).Execute();
        });

        // The first click opens the question; the other two follow about 0.2 and 0.4 seconds later
        // and must not pay. After one more second the same click counts, which shows that the
        // point was right.
        for (int i = 0; i < 3; i++)
        {
            _game.Stage.Click(point);
            _game.Stage.Advance(0.2);
        }
        Assert.Equal((0, ScreenType.Dialog), (paid, Road.Top));

        _game.Stage.Advance(1);
        _game.Click(point);
        Assert.Equal(1, paid);
    }

    [Fact]
    public void A_click_that_was_on_its_way_when_the_pay_fell_takes_no_shift()
    {
        _game.Press(Key.Z);
        var model = Road.Model.GameStateMachine;
        // The pay falls between the player's look and his click. The click and Return that follow
        // at once are both dropped; a second later the same click starts the shift.
        model.WagesPerHour /= 3;
        model.Changed();
        _game.Click("Start shift");
        _game.Press(Key.Return);
        Assert.Equal(ScreenType.CityGuard, Road.Top);
        _game.Wait(1);
        _game.Click("Start shift");
        Assert.Equal(ScreenType.Work, Road.Top);
    }

    [Fact]
    public void Who_backs_out_of_an_arena_fight_stays_in_the_arena()
    {
        _game.Press(Key.A);
        _game.Press(Key.Right);
        _game.Press(Key.Return);
        Assert.Equal(ScreenType.PvPPrefightDialog, Road.Top);
        _game.Click(LocaProvider.Localize("cancel"));
        Assert.Equal(ScreenType.Arena, Road.Top);
    }

    [Fact]
    public void Escape_passes_through_the_own_closing_of_what_is_on_top()
    {
        int closed = 0;
        // The action has to run once, neither skipped by Escape nor called twice.
        _game.Run(new OpenDialogAction(new DialogScreenProperties { Message = "Go?", CloseAction = () => closed++, AlwaysCallCloseAction = true }));
        _game.Press(Key.Escape);
        Assert.Equal((1, ScreenType.Town), (closed, Road.Top));

        // The notice leads to the toilet also when Escape ends it. Were it merely taken away, the
        // town would be on top.
        _game.Run(new OpenFeatureUnlockedCommand(UnlockType.Toilet, -1));
        _game.Press(Key.Escape);
        Assert.Equal(ScreenType.Toilet, Road.Top);
    }

    [Theory]
    [InlineData(KeyModifiers.None)]
    [InlineData(KeyModifiers.Shift)]
    public void Return_in_a_field_starts_no_fight(KeyModifiers modifiers)
    {
        _game.Press(Key.G);
        _game.Click(Top.Subscreens[0].Node.GetBelow<Field>()!);
        _game.Stage.Type("30");
        _game.Stage.Press(Key.Return, modifiers);
        _game.Stage.Settle();
        Assert.Equal((ScreenType.GuildInfo, 0), (Road.Top, Sent("GroupPortalBattle")));

        // The counterpart: with the field no longer selected, the same Return sends the battle. So
        // it was the field that held it back before, and not a battle that could not be fought.
        _game.Stage.Loop.Focus.Select(null);
        _game.Wait(1);
        _game.Press(Key.Return);
        Assert.Equal(1, Sent("GroupPortalBattle"));
    }

    [Fact]
    public void A_letter_that_is_let_go_after_the_writing_has_ended_is_no_shortcut()
    {
        _game.Press(Key.H);
        _game.Click(Top.Node.GetBelow<Field>()!);
        // A goes down while the field is being written in, Return ends the writing, and A comes up
        // when no field listens any more. That release alone must not open the arena, as the full
        // press below does.
        foreach (var input in (RawInput[])[new RawInput.KeyDown(Key.A), new RawInput.KeyDown(Key.Return), new RawInput.KeyUp(Key.Return),
            new RawInput.KeyUp(Key.A)])
        {
            _game.Stage.Loop.Input.Add(input);
            _game.Stage.Advance(0.1);
        }
        Assert.Equal(ScreenType.HallOfFame, Road.Top);

        _game.Press(Key.A);
        Assert.Equal(ScreenType.Arena, Road.Top);
    }

    [Fact]
    public void What_a_guild_says_of_itself_can_be_copied_without_leaving_it()
    {
        _game.Press(Key.H);
        _game.Run(new ShowGuildCommand("Seated Ladders"));
        var words = Top.Subscreens[0].Node.GetBelow<Field>()!;
        _game.Click(words);
        // A alone is the shortcut to the arena. Here it has to select the whole text, so that the
        // clipboard holds exactly the value of the field.
        _game.Stage.Press(Key.A, KeyModifiers.Control);
        _game.Stage.Press(Key.C, KeyModifiers.Control);
        _game.Stage.Settle();
        Assert.Equal((ScreenType.HallOfFame, words.Value), (Road.Top, _game.Stage.Loop.Window.Clipboard.Text));
    }

    [Theory]
    [InlineData(KeyModifiers.Control)]
    [InlineData(KeyModifiers.Alt)]
    [InlineData(KeyModifiers.System)]
    public void A_key_that_speaks_to_the_system_is_no_shortcut(KeyModifiers modifiers)
    {
        _game.Stage.Press(Key.A, modifiers);
        _game.Stage.Press(Key.Tab, modifiers);
        _game.Stage.Settle();
        Assert.Equal((ScreenType.Town, false), (Road.Top, _game.Stage.Loop.Focus.IsVisible));
    }

    [Fact]
    public void What_is_held_while_another_window_takes_the_focus_starts_no_shift()
    {
        _game.Press(Key.Z);
        // The system lets go of all keys before it says why.
        foreach (var input in (RawInput[])[new RawInput.KeyDown(Key.Return), new RawInput.KeyUp(Key.Return), new RawInput.FocusChanged(false)])
            _game.Stage.Loop.Input.Add(input);
        // No time passes between the three events, unlike in the tests that advance after each.
        // The release therefore arrives together with the loss of the focus, and must not be taken
        // for an ordinary Return.
        _game.Stage.Settle();
        Assert.Equal(ScreenType.CityGuard, Road.Top);
    }

    [Fact]
    public void Escape_first_ends_what_the_input_method_is_working_on()
    {
        _game.Press(Key.G);
        _game.Click(Top.Subscreens[0].Node.GetBelow<Field>()!);
        // Escape goes down while a text is being composed and comes up when the composing is over.
        // Neither half may close the guild.
        foreach (var input in (RawInput[])[new RawInput.Composing("tang", 4), new RawInput.KeyDown(Key.Escape), new RawInput.Composing("", 0),
            new RawInput.KeyUp(Key.Escape)])
        {
            _game.Stage.Loop.Input.Add(input);
            _game.Stage.Advance(0.1);
        }
        Assert.Equal(ScreenType.GuildInfo, Road.Top);
    }

    [Fact]
    public void An_arrow_moves_a_slider_by_one_step_also_after_a_click_on_it()
    {
        _game.Press(Key.Z);
        var hours = Top.Node.GetBelow<Slider>()!;
        _game.Click(hours);
        // Read after the click, because the click may itself move the slider. It must also leave
        // room for a step to the right.
        float before = hours.Value;
        _game.Press(Key.Right);
        Assert.Equal(before + 1, hours.Value);
    }

    [Fact]
    public void The_notice_that_nobody_answers_takes_no_keys()
    {
        _game.Press(Key.G);
        // The cut line makes the poll miss its reply, which brings up the notice. Once mended, the
        // battle must go out exactly once, with the notice taking none of the keys.
        _game.Outage.IsCut = true;
        _game.Run(new PollRequest());
        _game.Outage.Mend();
        _game.Pay();
        Assert.Equal((false, 1), (Road.Model.Server.HasMissedReply, Sent("GroupPortalBattle")));
    }

    [Fact]
    public void Return_that_switches_to_the_full_screen_starts_no_fight_when_Alt_is_let_go_first()
    {
        _game.Press(Key.G);
        // When Return comes up, Alt is gone, so the release looks like that of a plain Return,
        // which would send the battle. What counts is that Alt was held when it went down.
        foreach (var input in (RawInput[])[new RawInput.KeyDown(Key.LeftAlt), new RawInput.KeyDown(Key.Return, KeyModifiers.Alt),
            new RawInput.KeyUp(Key.LeftAlt), new RawInput.KeyUp(Key.Return)])
        {
            _game.Stage.Loop.Input.Add(input);
            _game.Stage.Advance(0.1);
        }
        Assert.Equal(0, Sent("GroupPortalBattle"));
    }

    [Theory]
    [InlineData(ScreenType.DiceGame)]
    [InlineData(ScreenType.ShellGamer)]
    [InlineData(ScreenType.HallOfKnightsDialog)]
    [InlineData(ScreenType.MineSearchDialog)]
    public void Return_spends_nothing_where_it_has_no_meaning(ScreenType dialog)
    {
        _game.Run(new OpenDialogAction<NullScreenProperties>(dialog, NullScreenProperties.Properties));
        // Some of these dialogs have no slider, and then nothing is set. Where there is one, it
        // gets an amount that Return could spend.
        Top.Node.GetBelow<Slider>()?.Value = 1;
        // Counted after the dialog has opened, so requests made by opening it do not matter.
        int before = Sent("");
        _game.Press(Key.Return);
        Assert.Equal((dialog, before), (Road.Top, Sent("")));
    }

    [Theory]
    [InlineData("shown")]
    [InlineData("lost")]
    [InlineData("left")]
    public void The_wheel_asks_once_and_holds_nothing_back_afterwards(string ending)
    {
        _game.Press(Key.R);
        _game.Outage.Loses = ending == "lost" ? "WheelOfFortune" : null;
        // Created after the wheel has opened, so that it is the answer to the spin that waits.
        var line = new SlowLine(_game);
        var spin = Top.Node.GetBelow<MainButton>()!;
        _game.Click(spin);
        _game.Click(spin);
        Assert.Equal((1, true), (Sent("WheelOfFortune"), Road.Model.PostponedResponses.IsPostponed("resources")));

        if (ending == "left") _game.Press(Key.W);
        line.Open();
        // A shown result keeps the resources back while the wheel still turns, so as not to give
        // it away. If the answer is lost or the player has left, nothing will be shown and they
        // must be free at once.
        Assert.Equal(ending == "shown", Road.Model.PostponedResponses.IsPostponed("resources"));
        _game.Stage.Advance(15);
        Assert.False(Road.Model.PostponedResponses.IsPostponed("resources"));
        // The button was found before the wheel was left, so the screen is opened again before
        // asking whether it can be clicked.
        if (ending == "left") _game.Press(Key.R);
        Assert.True(spin.IsInteractable);
    }

    [Fact]
    public void A_part_of_a_screen_asks_once_although_news_arrive_meanwhile()
    {
        _game.Run(new OpenOwnGuildCommand { Tab = GuildScreenTab.Skills });
        var plus = Top.Node.GetBelow<GuildUpgradeTabView>()!.Node.GetBelow<SmallButton>()!;
        var line = new SlowLine(_game);
        _game.Click(plus);
        // News of the guild arrive while the request is under way. They must not make the button
        // clickable again, or the second click would send a second request.
        Road.Model.Guilds.Own!.Changed();
        _game.Click(plus);
        line.Open();
        Assert.Equal((1, true), (Sent("GroupSkillIncrease"), plus.IsInteractable));
    }

    [Theory]
    [InlineData("unlock")]
    [InlineData("war")]
    [InlineData("leave")]
    public void What_follows_a_dialog_does_not_open_over_the_screen_chosen_since(string subject)
    {
        _game.Run(subject switch
        {
            "unlock" => new OpenFeatureUnlockedCommand(UnlockType.Toilet, 0),
            "war" => new DeclareAttackCommand(Road.Model.Guilds.OwnGuildID),
            _ => new LeaveGuildCommand()
        });
        // Whatever the server would have said, the answer is a success, so that what follows the
        // dialog really becomes due.
        _game.Outage.Rewrites = _ => "Success:";
        var line = new SlowLine(_game);
        _game.Press(subject == "unlock" ? Key.Escape : Key.Return);
        // Without a request under way there would be no late answer, and the test would pass
        // without having tried anything.
        Assert.NotEmpty(ARequest.Requests);
        _game.Press(Key.R);
        line.Open();
        Assert.Equal(ScreenType.Wheel, Road.Top);
    }

    [Fact]
    public void A_logout_sends_nothing_and_opens_nothing_for_the_requests_that_it_aborts()
    {
        var line = new SlowLine(_game);
        // The tavern is to open once the catapult is answered. The logout comes first, so the
        // command that waits must be dropped with its request.
        _game.Run(new GuildLoadCatapultCommand(new OpenTavernCommand(forceOpenTavern: true)));
        _game.Run(new OpenTownCommand());
        int before = Sent("");
        _game.Run(new LogoutCommand("test"));
        line.Open();
        Assert.Equal((before, 0L, ScreenType.None), (Sent(""), Road.Model.Players.Own.ID, Road.Top));
    }

    [Fact]
    public void A_late_answer_does_not_open_its_screen_over_the_one_chosen_since()
    {
        _game.Press(Key.W);
        var line = new SlowLine(_game);
        // The answers to these keys pile up and arrive together. The last key decides, so neither
        // the arena of A nor the hall of fame of H may come up over it.
        foreach (var key in (Key[])[Key.Escape, Key.A, Key.H, Key.M]) _game.Press(key);
        line.Open();
        Assert.Equal(ScreenType.Shop, Road.Top);
    }

    /// <summary>
    /// Reads the log, so a request counts once it is sent, even if its answer is lost or late. The
    /// name is matched from its beginning, and everything since the start of the game is counted.
    /// </summary>
    private int Sent(string request) => _game.Stage.LogLines.Count(line => line.Contains($"Send Request: {request}", StringComparison.Ordinal));
}
