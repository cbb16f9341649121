/*
 * Tests the helpers of the dungeon: whether a door can be opened, what a step holds, how a theme
 * names its texts, and the sorting of gems. DotTools keeps no state in these tests; what it needs
 * is written to the Dungeons of a fresh TestWorld or passed in directly. The static usings let the
 * rows name steps and buffs without their type.
 */
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonBuffType;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;

namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class DotToolsTests : IDisposable
{
    private readonly TestWorld _world = new();
    private Dungeons Dungeons => _world.Model.Dungeons;

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// A locked or epic door costs one key and a double one two. TwoLeftHands doubles the price
    /// while it lasts, so the double door refuses 3 keys and takes 4. A crowbar with duration left
    /// opens the door without any key. A buff or curse with duration 0 has no effect.
    /// </summary>
    [Theory]
    [InlineData(DoorLocked, 0, DungeonBuffType.None, 0, false)]
    [InlineData(DoorLocked, 1, DungeonBuffType.None, 0, true)]
    [InlineData(DoorLockedEpic, 1, TwoLeftHands, 3, false)]
    [InlineData(DoorLockedEpic, 2, TwoLeftHands, 3, true)]
    [InlineData(DoorLockedEpic, 1, TwoLeftHands, 0, true)]    // the curse has run out
    [InlineData(DoorLockedDouble, 1, DungeonBuffType.None, 0, false)]
    [InlineData(DoorLockedDouble, 3, TwoLeftHands, 3, false)]
    [InlineData(DoorLockedDouble, 4, TwoLeftHands, 3, true)]
    [InlineData(DoorLockedDouble, 0, Crowbar, 1, true)]
    [InlineData(DoorLockedDouble, 0, Crowbar, 0, false)]
    [InlineData(DoorLockedHalf, 0, DungeonBuffType.None, 0, false)]
    [InlineData(DoorCurse, 1, TwoLeftHands, 3, true)]
    public void A_door_opens_for_enough_keys_or_a_crowbar(DungeonStep door, int keys, DungeonBuffType buff, int duration, bool opens)
    {
        // The single entry goes into Buffs or Debuffs, whichever IsDebuff picks, and the other
        // list keeps its value. A curse put among the buffs would test the wrong list.
        DungeonBuff[] buffs = [new(buff, 5, duration, 0)];
        (Dungeons.Keys, Dungeons.Buffs, Dungeons.Debuffs) = DotTools.IsDebuff(buff) ? (keys, Dungeons.Buffs, buffs) : (keys, buffs, Dungeons.Debuffs);
        Assert.Equal(opens, DotTools.CanOpenDoor(Dungeons, door));
    }

    /// <summary>
    /// For most steps the kind alone decides. A container also needs its value: a mimic gives loot
    /// and a buff barrel doesn't.
    /// </summary>
    [Theory]
    [InlineData(MonsterWeak, 0, true, false)]
    [InlineData(Special_TV, 0, true, false)]
    [InlineData(MiniBoss, 0, false, true)]
    [InlineData(Special_Spider, 0, false, false)]
    [InlineData(Special_Auction, 0, false, true)]
    [InlineData(Container, (int)ContainerType.Mimic, false, true)]
    [InlineData(Container, (int)ContainerType.BuffBarrel, false, false)]
    public void A_step_tells_whether_it_holds_a_monster_or_loot(DungeonStep step, long value, bool hasMonster, bool hasLoot)
    {
        // CanGetLoot reads the value from the model, so it has to be set first; HasMonster gets
        // only the step.
        Dungeons.StepValue = [value];
        Assert.Equal((hasMonster, hasLoot), (DotTools.HasMonster(step), DotTools.CanGetLoot(step, Dungeons)));
    }

    /// <summary>
    /// A theme outside the enum, such as 9, has an empty name and puts its number into the text id.
    /// Birthday shortens its id to "bd", so the id can't be built from the name.
    /// </summary>
    [Theory]
    [InlineData(IADungeonType.Gloria, "gloria", "dot_subtitle_gloria")]
    [InlineData(IADungeonType.Birthday, "birthday", "dot_subtitle_bd")]
    [InlineData(IADungeonType.None, "", "dot_subtitle_none")]
    [InlineData((IADungeonType)9, "", "dot_subtitle_9")]
    public void A_theme_names_its_files_and_its_subtitle(IADungeonType theme, string name, string subtitle)
    {
        Dungeons.DungeonType = theme;
        Assert.Equal((name, subtitle), (DotTools.GetName(theme), DotTools.GetSubtitleTextID(_world.Model)));
    }

    /// <summary>
    /// The gems are sorted in place through the references, smallest first. The first two rows are
    /// rotations, which a single swap can't put right; the last two need just one swap.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 2)]
    [InlineData(2, 3, 1)]
    [InlineData(3, 2, 1)]
    [InlineData(1, 3, 2)]
    public void Gems_are_put_in_order(int first, int second, int third)
    {
        DotTools.OrderGemOfFateTypes(ref first, ref second, ref third);
        Assert.Equal((1, 2, 3), (first, second, third));
    }
}
