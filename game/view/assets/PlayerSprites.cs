/*
 * Holds sets of loaded pictures for heroes, portraits, achievements and fortress troops, each with
 * lookups that turn a game value into a sprite. Several lookups use an enum value or an ID as a
 * position, so the order of the pictures in the set must follow those numbers. What happens
 * without a match differs: some fall back to a default sprite, others return null, which the
 * caller has to handle.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>One picture for each class.</summary>
public sealed record ClassSprites(Sprite WarriorSprite, Sprite MageSprite, Sprite ScoutSprite, Sprite AssassinSprite, Sprite BattlemageSprite,
    Sprite BerserkerSprite, Sprite DemonhunterSprite, Sprite DruidSprite, Sprite BardSprite)
{
    /// <summary>
    /// The Warlock takes the picture that is called Battlemage. A value that is no listed class
    /// gets the default sprite, so the result can be shown without a check.
    /// </summary>
    public Sprite this[Class character] => character switch
    {
        Class.Warrior => WarriorSprite,
        Class.Mage => MageSprite,
        Class.Scout => ScoutSprite,
        Class.Assassin => AssassinSprite,
        Class.Warlock => BattlemageSprite,
        Class.Berserker => BerserkerSprite,
        Class.DemonHunter => DemonhunterSprite,
        Class.Druid => DruidSprite,
        Class.Bard => BardSprite,
        _ => SpriteProvider.DefaultSprite
    };
}

/// <summary>What stands beside the name of a hero: class, mount, potions, rank.</summary>
public sealed record PlayerIconSprites(ClassSprites Small, ClassSprites Large, Sprite[] GoodMountSprites, Sprite[] EvilMountSprites, Sprite[] PotionSprites,
    Sprite RankSprite, Sprite HourglasSprite, Sprite AlbumSprite, Sprite EmptySprite, Sprite CreatorSprite)
{
    private const string PotionPrefix = "iconcontainer_";

    public Sprite GetClassIconSprite(Class character, bool large) => (large ? Large : Small)[character];

    /// <summary>
    /// Every attitude but Evil gets the good mounts.
    /// </summary>
    public Sprite GetMountSprite(Attitude attitude, int index) => (attitude == Attitude.Evil ? EvilMountSprites : GoodMountSprites).At(index);

    /// <summary>
    /// Found by name, not by position: the sprite must be called "iconcontainer_" followed by the
    /// text of the potion's ItemIdentifier. Null if none is.
    /// </summary>
    public Sprite? GetPotionIconSprite(Potion potion) =>
        Array.Find(PotionSprites, sprite => sprite.Name == PotionPrefix + new ItemIdentifier(ItemType.Potion, potion.RawType));
}

/// <summary>What a bard or a druid holds in his portrait.</summary>
public sealed record CharacterClassOverlaySprites(Sprite BardInstrument, Sprite DruidPaw)
{
    public const string FileName = "CharacterClassOverlay";
}

/// <summary>The grounds of portraits that were won in a tournament.</summary>
public sealed record PortraitBgSprites(Sprite GtGold, Sprite GtSilver, Sprite GtBronze)
{
    public static bool HasSpecial(int specialFlags) => specialFlags >= (int)PlayerSpecialFlags.GuildTournamentGold;

    /// <summary>
    /// The best medal wins, because gold is tested first: a player with the flags for gold and
    /// bronze gets the golden ground. Without any of the three there is no special ground, and the
    /// result is null.
    /// </summary>
    public Sprite? GetFromFlags(int specialFlags) => (PlayerSpecialFlags)specialFlags switch
    {
        var flags when flags.HasFlag(PlayerSpecialFlags.GuildTournamentGold) => GtGold,
        var flags when flags.HasFlag(PlayerSpecialFlags.GuildTournamentSilver) => GtSilver,
        var flags when flags.HasFlag(PlayerSpecialFlags.GuildTournamentBronze) => GtBronze,
        _ => null
    };
}

/// <summary>The choice of a class: a whole figure of each.</summary>
public sealed record RegistrationClassSprites(Sprite HighlightSprite, Sprite[] CharacterSprite)
{
    /// <summary>
    /// The class with the number 1 has the first picture, so the array must keep the order of the
    /// enum.
    /// </summary>
    public Sprite GetCharacterSprite(Class character) => CharacterSprite.At((int)character - 1);
}

public sealed record SmallAchievementSprites(Sprite[] Sprites)
{
    /// <summary>
    /// IDs count from 1: achievement 1 is Sprites[0]. An ID of 0 or one beyond the last picture
    /// gives null.
    /// </summary>
    public Sprite? GetSprite(int achievementId) => Sprites.ElementAtOrDefault(achievementId - 1);
}

public sealed record FortressSprites(Sprite[] SmileySprites, Sprite DefaultSprite, Sprite[] SoldierSprites, Sprite[] MageSprites, Sprite[] ArcherSprites)
{
    public Sprite GetSmileySprite(int index) => SmileySprites.At(index);

    /// <summary>Troops look better the more they have learnt.</summary>
    public Sprite GetUnit(UnitType type, int level)
    {
        // The limits belong to the lower tier: level 40 is still tier 0, 41 to 120 are tier 1, and
        // 121 begins tier 2. Each troop array therefore needs three pictures, the weakest first.
        int tier = level > 120 ? 2 : level > 40 ? 1 : 0;
        return type switch
        {
            UnitType.Archer => ArcherSprites.At(tier),
            UnitType.Mage => MageSprites.At(tier),
            UnitType.Soldier => SoldierSprites.At(tier),
            _ => DefaultSprite
        };
    }
}
