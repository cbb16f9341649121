/*
 * Drives the game as on an upright phone, with taps, holds, drags and pinches, and checks what
 * only exists there: the bar and its menu, the gliding town, tooltips on a long press and the
 * keyboard on the screen. The constructor enters the town with a grown hero and clears away its
 * messages, so each test starts there. Frame and Scene find the bar and the scroller of the
 * current screen, and Write fills a field and ends it with “Done”. Much depends on timing:
 * Stage.Advance lets a set time pass, WaitFor waits for a state.
 */
using System.Numerics;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Input;
using VantorGames.Engine.Scene;
using VantorGames.HarnockAndZindle.PlayerPreferences;
using VantorGames.HarnockAndZindle.View;
using VantorGames.HarnockAndZindle.View.Panels;
using VantorGames.HarnockAndZindle.View.Screens;

namespace VantorGames.Road.Tests;

/// <summary>What only a phone has: the frame of an upright window, fingers and the keyboard.</summary>
public sealed class PhoneTests : IDisposable
{
    private readonly Road _road = Road.WithHero(HeroStart.Grown, device: "phone");

    public PhoneTests()
    {
        // The town may open with messages on top. The loop below taps them away until no “OK” is
        // left, as they would catch the taps of the tests.
        _road.Run(new OpenTownCommand(checkCalendar: false));
        while (_road.Stage.Texts.Contains("OK")) _road.Click("OK");
    }

    private static FramePanel Frame => PanelManager.Instance!.FramePanel;
    /// <summary>
    /// Looked up at each use, because another screen brings another scroller; a test that needs the
    /// same one twice keeps it in a variable.
    /// </summary>
    private static HZScreenScroller Scene => ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<HZScreenScroller>()!;

    public void Dispose() => _road.Dispose();

    [Fact]
    public void The_options_turn_the_phone_and_turn_it_back()
    {
        // Cancelled first: the switch has been moved, but the setting must not follow.
        Turn("Cancel");
        Assert.False(Road.Model.Settings.ForceLandscape);
        // Each pass moves the switch once, so the first turns the phone to landscape and the
        // second back to upright.
        foreach (bool isWide in (bool[])[true, false])
        {
            Turn("OK");
            _road.Stage.Advance(4);
            // Turning loads the scene again, so the screen must be there and the loader gone
            // before anything is measured.
            _road.WaitFor(() =>
                Road.Screen != ScreenType.None && GameLoop.Current.Scene.Root.GetBelow<HarnockAndZindle.Startup.SceneLoader>() == null);
            Assert.Equal((isWide, isWide ? 1000 : 562), (ScreenManager.IsLandscape, _road.Stage.Loop.Window.Size.Width));
        }

        void Turn(string answer)
        {
            _road.Run(new OpenOptionsCommand(OptionScreenTab.Settings));
            // The label and its switch share an ancestor two levels above the text.
            _road.Click(_road.Stage.Find("Landscape mode").Parent!.Parent!.GetBelow<Switch>()!);
            _road.Stage.Advance(0.5);
            _road.Click(answer);
        }
    }

    [Fact]
    public void The_bar_leads_through_the_tavern_and_the_menu_lies_over_its_dialogs()
    {
        _road.Run(new OpenTavernCommand());
        _road.Run(new OpenQuestGiverCommand());
        _road.Click(Frame.GetBottomObject(2)!);
        Assert.Equal(ScreenType.CityGuard, Road.Top);
        // The button has two halves, so the tap goes to the centre of the left icon and not to
        // that of the whole.
        _road.Click(Frame.GetBottomObject(0)!.Get<DualButton>()!.LeftIcon.Rect.WorldCenter);
        Assert.Equal(ScreenType.Tavern, Road.Top);

        _road.Click("Quests");
        _road.Click(Frame.NavigationButton);
        _road.Stage.Advance(0.5);
        _road.Click("Stables");
        // Choosing from the menu must also close it, or it would lie over the new screen.
        Assert.Equal((ScreenType.Pets, false), (Road.Top, Frame.ButtonPanelVisible));
    }

