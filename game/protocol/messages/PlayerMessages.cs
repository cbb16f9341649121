/*
 * Merges player and fortress messages into the model. Both WriteTo methods follow one rule: a
 * value that was sent replaces the old one, and null keeps it, so whole and partial messages take
 * the same path. Arrays go through AddDelta, which is given the old state as well. Potions have
 * rules of their own in WritePotions.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

internal static class PlayerMessages
{
    /// <summary>
    /// Writes to the player and to the character, inventory and stats that hang on him. The player,
    /// the inventory and the stats are each reported to the response as changed, so a value moved
    /// to another model needs that model reported too.
    /// </summary>
    public static void WriteTo(this IPlayerMessage sent, Player player, Response response)
    {
        player.TimeStamp = response.GetTimeStamp(player.Root);
        player.XP = sent.exp ?? player.XP;
        player.XPNext = sent.expnext ?? player.XPNext;
        player.Honor = sent.honor ?? player.Honor;
        player.HeroRank = sent.rank ?? player.HeroRank;
        // The flag comes as a number. The null test must come first, since a 0 that was sent turns
        // the mirror off, while a missing value keeps it.
        player.Mirror = sent.mirror is { } mirror ? mirror != 0 : player.Mirror;
        player.MirrorPieces = (MirrorTiles?)sent.mirrorpiece ?? player.MirrorPieces;
        player.Mount = sent.mount ?? player.Mount;
        player.MountDurationTo = sent.mountdurationto ?? player.MountDurationTo;
        player.Scrapbook = sent.scrapbook ?? player.Scrapbook;
        // The flags are replaced as one number and not combined with the old ones, so a bit that
        // is missing from the new number is cleared.
        if (sent.specialflags is { } flags) player.SpecialFlags = (PlayerSpecialFlags)flags;
        player.HideGoldFrame = sent.hidegoldframe is { } hide ? hide > 0 : player.HideGoldFrame;
        player.NoGroupInvite = sent.nogroupinvite is { } refuses ? refuses > 0 : player.NoGroupInvite;
        WritePotions(sent, player.Potions);
        response.AddDirtyModel(player);

        var character = player.Character;
        character.Gender = sent.gender is { } gender ? ModelEnumExtensions.ToGender(gender) : character.Gender;
        character.Race = sent.race is { } race ? ModelEnumExtensions.ToRace(race) : character.Race;
        character.Class = sent._class is { } type ? ModelEnumExtensions.ToClass(type) : character.Class;
        character.Portrait.AddDelta(sent.face);

        // The items worn so far are passed along, and the result takes their place.
        player.Inventory.ItemsEquipped = itemDataType.FromDataType(sent.item_equip, player.Inventory.ItemsEquipped);
        response.AddDirtyModel(player.Inventory);

        var stats = player.Stats;
        stats.AddDelta(sent.attribut, sent.attributbonus);
        stats.Armor = sent.armor ?? stats.Armor;
        stats.Life = sent.life ?? stats.Life;
        stats.DamageMin = (int?)sent.damagemin ?? stats.DamageMin;
        stats.DamageMax = (int?)sent.damagemax ?? stats.DamageMax;
        stats.GuildPortalBonus = sent.damagebonusgroup ?? stats.GuildPortalBonus;
        stats.PlayerPortalBonus = sent.lifebonussingle ?? stats.PlayerPortalBonus;
        response.AddDirtyModel(stats);
    }

    /// <summary>
    /// Gets no response and so reports nothing as changed; that is left to the caller.
    /// </summary>
    public static void WriteTo(this IFortressMessage sent, AFortress fortress)
    {
        // AddDelta hands back its result here, which must be assigned, unlike the calls on
        // Portrait and Stats.
        fortress.BuildingLevel = fortress.BuildingLevel.AddDelta(sent.fortressbuildinglevel);
        fortress.BuildIndex = sent.fortressbuildindex is { } building ? ModelEnumExtensions.ToBuildingType(building) : fortress.BuildIndex;
        fortress.BuildStartTime = sent.fortressbuildstarttime ?? fortress.BuildStartTime;
        fortress.BuildFinishTime = sent.fortressbuildfinishtime ?? fortress.BuildFinishTime;
        fortress.Soldiers = sent.fortressunits1 ?? fortress.Soldiers;
        fortress.Mages = sent.fortressunits2 ?? fortress.Mages;
        fortress.Archers = sent.fortressunits3 ?? fortress.Archers;
        fortress.SoldiersInQueue = sent.fortressunitsinqueue1 ?? fortress.SoldiersInQueue;
        fortress.MagesInQueue = sent.fortressunitsinqueue2 ?? fortress.MagesInQueue;
        fortress.ArchersInQueue = sent.fortressunitsinqueue3 ?? fortress.ArchersInQueue;
        fortress.UnitsBuildStartTime = fortress.UnitsBuildStartTime.AddDelta(sent.fortressunitsbuildstarttime);
        fortress.UnitsBuildFinishTime = fortress.UnitsBuildFinishTime.AddDelta(sent.fortressunitsbuildfinishtime);
        fortress.UnitUpgrade = fortress.UnitUpgrade.AddDelta(sent.fortressunitupgrade);
        fortress.WoodInStore = sent.fortresswoodinstore ?? fortress.WoodInStore;
        fortress.StoneInStore = sent.fortressstoneinstore ?? fortress.StoneInStore;
        fortress.WoodInStoreMax = sent.fortresswoodinstoremax ?? fortress.WoodInStoreMax;
        fortress.StoneInStoreMax = sent.fortressstoneinstoremax ?? fortress.StoneInStoreMax;
        fortress.XPInStoreMax = sent.fortressexpinstoremax ?? fortress.XPInStoreMax;
        fortress.Level = sent.fortresslevel ?? fortress.Level;
        fortress.Honor = sent.fortresshonor ?? fortress.Honor;
        fortress.HallOfKnightsLevel = sent.fortressgroupbonus ?? fortress.HallOfKnightsLevel;
    }

    /// <summary>A potion needs its kind, its time and its power; without one of them the slot is empty.</summary>
    private static void WritePotions(IPlayerMessage sent, Potion?[] slots)
    {
        // With no potion array sent, the slots stay untouched.
        if (sent.potiontyp == null && sent.potiontime == null && sent.potionpower == null) return;
        // The index runs over the slots of the player, so a sent array must have at least as many
        // elements.
        for (int i = 0; i < slots.Length; i++)
        {
            var old = slots[i];
            // A kind of 0 means: the same as before.
            long type = sent.potiontyp?[i] is > 0 and var kind ? kind : old?.RawType ?? 0;
            // Here a sent 0 counts, unlike with the kind. If a slot holds kind 5 with time 900 and
            // power 10, and just a time of 0 arrives for it, kind and power come from the old
            // potion, but time > 0 fails and the slot becomes empty. A time of 950 would give a
            // new potion of kind 5 and power 10.
            long time = sent.potiontime?[i] ?? old?.Time ?? 0;
            long power = sent.potionpower?[i] ?? old?.Power ?? 0;
            slots[i] = type > 0 && time > 0 && power > 0 ? new Potion(type, time, (int)power) : null;
        }
    }
}
