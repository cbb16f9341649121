/*
 * Holds the faces and troop pictures of the fortress and picks a troop's picture by its kind and
 * level.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

public sealed record FortressSprites(Sprite[] SmileySprites, Sprite DefaultSprite, Sprite[] SoldierSprites, Sprite[] MageSprites,
    Sprite[] ArcherSprites)
{
    public Sprite GetSmileySprite(int index) => SmileySprites.At(index);

    /// <summary>Troops look better the more they have learnt.</summary>
    public Sprite GetUnit(UnitType type, int level)
    {
        // Both bounds are exclusive: 40 still gives tier 0, 41 gives 1, 120 gives 1 and 121 gives
        // 2.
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