    [Fact]
    public void Once_its_news_has_been_read_the_town_leaves_time_to_tap_the_portal_and_glides_back_to_the_tavern()
    {
        _road.Stage.Advance(4);
        // 1 is the end with the portal, 0 the other one. After four seconds the town still stands
        // at the portal; four seconds later it has gone most of the way back.
        Assert.Equal(1, Scene.HorizontalNormalizedPosition);
        _road.Stage.Advance(4);
        Assert.InRange(Scene.HorizontalNormalizedPosition, 0, 0.4f);
    }

    [Theory]
    [InlineData(0.9f)]
    [InlineData(0.7f)]
    [InlineData(0.4f)]
    public void A_finger_that_comes_too_late_for_the_portal_only_stops_the_gliding_town(float way)
    {
        // Takes a place whose centre is really on top there, so a tap on it would open it. The
        // spot is noted before the town moves and stays fixed on the screen.
        var portal = Scene.Node.GetAllBelow<PaintedPlace>().First(place => _road.Stage.Loop.Pointer.TopAt(place.Rect.WorldCenter) == place.Node);
        var spot = portal.Rect.WorldCenter;
        // The position falls from 1, so the three rows catch the town early, halfway and late in
        // its glide.
        _road.WaitFor(() => Scene.HorizontalNormalizedPosition < way);
        _road.Stage.Hold(spot, 0.1);
        float stop = Scene.Position.X;
        _road.Stage.Advance(1);
        // The position must be exactly the one at which the finger stopped it, a second later, and
        // no other screen may have opened.
        Assert.Equal((ScreenType.Town, stop), (Road.Top, Scene.Position.X));
    }

    [Fact]
    public void Whoever_knows_his_way_need_not_wait_until_the_tavern_stands_still()
    {
        _road.Run(new OpenTavernCommand(forceOpenTavern: true));
        _road.Stage.Advance(0.5);
        Assert.True(Scene.IsGliding);
        // The origin lies in the middle of the view, so the shortest vector belongs to the place
        // nearest to it, which is surely visible.
        var place = Scene.Node.GetAllBelow<PaintedPlace>().MinBy(place => place.Rect.WorldCenter.Length())!;
        _road.Stage.Hold(place.Rect.WorldCenter, 0.1);
        _road.Stage.Settle();
        Assert.Equal(ScreenType.QuestGiver, Road.Top);
    }

    [Fact]
    public void The_town_drifts_until_it_is_pulled_and_keeps_its_place_under_a_pinch()
    {
        // The reminder of the portal has held the town still.
        Scene.HasBeenUsed = false;
        float start = Scene.Position.X;
        _road.Stage.Advance(1);
        Assert.NotEqual(start, Scene.Position.X);

        _road.Stage.Drag(new Vector2(-450, 0), new Vector2(450, 0));
        // Three seconds would be enough to see it drift again. The cast drops the fraction, so a
        // rest of less than one unit still counts as 0.
        _road.Stage.Advance(3);
        Assert.Equal((0, ScreenType.Town), ((int)Scene.Position.X, Road.Top));

        var town = Scene;
        float zoom = town.Zoom;
        _road.Run(new OpenDialogAction<NullScreenProperties>(ScreenType.ToDo, NullScreenProperties.Properties));
        Spread();
        // With a dialog on top the same gesture must not reach the town behind it.
        Assert.Equal(zoom, town.Zoom);
        _road.CloseDialogs();
        Spread();
        Assert.Equal((HZScreenScroller.MaxZoom, ScreenType.Town), (Scene.Zoom, Road.Top));
        // The town stood at 0 before. To keep the point between the fingers in place while it
        // grows, it has to move left, here by about half the width.
        Assert.Equal(-Upright.Width / 2, Scene.Position.X, tolerance: 30);

        void Spread()
        {
            // The first step puts both fingers down, the next two pull them apart; the call after
            // the loop lifts them where they are.
            foreach (float spread in (float[])[40, 50, 200]) Pinch(spread, isDown: true);
            Pinch(200, isDown: false);
        }

        void Pinch(float spread, bool isDown)
        {
            // A spread of 40 gives touches at 241 and 321, around 281, the middle of the window of
            // 562. Both are added before the one frame, so the game sees them move together.
            foreach (int side in (int[])[-1, 1]) _road.Stage.Loop.Input.Add(new RawInput.Touch(side + 5, new(281 + side * spread, 500), isDown));
            _road.Stage.Frame();
        }
    }

