/*
 * Tests how a fight is read from a comma-separated text and searched afterwards. Read creates two
 * fighters with fixed ids and life and hands the text to AddRounds, which makes a round of every
 * three numbers: attacker, attack and the life left to the defender. The other tests use those
 * rounds to find earlier or later attacks and the life of the winner.
 */
using CsCheck;

namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class FightTests
{
    /// <summary>
    /// Attacks from 200 to 299 are bard songs: 234 has duration 3 and quality 4. Other unknown
    /// numbers, such as 12 or 300, become None. Text that is no number reads as 0, and an
    /// incomplete last round is dropped.
    /// </summary>
    [Theory]
    [InlineData("5,0,900,-7,1,1500,5,234,600", "5 NormalHit 900 | -7 CriticalHit 1500 | 5 BardSong 600 (4, 3)")]
    [InlineData("1,299,5,1,300,5,9", "1 BardSong 5 (9, 9) | 1 None 5")]
    [InlineData("1,12,5,x,x,x", "1 None 5 | 0 NormalHit 0")]
    [InlineData("", "")]
    public void The_text_of_a_fight_has_three_numbers_for_each_round(string text, string rounds) =>
        Assert.Equal(rounds, string.Join(" | ", Read(text).Rounds.Select(round =>
            FormattableString.Invariant($"{round.AttackerID} {round.AttackType} {round.DefenderLife}")
            + (round.AttackType == AttackType.BardSong ? $" ({round.BardSongQuality}, {round.BardSongDuration})" : ""))));

    [Fact]
    public void Any_text_can_be_read_and_searched() =>
        Gen.Select(Gen.String[Gen.Char["0123456789,-+ .x"], 0, 60], Gen.Int[-3, 25], Gen.Int[-1, 5]).Sample((text, round, delta) =>
        {
            var fight = Read(text);
            // Integer division drops the incomplete round; an empty text splits into one part and
            // gives 1 / 3 = 0 rounds.
            Assert.Equal(text.Split(',').Length / 3, fight.Rounds.Length);
            // Results are thrown away, as only exceptions matter here. The second search runs only
            // when the first finds nothing.
            _ = fight.GetPrevRoundOfAttacker(round, 1, -1, delta) ?? fight.GetNextRoundOfAttacker(round, 1, -1, delta);
            _ = fight.GetPreviousRound(round) ?? fight.GetNextRound(round);
            _ = fight.RemainingLifeWinner;
            new Battle { [0] = fight }.TryFindNextReviveAction(0, round, 1, out _, out _);
        });

    /// <summary>
    /// The winner's life comes from the last round in which he was the defender, divided by his
    /// LifeMax. If he was never hit, it is 1.
    /// </summary>
    [Theory]
    [InlineData("1,0,90,2,0,50,1,0,0", 0.25f)]     // player 1 was hit down to 50 of 200
    [InlineData("2,0,50,1,0,10,2,0,0", 0.1f)]      // player 2 to 10 of 100
    [InlineData("1,0,50,1,0,0", 1f)]
    public void The_winner_keeps_what_the_last_blow_left_him(string text, float life) =>
        Assert.Equal(life, Read(text).RemainingLifeWinner);

    /// <summary>
    /// A delta of 0 searches all the way, another one only that many rounds. From 6 with delta 2,
    /// round 3 is out of reach. Attack -1 accepts any kind. The starting round itself is never
    /// found, and 99 acts like the last round, 6, so the hit before it is 30.
    /// </summary>
    [Theory]
    [InlineData(5, 0, -1, 30, 60)]
    [InlineData(6, 2, -1, null, null)]       // rounds 5 and 4 are not his
    [InlineData(1, 1, -1, 0, null)]
    [InlineData(4, 0, 1, 0, null)]           // critical hits only
    [InlineData(0, 0, -1, null, 30)]
    [InlineData(99, 0, -1, 30, null)]
    public void A_search_looks_at_the_rounds_around_one(int from, int delta, int attack, int? before, int? after)
    {
        // Player 1 attacks in the rounds 0, 3 and 6; the life tells the rounds apart.
        var fight = Read("1,1,0,2,0,10,2,0,20,1,0,30,2,0,40,2,0,50,1,0,60");
        Assert.Equal(before, fight.GetPrevRoundOfAttacker(from, 1, attack, delta)?.DefenderLife);
        Assert.Equal(after, fight.GetNextRoundOfAttacker(from, 1, attack, delta)?.DefenderLife);
    }

    private static Fight Read(string text)
    {
        var fight = new Fight { LeftCombatant = new Combatant { ID = 1, LifeMax = 200 }, RightCombatant = new Combatant { ID = 2, LifeMax = 100 } };
        fight.AddRounds(text);
        return fight;
    }
}
