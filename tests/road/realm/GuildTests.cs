using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.GuildsModel;

namespace VantorGames.Road.Tests;

public sealed class GuildTests
{
    private static Guild Own => Road.Model.Guilds.Own!;

    [Fact]
    public void The_catapult_asks_before_it_takes_a_mushroom()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenOwnGuildCommand());
        Assert.Equal(ScreenType.GuildInfo, Road.Top);
        int loaded = Own.CatapultMushrooms;
        game.Click("Catapult");
        Assert.Equal(loaded, Own.CatapultMushrooms);
        game.Click("Really?");
        Assert.Equal(loaded + 1, Own.CatapultMushrooms);
        Assert.Contains("Catapult", game.Stage.Texts);
    }

    [Fact]
    public void The_leader_washes_off_one_coat_of_arms_and_hangs_up_another()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenOwnGuildCommand());
        var page = GuildInfoScreen.Current!;
        string before = Own.COA!.ToString();
        foreach (var (end, changes) in new[] { ("Wash it off", false), ("Hang it up", true) })
        {
            page.OnCOAClicked();
            page.Node.GetBelow<COAView>()![COAPart.Helm]++;
            game.Click(end);
            Assert.Equal(changes, Own.COA!.ToString() != before);
        }
    }

    [Fact]
    public void Who_is_too_poor_to_found_a_guild_can_still_join_one()
    {
        using var game = Road.WithHero();
        game.Run(new OpenOwnGuildCommand());
        while (ScreenManager.Instance!.CurrentDialog != null) game.Run(new CloseCurrentScreenAction());
        Assert.Equal(ScreenType.GuildFound, Road.Top);

        var finder = ScreenManager.Instance.CurrentScreen!;
        game.Click(finder.Node.GetAllBelow<Field>().First(field => field.HintID == "guild_name_hint"));
        game.Stage.Type("The Loose Ends");
        game.Click("Found it");
        while (ScreenManager.Instance.CurrentDialog != null) game.Run(new CloseCurrentScreenAction());
        Assert.Equal(ScreenType.GuildFound, Road.Top);
        game.Click("Join them");
        Assert.Equal(ScreenType.GuildInfo, Road.Top);
        Assert.Equal(GuildRankType.Member, Own.OwnMember!.Rank);
    }

    [Fact]
    public void The_leader_opens_a_place_for_strangers_and_takes_it_away_again()
    {
        using var game = Road.WithHero(HeroStart.Grown);
        game.Run(new OpenOwnGuildCommand());
        var list = ScreenManager.Instance!.CurrentScreen!.GetSubScreen<GuildMemberListScreen>(ScreenType.GuildMemberList)!;
        long before = Own.JoinSlotCount;
        game.Click(list.Node.GetBelow<Field>()!);
        game.Stage.Type("77");
        game.Click("Open");
        Assert.Equal(before + 1, Own.JoinSlotCount);

        game.Stage.Advance(0.5);
        var row = list.Node.GetAllBelow<MemberItem>().Last(item => item.Node.GetAllBelow<Label>().Any(label => label.Text.Contains("77")));
        game.Click(row.Node.GetBelow<Tool>()!);
        Assert.Equal(before, Own.JoinSlotCount);
    }
}