    /// <summary>
    /// 0.2 seconds is a tap and opens the options. 0.8 is a long press, which must not press the
    /// button, and its tooltip must be gone once the finger is lifted.
    /// </summary>
    [Theory]
    [InlineData(0.2, true)]
    [InlineData(0.8, false)]
    public void A_long_press_asks_for_the_tooltip_and_presses_nothing(double seconds, bool isPressed)
    {
        _road.Click(Frame.NavigationButton);
        _road.Stage.Advance(0.5);
        var options = _road.Stage.Loop.Scene.Root.GetAllBelow<ToolTip>().First(tip => tip.ToolTipTextID == "nav_options");
        _road.Stage.Hold(options, seconds);
        _road.Stage.Settle();
        Assert.Equal(isPressed, Road.Top == ScreenType.Options);
        Assert.Empty(ToolTip.VisibleTooltips);
    }

    [Fact]
    public void A_finger_that_scrolls_across_a_slider_leaves_it_alone_and_one_that_taps_sets_it()
    {
        _road.Run(new OpenOptionsCommand(OptionScreenTab.Settings));
        var slider = ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<AmountSlider>()!;
        // Ten units before the right end, which already has to count as full volume.
        var nearEnd = slider.Rect.WorldCenter + new Vector2(slider.Rect.Width / 2 - 10, 0);
        _road.Click(nearEnd);
        Assert.Equal(100, Road.Model.Settings.MasterVolume);

        // Leads 40 units to the left but 300 upwards. A slider that followed would fall below 100;
        // instead the list around it must have moved.
        _road.Stage.Drag(slider, slider.Rect.WorldCenter + new Vector2(-40, 300));
        Assert.Equal(100, Road.Model.Settings.MasterVolume);
        Assert.True(slider.Node.GetAbove<Scroller>()!.VerticalNormalizedPosition < 1);
    }

    [Fact]
    public void The_keyboard_rises_for_a_field_repeats_it_goes_with_the_way_back_and_sends_it()
    {
        var chat = PanelManager.Instance!.ChatPanel;
        chat.IsVisible = true;
        _road.Stage.Advance(0.5);
        Assert.Equal(0, TouchKeyboardHelper.GetTouchKeyboardAreaHeight());

        _road.Click("Say something");
        _road.Stage.Type("/help");
        _road.Stage.Advance(0.5);
        // The keys alone are at least 1 high and lower than the whole area, which also holds the
        // line that repeats the input.
        Assert.InRange(TouchKeyboardHelper.GetHeightAndroid(includeInput: false), 1, TouchKeyboardHelper.GetTouchKeyboardAreaHeight() - 1);
        // Once in the chat itself and once in the line above the keys.
        Assert.Equal(2, _road.Stage.Texts.Count(text => text == "/help"));

        _road.Press(Key.Escape);
        _road.Stage.Advance(0.5);
        // The first way back only lowers the keyboard: the text is still there and the chat still
        // open.
        Assert.Equal(("/help", 0, true), (chat.Input, TouchKeyboardHelper.GetTouchKeyboardAreaHeight(), chat.IsVisible));

        _road.Click("/help");
        _road.Stage.Advance(0.5);
        _road.Click("Done");
        _road.Stage.Advance(0.5);
        Assert.Equal(("", 0), (chat.Input, TouchKeyboardHelper.GetTouchKeyboardAreaHeight()));
    }

