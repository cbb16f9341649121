/*
 * Holds the pictures of guild lists, fights, ranks, potions and coats of arms, and chooses among
 * them by game state. GuildSprites passes fight signs on to three FightReadinessSprites and
 * potions to one PotionSprites per attribute, so status and size are decided in those small
 * records. What it cannot match gets the shared default sprite. COASprites works apart from these:
 * it wraps an index by the variant count of its element, and gives null for an unknown element.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// GetGuildIconSprite turns each value but None into one of the three fight signs.
/// </summary>
public enum GuildListIconType { None = 0, Attack = 1, Defense = 2, Portal = 3 }

/// <summary>
/// Each value but None selects one array in COASprites.GetCOAElement. A new value needs an arm
/// there, or it yields null.
/// </summary>
public enum COAElementType { None = 0, Helm = 1, Supporter = 2, Shield = 3, ShieldColor = 4, Banner = 5, Helmet = 6, Order = 7, Emblem = 8 }

/// <summary>A sign that tells whether somebody has joined a fight of the guild.</summary>
public sealed record FightReadinessSprites(Sprite Plain, Sprite NotReady, Sprite Ready, Sprite Blue)
{
    /// <summary>
    /// The blue flag matters only when the status is Ready; NotReady and other statuses ignore it.
    /// </summary>
    public Sprite Get(GuildFightStatus status, bool blue) => status switch
    {
        GuildFightStatus.NotReady => NotReady,
        GuildFightStatus.Ready => blue ? Blue : Ready,
        _ => Plain
    };
}

/// <summary>A potion in its three sizes.</summary>
public sealed record PotionSprites(Sprite Small, Sprite Medium, Sprite Big)
{
    /// <summary>
    /// Medium is also the answer for a size that is neither Small nor Big.
    /// </summary>
    public Sprite this[PotionSize size] => size switch { PotionSize.Small => Small, PotionSize.Big => Big, _ => Medium };
}

public sealed record GuildSprites(PotionSprites Strength, PotionSprites Dexterity, PotionSprites Intelligence, PotionSprites Constitution,
    PotionSprites Luck, Sprite LifePotion, FightReadinessSprites Attack, FightReadinessSprites Defense, FightReadinessSprites Portal,
    Sprite LeaderRank, Sprite OfficerRank, Sprite MemberRank, Sprite Treasure, Sprite Instructor)
{
    public Sprite GetAttackSprite(GuildFightStatus status, bool blue) => Attack.Get(status, blue);
    public Sprite GetDefenseSprite(GuildFightStatus status, bool blue) => Defense.Get(status, blue);
    public Sprite GetPortalSprite(GuildFightStatus status, bool blue) => Portal.Get(status, blue);

    /// <summary>
    /// Status and blue are passed on unchanged, and have no effect when the icon type is None.
    /// </summary>
    public Sprite GetGuildIconSprite(GuildListIconType iconType, GuildFightStatus status, bool blue) => iconType switch
    {
        GuildListIconType.Attack => GetAttackSprite(status, blue),
        GuildListIconType.Defense => GetDefenseSprite(status, blue),
        GuildListIconType.Portal => GetPortalSprite(status, blue),
        _ => SpriteProvider.DefaultSprite
    };

    /// <summary>
    /// Somebody who is only invited gets the same sign as a member.
    /// </summary>
    public Sprite GetRankSprite(GuildRankType rank) => rank switch
    {
        GuildRankType.Leader => LeaderRank,
        GuildRankType.Officier => OfficerRank,
        GuildRankType.Member or GuildRankType.Invited => MemberRank,
        _ => SpriteProvider.DefaultSprite
    };

    /// <summary>
    /// A null potion has a null type, which fits no attribute and ends at the default sprite. The
    /// arms may therefore read potion.Size without a check. Life potions have one picture, whatever
    /// their size.
    /// </summary>
    public Sprite GetPotionSprite(Potion? potion) => potion?.Type switch
    {
        AttributeType.Strength => Strength[potion.Size],
        AttributeType.Dexterity => Dexterity[potion.Size],
        AttributeType.Intelligence => Intelligence[potion.Size],
        AttributeType.Constitution => Constitution[potion.Size],
        AttributeType.Luck => Luck[potion.Size],
        AttributeType.Life => LifePotion,
        _ => SpriteProvider.DefaultSprite
    };
}

/// <summary>What coats of arms are put together from.</summary>
public sealed record COASprites(Sprite[] HelmSprites, Sprite[] SupporterSprites, Sprite[] ShieldSprites, Sprite[] ShieldColorSprites,
    Sprite[] BannerSprites, Sprite[] HelmetSprites, Sprite[] OrderSprites, Sprite[] EmblemSprites)
{
    /// <summary>Numbers beyond the last variant begin again.</summary>
    public Sprite? GetCOAElement(COAElementType elementType, int index) => elementType switch
    {
        COAElementType.Helm => HelmSprites.At(index % COAData.HelmVariants),
        COAElementType.Supporter => SupporterSprites.At(index % COAData.SupporterVariants),
        COAElementType.Shield => ShieldSprites.At(index % COAData.ShieldVariants),
        COAElementType.ShieldColor => ShieldColorSprites.At(index % COAData.ShieldVariants),
        COAElementType.Banner => BannerSprites.At(index % COAData.BannerVariants),
        COAElementType.Helmet => HelmetSprites.At(index % COAData.HelmetVariants),
        COAElementType.Order => OrderSprites.At(index % COAData.OrderVariants),
        COAElementType.Emblem => EmblemSprites.At(index % COAData.EmblemVariants),
        _ => null
    };
}
