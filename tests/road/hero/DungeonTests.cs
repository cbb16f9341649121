/*
 * Plays the ordinary dungeons from the overview of cards through the map and the fights and back,
 * on a desktop and upright on a phone. The tests run commands to reach a screen, go on with clicks
 * and keys, and then check the top screen, its texts and the model. Arrange changes the hero on
 * the side of the realm, whereas writing to Road.Model changes just the client. Several tests lose
 * or delay an answer to see that nothing is paid, shown or celebrated twice. Waits between the
 * steps matter, since some input is ignored when it comes too soon.
 */
using VantorGames.HarnockAndZindle.DungeonModel;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.Rules;

namespace VantorGames.Road.Tests;

public sealed class DungeonTests
{
    [Fact]
    public void The_cards_before_the_mountain_keep_the_colour_of_their_wood()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenDungeonsOverviewCommand());
        var wood = ScreenManager.Instance!.CurrentScreen!.Node.GetAllBelow<DyedWood>().ToArray();
        // The tints are copied before the long wait, while the boards are kept themselves, so the
        // same boards are compared in the same order.
        var colours = wood.Select(board => board.Tint).ToArray();
        game.Wait(180);
        Assert.Equal(colours, wood.Select(board => board.Tint));
    }

    [Fact]
    public void The_way_leads_from_the_mountain_into_a_fight_and_back()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // Makes the first fight free and the next one not, which the last check of this test
        // needs.
        LeaveOneFreeFight(game);
        game.Run(new OpenDungeonsOverviewCommand(DungeonCardType.Light));
        Assert.Equal(ScreenType.DungeonsOverview, Road.Top);
        game.Stage.Press(Key.Return);
        game.Stage.Settle();
        Assert.Equal(ScreenType.Dungeons, Road.Top);
        // No dungeon was named, so the map has to open at this one by itself. It is the ToxicTree
        // whose state is checked below.
        Assert.Contains("6. The Tree That Drips", game.Stage.Texts);

        game.Click("Fight");
        Assert.Equal(ScreenType.Fight, Road.Top);
        // It is on for a victory, so it would tell the end.
        Assert.DoesNotContain("Save replay", game.Stage.Texts);
        // The first Return cuts the fight short, and the second one, after the result has
        // appeared, leads back to the map.
        game.Stage.Press(Key.Return);
        game.Stage.Advance(3);
        Assert.Contains("Save replay", game.Stage.Texts);
        game.Stage.Press(Key.Return);
        game.Stage.Settle();
        Assert.Equal(ScreenType.Dungeons, Road.Top);
        // A single victory is enough because the grown hero stands before the last foe of this
        // dungeon.
        Assert.Equal(DungeonState.Done, DungeonHelper.GetDungeonState(Road.Model, DungeonType.ToxicTree, isShadow: false));

        game.Click("Next dungeon");
        Assert.Equal(DungeonType.MagmaStream,
            ScreenManager.Instance!.CurrentScreen!.Subscreens.OfType<DungeonScreen>().Single().Properties.DungeonType);
        // The next one costs a mushroom or an hour.
        Assert.Contains(game.Stage.Texts, text => text.StartsWith("Free fight in", StringComparison.Ordinal));
    }

    [Fact]
    public void A_fight_that_was_paid_before_its_answer_got_lost_is_not_paid_again()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // The next free fight is an hour away, so this one has to be paid with a mushroom.
        game.Arrange((hero, realm) => hero.DungeonNextFreeTry = realm.Now + 3600);
        game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.MagmaStream, DungeonScreenMode.Default));
        long mushrooms = Road.Model.Ressources.Mushrooms;
        // The request still reaches the realm, which fights and takes the mushroom. Just the
        // answer is missing, so the client does not know of it.
        game.Outage.Loses = "PlayerDungeonBattle";
        game.Pay();
        game.Outage.Mend();
        game.Press(Key.Return);
        // The check runs inside Arrange to see the hero of the realm. The line after it checks the
        // client, and both must have lost exactly one mushroom.
        game.Arrange(hero => Assert.Equal(mushrooms - 1, hero[World.Players.Resource.Mushrooms]));
        Assert.Equal(mushrooms - 1, Road.Model.Ressources.Mushrooms);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_key_opens_its_dungeon_even_when_other_news_close_its_own(bool isInterrupted)
    {
        using var game = Road.WithHero();
        var own = Road.Model.Players.Own;
        // Key, progress and foe are written straight into the client's model, since a beginner has
        // no open dungeon. The map needs all three: the news to celebrate, a dungeon with no foe
        // beaten, and the foe to show afterwards.
        own.IncompleteSessionUnlocks.Add(new Unlock(UnlockType.Dungeon, 1));
        Road.Model.Dungeons.DungeonProgressLight[DungeonType.DesecratedCatacombs] = 0;
        Road.Model.Dungeons.CurrentLightEnemies[DungeonType.DesecratedCatacombs] = new(1, DungeonType.DesecratedCatacombs, 12,
            HarnockAndZindle.PlayerModel.Class.Warrior, ElementalType.None);
        game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.None, DungeonScreenMode.Default));
        Assert.Equal(ScreenType.ElementUnlock, Road.Top);

        // Closing the dialog from outside stands for other news that take its place, so the button
        // that normally leads on is never pressed.
        if (isInterrupted) ScreenManager.Instance!.CurrentDialog!.Close();
        else game.Click("Continue");
        game.Stage.Advance(4);
        game.Stage.Settle();
        Assert.Equal(ScreenType.Dungeons, Road.Top);
        // Either way the news must be used up, or the dungeon would be celebrated again at the
        // next visit.
        Assert.Empty(own.IncompleteSessionUnlocks);
        Assert.Contains("Fight", game.Stage.Texts);
    }

    [Fact]
    public void A_beginner_reads_what_opens_the_mountain_and_its_isles()
    {
        using var game = Road.WithHero();
        game.Run(new OpenDungeonsOverviewCommand());
        Assert.Contains("The mountain is shut", game.Stage.Texts);
        Assert.Contains("Reach level 10", game.Stage.Texts);

        game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.None, DungeonScreenMode.Default));
        Assert.Contains("Everything is shut", game.Stage.Texts);
        // With a mouse the reason appears when the pointer rests on the isle, hence the short wait
        // before it is read.
        game.Stage.PointAt("2. The Mumbling Mine");
        game.Wait(0.2);
        Assert.Contains("Reach level 20", game.Stage.Texts);
    }

    [Fact]
    public void Upright_a_dialog_says_once_that_everything_is_shut_and_a_tap_says_why_until_the_next()
    {
        using var game = Road.WithHero(device: "phone");
        // The same command runs twice. The first time the dialog comes up, the second time the map
        // must be on top at once.
        var toMap = new OpenDungeonsCommand(shadow: false, DungeonType.None, DungeonScreenMode.Default);
        game.Run(toMap);
        Assert.Equal(ScreenType.Dialog, Road.Top);
        game.Press(Key.Escape);
        game.Press(Key.Escape);
        game.Run(toMap);
        Assert.Equal(ScreenType.Dungeons, Road.Top);

        game.Click("2. The Mumbling Mine");
        Assert.Contains("Reach level 20", game.Stage.Texts);
        // A tap 200 units below the name misses the isle, and that must take the hint away.
        game.Click(game.Stage.Find("2. The Mumbling Mine").Rect.WorldCenter - new System.Numerics.Vector2(0, 200));
        Assert.DoesNotContain("Reach level 20", game.Stage.Texts);
    }

    [Fact]
    public void Upright_only_the_world_whose_last_dungeon_has_been_cleared_says_that_everything_is_shut()
    {
        using var game = Road.WithHero(HeroStart.Grown, device: "phone");
        game.Arrange(hero =>
        {
            var progress = hero.GetProgress(isShadow: false);
            // Each dungeon of the map is beaten except the ToxicTree, whose last fight the test
            // plays itself. GiantMonsters is closed after the loop, so that the loop cannot
            // overwrite it.
            foreach (var type in DungeonHelper.MapTypes.Except([DungeonType.ToxicTree])) progress[(int)type] = DungeonKeys.Foes;
            progress[(int)DungeonType.GiantMonsters] = DungeonKeys.Closed;
        });
        game.Run(new OpenDungeonCommand(DungeonType.ToxicTree, isShadow: false, DungeonScreenMode.Default));
        game.Click("Fight");
        game.Press(Key.Return);
        game.Wait(3);
        game.Press(Key.Return);
        game.WaitFor(() => Road.Top == ScreenType.Dungeon);
        // Leaves the dungeons in between, so that both maps are opened afresh.
        game.Run(new OpenCharacterCommand());

        // The shadow world opens as a map without a dialog, although the light one has nothing
        // left. Only then is the light one asked for, which must say so.
        game.Run(new OpenDungeonsCommand(shadow: true, DungeonType.None, DungeonScreenMode.Default));
        Assert.Equal(ScreenType.Dungeons, Road.Top);
        game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.None, DungeonScreenMode.Default));
        Assert.Contains("Everything is shut", game.Stage.Texts);
    }

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    public void A_double_click_on_the_way_on_costs_no_mushroom(string device)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        LeaveOneFreeFight(game);
        game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.MagmaStream, DungeonScreenMode.Default));
        // On a phone the fight button is on a page of its own behind the map, so one more step is
        // needed.
        if (device == "phone") game.Run(new OpenDungeonCommand(DungeonType.MagmaStream, isShadow: false, DungeonScreenMode.Default));
        game.Click("Fight");
        game.Press(Key.Return);
        game.Wait(3);
        game.Press(Key.Return);
        // The way back ends on the map on a desktop, but on the page of the dungeon on a phone.
        game.WaitFor(() => Road.Top is ScreenType.Dungeons or ScreenType.Dungeon);
        game.Wait(1);

        game.Click("Continue");
        Assert.Contains(game.Stage.Texts, text => text.StartsWith("Free fight in", StringComparison.Ordinal));
        // Comes right after the click on Continue, like the second half of a double click. The
        // free fight is used up, so it would cost a mushroom and must do nothing. A second later
        // the same click counts.
        game.Click("Fight");
        Assert.NotEqual(ScreenType.Fight, Road.Top);
        game.Wait(1);
        game.Click("Fight");
        Assert.Equal(ScreenType.Fight, Road.Top);
    }

    [Fact]
    public void Upright_the_portal_is_entered_and_left_page_by_page()
    {
        using var game = Road.WithHero(HeroStart.Grown, device: "phone");
        game.Run(new OpenPreDungeonScreenCommand(DungeonType.SinglePortal, isShadow: false, DungeonScreenMode.Default));
        Assert.Equal(ScreenType.PreDungeonScreen, Road.Top);
        game.Click("Enter");
        Assert.Equal(ScreenType.Dungeon, Road.Top);
        // Each Escape goes back one page, in the reverse order of the way in: fight page, portal
        // page, overview.
        game.Press(Key.Escape);
        Assert.Equal(ScreenType.PreDungeonScreen, Road.Top);
        game.Press(Key.Escape);
        Assert.Equal(ScreenType.DungeonsOverview, Road.Top);
    }

    [Theory]
    [InlineData(DungeonType.MagmaStream, ScreenType.Dungeon, "Foe 10 of 10")]
    [InlineData(DungeonType.ToxicTree, ScreenType.Dungeons, "7. Lower Lava")]
    public void Upright_a_victory_leads_on_to_the_next_foe_or_back_to_the_map(DungeonType dungeon, ScreenType next, string text)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: "phone");
        game.Run(new OpenDungeonCommand(dungeon, isShadow: false, DungeonScreenMode.Default));
        game.Click("Fight");
        game.Press(Key.Return);
        game.Wait(3);
        game.Press(Key.Return);
        // Both cases come back to the page of the dungeon first. Continue then parts them: the
        // MagmaStream has a tenth foe left, the ToxicTree is done and gives way to the next isle
        // on the map.
        game.WaitFor(() => Road.Top == ScreenType.Dungeon);
        game.Wait(1);
        game.Click("Continue");
        Assert.Equal(next, Road.Top);
        Assert.Contains(text, game.Stage.Texts);
    }

    [Fact]
    public void Nobody_fights_for_an_epic_thing_that_he_has_no_room_for()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // Talismans are added until there is no room. The foe of the ToxicTree leaves an epic
        // item, as the last check shows, and that needs a free place.
        game.Arrange(hero =>
        {
            while (hero.HasRoom) hero.TryAddItem(new() { Type = ItemType.Talisman, PicIndex = 1 });
        });
        game.Run(new OpenDungeonsCommand(shadow: false, DungeonType.ToxicTree, DungeonScreenMode.Default));
        game.Click("Fight");
        Assert.Equal(ScreenType.Dialog, Road.Top);
        Assert.Contains("The backpack is full", game.Stage.Texts);

        game.Press(Key.Return);
        // One emptied place is enough to let the same click start the fight.
        game.Arrange(hero => hero.Stored(0).Clear());
        game.Click("Fight");
        Assert.Equal(ScreenType.Fight, Road.Top);
        Assert.True(Road.Model.Battles.CurrentBattle is { Won: true, RewardItem.IsEpic: true });
    }

    [Fact]
    public void After_the_wheel_has_moved_the_row_return_enters_a_card_that_is_in_view()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenDungeonsOverviewCommand());
        // The wheel moves the row without choosing a card, so Return must not enter the one that
        // was chosen before and is now out of view.
        game.Stage.Scroll(System.Numerics.Vector2.Zero, -8);
        game.Wait(1);
        game.Press(Key.Return);
        Assert.Contains("The Doorman", game.Stage.Texts);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(4, 1)]
    [InlineData(5, 2)]
    public void The_row_stays_at_the_card_to_which_the_wheel_has_brought_it(int notches, int cards)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenDungeonsOverviewCommand());
        var row = (DungeonsOverview)ScreenManager.Instance!.CurrentScreen!;
        int first = row.CurrentCardIndex;
        // The row goes on by a quarter of the notches, rounded up: 1 and 4 notches make one card,
        // 5 make two. The second that follows lets it come to rest before the index is read.
        for (int notch = 0; notch < notches; notch++) game.Stage.Scroll(System.Numerics.Vector2.Zero, -1);
        game.Stage.Advance(1);
        Assert.Equal(first + cards, row.CurrentCardIndex);
    }

    [Theory]
    [InlineData(45, 0, 1)]
    [InlineData(45, 45, 1)]
    [InlineData(45, -45, 0)]
    public void Two_short_pulls_in_a_row_take_the_row_of_cards_where_the_last_one_went(float left, float thenLeft, int card)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenDungeonsOverviewCommand(DungeonCardType.Light));
        var row = (DungeonsOverview)ScreenManager.Instance!.CurrentScreen!;
        int first = row.CurrentCardIndex;
        // A positive pull drags to the left and a zero means no second pull. Just 0.1 seconds lie
        // between them, so the second one catches a moving row: 45 and 45 still make one card, 45
        // and -45 end at the first again.
        foreach (float pull in (float[])[left, thenLeft])
        {
            if (pull != 0) game.Stage.Drag(System.Numerics.Vector2.Zero, new System.Numerics.Vector2(-pull, 0));
            game.Stage.Advance(0.1);
        }
        game.Wait(1);
        Assert.Equal(first + card, row.CurrentCardIndex);
    }

    [Theory]
    [InlineData(DungeonType.ToxicTree, "Fat Hubert")]
    [InlineData(DungeonType.MagmaStream, "Smoulder")]
    public void A_victory_whose_answer_was_lost_shows_the_next_foe_once_the_connection_is_back(DungeonType dungeon, string next)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenDungeonsCommand(shadow: false, dungeon, DungeonScreenMode.Default));
        game.Outage.Loses = "PlayerDungeonBattle";
        game.Click("Fight");
        game.Outage.Mend();
        // The fight is not repeated after the outage. The poll alone has to bring the news of the
        // victory, and the open screen must take it up.
        game.Run(new HarnockAndZindle.Network.Requests.PollAction());
        Assert.Contains(next, game.Stage.Texts);
    }

    [Fact]
    public void A_lost_answer_from_behind_the_portal_leads_back_to_where_it_says_tomorrow()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenPreDungeonScreenCommand(DungeonType.SinglePortal, isShadow: false, DungeonScreenMode.Default));
        game.Outage.Loses = "PlayerPortalBattle";
        game.Click("Fight");
        game.Outage.Mend();
        game.Run(new HarnockAndZindle.Network.Requests.PollAction());
        // The realm has counted the visit although its answer was lost, so the portal page must
        // not stay open for another try.
        Assert.Equal(ScreenType.DungeonsOverview, Road.Top);
        Assert.Contains(game.Stage.Texts, text => text.Contains("You have been here today.", StringComparison.Ordinal));
    }

    [Fact]
    public void A_world_that_opens_while_its_mountain_is_being_entered_is_celebrated_once()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        // The hero has to be in the town when the portal is unlocked, so that the celebration
        // starts with the way to the overview.
        game.Run(new OpenTownCommand());
        game.Arrange(hero => hero.AddUnlock(UnlockType.SinglePortal, 0));
        game.Run(new OpenDungeonsOverviewCommand());
        Assert.Equal(ScreenType.FeatureUnlock, Road.Top);
        // With the delay, the answer is still on its way while the celebration closes. If it
        // brought the same news again, FeatureUnlock would be on top after the wait instead of the
        // overview.
        game.Outage.DelaySeconds = 0.4;
        game.Press(Key.Escape);
        game.Wait(4);
        Assert.Equal(ScreenType.DungeonsOverview, Road.Top);
    }

    [Fact]
    public void The_portal_is_celebrated_with_the_level_that_opens_it_and_its_new_card_says_when_the_day_is_over()
    {
        using var game = Road.WithHero(HarnockAndZindle.Rules.OpensAt.Portal - 1);
        game.Run(new OpenTownCommand());
        // The hero is one level below the portal, and the experience he lacks for a level lifts
        // him to it. The new level is shown first and the portal after it.
        game.Arrange(hero => World.Players.Growth.GainExp(hero, hero.ExpNext));
        game.WaitFor(() => Road.Top == ScreenType.LevelUp);
        game.Wait(1);
        game.Click("Continue");
        game.WaitFor(() => Road.Top == ScreenType.FeatureUnlock);
        Assert.Contains("Demon portal", game.Stage.Texts);
        game.Wait(1);
        game.Press(Key.Escape);
        game.Wait(4);
        Assert.Equal(ScreenType.DungeonsOverview, Road.Top);

        game.Run(new OpenPreDungeonScreenCommand(DungeonType.SinglePortal, isShadow: false, DungeonScreenMode.Default));
        game.Click("Fight");
        game.Press(Key.Return);
        game.Wait(3);
        game.Press(Key.Return);
        game.WaitFor(() => Road.Top == ScreenType.DungeonsOverview);
        Assert.Contains(game.Stage.Texts, text => text.Contains("You have been here today.", StringComparison.Ordinal));
    }

    [Fact]
    public void The_story_of_a_floor_is_told_though_the_hero_meets_himself_there()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        var enemies = Road.Model.Dungeons.CurrentLightEnemies;
        // Only the client's copy of the foe is changed, and only its face; the rest stays as the
        // realm has sent it.
        enemies[DungeonType.Tower] = enemies[DungeonType.Tower] with { FaceId = HarnockAndZindle.Rules.MonsterPictures.OwnHero };
        game.Run(new OpenPreDungeonScreenCommand(DungeonType.Tower, isShadow: false, DungeonScreenMode.Default));
        Assert.DoesNotContain(game.Stage.Texts, text => text.Contains('['));
    }

    [Theory]
    [InlineData(DungeonType.DesecratedCatacombs, true)]
    [InlineData(DungeonType.MagmaStream, false)]
    [InlineData(DungeonType.GiantMonsters, false)]
    public void The_isle_in_view_stays_there_when_the_window_gets_wider(DungeonType dungeon, bool isShadow)
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenDungeonsCommand(isShadow, dungeon, DungeonScreenMode.Default));
        game.Stage.Resize(1720, 720);
        var isle = ScreenManager.ScreenContainer.GetAllBelow<DungeonButton>().First(button => button.Type == dungeon).Rect;
        // The origin lies in the middle of the scene, so half its height is the distance to either
        // edge. Both corners of the isle must lie between them, which means that it is fully in
        // view from top to bottom.
        float edge = game.Stage.Loop.Scene.Root.Rect.Height / 2;
        Assert.InRange(isle.LocalToWorld(isle.Min).Y, -edge, edge);
        Assert.InRange(isle.LocalToWorld(isle.Max).Y, -edge, edge);
    }

    /// <param name="wins">Only in the whirlwind does Return lead on from a victory, but everywhere from a defeat.</param>
    [Theory]
    [InlineData(DungeonType.Twister, true, "desktop")]
    [InlineData(DungeonType.Twister, true, "phone")]
    [InlineData(DungeonType.DesecratedCatacombs, false, "desktop")]
    public void Whoever_goes_through_one_fight_after_the_other_with_Return_pays_a_mushroom_only_after_a_look(
        DungeonType dungeon, bool wins, string device)
    {
        using var game = Road.WithHero(HeroStart.Grown, device: device);
        LeaveOneFreeFight(game);
        game.Arrange(hero =>
        {
            // The loop goes by reference and so changes the hero himself: ten times as strong to
            // win, or 1 everywhere to lose. The companions are weak in both cases, so they cannot
            // turn a defeat into a victory.
            foreach (ref long attribute in hero.Attribut) attribute = wins ? attribute * 10 : 1;
            for (int i = 0; i < 3; i++) hero.Tower.Companion(i).Attribut.Fill(1);
        });
        // Dungeons on the map are opened through it, the others through a page of their own.
        game.Run(dungeon.IsOnMap()
            ? new OpenDungeonsCommand(shadow: true, dungeon, DungeonScreenMode.Default)
            : new OpenPreDungeonScreenCommand(dungeon, isShadow: true, DungeonScreenMode.Default));
        if (device == "phone") game.Run(new OpenDungeonCommand(dungeon, isShadow: true, DungeonScreenMode.Default));
        long mushrooms = Road.Model.Ressources.Mushrooms;
        // Fifteen presses, 0.6 seconds apart, are enough to use up the free fight and to reach the
        // one that costs. There they must stop having an effect, so no mushroom is gone.
        for (int press = 0; press < 15; press++)
        {
            game.Stage.Advance(0.6);
            game.Stage.Press(Key.Return);
        }
        Assert.Equal((false, mushrooms), (Road.Model.Dungeons.HasFreeTry, Road.Model.Ressources.Mushrooms));
        // After a full second without a key the next Return is taken as meant, and the paid fight
        // begins.
        game.Stage.Advance(1);
        game.Press(Key.Return);
        Assert.Equal(ScreenType.Fight, Road.Top);
    }

    /// <summary>
    /// The free try is due at this very moment, so one fight costs nothing, and it starts the wait
    /// for the next.
    /// </summary>
    private static void LeaveOneFreeFight(Road game) => game.Arrange((hero, realm) => hero.DungeonNextFreeTry = realm.Now);
}
