/*
 * Checks how a server error, a plain string with an optional group, becomes a title, a message and
 * the values inserted into it. The tests build responses with CreateErrorResponse, while TestTexts
 * decides which texts exist and so which fallback is taken.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.Tests.Loca;

public sealed class ErrorTextTests : IDisposable
{
    private readonly TestWorld _world = new();

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// A text for the group wins if it exists; otherwise the general one is used, separately for
    /// title and message, as the second case shows. Locks drop their number from the ID, and -1
    /// means a permanent one. An error without texts is shown as it came.
    /// </summary>
    [Theory]
    [InlineData("need more coins", "", "error_need_more_coins_title", "error_need_more_coins_text")]
    [InlineData("need more coins", "pets petfight", "pets_petfight_error_need_more_coins_title", "error_need_more_coins_text")]
    [InlineData("group is full", "", "other_player_error_group_is_full_title", "other_player_error_group_is_full_text")]
    [InlineData("admin lock -1", "", "character_locked", "error_admin_lock_permanent_text")]
    [InlineData("admin lock 1700000000", "", "character_locked", "error_admin_lock_time_text")]
    [InlineData("payment lock 3", "", "character_locked", "error_payment_lock_text")]
    [InlineData("never heard of", "", "raid_name_049", "never heard of")]
    [InlineData("", "", "raid_name_049", "")]
    public void An_error_finds_its_texts(string error, string group, string title, string text)
    {
        _ = new TestTexts(("error_need_more_coins_title", "Too poor"), ("error_need_more_coins_text", "Work."),
            ("pets_petfight_error_need_more_coins_title", "!"));
        var response = Response.CreateErrorResponse(error, group);
        Assert.Equal((title, text), (ErrorLocaHelper.GetErrorTitle(response), ErrorLocaHelper.GetErrorMessage(response, out _)));
    }

    /// <summary>
    /// 4,000 seconds are 1:06:40, shown without seconds. The guild case adds a day to the join
    /// date: 1,000 + 86,400 seconds is 0:16 on 2 January. A lock time that is no number yields
    /// null.
    /// </summary>
    [Theory]
    [InlineData("admin lock 4000", "1.1.1970 01:06")]
    [InlineData("admin lock soon", null)]
    [InlineData("not 24 hours member", "2.1.1970 00:16")]
    [InlineData("pet is not hungry", "3")]
    public void An_error_names_its_reason(string error, string? value)
    {
        _ = new TestTexts(("time_format_lists", "d.m.yyyy hh:ii"));
        _world.Model.Server.LastTimeStamp = (long)Server.DateTimeToUnixTimestamp(GameLoop.Current.Clock.LocalNow);   // no time zones
        _world.Model.Players.Own.GuildJoinDate = 1000;
        Assert.Equal(value == null ? null : [value], ErrorLocaHelper.GetErrorMessageValues(Response.CreateErrorResponse(error, ""), _world.Model));
    }
}
