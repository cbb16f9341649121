/*
 * Pairs each kind of rune with its picture. The set has to be loaded first:
 * SpriteProvider.SetRuneSprite waits for it and then puts the result of GetRuneSprite on an image.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// By the rule of SetLocation the members' names are also the names of the assets, so renaming one
/// here means renaming its picture in the bundle.
/// </summary>
public sealed record RuneSprites(Sprite AdventureGoldBonusRuneSprite, Sprite FindEpicChanceRuneSprite, Sprite BetterItemQualityRuneSprite,
    Sprite AdventureXpBonusRuneSprite, Sprite AdventureHealthBonusRuneSprite, Sprite ResistanceFireRuneSprite, Sprite ResistanceIceRuneSprite,
    Sprite ResistanceThunderRuneSprite, Sprite ResistanceAllRuneSprite, Sprite DamageFireRuneSprite, Sprite DamageIceRuneSprite,
    Sprite DamageThunderRuneSprite)
{
    /// <summary>
    /// A rune without an arm gives null and not the default picture, so a new kind needs both a
    /// member and an arm.
    /// </summary>
    public Sprite? GetRuneSprite(RuneAttributeType rune) => rune switch
    {
        RuneAttributeType.AdventureGoldBonus => AdventureGoldBonusRuneSprite,
        RuneAttributeType.FindEpicChance => FindEpicChanceRuneSprite,
        RuneAttributeType.BetterItemQuality => BetterItemQualityRuneSprite,
        RuneAttributeType.AdventureXpBonus => AdventureXpBonusRuneSprite,
        RuneAttributeType.AdventureHealthBonus => AdventureHealthBonusRuneSprite,
        RuneAttributeType.ResistanceFire => ResistanceFireRuneSprite,
        RuneAttributeType.ResistanceIce => ResistanceIceRuneSprite,
        RuneAttributeType.ResistanceThunder => ResistanceThunderRuneSprite,
        RuneAttributeType.ResistanceAll => ResistanceAllRuneSprite,
        RuneAttributeType.DamageFire => DamageFireRuneSprite,
        RuneAttributeType.DamageIce => DamageIceRuneSprite,
        RuneAttributeType.DamageThunder => DamageThunderRuneSprite,
        _ => null
    };
}
