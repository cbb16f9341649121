/*
 * Checks when DotTexts speaks in a dungeon and which line it picks. A test writes room, status,
 * steps and prices straight into the model's Dungeons, lets DotTexts fill the LocaText, and reads
 * the answer from its TextID. Where several lines are possible, it compares a prefix, collects
 * subjects over many tries, or feeds fixed throws in through the loop's Chance. The test world is
 * built anew for each case and disposed after it.
 */
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.View.Screens;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class DotTextsTests : IDisposable
{
    private const string Silence = "";

    private readonly TestWorld _world = new();
    private readonly LocaText _line = new();
    private readonly DotVoiceMapping _lines = new();

    private Dungeons Run => _world.Model.Dungeons;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Monster and Dark get their line in room 2, while the specials get theirs in room 3 too. An
    /// expected ID that ends in an underscore is only a prefix, since the number behind it is not
    /// pinned down here.
    /// </summary>
    [Theory]
    [InlineData(2, DungeonStep.Monster, -47, "dot_monster_")]
    [InlineData(3, DungeonStep.Monster, -47, Silence)]      // he only speaks in every other room
    [InlineData(2, Dark, 0, "dot_dark_")]
    [InlineData(2, Container, 0, "dot_misc_")]
    [InlineData(2, Trap, 4, "dot_trap_4")]
    [InlineData(2, Trap, 12, Silence)]
    [InlineData(25, Boss, -5160, "dot_boss_second_1")]
    [InlineData(25, MiniBoss, -5237, "dot_boss_second_2")]
    [InlineData(100, Boss, -5200, "dot_boss_fourth_1")]
    [InlineData(3, Special_Life_Fountain, 1, "dot_special_1")]
    [InlineData(3, Special_Auction, 0, "dot_special_26")]
    [InlineData(3, Special_Karvossa, 0, "dot_misc_9")]
    [InlineData(3, (DungeonStep)318, 0, "dot_misc_")]
    public void A_room_gets_its_line(int room, DungeonStep step, long value, string line)
    {
        (Run.Room, Run.Status, Run.StepType, Run.StepValue) = (room, DungeonStatus.Step1, [step], [value]);
        Assert.Equal(line != Silence, DotTexts.SetRoomText(_line, _lines, Run));
        Assert.StartsWith(line, _line.TextID);

        // The same room falls silent in its second step, whatever it said in the first.
        Run.Status = DungeonStatus.Step2;
        Assert.False(DotTexts.SetRoomText(_line, _lines, Run));
    }

    /// <summary>
    /// Prices of 0, 0 and 5 give the tutorial line, 0, 2 and 5 another one, so it matters how many
    /// items are free and not just whether one is.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "dot_tutorial_shop")]
    [InlineData(0, 2, "dot_special_15")]
    public void A_merchant_who_gives_things_away_says_so(int firstPrice, int secondPrice, string line)
    {
        Run.MerchantItems = [.. new[] { firstPrice, secondPrice, 5 }.Select(price => new DungeonMerchantItem(DungeonBuffType.Greed, 1, 1, price))];
        DotTexts.SetRoomTextID(_lines, _line, Special_Merchant, 0);
        Assert.Equal(line, _line.TextID);
    }

    /// <summary>
    /// The left door is a plain container, so the subject comes from the right door, its trap and
    /// the player's life. Of a maximum of 100, a life of 10 counts as low and 11 does not. Room 3
    /// drops misc and trap but keeps low_health.
    /// </summary>
    [Theory]
    [InlineData(2, Dark, 100, DungeonTrap.None, false, "misc")]
    [InlineData(3, Dark, 100, DungeonTrap.Bucket, false, Silence)]
    [InlineData(2, Dark, 100, DungeonTrap.Bucket, false, "misc trap")]
    [InlineData(2, Dark, 11, DungeonTrap.None, false, "misc")]
    [InlineData(2, Dark, 10, DungeonTrap.None, false, "low_health misc")]
    [InlineData(3, Dark, 10, DungeonTrap.None, false, "low_health")]
    [InlineData(2, Special_Wheel, 100, DungeonTrap.Bucket, false, Silence)]
    [InlineData(24, Boss, 10, DungeonTrap.None, false, Silence)]
    [InlineData(24, Boss, 10, DungeonTrap.None, true, "respawn")]
    public void Before_two_doors_he_speaks_of_these_things(int room, DungeonStep right, long life, DungeonTrap trap, bool isRespawn, string subjects)
    {
        (Run.Room, Run.Status, Run.StepType, Run.DoorTrap) = (room, DungeonStatus.Decision, [Container, right], [DungeonTrap.None, trap]);
        (Run.PlayerHealth, Run.PlayerHealthMax) = (life, 100);
        var heard = new SortedSet<string>();
        // One visit yields one line by chance, so sixty are made to hear each possible subject.
        // The slice cuts off prefix and number: dot_low_health_1 becomes low_health.
        for (int visit = 0; visit < 60; visit++)
            if (DotTexts.SetDoorRoomText(_line, _lines, Run, isRespawn)) heard.Add(_line.TextID["dot_".Length.._line.TextID.LastIndexOf('_')]);
        Assert.Equal(subjects, string.Join(' ', heard));
    }

    [Fact]
    public void He_does_not_repeat_himself_before_he_has_to()
    {
        // The throws are used up as 0, then 0 0 1, then 1 0 2, then 2. A sample already used is
        // thrown for again, until all three are used and any will do.
        _world.Stage.Loop.Chance = new Dice(0, 0, 0, 1, 1, 0, 2, 2);
        DotVoiceInfo[] samples = _lines.VictorySamples[..3];
        HashSet<int> used = [];
        Assert.Equal([0, 1, 2, 2], Enumerable.Range(0, 4).Select(_ => DotTexts.GetRandomInfo(samples, used).Id));

        // Now only the 2 that was just heard comes up. The search has to accept it within ten
        // throws, as an eleventh would find the queue empty and raise an exception.
        _world.Stage.Loop.Chance = new Dice([.. Enumerable.Repeat(2, 10)]);
        Assert.Equal(2, DotTexts.GetRandomInfo(samples, used).Id);
    }

    private sealed class Dice(params int[] throws) : Random
    {
        private readonly Queue<int> _throws = new(throws);

        public override int Next(int maxValue) => _throws.Dequeue();
    }
}
