/*
 * Carries one fight and its two opponents out of a row of values and into the battle model.
 * MessageLayout fills the properties from the positions in their attributes, and WriteTo then
 * copies them onto a Fight, asking each header for a finished Combatant. A value that was not sent
 * is null here and leaves what the fight already holds.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

/// <summary>One fight of a battle, and who meets in it.</summary>
public sealed class fightersDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? fighttype { get; set; }
    [MessageOrder(4, 7, 1)] public long? fightsubtype { get; set; }
    [MessageOrder(8, 11, 1)] public long? fightsubtypelevel { get; set; }
    [MessageOrder(12, 15, 1)] public long? fightpicindex { get; set; }
    [MessageOrder(16, 19, 1)] public long? fightnumber { get; set; }
    /// <summary>
    /// Two headers of 188 bytes, 47 values each: the first covers 20 to 207, the second 208 to 395.
    /// A field added to fightheaderDataType therefore moves the second header and the end of this
    /// range.
    /// </summary>
    [MessageOrder(20, 395, 2)] public fightheaderDataType?[]? header { get; set; }

    /// <summary>
    /// The first header is the left side, the second the right. A header that is missing keeps the
    /// earlier combatant, while one that is present replaces it as a whole.
    /// </summary>
    public void WriteTo(Fight fight)
    {
        fight.FightType = fighttype is { } type ? ModelEnumExtensions.ToFightType(type) : fight.FightType;
        fight.FightSubtype = fightsubtype is { } subtype ? ModelEnumExtensions.ToFightSubtype(subtype) : fight.FightSubtype;
        fight.FightSubtypeLevel = fightsubtypelevel ?? fight.FightSubtypeLevel;
        fight.PicIndex = (int?)fightpicindex ?? fight.PicIndex;
        fight.LeftCombatant = header?[0]?.GetCombatant() ?? fight.LeftCombatant;
        fight.RightCombatant = header?[1]?.GetCombatant() ?? fight.RightCombatant;
    }
}

public sealed class fightheaderDataType : AComplexDataType
{
    [MessageOrder(0, 3, 1)] public long? id { get; set; }
    [MessageOrder(4, 7, 1)] public string? name { get; set; }
    [MessageOrder(8, 11, 1)] public long? level { get; set; }
    [MessageOrder(12, 15, 1)] public long? lifemax { get; set; }
    [MessageOrder(16, 19, 1)] public long? lifestart { get; set; }
    [MessageOrder(20, 39, 5)] public long?[]? attribut { get; set; }
    /// <summary>A monster has its own number here, below 0, in place of a mouth.</summary>
    [MessageOrder(40, 79, 10)] public long?[]? face { get; set; }
    [MessageOrder(80, 83, 1)] public long? race { get; set; }
    [MessageOrder(84, 87, 1)] public long? gender { get; set; }
    [MessageOrder(88, 91, 1)] public long? _class { get; set; }
    [MessageOrder(92, 139, 1)] public itemDataType? weapon { get; set; }
    [MessageOrder(140, 187, 1)] public itemDataType? shield { get; set; }

    /// <summary>
    /// Builds a new combatant each time, so there is no older value to keep and a missing number
    /// becomes 0. The five attributes are read by fixed index, which fits because ArrayField
    /// creates the array at its full length.
    /// </summary>
    public Combatant GetCombatant()
    {
        var combatant = new Combatant
        {
            ID = id ?? 0,
            Name = name ?? "",
            Level = (int)(level ?? 0),
            LifeMax = lifemax ?? 0,
            LifeStart = lifestart ?? 0,
            Strength = attribut?[0] ?? 0,
            Dexterity = attribut?[1] ?? 0,
            Intelligence = attribut?[2] ?? 0,
            Constitution = attribut?[3] ?? 0,
            Luck = attribut?[4] ?? 0,
            Race = ModelEnumExtensions.ToRace(race ?? 0),
            Gender = ModelEnumExtensions.ToGender(gender ?? 0),
            Class = ModelEnumExtensions.ToClass(_class ?? 0),
            Weapon = itemDataType.FromDataType(weapon, null),
            Shield = itemDataType.FromDataType(shield, null),
        };
        combatant.Portrait.AddDelta(face);
        return combatant;
    }
}
