/*
 * Checks which hint DotTutorial offers for two doors or for a room, and when it stops offering
 * any. Doors and steps are set in the model, while the hints already seen or refused are kept in
 * the loop's preferences as lists of keys, each followed by a comma. TryGetDecisionData weighs
 * both doors against these lists, TryGetRoomData looks at the current step, and MarkAsNotAgain and
 * ResetPrefs change what is stored.
 */
using VantorGames.HarnockAndZindle.View.Screens;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class DotTutorialTests : IDisposable
{
    private const DungeonStep Lair = DungeonStep.Monster;

    private readonly TestWorld _world = new();

    private Dungeons Run => _world.Model.Dungeons;
    private Engine.Storage.IPreferences Stored => _world.Stage.Loop.Preferences;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// A seen key only steps back behind one not yet seen: with dSpcl seen the dark door wins, with
    /// both seen dSpcl is back. A key in notAgain is not offered at all. A trap competes as a hint
    /// of its own, below a lock but above a monster. An empty entry between two commas does no
    /// harm.
    /// </summary>
    [Theory]
    [InlineData(Special, DoorLocked, false, "", "", "left dSpcl")]
    [InlineData(DoorHP, DoorCurse, false, "", "", "right dCrs")]      // as important as each other
    [InlineData(Lair, Dark, false, "", "", "left dMnstr")]
    [InlineData(Lair, Lair, true, "", "", "left dTrap")]
    [InlineData(DoorLocked, Dark, true, "", "", "left dLck")]      // the lock matters more than its trap
    [InlineData(Lair, Dark, true, "", "dTrap,", "left dMnstr")]
    [InlineData(Special, Dark, false, "dSpcl,", "", "right dDrk")]
    [InlineData(Special, Dark, false, "dSpcl,,dDrk,", "", "left dSpcl")]
    [InlineData(Special, DoorMerchant, false, "", "dSpcl,", "right dMrchnt")]
    [InlineData(Container, Blocked, false, "", "", null)]
    [InlineData(Container, Blocked, true, "", "", "left dTrap")]
    public void One_of_two_doors_is_explained(DungeonStep left, DungeonStep right, bool isLeftTrapped, string seen, string notAgain, string? hint)
    {
        (Run.Status, Run.StepType, Run.DoorTrap) = (DungeonStatus.Decision, [left, right], [isLeftTrapped ? DungeonTrap.Shark : default, default]);
        Stored.Set("dott_seen", seen);
        Stored.Set("dott_na", notAgain);
        Assert.Equal(hint, DotTutorial.TryGetDecisionData(Run, out bool isLeft) is { } found
            ? $"{(isLeft ? "left" : "right")} {found.PrefKey}"
            : null);
    }

    /// <summary>
    /// In Step2 the entry at index 1 is the current one, and the container before it must not be
    /// explained. Values are long: 4294967897, which is 2^32 + 601, does not fit an int and still
    /// has to lead to the curse title.
    /// </summary>
    [Theory]
    [InlineData(MonsterStrong, 0, "dot_tutorial_monster_title")]
    [InlineData(Container, 1, "dot_tutorial_container_chest_title")]
    [InlineData(Container, 102, "dot_tutorial_container_box_title")]
    [InlineData(Container, (1L << 32) + 601, "dot_tutorial_container_curse_title")]
    [InlineData(Container, 500, null)]      // that would give the mimic away
    [InlineData(Boss, 0, null)]
    [InlineData(Dark, 0, null)]
    public void In_a_room_the_current_step_is_explained(DungeonStep step, long value, string? titleID)
    {
        (Run.Status, Run.StepType, Run.StepValue) = (DungeonStatus.Step2, [Container, step], [0, value]);
        Assert.Equal(titleID, DotTutorial.TryGetRoomData(Run)?.TitleID);
    }

    [Fact]
    public void Hints_end_when_they_are_switched_off_or_a_legendary_thing_is_found_but_not_for_developers()
    {
        (Run.Status, Run.StepType) = (DungeonStatus.Decision, [Lair, DoorLocked]);
        // The repeated key and the empty one must add nothing to the stored list.
        foreach (string key in new[] { "dLck", "dMnstr", "dLck", "" }) DotTutorial.MarkAsNotAgain(key);
        Assert.Equal("dLck,dMnstr,", Stored.Get("dott_na", ""));
        Assert.Null(DotTutorial.TryGetDecisionData(Run, out _));

        DotTutorial.ResetPrefs();
        Assert.NotNull(DotTutorial.TryGetDecisionData(Run, out _));
        _world.Model.Album.FoundLegendaries = [true];
        Assert.Null(DotTutorial.TryGetDecisionData(Run, out _));

        // ShowAll outranks both the legendary find and the refusal stored right after it, so the
        // lock is explained again.
        DotTutorial.ShowAll = true;
        DotTutorial.MarkAsNotAgain("dLck");
        Assert.Equal("dLck", DotTutorial.TryGetDecisionData(Run, out _)?.PrefKey);
    }
}
