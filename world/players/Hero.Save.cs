/*
 * Names the numbers in the hero's save row. Each property passes its own name, or a given one, to
 * the lookup in Record, so renaming a property can change which field it finds. Single values go
 * through Get and Set, while the spans are windows on the row through which callers such as Looks
 * write directly. Combat values are stored results that HeroStats.Update fills in with the help of
 * GetPotionPower and SetRuneBonus. BeginAction and EndAction keep the four action fields in step.
 */
namespace VantorGames.World.Players;

/// <summary>What the save says of the hero himself.</summary>
internal sealed partial class Hero
{
    public long PlayerID { get => Get(); set => Set(value); }
    public long LoginCount { get => Get(); set => Set(value); }
    public long RegistrationDate { get => Get(); set => Set(value); }
    /// <summary>
    /// Stored as 1 or 0. The setter of SignOns reads this to pick the state it stores, so set it
    /// before SignOns.
    /// </summary>
    public bool HasValidMail { get => Get("email_valid") > 0; set => Set(value ? 1 : 0, "email_valid"); }
    public long MessageCount { get => Get(); set => Set(value); }
    public long UnreadMessages { get => Get(); set => Set(value); }
    public long TutorialStatus { get => Get(); set => Set(value); }

    public long SpecialFlags { get => Get(); set => Set(value); }
    public bool HideGoldFrame { get => Get() > 0; set => Set(value ? 1 : 0); }
    public bool DisablePush { get => Get() > 0; set => Set(value ? 1 : 0); }
    /// <summary>The stores in which he has praised the game.</summary>
    public long VoteForApp { get => Get(); set => Set(value); }

    public Race Race { get => (Race)Get(); set => Set((long)value); }
    public Gender Gender { get => (Gender)Get(); set => Set((long)value); }
    public Class Class { get => (Class)Get("_class"); set => Set((long)value, "_class"); }
    public Span<long> Face => All();

    public long Level { get => Get(); set => Set(value); }
    public long Exp { get => Get(); set => Set(value); }
    public long ExpNext { get => Get(); set => Set(value); }
    public long Honor { get => Get(); set => Set(value); }
    public long Rank { get => Get(); set => Set(value); }

    /// <summary>Strength, dexterity, intelligence, constitution and luck.</summary>
    public Span<long> Attribut => All();
    /// <summary>What equipment and the rest add to them.</summary>
    public Span<long> AttributBonus => All();
    public Span<long> AttributBuyed => All();
    /// <summary>
    /// From here to Life, HeroStats.Update overwrites the values; a change made by hand lasts only
    /// until then.
    /// </summary>
    public long Armor { get => Get(); set => Set(value); }
    public long DamageMin { get => Get(); set => Set(value); }
    public long DamageMax { get => Get(); set => Set(value); }
    public long Life { get => Get(); set => Set(value); }
    /// <summary>In percent, from the own portal.</summary>
    public long PortalLifeBonus { get => Get("lifebonussingle"); set => Set(value, "lifebonussingle"); }
    /// <summary>In percent, from the portal of the guild.</summary>
    public long PortalDamageBonus { get => Get("damagebonusgroup"); set => Set(value, "damagebonusgroup"); }

    /// <param name="kind">The end of its name in the save: "damagebonusfire", "goldforquestbonus".</param>
    public void SetRuneBonus(string kind, long percent) => Set(percent, "item_" + kind);

    public long Mount { get => Get(); set => Set(value); }
    public long MountDurationTo { get => Get(); set => Set(value); }

    /// <summary>
    /// One index means one potion in these three spans, and a type of 0 counts as an empty place.
    /// </summary>
    public Span<long> PotionTyp => All();
    public Span<long> PotionTime => All();
    public Span<long> PotionPower => All();

    public ActionStatus ActionStatus { get => (ActionStatus)Get(); set => Set((long)value); }
    public long ActionIndex { get => Get(); set => Set(value); }
    public long ActionStartTime { get => Get(); set => Set(value); }
    public long ActionEndTime { get => Get(); set => Set(value); }

    /// <summary>
    /// Replaces whatever action is stored. With now at 1000 and 600 seconds the end is 1600.
    /// </summary>
    public void BeginAction(ActionStatus action, long index, long now, long seconds) =>
        (ActionStatus, ActionIndex, ActionStartTime, ActionEndTime) = (action, index, now, now + seconds);

    /// <summary>
    /// The end becomes 0 + 0, so both times hold the 0 that stands for nothing running in
    /// VisitTimes.
    /// </summary>
    public void EndAction() => BeginAction(ActionStatus.None, 0, 0, 0);

    /// <summary>In percent.</summary>
    public long GetPotionPower(AttributeType type)
    {
        // The first match wins and powers are not added: two potions of one type with 10 and 25
        // give 10.
        for (int i = 0; i < PotionEffects.AtOnce; i++)
            if (PotionTyp[i] > 0 && ModelEnumExtensions.ToPotionAttributeType(PotionTyp[i]) == type) return PotionPower[i];
        return 0;
    }
}
