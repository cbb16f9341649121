/*
 * Plays the making of a hero through the screens that a player sees, from the choice of a class to
 * the arrival in the town. Each test starts on the class screen of a new Road. WriteName goes on
 * to the look screen and types a name, and SetOut then asks for the hero, so they are called in
 * that order. Results are read from the static Road.Screen and Road.Model, from the texts on the
 * stage and from PlayerPrefHandling, which shows what outlives a restart. Several tests use Outage
 * to lose or delay a reply between these steps.
 */
using System.Numerics;
using VantorGames.Core.Loca;
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.Road.Tests;

public sealed class NewHeroTests : IDisposable
{
    private const string Name = "Hilda Kettlefist";

    private readonly Road _road = new();

    /// <summary>
    /// xUnit builds the class anew for each test case and disposes it afterwards, so no case
    /// inherits the Road of another.
    /// </summary>
    public void Dispose() => _road.Dispose();

    [Fact]
    public void From_an_empty_machine_into_the_town()
    {
        Assert.Equal(ScreenType.RegisterSelectClassScreen, Road.Screen);
        _road.Stage.Press(Key.Right);
        // Read from the model after the key press, so the test need not know which class lies to
        // the right.
        var chosen = Road.Model.Players.Own.Character.Class;
        WriteName(Name);
        Assert.Contains("This name is free", _road.Stage.Texts);
        SetOut();
        Assert.Equal((ScreenType.Town, Name, chosen), (Road.Screen, Road.Model.Players.Own.Name, Road.Model.Players.Own.Character.Class));
        _road.Restart();
        Assert.Equal(chosen, PlayerPrefHandling.FindPlayer(Name)?.Class);
    }

    [Fact]
    public void The_options_switch_to_German_and_back_also_on_a_screen_that_was_seen_before()
    {
        // The second pass starts in the language that the first one has left, so the order of the
        // two rows matters.
        foreach (var (from, to, words) in new[] { ("English", "Deutsch", "Hauptattribut"), ("Deutsch", "English", "Main attribute") })
        {
            _road.Run(new OpenOptionsCommand(OptionScreenTab.Settings));
            _road.Click(from);
            _road.Click(to);
            _road.Press(Key.Escape);
            _road.Wait(1);
            // The texts are joined because the word may be part of a longer one; Assert.Contains
            // on the list itself would ask for an equal entry.
            Assert.Contains(words, string.Concat(_road.Stage.Texts));
            // The first check covers the screen that was already built, the one after the restart
            // the language that was stored.
            _road.Restart();
            _road.Wait(1);
            Assert.Contains(words, string.Concat(_road.Stage.Texts));
        }
    }

    [Fact]
    public void Whoever_forgets_the_name_is_told_above_the_field()
    {
        _road.Run(new OpenRegisterSelectLookAction(isPortraitNameStep: false));
        _road.Click("Create hero");
        var root = _road.Stage.Loop.Scene.Root;
        var (field, remark) = (root.GetBelow<Field>()!.Rect, root.GetAllBelow<FloatingText>().Single().Text);
        Assert.Equal("Everybody needs a name!", remark.Text);
        // World coordinates grow upwards, so the lower edge of the remark is its centre minus half
        // its height. With a centre at 120 and a height of 40 that edge lies at 100, and the top
        // of the field may not lie higher.
        Assert.True(remark.Rect.WorldCenter.Y - remark.PreferredSize.Y / 2 >= field.LocalToWorld(field.Max).Y);
    }

    [Fact]
    public void Who_goes_on_while_the_description_fades_finds_that_of_his_class_when_he_comes_back()
    {
        _road.Wait(1);
        // No time is let pass between this key and the way there and back, so the change of
        // description is interrupted halfway.
        _road.Stage.Press(Key.Right);
        _road.Run(new OpenRegisterSelectLookAction(isPortraitNameStep: false));
        _road.Run(new OpenRegisterSelectClassAction());
        _road.Wait(1);
        var chosen = ClassDescriptions.Get(Road.Model.Players.Own.Character.Class);
        Assert.Contains(LocaProvider.Localize(chosen.Description), _road.Stage.Texts);
    }

