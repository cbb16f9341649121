/*
 * Derives life, mount, album, frame and attribute figures from a player's reported values. Nothing
 * is cached: each read calculates again from Stats, Inventory, Potions and the server clock, so
 * results follow a new report at once. Life combines most of these sources and ends in
 * Stats.HitPoints.
 */
namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>What follows from the reported values.</summary>
public partial class Player
{
    public long LifeBarValue => GetHealthWithPortalBonus(Stats.PlayerPortalBonus);
    public int DamageReduction => CalculatedStats.GetDamageReduction(Stats.Armor, Character.Level, Character.Class);
    /// <summary>In percent.</summary>
    public int HealthPotionBoost => GetPotionPower(AttributeType.Life);

    /// <summary>
    /// Numbers outside 1 to 4 become None, so 4 gives GriffinDragon while 5 or -1 gives no mount.
    /// </summary>
    public MountType MountType => Mount is > 0 and <= (short)MountType.GriffinDragon ? (MountType)Mount : MountType.None;
    public int MountDaysLeft => ServerHelper.DaysLeft(Root.Server, MountDurationTo);
    public int MountHoursLeft => ServerHelper.HoursLeft(Root.Server, MountDurationTo);
    /// <summary>
    /// Turns negative once the mount has run out.
    /// </summary>
    public long MountSecondsLeft => MountDurationTo - (long)Root.Server.EstimatedServerTime;

    public bool HasAlbum => AlbumCounts.HasAlbum(Scrapbook);
    /// <summary>Negative without an album.</summary>
    public int AlbumCount => AlbumCounts.Read(Scrapbook);
    public float ScrapbookPercent => AlbumCounts.GetPercent(AlbumCount, Root.Album.AlbumItems);

    public bool HasGoldFrame => SpecialFlags.HasFlag(PlayerSpecialFlags.HasGoldFrame);
    public bool ShowGoldFrame => HasGoldFrame && !HideGoldFrame;

    /// <summary>
    /// The portal bonus is a parameter so that life can also be worked out for a bonus other than
    /// the current one, which LifeBarValue passes.
    /// </summary>
    public long GetHealthWithPortalBonus(int portalBonus) => Stats.HitPoints(
        Character.Level, Character.Class, Stats.TotalConstitution, portalBonus, HealthPotionBoost,
        CalculatedStats.GetRuneBonus(Inventory, RuneAttributeType.AdventureHealthBonus), isCompanion: false);

    public Potion? GetPotion(AttributeType type)
    {
        // Slots may be null; the first potion of the type wins.
        foreach (var potion in Potions)
            if (potion?.Type == type) return potion;
        return null;
    }

    /// <summary>
    /// Without such a potion the power is 0, which leaves the life in HitPoints unchanged, as its
    /// factor is then 100 / 100.
    /// </summary>
    public int GetPotionPower(AttributeType type) => GetPotion(type)?.Power ?? 0;

    public int Basis(AttributeType type) => Stats.GetBaseAttribute(type);
    public int EquipmentBonus(AttributeType type, bool addGemBonus) => Inventory.AttributeBonus(type, Character.Class, addGemBonus);
    public int ClassBonus(AttributeType type) => AttributeSources.Of(this, Inventory, type).Class;
    public int PotionBonus(AttributeType type) => AttributeSources.Of(this, Inventory, type).Potion;
    public int PetBonus(AttributeType type) => AttributeSources.Of(this, Inventory, type).Pets;
}
