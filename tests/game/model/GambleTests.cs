/*
 * Tests the bets and the toilet of the tavern against a fake transport. A bet or flush sends a
 * request, the test answers or fails it by hand, and the outcome arrives through an event that is
 * collected in a list. The purse is filled in the constructor, because bets are limited by what
 * the player owns.
 */
namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class GambleTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<long?> _results = [];

    public GambleTests()
    {
        (_world.Model.Ressources.Coins, _world.Model.Ressources.Mushrooms) = (5000, 12);
        _world.Model.Tavern.GambleResultEvent += _results.Add;
    }

    public void Dispose()
    {
        // Delegates with the same target and method are equal, so this removes the handler added
        // in the constructor.
        _world.Model.Tavern.GambleResultEvent -= _results.Add;
        _world.Dispose();
    }

    [Fact]
    public void Every_bet_has_an_outcome()
    {
        var tavern = _world.Model.Tavern;
        // As a relative value, 3 comes to 1500 of the 5000 coins.
        tavern.GambleCoins(3, useAbsolutGoldValue: false);
        Assert.Equal("PlayerGambleGold:1500", ARequest.Requests[^1].ToString());
        _world.Transport.Answer("gamblegoldvalue:3000");
        // The bet is cut down to the 12 mushrooms the player has.
        tavern.GambleMushrooms(99, allowMoreThanTen: true);
        Assert.Equal("PlayerGambleCoins:12", ARequest.Requests[^1].ToString());
        // A failed request still raises the event, with null.
        _world.Transport.Fail();
        Assert.Equal([3000, null], _results);

        // Both bets are refused without a request, yet each reports an outcome, which makes four
        // results.
        tavern.GambleMushrooms(11, allowMoreThanTen: false);
        tavern.GambleCoins(51, useAbsolutGoldValue: true);
        Assert.Equal((0, 4), (_world.Transport.Waiting, _results.Count));
    }

    [Fact]
    public void The_toilet_tells_where_its_item_lies()
    {
        List<int> slots = [];
        _world.Model.Tavern.FlushedEvent += slots.Add;
        _world.Model.Tavern.FlushToilet();
        _world.Transport.Answer("toilettspawnslot:3");
        _world.Model.Tavern.FlushToilet();
        _world.Transport.Answer("Error:not full");
        _world.Model.Tavern.FlushedEvent -= slots.Add;
        // The answer counts slots from 1 and the event from 0, so 3 becomes 2. The error raises no
        // event.
        Assert.Equal([2], slots);
    }
}