    [Fact]
    public void Escape_in_the_editor_keeps_the_face_that_was_made_there()
    {
        _road.Click("Next");
        _road.Click("Edit");
        _road.Stage.Advance(1);
        _road.Click("Random");
        // The face is kept as text, not as a reference, so a later change inside the same Portrait
        // object would be noticed too.
        string face = $"{Road.Model.Players.Own.Character.Portrait}";
        _road.Press(Key.Escape);
        Assert.Equal((ScreenType.RegisterSelectLookScreen, face), (Road.Screen, $"{Road.Model.Players.Own.Character.Portrait}"));
    }

    [Fact]
    public void The_keyboard_alone_is_enough()
    {
        var (stage, focus) = (_road.Stage, _road.Stage.Loop.Focus);
        stage.Press(Key.Return);
        stage.Settle();
        stage.Press(Key.Tab);
        // The ring stands off by RingDistance on each side, hence twice the distance on both axes:
        // 100 by 40 with a distance of 4 gives 108 by 48.
        Assert.Equal(focus.Selected!.Node.Rect.Size + new Vector2(2 * focus.RingDistance), focus.Ring!.Rect.Size);
        while (VantorInputField.ActiveInputField == null) stage.Press(Key.Tab);
        // The loop above has pressed Tab until some input field became active, so the number of
        // stops before it does not matter.
        stage.Type(Name);
        stage.Press(Key.Return);
        stage.Settle();
        Assert.Equal(ScreenType.Town, Road.Screen);
    }

    /// <summary>
    /// The hint is compared whole, with the offending character in it. The emoji takes two chars in
    /// a .NET string but has to be quoted as one. “Admiral” shows that sharing its first letters
    /// with “Administrator” is not enough to be refused.
    /// </summary>
    [Theory]
    [InlineData("a/b", "No “/” in names. The clerk has only one pen.")]
    [InlineData("Anna😀", "No “😀” in names. The clerk has only one pen.")]
    [InlineData("Ab", "A little longer, so that people can shout it")]
    [InlineData("Bartholomew of the Marsh", "Too long. Heralds have to breathe, too.")]
    [InlineData("Admiral", "This name is free")]
    [InlineData("Administrator", "The town clerk refuses to write that down")]
    public void What_is_wrong_with_a_name_stands_beside_it_while_it_is_written(string name, string hint)
    {
        WriteName(name);
        Assert.Contains(hint, _road.Stage.Texts);
    }

    [Theory]
    [InlineData(Race.Human, Gender.Male, 10, 13)]
    [InlineData(Race.Demon, Gender.Female, 1, 11)]
    public void The_world_takes_every_look_that_can_be_chosen(Race race, Gender gender, int color, int hair)
    {
        var face = new FaceData { HairColor = color, Hair = hair, Special = FaceVariety.Special };
        // The look is put straight into the model instead of being clicked together; the name and
        // the creation then take the usual way.
        Road.Model.Players.Own.Character = new() { Race = race, Gender = gender, Class = Class.Bard, Portrait = face };
        WriteName(Name);
        SetOut();
        Assert.Equal((ScreenType.Town, face.ToString()), (Road.Screen, Road.Model.Players.Own.Character.Portrait.ToString()));
    }

    [Fact]
    public void A_hero_whose_creation_was_never_confirmed_still_gets_in()
    {
        WriteName(Name);
        _road.Outage.Loses = "AccountCreate";
        SetOut();
        Assert.Equal(ScreenType.RegisterSelectLookScreen, Road.Screen);
        // The name is not typed again: the second attempt has to succeed with what still stands on
        // the screen.
        _road.Outage.Loses = null;
        SetOut();
        Assert.Equal((ScreenType.Town, Name), (Road.Screen, Road.Model.Players.Own.Name));
    }

