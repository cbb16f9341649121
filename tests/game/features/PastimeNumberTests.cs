/*
 * Checks small rules that decide what screens show: shortened numbers, the rune bar, the doors of
 * the calendar and their rewards. Tests that need texts or a hero open a TestScreens first, while
 * the state of a door follows from its arguments alone.
 */
using VantorGames.HarnockAndZindle.View.Screens;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class PastimeNumberTests
{
    /// <summary>
    /// Digits are cut off and not rounded: 999.99e12 stays at 999 T, and 45.67e33 becomes 45.6.
    /// </summary>
    [Theory]
    [InlineData(0.42, "0.42")]
    [InlineData(999_999.9, "999,999")]
    [InlineData(1e6, "1 M")]
    [InlineData(2.3e9, "2.3 B")]
    [InlineData(999.99e12, "999 T")]        // never more than there is
    [InlineData(45.67e33, "45.6 Dc")]
    [InlineData(1e69, "1 DVg")]
    [InlineData(1e151, "10 NQd")]
    [InlineData(1.7e308, "170 UCe")]
    public void A_desk_has_room_for_three_digits_and_the_letters_of_the_unit(double notes, string text)
    {
        using var game = new TestScreens();
        Assert.EndsWith("> " + text, ResourceLocaHelper.ShortenNotes(notes), StringComparison.Ordinal);
    }

    /// <summary>
    /// Below 1000 the share is runes / 1000. From there it is the power of ten over 151, so the bar
    /// falls from 0.999 to about 0.02 at 1000.
    /// </summary>
    [Theory]
    [InlineData(999, 0.999)]
    [InlineData(1000, 3 / 151.0)]
    [InlineData(1e100, 100 / 151.0)]
    public void The_rune_bar_fills_up_to_a_thousand_and_then_by_digits(double runes, double share)
    {
        using var game = new TestScreens();
        Assert.Equal(share, new IdleGameRuneBar("", "") { RunesAmount = runes }.Share, precision: 4);
    }

    /// <summary>
    /// Door 5 is the last one claimed only while nothing can be claimed. Otherwise door 6 takes the
    /// attention, and door 7 has to wait its turn.
    /// </summary>
    [Theory]
    [InlineData(4, false, CalendarDoorState.Claimed)]
    [InlineData(5, false, CalendarDoorState.LastClaimed)]
    [InlineData(5, true, CalendarDoorState.Claimed)]
    [InlineData(6, true, CalendarDoorState.Claimable)]
    [InlineData(6, false, CalendarDoorState.NotClaimed)]
    [InlineData(7, true, CalendarDoorState.NotClaimed)]
    public void Doors_when_five_have_been_opened(int door, bool canClaim, CalendarDoorState state) =>
        Assert.Equal(state, CalendarScreen.StateOf(door, opened: 5, canClaim));

    [Theory]
    [InlineData(CalendarRewardType.Wood, 24, false)]
    [InlineData(CalendarRewardType.Wood, 25, true)]
    [InlineData(CalendarRewardType.Arcane, 89, false)]
    [InlineData(CalendarRewardType.Runes, 104, false)]
    [InlineData(CalendarRewardType.Runes, 105, true)]
    [InlineData(CalendarRewardType.Souls, 200, false)]
    [InlineData(CalendarRewardType.Hourglass, 1, true)]
    public void A_door_shows_gold_for_what_the_hero_cannot_use_yet(CalendarRewardType type, int level, bool isKept)
    {
        using var game = new TestScreens();
        game.Model.Players.Own.Character.Level = level;
        // A kept reward keeps its amount of 2; a replaced one becomes a single gold, whatever the
        // amount was.
        Assert.Equal(isKept ? new(type, 2) : new CalendarReward(CalendarRewardType.Gold, 1), CalendarRewards.Unlocked(new(type, 2), game.Model));
    }
}
