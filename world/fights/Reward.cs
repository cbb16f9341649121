/*
 * Hands a hero what a battle brought and reports it to the client. Give books silver, mushrooms
 * and experience first, then honour between two readings of the rank, then the item, because the
 * message needs both ranks and whether the item was taken.
 */
namespace VantorGames.World.Fights;

/// <summary>What a battle brings.</summary>
internal sealed record Reward(long Silver = 0, long Exp = 0, Slot? Item = null, long Mushrooms = 0, long Honor = 0)
{
    /// <summary>Hourglasses need no place in the backpack.</summary>
    private static bool Take(Hero hero, Slot item)
    {
        // False means that the item was not taken in; Give then leaves it out of the message, and
        // the rest of the reward stands.
        if (item.Type != ItemType.Hourglass) return hero.TryAddItem(item);
        hero.Gain(Resource.HourGlasses, ItemPictures.HourglassesIn(item.PicIndex));
        return true;
    }

    /// <summary>Hands it over, and tells of the battle.</summary>
    public void Give(Call call, BattleReport battle, bool won, string enemy)
    {
        var hero = call.Hero;
        hero.Gain(Resource.Silver, Silver);
        hero.Gain(Resource.Mushrooms, Mushrooms);
        Growth.GainExp(hero, Exp);
        long rankBefore = ArenaRules.Standings.GetRank(hero, call.Realm);
        // A loss larger than what he has ends at 0.
        hero.Honor = Math.Max(0, hero.Honor + Honor);
        hero.Rank = ArenaRules.Standings.GetRank(hero, call.Realm);
        bool hasItem = Item is { IsEmpty: false } && Take(hero, Item);
        battle.Tell(call, enemy, won, new battlerewardDataType
        {
            won = won ? 1 : 0,
            gold = Silver,
            exp = Exp,
            coins = Mushrooms,
            honor = Honor,
            rankold = rankBefore,
            ranknew = hero.Rank,
            item = hasItem ? Item!.ToMessage() : null,
        });
    }
}
