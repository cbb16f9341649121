/*
 * Plays the doors of the legendary dungeon with keys, mouse and finger, and checks where the hero
 * ends up, what it costs him and how many requests are sent. Nearly all tests start from AtDoors,
 * which begins a run, lets the test set up the hero of the realm and then enters the dungeon. They
 * act through the stage and read the result from the client's model, the current screen and the
 * log. One test walks through the dungeon's sounds instead and finds missing ones by their line in
 * the log.
 */
using System.Numerics;
using System.Reflection;
using VantorGames.Core.Sounds;
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.World.Legendary;
using VantorGames.World.Players;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.Road.Tests;

public sealed class DoorTests
{
    /// <summary>
    /// Serves two ends: it names the request whose answer an outage loses, and it is the text by
    /// which Requests finds sent ones in the log.
    /// </summary>
    private const string Interact = "IADungeonInteract";

    /// <summary>
    /// This is the client's view of the run. The hero that AtDoors hands to a test belongs to the
    /// realm, so what is set there shows up here through the network.
    /// </summary>
    private static Dungeons Run => Road.Model.Dungeons;

    [Theory]
    [InlineData(Blocked, "It is blocked!", false)]
    [InlineData(DoorLockedDouble, "It is locked!", false)]
    [InlineData(DoorLockedDouble, "It is locked!", true)]
    public void A_shut_door_says_so_asks_nobody_and_leaves_the_other_one(DungeonStep door, string words, bool lessAnimations)
    {
        // The shut door is on the left. The right one is locked too, but the single key opens it,
        // so a refusal on the left must not use up that key.
        using var game = AtDoors(hero => hero.SetDoors(door, DoorLocked).Legendary.Run.Keys = 1);
        Road.Model.Settings.DotLessAnimations = lessAnimations;
        game.Stage.Press(Key.Left);
        game.Stage.Advance(0.5);
        Assert.Contains(words, game.Stage.Texts);
        Assert.Equal(0, Requests(game));

        game.Stage.Advance(1);
        game.Stage.Press(Key.Right);
        // The second press comes at once and must not count again: one room further, no key left
        // and one request in all.
        game.Stage.Press(Key.Right);
        game.WaitFor(() => Road.Screen == ScreenType.DungeonRoom);
        Assert.Equal((1, 0, 1), (Run.Room, Run.Keys, Requests(game)));
    }

    [Theory]
    [InlineData(PointerButton.Left, 1)]
    [InlineData(PointerButton.Right, 0)]
    [InlineData(PointerButton.Middle, 0)]
    public void Only_the_left_mouse_button_chooses_a_door(PointerButton button, int room)
    {
        using var game = AtDoors(hero => hero.SetDoors(Dark, Dark));
        // The click area lies over the doors, so the same spot is clicked in each case and the
        // button alone makes the difference.
        game.Stage.Click(game.Stage.Loop.Scene.Root.GetBelow<ClickArea>()!, button);
        game.Stage.Advance(1);
        Assert.Equal(room, Run.Room);
    }

    [Theory]
    [InlineData(Key.Left)]
    [InlineData(Key.Right)]
    [InlineData(Key.Return)]
    public void After_a_Tab_the_keys_lead_on_through_doors_and_rooms(Key key)
    {
        using var game = AtDoors(hero => hero.SetDoors(Dark, Dark).SetNextRoom(Monster));
        // The same key is used twice: first it leads from the doors into the room, then out of the
        // room to the next doors. Tab comes before it each time, so a moved focus must not keep
        // the key from working.
        foreach (var next in (ScreenType[])[ScreenType.DungeonRoom, ScreenType.DungeonDoors])
        {
            game.Stage.Press(Key.Tab);
            game.Stage.Press(key);
            game.WaitFor(() => Road.Screen == next);
            game.Stage.Advance(0.8);
        }
    }

    [Theory]
    [InlineData(60, null)]    // too short
    [InlineData(300, false)]
    [InlineData(-300, true)]
    public void A_swipe_pulls_a_door_towards_the_hero(float way, bool? isBitten)
    {
        using var game = AtDoors(hero => hero.SetDoors(Dark, DoorHP), "phone");
        // The pull is centred on the middle of the screen. A way of 300 goes from -150 to 150, to
        // the right, and so draws the left door; -300 draws the right one.
        game.Stage.Drag(new Vector2(-way / 2, -150), new Vector2(way / 2, -150));
        game.Stage.Advance(0.3);
        // Room 0 means that no door was taken, which gives null. Otherwise the loss of health
        // tells the doors apart: Dark on the left costs nothing, DoorHP on the right does.
        Assert.Equal(isBitten, Run.Room == 0 ? null : Run.HealthDiff < 0);
    }

    [Fact]
    public void A_swipe_that_is_taken_away_leads_through_no_door()
    {
        using var game = AtDoors(hero => hero.SetDoors(Dark, DoorHP), "phone");
        // The window loses its focus during the pull, so letting go must not count as a choice.
        Swipe(() => game.Stage.Loop.Input.Add(new RawInput.FocusChanged(false)));
        Assert.Equal(ScreenType.DungeonDoors, Road.Screen);
        // Escape during the pull leaves for the town. The count of requests covers both swipes, so
        // neither may have sent one.
        Swipe(() => game.Stage.Press(Key.Escape));
        Assert.Equal((ScreenType.Town, 0), (Road.Screen, Requests(game)));

        void Swipe(Action meanwhile)
        {
            game.Stage.Drag(new Vector2(-150, -150), new Vector2(150, -150), meanwhile);
            game.Stage.Advance(1);
        }
    }