    [Fact]
    public void Done_ends_the_name_of_a_hero_and_the_level_of_a_place_and_leaves_the_rest_to_their_buttons()
    {
        _road.Run(new OpenOwnGuildCommand());
        _road.Click(Frame.GetBottomObject(1)!);
        int places = Road.Model.Guilds.Own!.SlotCount;
        // “Done” ends the input but must not buy the place; only the button below adds one.
        Write("Level", "200");
        Assert.Equal(places, Road.Model.Guilds.Own.SlotCount);
        _road.Click("Open");
        Assert.Equal(places + 1, Road.Model.Guilds.Own.SlotCount);

        _road.Run(new HarnockAndZindle.Models.GameActions.LogoutCommand("test"));
        _road.Run(new OpenRegisterSelectLookAction(isPortraitNameStep: true));
        var name = ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<Field>()!;
        // Emptied so that the hint “Hero's name” shows, by which Write finds the field.
        name.Value = "";
        Write("Hero's name", "Hilda Kettlefist");
        Assert.Equal((ScreenType.RegisterSelectLookScreen, "Hilda Kettlefist"), (Road.Screen, name.Value));
        Assert.Contains("This name is free", _road.Stage.Texts);
        _road.Click("Create hero");
        Assert.Equal("Hilda Kettlefist", Road.Model.Players.Own.Name);
    }

    [Fact]
    public void Done_after_the_address_of_a_hero_does_not_delete_him_for_ever()
    {
        _road.Run(new SaveAccountWithMailAction("hilda@kettle.test", "kettle"));
        _road.Click("OK");
        var hero = Assert.Single(PlayerPrefHandling.GetPlayers());
        // He needs an address and a password first, because this dialog asks for both before it
        // deletes him.
        _road.Run(new OpenDialogAction<RemoveLoginScreenProperties>(ScreenType.RemoveLoginDialog, new(hero)));
        _road.Click(ScreenManager.Instance!.CurrentDialog!.Node.GetBelow<Switch>()!);
        Write("Password", "kettle");
        _road.Click("Remove");
        _road.Confirm("OK");
        // The last field is complete here, so a “Done” that pressed the button would delete the
        // hero; he must still be stored until “Remove” is tapped.
        Write("E-mail address", "hilda@kettle.test");
        Assert.Single(PlayerPrefHandling.GetPlayers());
        _road.Click("Remove");
        Assert.Empty(PlayerPrefHandling.GetPlayers());
    }

    [Fact]
    public void Another_language_reaches_the_keyboard_while_it_is_hidden()
    {
        // The keyboard has to be shown once in English and hidden before the language changes;
        // only then can an old text remain on its button.
        PanelManager.Instance!.ChatPanel.IsVisible = true;
        _road.Stage.Advance(0.5);
        _road.Click("Say something");
        _road.Stage.Advance(0.5);
        _road.Click("Done");
        Road.Model.Settings.SetLanguage("de");
        _road.Stage.Advance(0.5);
        _road.Click("Sag etwas");
        _road.Stage.Advance(0.5);
        Assert.Contains("Fertig", _road.Stage.Texts);
    }

    [Fact]
    public void The_glove_shows_once_that_cards_can_be_swiped()
    {
        _road.Run(new OpenArenaCommand(ScreenType.Arena));
        var arena = ScreenManager.Instance!.CurrentScreen!.Node;
        var last = arena.GetAllBelow<OpponentComponent>().Last();
        _road.Stage.Drag(new Vector2(200, 0), new Vector2(-200, 0));
        _road.Stage.Advance(0.5);
        // After one swipe to the left the last opponent stands in the middle of the view, which is
        // 0.
        Assert.Equal(0, last.Rect.WorldCenter.X, tolerance: 1);

        var glove = arena.GetBelow<SwipeIndicator>()!;
        _road.Stage.Advance(5);
        // Asked to show again after its time is up, the glove must refuse, because it remembers
        // that it has been seen.
        glove.Shown = true;
        Assert.Equal((true, false), (glove.HasBeenShowBefore, glove.IsShown));
    }

    /// <summary>
    /// Finds the field by the text that it shows, so an empty one is named by its hint. It ends
    /// with “Done” only and checks that the keyboard is gone; pressing the button of the form is
    /// left to the caller.
    /// </summary>
    private void Write(string field, string text)
    {
        _road.Click(field);
        _road.Stage.Type(text);
        _road.Stage.Advance(0.5);
        _road.Click("Done");
        _road.Stage.Advance(0.5);
        _road.Stage.Settle();
        Assert.Equal(0, TouchKeyboardHelper.GetTouchKeyboardAreaHeight());
    }
}
