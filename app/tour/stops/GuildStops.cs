/*
 * Lists the stops at which a tour opens the guild screens, from searching and founding a guild to
 * its wars, its mail and its members. Routes that need a special situation arrange it before they
 * navigate: a GroupID of 0 makes a hero without a guild, AtWar sets up an attack and a defence,
 * and Invited delivers a mail. FromHallOfFame reaches a chosen guild through the ranking. Stops
 * whose steps cannot be repeated on the same hero, such as founding or joining, carry the reason
 * in OnlyOnce.
 */
using VantorGames.Core.UI;
using VantorGames.Core.UI.Components;
using VantorGames.Engine.Input;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.RankingModel;
using VantorGames.World.Guilds;
using VantorGames.World.Features;

namespace VantorGames.App.Tour;

/// <summary>The guild.</summary>
internal static class GuildStops
{
    /// <summary>
    /// In seconds, the unit of the times added to realm.Now and of Wait.
    /// </summary>
    private const int Hour = 3600;

    /// <summary>
    /// Routes that set GroupID to 0 and then open the guild use ClickIfThere for the ok button,
    /// since a message need not be on the screen.
    /// </summary>
    public static readonly TourStop[] All =
    [
        new(ScreenType.GuildFound, tour => tour.Drawer(NavigationSection.Guild))
        {
            // An upper limit in place of a lower one: this stop is for a hero who has not yet
            // reached the guild's level. The next stop brings a higher hero to the same screen by
            // taking his guild away.
            Until = OpensAt.Guild,
            Then = tour => tour.Click("guild_language").Picture("languages").Click("language_name_zh").Wait(1)
                .Click("guild_search").Type("3").Press(Key.Return).Wait(1).Picture("found")
        },
        new(ScreenType.GuildFound, tour => tour.Arrange(hero => hero.GroupID = 0).Drawer(NavigationSection.Guild).Wait(1).ClickIfThere("ok"),
            OpensAt.Guild)
        {
            Variant = "many", Then = tour => tour.Click("guild_search").Type("84").Press(Key.Return).Wait(1).Picture("found")
        },
        new(ScreenType.GuildInfo, tour => tour.Drawer(NavigationSection.Guild), OpensAt.Guild)
        {
            Then = tour => tour.Click("guild_tab_skills").Picture("skills")
                .PointAt(Target.Of<ToolTip>().In<GuildUpgradeTabView>()).Picture("treasure").Click("guild_tab_pets").Picture("pets")
                .Click("guild_arms_paint").Click("coa_feature_name_8").Picture("arms")
        },
        new(ScreenType.GuildInfo, tour => tour.AtWar().Drawer(NavigationSection.Guild).Click("guild_tab_pets"), OpensAt.Guild)
        {
            Variant = "war",
            Then = tour => tour.Page(Sign.Members).Picture("members").Run(new ShowGuildCommand(AllGuilds.GetID(7))).Wait(1).Picture("enemy")
        },
        new(ScreenType.GuildInfo, tour => tour.FromHallOfFame(5), OpensAt.Guild)
        {
            Variant = "ranking"
        },
        new(ScreenType.GuildInfo, tour => tour.Arrange(hero => hero.GroupID = 0).FromHallOfFame(100).Click("guild_join").Wait(1), OpensAt.Guild)
        {
            Variant = "joined", OnlyOnce = "He is a member by then.",
            Then = tour => tour.Click("guild_tab_skills").Picture("skills").Page(Sign.Members).Picture("members")
        },
        new(ScreenType.GuildInfo, tour => tour.Arrange(hero => hero.GroupID = 0).Drawer(NavigationSection.Guild).Wait(1).ClickIfThere("ok")
            .Click("guild_name_hint").Type("The Loose Ends").Press(Key.Return).Wait(1), OpensAt.Guild)
        {
            Variant = "founded", OnlyOnce = "Nobody founds a guild twice a day.",
            Then = tour => tour.Click("guild_words_write").Type(string.Concat(Enumerable.Repeat("We finish what others have started. ", 20)))
                .Click("guild_tab_pets").Picture("no-pet").Click("guild_tab_words").Picture("long")
                .Upright(page => page.Page(Sign.Members).Picture("alone"))
        },
        new(ScreenType.Dialog, tour => tour.Drawer(NavigationSection.Guild).Click(Sign.Catapult).Picture("catapult")
            .Click(Target.Of<GuildActionButton>().Number(3)).Picture("raid").Click("guild_declare_raid").Wait(1).Picture("on-raid")
            .Wait(90).Arrange(_ => { }).Run(new OpenTownCommand(checkCalendar: false)), Needs.GrownHero)
        {
            // The route itself declares the raid and then waits 90 seconds before it returns to
            // the town, where the battle can be watched. A second run would find the raid already
            // declared.
            Variant = "guild-battle", OnlyOnce = "The raid is under way.",
            Then = tour => tour.Click("guild_battle_watch").WaitFor(ScreenType.Fight).Wait(3).Picture("fight")
        },
        new(ScreenType.Fight, tour => tour.AtWar().Wait(Hour).Arrange(_ => { }).Run(new OpenTownCommand(checkCalendar: false))
            .Click("guild_battle_watch"), OpensAt.Guild)
        {
            // AtWar sets the attack 3600 seconds ahead and waits half a second, and the route then
            // waits another 3600, so the attack is just due when it returns to the town. The
            // defence, set two hours ahead, is still to come. A shorter wait would leave no battle
            // to watch.
            Variant = "war", Then = tour => tour.ToResult().Picture("end")
        },
        new(ScreenType.Mail, tour => tour.Invited().Drawer(NavigationSection.Mail).Click(Target.Of<MessageItem>()).Wait(1), OpensAt.Guild)
        {
            // The mail is delivered before the mailbox is opened, so that the invitation is there
            // to be clicked.
            Variant = "invitation"
        },
        new(ScreenType.GuildMemberList,
            tour => tour.FromHallOfFame(3).Picture("page").Click(Target.Of<GuildActionButton>().Number(4)), OpensAt.Guild)
        {
            // Comes to the list from a guild's page in the ranking, while the stop below opens it
            // from the hero's own guild.
            Variant = "visitor"
        },
        new(ScreenType.GuildMemberList, tour => tour.Drawer(NavigationSection.Guild).Page(Sign.Members), OpensAt.Guild)
        {
            Then = tour => tour.ClickIfThere("guild_open_place").Wait(0.5).Picture("open-place")
                .Click(Target.Of<MemberItem>().Number(3)).Picture("member")
        },
        new(ScreenType.GuildPetSelect,
            tour => tour.Drawer(NavigationSection.Guild).Click("guild_tab_pets").Click("guild_pet_choose"), Needs.GrownHero)
        {
            Then = tour => tour.Click("pets_tab_water").Picture("nobody")
        }
    ];

