/*
 * Covers replies and gaps that need special handling, such as unknown items, partial guild saves
 * and refused lookups. The tests run in a TestWorld, where Receive starts a poll and answers it,
 * and Pass lets time go by so that delayed requests can start.
 */
using VantorGames.HarnockAndZindle.PaymentModel;

namespace VantorGames.HarnockAndZindle.Tests.Protocol;

/// <summary>What the local world never sends, and another server may.</summary>
public sealed class OddReplyTests : IDisposable
{
    private readonly TestWorld _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void An_item_of_an_unknown_class_keeps_its_picture_for_the_server()
    {
        var item = itemDataType.FromDataType(new itemDataType(9005), null);
        // The update carries only an upgrade level, so the picture number has to come from the
        // previous item.
        Assert.Equal(9005, itemDataType.FromDataType(new itemDataType { upgradelevel = 1 }, item).RawPicIndex);
    }

    [Fact]
    public void A_change_of_one_attribute_leaves_the_others_to_the_guild_pet()
    {
        var guild = new Guild(_world.Model) { ID = 5, PetAttributes = [1, 2, 3, 4, 5] };
        _world.Model.Guilds.AddGuild(guild);
        // The pairs set index 0, the guild ID, to 5 and index 385, the first pet attribute, to 9.
        // The other four attributes are not mentioned and must stay.
        Receive("#owngroupsave.groupsave:0/5/385/9");
        Assert.Equal([9, 2, 3, 4, 5], guild.PetAttributes);
    }

    [Fact]
    public void The_short_report_of_a_pillage_has_its_fight_shown()
    {
        Receive($"fightresult.fortresspillage:{string.Join('/', new int[24])}&fightgroups.s:1,2,Ravens,Geese");
        Assert.Equal("Geese", _world.Model.Battles.GetBattle(_world.Model.Battles.CurrentBattleID).RightGuildName);
    }

    [Fact]
    public void An_own_guild_that_was_not_reported_is_asked_for_once()
    {
        _world.Model.Players.Own.GuildID = 5;
        Assert.Null(_world.Model.Guilds.Own);
        // The lookup is expected after a tick, not as a result of the read itself.
        _world.Pass(seconds: 0.1);
        Assert.Equal("GroupLookAt:5", ARequest.Requests.Single().ToString());
        _world.Transport.Answer("Error:group not found");
        Assert.Null(_world.Model.Guilds.Own);
        // After the refusal the guild is still missing, and yet no second request may follow, or
        // the client would ask on and on.
        _world.Pass(seconds: 0.1);
        Assert.Empty(ARequest.Requests);
    }

    [Theory]
    [InlineData("""{"success":true,"message":null,"catalog":{"articles":[{"sku":"s","content":[{"type":"COINS","amount":50}]}]}}""", 50)]
    [InlineData("Error:no shop", -1)]
    [InlineData("null", -1)]
    public void The_catalog_arrives_or_fails(string reply, int outcome)
    {
        // Both callbacks write to one list, with -1 for failure, so the comparison also proves
        // that just one of them ran, and once. The text null is valid JSON without a catalog and
        // counts as a failure.
        List<int> heard = [];
        new GetShopCatalogRequest(PaymentPlatformID.Android, shop => heard.Add(shop.catalog.articles[0].content[0].amount), () => heard.Add(-1))
            .Execute();
        _world.Transport.Answer(reply);
        Assert.Equal([outcome], heard);
    }

    private void Receive(string reply)
    {
        new PollRequest().Execute();
        _world.Transport.Answer(reply);
    }
}