    [Theory]
    [InlineData("AccountCreate")]
    [InlineData("AccountLogin")]
    public void Who_chooses_otherwise_after_a_lost_answer_plays_what_he_has_chosen_last(string lost)
    {
        WriteName(Name);
        _road.Outage.Loses = lost;
        SetOut();
        _road.Outage.Mend();
        _road.Click("Calling");
        _road.Press(Key.Right);
        var chosen = Road.Model.Players.Own.Character.Class;
        _road.Click("Next");
        _road.Stage.Advance(2);
        // The name must still count as free for him, although the first attempt has already asked
        // for it.
        Assert.Contains("This name is free", _road.Stage.Texts);
        SetOut();
        // The class is taken from the hero in the realm, not from the game's own model, so the
        // last choice must have reached the world.
        Assert.Equal((ScreenType.Town, Name, chosen), (Road.Screen, Road.Model.Players.Own.Name, _road.Realm.Find(Name)!.Class));
        // Two attempts may leave only one stored hero, and after the restart that entry alone must
        // be enough to get in.
        Assert.Single(PlayerPrefHandling.GetPlayers());
        _road.Restart();
        _road.Click(Name);
        Assert.Equal(ScreenType.Town, Road.Screen);
    }

    [Fact]
    public void Nobody_gets_there_before_a_hero_who_is_on_his_way()
    {
        WriteName(Name);
        _road.Run(new OpenDialogAction<NullScreenProperties>(ScreenType.WorldSelectDialog, NullScreenProperties.Properties));
        _road.Press(Key.Escape);
        _road.Outage.DelaySeconds = 1;
        _road.Stage.Click("Create hero");
        while (Road.Screen == ScreenType.RegisterSelectLookScreen)
        {
            // Steps of a tenth of a second against a delay of a whole one, so that a hint which
            // shows only between two replies is caught as well.
            _road.Stage.Advance(0.1);
            Assert.DoesNotContain("Somebody got there first", _road.Stage.Texts);
        }
    }

    [Fact]
    public void No_step_can_be_taken_back_while_the_hero_is_on_his_way_into_the_town()
    {
        WriteName(Name);
        _road.Outage.DelaySeconds = 0.5;
        _road.Stage.Click("Create hero");
        for (int clicks = 0; clicks < 3; clicks++)
        {
            // The clicks fall at about 0.3, 0.6 and 0.9 seconds. With a delay of 0.5 the first
            // comes before a reply can be there and the others after that.
            _road.Stage.Advance(0.3);
            _road.Stage.Click("Calling");
            Assert.Equal(ScreenType.RegisterSelectLookScreen, Road.Screen);
        }
        _road.Stage.Settle();
        Assert.Equal(ScreenType.Town, Road.Screen);
    }

    [Fact]
    public void A_hero_who_was_made_but_could_not_enter_is_there_the_next_time()
    {
        WriteName(Name);
        _road.Outage.Loses = "AccountLogin";
        SetOut();
        Assert.Equal(ScreenType.RegisterSelectLookScreen, Road.Screen);
        _road.Restart();
        var stored = Assert.Single(PlayerPrefHandling.GetPlayers());
        // The test never enters a password, so the stored one of ten characters has been made by
        // the game.
        Assert.Equal((Name, true, true, 10), (stored.Name, stored.IsNew, stored.Unsaved, stored.Password.Length));
    }

    /// <summary>
    /// Expects the class screen. The field is found by the hint that stands in it while it is
    /// empty, and the two seconds at the end leave time for the verdict on the name to appear.
    /// </summary>
    private void WriteName(string name)
    {
        _road.Stage.Click("Next");
        _road.Stage.Settle();
        _road.Stage.Click("Hero's name");
        _road.Stage.Type(name);
        _road.Stage.Advance(2);
    }

    private void SetOut()
    {
        _road.Stage.Click("Create hero");
        _road.Stage.Settle();
    }
}
