/*
 * Turns a weapon or rune, and what happens in the blow, into the path of a sound clip, and plays
 * such paths. GetName finds a class and a sound number through the picture tables, and PathOf
 * joins them into bundle and asset name. LoadAndPlay takes a path and plays the clip from
 * LoadedSounds, or loads and keeps it first. Preload asks for the bundles ahead of time; Reset
 * forgets the clips and lets Preload run again.
 */
using System.Globalization;
using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>What weapons sound like. Each kind of weapon has a sound for striking, hitting, being stopped and hitting hard.</summary>
public static class WeaponSounds
{
    private const string Folder = "sounds/wpns/";

    /// <summary>
    /// Clips by full path, added when a load succeeds and dropped only by Reset.
    /// </summary>
    private static readonly Dictionary<string, SoundClip> LoadedSounds = [];
    /// <summary>
    /// True once the bundles have been asked for, which is before they have arrived.
    /// </summary>
    private static bool _preloaded;

    public static string GetName(Item weapon, WeaponMode weaponMode, Class ownerClass) =>
        GetName(weapon.FightWeaponIdentifier.Type, weapon.Class, weapon.Index, weaponMode, ownerClass);

    /// <summary>Claws and the like are known by their type, and a druid fights with claws whatever he holds.</summary>
    public static string GetName(ItemType type, Class weaponClass, long index, WeaponMode weaponMode, Class ownerClass)
    {
        // Anything but a weapon, and whatever a druid holds, is looked up among the sounds of
        // warriors.
        var sound = type == ItemType.Weapon && ownerClass != Class.Druid ? weaponClass : Class.Warrior;
        // The tables count from 0 but the names from 1: warrior picture 9 gives 3, so sound 4 in
        // the bundle ending in _0.
        return PathOf(sound, GetWeaponSoundType(sound, type == ItemType.Weapon ? index : (long)type) + 1, weaponMode);
    }

    /// <summary>
    /// These numbers go into the names as they are, without the 1 that GetName adds.
    /// </summary>
    public static string GetRuneName(RuneAttributeType rune, WeaponMode weaponMode) => PathOf(Class.Mage, rune switch
    {
        RuneAttributeType.DamageFire => 3,
        RuneAttributeType.DamageIce => 1,
        RuneAttributeType.DamageThunder => 2,
        _ => 4
    }, weaponMode);

    /// <summary>
    /// The remainder spreads the sounds of a class over four bundles, so 3 and 7 share one, as do 4
    /// and 8.
    /// </summary>
    public static string GetBundleName(Class weaponClass, int soundType) =>
        string.Create(CultureInfo.InvariantCulture, $"{Folder}w{(int)weaponClass}_{soundType % 4}");

    public static string GetAssetName(Class weaponClass, int soundType, WeaponMode weaponMode) =>
        string.Create(CultureInfo.InvariantCulture, $"wpn_{(int)weaponClass}_{soundType}_{LetterOf(weaponMode)}");

    /// <summary>
    /// The first arm that fits wins, so shared pictures are settled before the class tables are
    /// asked: 55 to 58 give 9 to 12, 62 and 63 give 14 and 15, 100 to 103 give 16 to 19.
    /// </summary>
    public static int GetWeaponSoundType(Class wpnClass, long wpnPic) => (wpnClass, wpnPic) switch
    {
        (not (Class.Warrior or Class.Mage or Class.Scout), _) => 0,
        (_, 0) => 5,
        (_, >= 55 and <= 58) => (int)wpnPic - 46,
        (_, 62 or 63) => (int)wpnPic - 48,
        (_, >= 100 and <= 103) => (int)wpnPic - 84,
        (Class.Warrior, _) => OfWarriors(wpnPic),
        (Class.Mage, _) => OfMages(wpnPic),
        _ => OfScouts(wpnPic)
    };

    public static void LoadAndPlay(string? path, float volume)
    {
        if (string.IsNullOrEmpty(path) || !SoundPlayer.CanPlaySoundGroup(SoundType.Effect)) return;
        if (LoadedSounds.TryGetValue(path, out var known)) SoundPlayer.Play(known, SoundType.Effect, volume);
        else AssetBundleManager.LoadAsset<SoundClip>(path, clip =>
        {
            // A failed load is not kept, so the next call tries again. Assigning by key lets two
            // loads of one path both finish.
            if (clip != null) SoundPlayer.Play(LoadedSounds[path] = clip, SoundType.Effect, volume);
        });
    }

    /// <summary>Brings all weapon sounds, so that the first fight does not wait. It does nothing before the manifest is there.</summary>
    public static void Preload()
    {
        // Without a manifest the flag stays unset, so a later call can still do the work.
        if (_preloaded || AssetBundleManager.AssetBundleManifestObject is not { } manifest) return;
        _preloaded = true;
        foreach (string bundle in manifest.Bundles.Where(name => name.StartsWith(Folder, StringComparison.Ordinal)).Append("sounds/bard")
            .Append("sounds/misc"))
            AssetBundleManager.LoadAssetBundle(bundle);
    }

    public static void Reset()
    {
        LoadedSounds.Clear();
        _preloaded = false;
    }

    private static string PathOf(Class weaponClass, int soundType, WeaponMode mode) =>
        $"{GetBundleName(weaponClass, soundType)}/{GetAssetName(weaponClass, soundType, mode)}";

    private static char LetterOf(WeaponMode mode) => mode switch
    {
        WeaponMode.Attack => 's',
        WeaponMode.Hit => 'n',
        WeaponMode.Block => 'b',
        WeaponMode.Critical => 'k',
        _ => '?'
    };

    /// <summary>
    /// A picture may stand in one arm only, or the switch does not compile. Unlisted ones give 0,
    /// which GetName makes sound 1.
    /// </summary>
    private static int OfWarriors(long picture) => picture switch
    {
        5 or 6 or 8 or 11 or 15 or 17 or 19 or 21 or 22 or 24 or 26 or 27 or 29 or 30 or 50 or 51 or 60 => 1,
        -6 or 7 or 10 or 13 or 16 or 20 or 23 or 25 or 28 or 52 => 2,
        9 or 12 or 14 or 18 => 3,
        -12 or -11 or -2 or -1 or 54 => 4,
        -3 => 6,
        -7 => 7,
        53 => 8,
        59 or 61 => 13,
        68 => 17,
        _ => 0
    };

    /// <summary>
    /// Here "and" binds before "or": the fourth arm takes -5 to -1, and also 53.
    /// </summary>
    private static int OfMages(long picture) => picture switch
    {
        2 or 9 => 1,
        6 or 7 or 10 or 52 or 54 => 2,
        3 or 4 or 5 or 8 or 50 or 51 => 3,
        >= -5 and <= -1 or 53 => 4,
        61 => 9,
        68 => 11,
        59 => 13,
        _ => 0
    };

    private static int OfScouts(long picture) => picture switch
    {
        3 or 5 or 6 or 7 or 50 or 52 or 53 or 54 => 1,
        4 or 8 or 9 or 10 or 59 => 2,
        51 => 3,
        >= -5 and <= -1 => 4,
        61 => 9,
        60 or 68 => 13,
        _ => 0
    };
}