    [Fact]
    public void The_cross_leads_out_of_the_doors_and_out_of_a_room()
    {
        using var game = AtDoors(hero => hero.SetDoors(Dark, Dark));
        Leave();
        // No new run is started here: the hero goes back into the one that he has just left.
        game.Run(new EnterDungeonAction());
        game.WaitFor(() => Road.Screen == ScreenType.DungeonDoors);
        game.Stage.Press(Key.Left);
        game.WaitFor(() => Road.Screen == ScreenType.DungeonRoom);
        Leave();

        // Looks for the cross on whatever screen is current, so it works at the doors as well as
        // in a room.
        void Leave()
        {
            game.Click(ScreenManager.Instance!.CurrentScreen!.Node.GetBelow<ExitButton>()!);
            Assert.Equal(ScreenType.Town, Road.Screen);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_lost_request_or_answer_never_strands_the_hero(bool hasArrived)
    {
        // Without arrival the line is cut and the realm hears nothing. With it the realm has
        // already acted and just the answer is lost, so both sides disagree until the next
        // request.
        using var game = AtDoors(hero => hero.SetDoors(Dark, Dark));
        (game.Outage.IsCut, game.Outage.Loses) = (!hasArrived, Interact);
        game.Stage.Press(Key.Left);
        game.Stage.Advance(1.5);
        game.Outage.Mend();
        Assert.Equal(ScreenType.DungeonDoors, Road.Screen);
        game.Stage.Press(Key.Left);
        game.WaitFor(() => Road.Screen == ScreenType.DungeonRoom);
        // Room 1 and not 2: the second press must not lead a hero further whose first choice had
        // already reached the realm.
        Assert.Equal(1, Run.Room);
    }

    [Theory]
    [InlineData(DoorHP, DungeonTrap.None)]
    [InlineData(Dark, DungeonTrap.Shark)]
    public void The_last_drop_of_life_is_lost_in_the_doorway(DungeonStep door, DungeonTrap trap)
    {
        // With one point of life left, either the door itself or the trap behind it is enough to
        // kill him.
        using var game = AtDoors(hero => hero.SetDoors(door, Dark, trap).Legendary.Run.PlayerHealth = 1);
        game.Stage.Press(Key.Left);
        game.WaitFor(() => Road.Top == ScreenType.DungeonDeath);
        // Death lies on top as a dialog while the doors stay the screen below, and the room is not
        // counted as entered.
        Assert.Equal((ScreenType.DungeonDoors, 0), (Road.Screen, Run.Room));
    }

    [Fact]
    public void Every_sound_that_the_dungeon_asks_for_is_there()
    {
        using var game = AtDoors(_ => { });
        SoundPlayer.IsSoundEnabled = SoundPlayer.IsEffectEnabled = true;
        // Reflection picks up new sounds without a change here. It also means that each public
        // static field of DotSounds has to be a string, or the cast throws.
        foreach (var path in typeof(DotSounds).GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => (string)field.GetValue(null)!))
            if (path != DotSounds.WaterName) DotSounds.Play(path);
        foreach (var theme in Enum.GetValues<IADungeonType>())
        {
            DotSounds.Play(DotSounds.GetLegendaryJingle(theme));
            DotSounds.PlayBossIntro(theme, 5045);
            foreach (var kind in Enum.GetValues<DungeonEnemyType>())
            {
                DotSounds.PlayMonsterHit(5045, kind, theme);
                DotSounds.PlayMonsterDead(5045, kind, theme);
            }
        }
        // The number is written with two digits, so a sound with 3 variants is asked for as its
        // path followed by 03.
        foreach (var noise in DotData.Current!.AmbientMapping.AmbientSounds) DotSounds.Play($"{noise.Path}{noise.Variants:00}");
        foreach (var container in Enum.GetValues<ContainerType>()) DotSounds.PlayContainerSound(container);
        foreach (var door in Enum.GetValues<DungeonStep>())
        {
            DotSounds.PlayOpenDoor(door);
            // The return value tells whether there was something to unlock: true for locked doors
            // and for DoorHP, but false for each door once the crowbar has been used.
            Assert.Equal(DotTools.IsLockedDoor(door) || door == DoorHP, DotSounds.PlayUnlockDoor(door, crowbarBuffUsed: false));
            Assert.False(DotSounds.PlayUnlockDoor(door, crowbarBuffUsed: true));
        }
        game.Stage.Advance(0.5);
        // A missing sound does not throw, it just leaves this line in the log, so the log is read
        // after all sounds have been asked for.
        Assert.DoesNotContain(game.Stage.LogLines, line => line.Contains("Nobody has played", StringComparison.Ordinal));
    }

    /// <summary>
    /// Counts over the whole log and not since the last call, so a test that acts several times
    /// gets the sum.
    /// </summary>
    private static int Requests(Road game) => game.Stage.LogLines.Count(line => line.Contains("Send Request: " + Interact, StringComparison.Ordinal));

    /// <summary>
    /// The order matters: the run has to exist before a test can arrange its doors, and the doors
    /// must be set before the hero enters and sees them. The caller owns the game and disposes of
    /// it.
    /// </summary>
    private static Road AtDoors(Action<Hero> arrange, string device = "desktop")
    {
        var game = Road.WithHero(HeroStart.Grown, device: device);
        game.Run(new HarnockAndZindle.Common.Network.Requests.DungeonStartRequest(Run.DungeonType, ultimate: false));
        game.Arrange(arrange);
        game.Run(new EnterDungeonAction());
        // Until every door can be opened.
        game.Stage.Advance(0.8);
        return game;
    }
}
