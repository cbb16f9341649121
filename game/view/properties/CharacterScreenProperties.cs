/*
 * Tells the character screens whom to show, and in which mode and section. The constructor takes
 * the player, guild, mode and companion, and may replace the companion by the static
 * LastCompanion; the remaining properties are set by the caller afterwards. The smaller types
 * below do the same for comparing two players, for monster portraits, potions and the album.
 */
namespace VantorGames.HarnockAndZindle.View;

public enum CharacterScreenMode { None = 0, Own = 1, Other = 2, HarnockAndZindle = 3, Pets = 4, Guild = 5, Underworld = 6 }

public enum CharacterScreenSection { None = 0, Portrait = 1, Stats = 2 }

/// <summary>Whom the screens of a character show.</summary>
public sealed class CharacterScreenProperties : IScreenProperties
{
    /// <summary>The own screen comes back on the companion that it showed last.</summary>
    public CharacterScreenProperties(Player? player, Guild? guild, CharacterScreenMode mode, CompanionType companion)
    {
        (Player, Guild, Mode, Companion) = (player, guild, mode, companion);
        // Must follow the assignment above, which would otherwise overwrite it. A companion that
        // was named is kept: only None in mode Own, in a game that has companions, gives way to
        // LastCompanion, which is itself None until somebody writes it.
        if (mode == CharacterScreenMode.Own && companion == CompanionType.None && Restrictions.HasCompanions(GameModelManager.CurrentGameModel))
            Companion = LastCompanion;
    }

    /// <summary>The own screen writes it; it outlives a logout.</summary>
    public static CompanionType LastCompanion { get; set; }

    public Player? Player { get; set; }
    public Guild? Guild { get; set; }
    /// <summary>
    /// Changing it to Own later does not bring LastCompanion in, as only the constructor looks
    /// there.
    /// </summary>
    public CharacterScreenMode Mode { get; set; }
    public CompanionType Companion { get; set; }
    public Pet? Pet { get; set; }
    public HZSourceScreenInfo? SourceScreenInfo { get; set; }
    public CharacterScreenSection Section { get; set; }
    /// <summary>An item that waits for somebody to use it on.</summary>
    public DragDropArea UseItemFromArea { get; set; }
    /// <summary>From 0.</summary>
    public int UseItemFromSlot { get; set; }
    public bool ShowPetAttackOverlay { get; set; }
}

public sealed class CharacterCompareScreenProperties : IScreenProperties
{
    public Player? PlayerLeft { get; set; }
    public Player? PlayerRight { get; set; }
    public HZSourceScreenInfo? SourceScreenInfo { get; set; }
}

public sealed record MonsterPortraitScreenProperties(int MonsterID, FightType FightType) : IScreenProperties;
public sealed record RemovePotionDialogProperties(int Index, Potion Potion) : IScreenProperties;

public enum AlbumType { None = 0, Achievement = 1, Monster = 2, Item = 3, Warrior = 4, Mage = 5, Scout = 6, Legendary = 7 }

public sealed record AlbumScreenProperties(AlbumType AlbumType) : IScreenProperties;
