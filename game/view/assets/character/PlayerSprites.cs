/*
 * Groups the small pictures that go with a hero's class, mount, potions and portrait. ClassSprites
 * turns a class into its picture, and PlayerIconSprites keeps one such set for small icons and one
 * for large. Lookups differ in what they give when nothing fits: classes and mounts get the
 * default picture, potions and portrait grounds get null, which callers must handle.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>One picture for each class.</summary>
public sealed record ClassSprites(Sprite WarriorSprite, Sprite MageSprite, Sprite ScoutSprite, Sprite AssassinSprite, Sprite BattlemageSprite,
    Sprite BerserkerSprite, Sprite DemonhunterSprite, Sprite DruidSprite, Sprite BardSprite)
{
    /// <summary>
    /// Warlock is the class that gets BattlemageSprite; the two names differ.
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
public sealed record PlayerIconSprites(ClassSprites Small, ClassSprites Large, Sprite[] GoodMountSprites, Sprite[] EvilMountSprites,
    Sprite[] PotionSprites, Sprite RankSprite, Sprite HourglasSprite, Sprite AlbumSprite, Sprite EmptySprite, Sprite CreatorSprite)
{
    private const string PotionPrefix = "iconcontainer_";

    public Sprite GetClassIconSprite(Class character, bool large) => (large ? Large : Small)[character];

    /// <summary>
    /// Every attitude but Evil uses the good mounts. The index counts from 0, and one outside the
    /// array gives the default picture.
    /// </summary>
    public Sprite GetMountSprite(Attitude attitude, int index) => (attitude == Attitude.Evil ? EvilMountSprites : GoodMountSprites).At(index);

    /// <summary>
    /// The whole name must equal the prefix followed by the text of the potion's item id, so a
    /// change to that text or to the picture names breaks the match.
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
    public static ContentIdentifier Identifier => new(typeof(PortraitBgSprites), "portraits/bg/portraitbg", "portraitbg");

    /// <summary>
    /// Compares by size and not by bit, so the gold flag and every greater number pass.
    /// </summary>
    public static bool HasSpecial(int specialFlags) => specialFlags >= (int)PlayerSpecialFlags.GuildTournamentGold;

    /// <summary>
    /// Where several flags are set, the first match wins: gold before silver, silver before bronze.
    /// </summary>
    public Sprite? GetFromFlags(int specialFlags) => (PlayerSpecialFlags)specialFlags switch
    {
        var flags when flags.HasFlag(PlayerSpecialFlags.GuildTournamentGold) => GtGold,
        var flags when flags.HasFlag(PlayerSpecialFlags.GuildTournamentSilver) => GtSilver,
        var flags when flags.HasFlag(PlayerSpecialFlags.GuildTournamentBronze) => GtBronze,
        _ => null
    };
}
