/*
 * Plays with the cabinet of drawers and the stats panel through pointer, keys, model changes and
 * events, then reads widths, texts and flags. TestPanels supplies a window with a hero logged in,
 * and time moves on by Stage.Advance, which also lets the panels take up changes to the model.
 * Tests of the folded cabinet first call Restart for a smaller window. Those about mushrooms go
 * through Own, which changes the amount and announces it.
 */
using System.Numerics;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.Tests.View.Panels;

public sealed class CabinetTests : IDisposable
{
    /// <summary>
    /// Not readonly, because Restart puts another game in its place. Model and Stage read through
    /// it, so a drawer or stage kept from before a Restart would belong to the disposed game.
    /// </summary>
    private TestPanels _game = new();

    private GameModel Model => _game.Model;
    private TestStage Stage => _game.Stage;

    [Fact]
    public void In_a_narrow_window_the_cabinet_unfolds_for_a_pointer_that_rests_and_for_the_keyboard()
    {
        Restart(1024, 640);
        var arena = _game.Drawer(NavigationSection.Arena);
        float folded = arena.Rect.Width;
        Stage.PointAt(arena);
        // A rest of 0.2 s is too short to unfold it; with the 0.8 s below the pointer has rested
        // for a full second.
        Stage.Advance(0.2);
        Assert.Equal(folded, arena.Rect.Width);
        Stage.Advance(0.8);
        Assert.Equal(244, arena.Rect.Width);
        Stage.PointAt(Vector2.Zero);
        Stage.Advance(0.3);
        Assert.Equal(folded, arena.Rect.Width);

        // The pointer is away in the corner, so the keyboard alone unfolds it here.
        Stage.Press(Key.Tab);
        Stage.Advance(0.3);
        Assert.Equal(244, arena.Rect.Width);
    }

    [Theory]
    [InlineData(0.5)]      // before it unfolds
    [InlineData(0.8)]      // while it unfolds under the finger
    public void A_press_on_a_sign_of_the_folded_cabinet_opens_that_place_and_no_other(double rest)
    {
        Restart(1152, 720);
        var (mail, opened) = (_game.Drawer(NavigationSection.Mail), new List<NavigationSection>());
        // Sections without a button give null and are passed over. Each handler keeps its own
        // section, so the list shows what was opened and in which order.
        foreach (var section in Enum.GetValues<NavigationSection>())
            _game.Panels.ButtonPanel.GetButtonForSection(section)?.Clicked.Add(() => opened.Add(section));
        // The way there takes longer than a rest would.
        var goal = mail.Rect.WorldCenter;
        // 21 steps of 0.05 s take 1.05 s, from 40 right and 20 below down to the goal itself. The
        // goal was taken while the cabinet was folded, so the finger stays there even if the
        // drawers move.
        for (int step = 20; step >= 0; step--)
        {
            Stage.PointAt(goal + new Vector2(step * 2, step));
            Stage.Advance(0.05);
        }
        // The last step has already rested 0.05 s on the goal, so a rest of 0.5 needs 0.45 more.
        Stage.Advance(rest - 0.05);
        // Three presses of 0.15 s each spread over 0.45 s, so that they fall at different moments
        // of the unfolding.
        for (int press = 0; press < 3; press++)
        {
            Stage.Hold(goal, 0.08);
            Stage.Advance(0.07);
        }
        // The place may open more than once, but it must open and no other may.
        Assert.Equal([NavigationSection.Mail], opened.Distinct());
    }

    /// <summary>
    /// Amounts are cut and not rounded: 1,960,000,000 shows 1.9G, not 2.0G. 9999 is still written
    /// out in full.
    /// </summary>
    [Theory]
    [InlineData(9999, "9999")]
    [InlineData(888_888, "888k")]
    [InlineData(888_888_888, "888M")]
    [InlineData(1_960_000_000, "1.9G")]
    public void The_folded_cabinet_tells_how_much_a_rich_hero_has(long amount, string text)
    {
        Restart(1152, 720);
        // Coins are kept in silver, so the gold is multiplied. They are set before Own, whose
        // Changed call then announces both amounts.
        Model.Ressources.Coins = amount * Money.SilverOfGold;
        Own(amount);
        Stage.Advance(3);
        // Exactly two captions must bear the text, one for coins and one for mushrooms, and
        // neither may be cut off.
        Assert.Equal([false, false], _game.Panels.StatsPanel.Node.GetAllBelow<Caption>().Where(caption => caption.Text == text)
            .Select(caption => caption.IsCut));
    }

