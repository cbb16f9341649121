/*
 * Loads the pictures of hits and special weapons and shows them on an image. Arrow and ordinary
 * weapon hits come from one FightSpriteMapping kept by ContentManager, while mage hits, rune hits
 * and special weapons are single assets that go through Load and its caches. Rune hits are mage
 * hits with fixed numbers. Reset empties both caches.
 */
using System.Globalization;
using VantorGames.Core.AssetBundles;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>What fights show above the fighters. The five hits are short films.</summary>
public sealed record FightSpriteMapping(Sprite[] WeaponHits, Sprite MushroomCatapultSprite, Sprite[] HitAnimation1Frames,
    Sprite[] HitAnimation2Frames, Sprite[] HitAnimation3Frames, Sprite[] HitAnimation4Frames, Sprite[] HitAnimation5Frames, Sprite ArrowHit,
    Sprite MagicShield, Sprite MagicGlove, Sprite MagicFireball, Sprite Rage, Sprite RevivalPotion, Sprite[] BardNotes, Sprite HighlightSprite);

/// <summary>Hits and the weapons that nobody can wear.</summary>
public static class FightSprites
{
    private const int FireHit = 54, IceHit = 63, ThunderHit = 2, OtherHit = 1;

    private static readonly Dictionary<long, Sprite> MageHits = [], SpecialWeapons = [];

    public static ContentIdentifier FightSpritesID =>
        new(typeof(FightSpriteMapping), "items/fightanimations" + ContentIdentifierHelper.Suffix,
            "fightspritemapping" + ContentIdentifierHelper.Suffix);

    public static void LoadFightSpriteMapping(Action<FightSpriteMapping> loadAction) => ContentManager.LoadContent(FightSpritesID, () =>
    {
        // If the mapping is missing even after loading, the action isn't called and the image gets
        // nothing from here.
        if (Mapping is { } mapping) loadAction(mapping);
    });

    /// <summary>Any of the usual ones.</summary>
    public static void LoadWeaponHit(Image image)
    {
        var show = image.Expect();
        // The hit is drawn inside the callback because GetWeaponHitSprite gives null until the
        // mapping is there. Each call draws anew.
        LoadFightSpriteMapping(_ => show(GetWeaponHitSprite()));
    }

    public static Sprite? GetWeaponHitSprite() =>
        Mapping?.WeaponHits is { Length: > 0 } hits ? hits[GameLoop.Current.Chance.Next(hits.Length)] : null;

    public static void LoadArrowHit(Image image)
    {
        var show = image.Expect();
        LoadFightSpriteMapping(mapping => show(mapping.ArrowHit));
    }

    /// <param name="index">The picture of the weapon. Some share their hits.</param>
    public static void LoadMageHit(Image image, long index)
    {
        // 68 becomes 57, 100 becomes 52, 103 stays, and 104 becomes 1. The cache is keyed by the
        // result, so weapons that share a hit also share its entry.
        long hit = index switch { 68 => 57, 100 or 101 => 52, > 103 => OtherHit, _ => index };
        Load(image, MageHits, hit, "items/magehits", string.Create(CultureInfo.InvariantCulture, $"hit_2_{hit}"));
    }

    /// <summary>
    /// The four numbers pass through the mapping in LoadMageHit unchanged, so fire shows hit_2_54.
    /// </summary>
    public static void LoadRuneHit(Image image, RuneAttributeType runeType) => LoadMageHit(image, runeType switch
    {
        RuneAttributeType.DamageFire => FireHit,
        RuneAttributeType.DamageIce => IceHit,
        RuneAttributeType.DamageThunder => ThunderHit,
        _ => OtherHit
    });

    public static void LoadSpecialWeaponImage(Image image, FightSpecialWeapon weapon)
    {
        // Drops the sign of the enum value, as the asset names have none: -3 would ask for
        // fight_weapon_3.
        int number = Math.Abs((int)weapon);
        string suffix = ContentIdentifierHelper.Suffix;
        // The key leaves out the suffix, so Reset must run when the suffix changes, or pictures
        // loaded under the old one come back.
        Load(image, SpecialWeapons, number, "items/fightanimations" + suffix,
            string.Create(CultureInfo.InvariantCulture, $"fight_weapon_{number}{suffix}"));
    }

    public static void Reset()
    {
        MageHits.Clear();
        SpecialWeapons.Clear();
    }

    private static FightSpriteMapping? Mapping => ContentManager.GetContent<FightSpriteMapping>(FightSpritesID);

    internal static void Load<TKey>(Image image, Dictionary<TKey, Sprite> cache, TKey key, string bundle, string asset) where TKey : notnull
    {
        var show = image.Expect();
        if (cache.TryGetValue(key, out var known)) show(known);
        else AssetBundleManager.LoadAsset<Sprite>(bundle, asset, sprite =>
        {
            // A failed load isn't remembered, so the next call tries again; the null is still
            // passed on to show.
            if (sprite != null) cache[key] = sprite;
            show(sprite);
        });
    }
}
