using static VantorGames.HarnockAndZindle.PlayerModel.RuneAttributeType;

namespace VantorGames.World.Players;

/// <summary>Runes on things. The music of the band wakes them, so they begin with it.</summary>
internal static class Runes
{
    /// <summary>Behind the attributes.</summary>
    private const int Place = 2;
    private const int Percent = 25, PercentOfBand = 50;

    private static readonly (RuneAttributeType Kind, int Most)[] OfWeapons = [(DamageFire, 60), (DamageIce, 60), (DamageThunder, 60)];

    private static readonly (RuneAttributeType Kind, int Most)[] OfOthers =
    [
        (AdventureGoldBonus, 6), (FindEpicChance, 10), (BetterItemQuality, 3), (AdventureXpBonus, 4), (AdventureHealthBonus, 5),
        (ResistanceFire, 25), (ResistanceIce, 25), (ResistanceThunder, 25), (ResistanceAll, 12),
    ];

    /// <summary>Perhaps one. That of an epic thing is among the stronger ones.</summary>
    public static void Carve(Slot item, Hero hero, Quality quality, Random chance)
    {
        if (hero.Level < OpensAt.IdleGame) return;
        if (chance.Next(100) >= (hero.Idle.RunesTotal < ArenaManager.EnchantmentStartThreshold ? Percent : PercentOfBand)) return;
        var kinds = item.Type == ItemType.Weapon ? OfWeapons : OfOthers;
        var (kind, most) = kinds[chance.Next(kinds.Length)];
        (item.AttributTyp[Place], item.AttributValue[Place]) = ((long)kind, chance.Next(quality == Quality.Epic ? most / 2 : 0, most) + 1);
    }
}
