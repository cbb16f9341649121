using static VantorGames.HarnockAndZindle.Models.ModelEnumExtensions;

namespace VantorGames.HarnockAndZindle.Tests.Model;

public sealed class ServerNumberTests
{
    public static TheoryData<Enum, Enum> Conversions => new()
    {
        { FightType.FortDefendNoRevenge, ToFightType(109) },
        { FightType.None, ToFightType(21) },
        { FightType.None, ToFightType(-2) },
        { FriendStatus.Ignore, ToFriendStatus(-1) },
        { FriendStatus.Neutral, ToFriendStatus(2) },
        { (GuildRankType)(-1), ToGuildRankType(-1) },
        { PetType.None, ToPetType(0L) },
        { PetType.Shadow, ToPetType(1) },
        { PetType.Water, ToPetType(5) },
        { (PetType)6, ToPetType(7) },
        { AttributeType.None, ToAttributeType(15) },
        { Gender.None, ToGender(200) },
        { Class.None, ToClass(-1) },
        { (DungeonType)31, ToDungeonType(31) },
        { DungeonType.None, ToDungeonType(33) },
        { RuneAttributeType.None, ToRuneAttributeType(30) },
        { RuneAttributeType.AdventureGoldBonus, ToRuneAttributeType(31) },
        { ItemType.BardLute, ToItemType(-51) },
        { ItemType.None, ToItemType(21) },
        { ItemType.None, ToItemType(4294967297) },     // 1 in the lower half
        { AttackType.None, ToAttackType(12) },
        { UnlockType.IdleGame, ToUnlockType(1003) },
        { CombatLogStatus.None, ToCombatLogStatus(4) },
    };

    [Theory]
    [MemberData(nameof(Conversions))]
    public void Numbers_out_of_range_fall_back(Enum expected, Enum converted) => Assert.Equal(expected, converted);
}