    [Fact]
    public void A_drawer_tells_its_time_under_the_pointer_or_always()
    {
        // Work of 120 s begins at the current server time. After 0.4 s a little under two minutes
        // are left, so the check for "01:5" takes any second from 01:50 to 01:59.
        Model.GameStateMachine.ActionStatus = ActionStatus.Working;
        (Model.GameStateMachine.ActionStartTime, Model.GameStateMachine.ActionEndTime) = (1000, 1120);
        Stage.Advance(0.2);
        Assert.Contains("Tavern", Stage.Texts);
        Stage.PointAt(_game.Drawer(NavigationSection.Tavern));
        Stage.Advance(0.2);
        Assert.DoesNotContain("Tavern", Stage.Texts);
        Assert.Contains(Stage.Texts, text => text.StartsWith("01:5", StringComparison.Ordinal));

        Stage.PointAt(Vector2.Zero);
        Model.Settings.AlwaysShowTimer = true;
        Stage.Advance(0.2);
        Assert.DoesNotContain("Tavern", Stage.Texts);
        Model.Settings.AlwaysShowTimer = false;
        Stage.Advance(0.2);
        Assert.Contains("Tavern", Stage.Texts);
    }

    [Fact]
    public void A_hero_finds_no_trace_of_the_quest_of_the_one_before()
    {
        // Hidden pictures are included, because the progress picture need not be shown before a
        // quest begins.
        var pictures = _game.Drawer(NavigationSection.Tavern).Node.GetAllBelow<Image>(hidden: true);
        var progress = pictures.Single(picture => picture.Node.Parent?.Name == "trough");
        // Server time is 1000, so the quest is halfway and its progress must show.
        Model.GameStateMachine.ActionStatus = ActionStatus.Questing;
        (Model.GameStateMachine.ActionStartTime, Model.GameStateMachine.ActionEndTime) = (900, 1100);
        Stage.Advance(1);
        Assert.True(progress.Shown);

        Model.GameStateMachine.ResetModel();
        Stage.Advance(0.2);
        // Hiding and showing the panel again must not bring the old progress back.
        _game.Panels.ButtonPanel.Shown = false;
        _game.Panels.ButtonPanel.Shown = true;
        Stage.Advance(1);
        Assert.False(progress.Shown);
    }

    [Fact]
    public void A_drawer_that_a_hint_points_at_calls_until_it_is_used()
    {
        _game.Panels.ButtonPanel.ForceFlashSection = NavigationSection.Stable;
        Stage.Advance(0.2);
        Assert.True(_game.Drawer(NavigationSection.Stable).IsFlashing);
        Stage.Click(_game.Drawer(NavigationSection.Stable));
        Stage.Advance(0.2);
        Assert.False(_game.Drawer(NavigationSection.Stable).IsFlashing);
    }

    /// <summary>
    /// Needs no step of its own: the TestPanels constructor has set the domain and switched to the
    /// player.
    /// </summary>
    [Fact]
    public void The_world_is_named_as_soon_as_the_player_is_in() =>
        Assert.Contains(WorldSelectLocaHelper.GetLocalizedWorldName("s1.game.net"), Stage.Texts);

    [Fact]
    public void Before_a_world_opens_the_player_sees_himself_and_his_world_and_goes_nowhere()
    {
        (Model.Server.PreRegistrationTime, Model.Server.ServerStartTime) = (900, 2000);
        // Server time 1000 lies between the two times set above, so the world is not open yet. The
        // player is switched again for the panels to take that up.
        EventBus.Instance!.OnPlayerSwitched(Model.Players.Own);
        Assert.Equal((false, true), (_game.Panels.ButtonPanel.ButtonsEnabled, _game.Panels.StatsPanel.StatsVisible));
        Assert.Contains(WorldSelectLocaHelper.GetLocalizedWorldName("s1.game.net"), Stage.Texts);
        EventBus.Instance!.OnPlayerSwitched(null);
        Assert.False(_game.Panels.StatsPanel.StatsVisible);
    }

    [Theory]
    [InlineData(11, false)]
    [InlineData(12, true)]
    public void Only_a_gain_of_several_mushrooms_is_celebrated(long mushrooms, bool celebrates)
    {
        // The first amount is only the starting point and not a gain. From 10, 11 is a gain of one
        // and stays quiet, while 12 is a gain of two.
        Own(10);
        Assert.False(FloatingTextManager.HasFloatingTexts);
        Own(mushrooms);
        Assert.Equal(celebrates, FloatingTextManager.HasFloatingTexts);
    }

    [Fact]
    public void Who_comes_back_has_not_gained_what_he_had()
    {
        Own(10);
        // Leaving must forget the 10; otherwise 500 would count as a gain of 490.
        EventBus.Instance!.OnPlayerSwitched(null);
        EventBus.Instance.OnPlayerSwitched(Model.Players.Own);
        Own(500);
        Assert.False(FloatingTextManager.HasFloatingTexts);
    }

    public void Dispose() => _game.Dispose();

    private void Own(long mushrooms)
    {
        Model.Ressources.Mushrooms = mushrooms;
        Model.Ressources.Changed();
    }

    /// <summary>
    /// The old game goes first, because Dispose resets the statics and would otherwise wipe those
    /// of the new one.
    /// </summary>
    private void Restart(int width, int height)
    {
        _game.Dispose();
        _game = new TestPanels(width, height);
    }
}
