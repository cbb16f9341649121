/*
 * Describes the tour's visits to fights, the arena, the halls of fame and the mail, and lends
 * helpers for fights to other stops. A route first arranges the hero, by Strengthen, PromiseWeapon
 * or Weaken, so that the outcome is settled before the fight begins. FinishQuest then sets out and
 * waits, reading the seconds left only after SetOut has started the quest. From a running fight,
 * Watch takes pictures along the way, ToResult goes to the end and stays, and LeaveFight goes on
 * out of it.
 */
using VantorGames.Core.UI;
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.View;
using VantorGames.World.Features;

namespace VantorGames.App.Tour;

/// <summary>Fights, the arena, the halls of fame and the mail.</summary>
internal static class FightStops
{
    /// <summary>
    /// Index into what the hero wears, from which PromiseWeapon takes the reward.
    /// </summary>
    public const int WeaponPlace = 8;
    /// <summary>
    /// In seconds, as Wait counts them: eleven minutes, after which the arena is photographed again
    /// as it looks when another fight may be due.
    /// </summary>
    private const double PauseBetweenFights = 660;
    private const string Chance = "No fight is like another.";

    /// <summary>
    /// Fights carry Chance because their course differs from run to run. Stops marked Wide rely on
    /// the list and the letter standing side by side, and Until is for screens that a hero meets
    /// only before a certain level.
    /// </summary>
    public static readonly TourStop[] All =
    [
        new(ScreenType.Fight, tour => tour.FinishQuest()) { Variant = "quest", OnlyOnce = Chance, Then = Watch },
        new(ScreenType.Fight, tour => tour.Drawer(NavigationSection.Arena).Click("arena_fight").Click("arena_fight"))
        {
            Variant = "arena", OnlyOnce = Chance, Then = Watch
        },
        new(ScreenType.Fight, tour => tour.Arrange(PromiseWeapon).FinishQuest(), Needs.HeroWithPast)
        {
            Variant = "loot", OnlyOnce = Chance,
            Then = tour => tour.ToResult().Picture("end").PointAt(Target.Of<RewardItemUI>()).Picture("values")
                .Click(Target.Of<RewardItemUI>()).Picture("menu")
        },
        new(ScreenType.Fight, tour => tour.Arrange(Weaken).Drawer(NavigationSection.Arena).Click("arena_fight").Click("arena_fight"),
            Needs.HeroWithPast)
        {
            Variant = "lost", OnlyOnce = Chance, Then = Watch
        },
        new(ScreenType.Fight, tour => tour.ToMail().Click("mail_tab_fights").Click(Target.Of<CombatItem>()).Click("mail_watch"), Needs.HeroWithPast)
        {
            // Upright, the click on the row would open a menu, so this route is kept to wide
            // windows.
            Variant = "defence", Then = Watch, IsOn = TourStop.Wide
        },
        new(ScreenType.Arena, tour => tour.Drawer(NavigationSection.Arena))
        {
            Then = tour => tour.PointAt(Target.Of<ToolTip>().In(Target.Of<OpponentComponent>().Number(2))).Picture("compared")
                .Click("arena_fight").Picture("question").Click("arena_fight").WaitFor(ScreenType.Fight).Press(Key.Escape).WaitFor(ScreenType.Arena)
                .Wait(PauseBetweenFights).PointAt(Target.Of<ToolTip>().In(Target.Of<OpponentComponent>().Number(2))).Picture("compared")
        },
        new(ScreenType.PvPPrefightDialog,
            tour => tour.Drawer(NavigationSection.HallOfFame).Click(Rival).Click("attack_player")),
        // Upright, a row of the list opens a menu instead. The quest may find something that is celebrated.
        new(ScreenType.MonsterPortrait, tour => tour.FinishQuest().Click("fight_keep").LeaveFight().Wait(2).ClickIfThere("continue")
            .ToMail().Click("mail_tab_fights").Click(Target.Of<CombatItem>()), Needs.HeroWithPast)
        {
            OnlyOnce = "Each quest may find another thing.", IsOn = TourStop.Wide
        },
        new(ScreenType.FeatureLocked, tour => tour.Drawer(NavigationSection.Dungeons)) { Until = OpensAt.Dungeons },
        new(ScreenType.HallOfFame, tour => tour.Drawer(NavigationSection.HallOfFame))
        {
            Then = tour => tour.Click(Target.Of<Segment>().In<Tabs>().Number(3)).Picture("fortresses")
                .Click(Target.Of<Segment>().In<Tabs>().Number(2)).Picture("guilds")
                .Click(Target.Of<Segment>().In<Tabs>().Number(3)).Picture("fortresses")
        },
        new(ScreenType.GlobalHallOfFame, tour => tour.Drawer(NavigationSection.HallOfFame).Drawer(NavigationSection.HallOfFame))
        {
            Then = tour => tour.Click(Target.Of<Segment>().In<Tabs>().Number(2)).Picture("guilds")
        },
        new(ScreenType.Inbox, tour => tour.ToMail())
        {
            Then = tour => tour.Click("mail_tab_fights").Picture("fights").Click("mail_tab_friends").Picture("friends")
        },
        new(ScreenType.Mail, tour => tour.ToMail().Click("mail_write", inBar: IconProvider.NewMailIcon), OpensAt.Mail),
        new(ScreenType.Mail, tour => tour.ToMail().Click(Target.Of<MessageItem>().Number(2)), OpensAt.Mail)
        {
            // The hint is clicked first so that the typing lands in the letter and not elsewhere.
            Variant = "letter",
            Then = tour => tour.Click("mail_answer").Wait(0.5).Picture("answer").Click("mail_content_hint").Type("Keep the boot.").Wait(0.5)
                .Upright(page => page.Click(Target.Of<Signboard>()).Wait(0.5)).Click("mail_send").Wait(2).Picture("sent")
        },
        new(ScreenType.Mail, tour => tour.ToMail().Click(Target.Of<MessageItem>()), OpensAt.Mail) { Variant = "news" },
        new(ScreenType.Inbox, tour => tour.ToMail().Click("mail_tab_fights").Click(Target.Of<CombatItem>().Number(2)).Wait(1), OpensAt.Fortress)
        {
            // The same replay is offered under a different label in each layout.
            Variant = "siege", Then = tour => tour.Click(ScreenManager.IsPortrait ? "rewatch_fight" : "mail_watch").WaitFor(ScreenType.Fight)
        },
        new(ScreenType.NewSystemMessage, tour => tour.Drawer(NavigationSection.WeaponShop).Arrange(BringNews).Press(Key.Escape))
        {
            Until = Needs.HeroWithPast
        },
        new(ScreenType.HTML, tour => tour.Menu("nav_options").Click(Target.Link("tos")))
        {
            Then = tour => tour.Click("page_in_browser").Picture("browser")
        }
    ];