    /// <summary>
    /// The same number is used twice: to open the ranking at that guild, and through GetID to open
    /// the guild's page. The wait in between lets the ranking open first.
    /// </summary>
    private static Visitor FromHallOfFame(this Visitor tour, int guild) =>
        tour.Run(new OpenRankingCommand(RankingType.Guilds, guild)).Wait(1).Run(new ShowGuildCommand(AllGuilds.GetID(guild))).Wait(1);

    /// <summary>
    /// The short wait after the delivery gives the new mail time to arrive before the route goes
    /// on.
    /// </summary>
    private static Visitor Invited(this Visitor tour) => tour.Arrange((hero, realm) =>
    {
        // Guild 3 must exist in the realm. The result is not checked, and its leader and name are
        // read straight away.
        var guild = realm.Guilds.Find(AllGuilds.GetID(3))!;
        // The mail names the leader and the guild as the realm knows them, so it fits the guild
        // that is found when the tour runs.
        MailRules.Deliver(realm, hero.PlayerID, realm.GetName(guild.Leader), MailRules.Invitation, guild.Name);
    }).Wait(0.5);

    /// <summary>The guild attacks and is attacked, and some members have joined.</summary>
    private static Visitor AtWar(this Visitor tour) => tour.Arrange((hero, realm) =>
    {
        // The hero must be in a guild, since the result of Find is used unchecked. The changes are
        // made on a copy and count for the realm once Keep is called at the end.
        var guild = realm.Guilds.Find(hero.GroupID)!.Copy();
        (guild.AttackTarget, guild.AttackTime, guild.AttackDeclarer) = (AllGuilds.GetID(7), realm.Now + Hour, guild.MemberID[1]);
        (guild.DefenseTarget, guild.DefenseTime, guild.Catapult) = (AllGuilds.GetID(9), realm.Now + 2 * Hour, 2);
        // Adds 0, 1000, 2000 and 3000 in turn and starts again at every fourth place, so the list
        // shows a mixture of members. A level of 250 at place 3 becomes 3250, and at place 4 it
        // stays 250. The loop ends at MemberCount and leaves unused places alone.
        for (int place = 0; place < guild.MemberCount; place++) guild.MemberLevel[place] += 1000 * (place % 4);
        // A quarter of an hour ahead, 900 seconds, so the next hydra fight is still to come when
        // the page opens.
        hero.NextHydraFight = realm.Now + Hour / 4;
        // Puts the changed copy back into the realm. Without this call the war would exist in the
        // copy alone.
        realm.Guilds.Keep(guild);
    }).Wait(0.5);
}