    /// <summary>Two places above her in the hall of fame, where she is shown in the middle.</summary>
    public static Target Rival =>
        Target.Of<HeroRankView>(row => row.Index == TourGame.Model.Players.Own.HeroRank - 3).Called("a rival");

    /// <summary>From the town to the beginning of the fight at the end of a quest.</summary>
    public static Visitor FinishQuest(this Visitor tour) => tour.SetOut().Wait(TourGame.Model.GameStateMachine.ActionSecondsLeft);

    /// <summary>
    /// The button that skips to the end is missing once a short fight is over, so it is clicked
    /// only if there. The one that goes on must be there.
    /// </summary>
    public static Visitor LeaveFight(this Visitor tour) => tour.Wait(1).ClickIfThere("fight_to_the_end").Click("fight_go_on");

    /// <summary>
    /// Stays on the result, for pictures of the reward; the last pause gives it time to appear.
    /// </summary>
    public static Visitor ToResult(this Visitor tour) => tour.Wait(1).ClickIfThere("fight_to_the_end").Wait(1.6);

    private static Visitor ToMail(this Visitor tour) => tour.Drawer(NavigationSection.Mail);

    /// <summary>
    /// The times add up: the blow is taken at 0.35 seconds and the answer at 1.15. After that the
    /// rest is skipped, if any is left, and the end follows 1.6 seconds later.
    /// </summary>
    private static void Watch(Visitor tour) =>
        tour.Wait(0.35).Picture("blow").Wait(0.8).Picture("answer").ClickIfThere("fight_to_the_end").Wait(1.6).Picture("end");

    /// <summary>Whatever the date brings, and however often she comes: she wins.</summary>
    public static void Strengthen(World.Players.Hero hero, World.Realm realm)
    {
        // The ref makes the loop write into the hero's own values. Calling this again multiplies
        // again: 10 becomes 200 and then 4000.
        foreach (ref long attribute in hero.Attribut) attribute *= 20;
        // Comes after the change, so that achievements are brought up to date with the raised
        // attributes.
        AchievementRules.CatchUp(hero, realm);
    }

    private static void PromiseWeapon(World.Players.Hero hero, World.Realm realm)
    {
        // She has to win, as the reward is shown at the end of a won fight.
        Strengthen(hero, realm);
        // Fills the reward of each quest, so it does not matter which one the tour accepts.
        // QuestSilver serves only for the number of quests, and the hero must be wearing a weapon
        // to copy from.
        for (int quest = 0; quest < hero.QuestSilver.Length; quest++) hero.QuestReward(quest).Put(hero.Worn(WeaponPlace));
    }

    private static void Weaken(World.Players.Hero hero)
    {
        // Both steps are needed to lose: low attributes alone would leave the strength that comes
        // from gear. They go to one and not to zero.
        hero.Attribut.Fill(1);
        for (int place = 0; place < World.Players.Hero.Places; place++) hero.Worn(place).Clear();
    }

    /// <summary>A grown hero has had them long ago, and they come only once.</summary>
    private static void BringNews(World.Players.Hero hero, World.Realm realm)
    {
        // Emptied first, so that the welcome letters are the only ones and count as new.
        hero.Letters.Clear();
        MailRules.Welcome(hero, realm.Now);
    }
}
