namespace VantorGames.World.Players;

/// <summary>What a hero starts from.</summary>
internal static class Beginnings
{
    private const int Mushrooms = 15;
    private const int Silver = 200;

    public static void Begin(Hero hero, Realm realm)
    {
        hero.Level = 1;
        hero.ExpNext = Growth.ExpNext(1);
        hero.Honor = 100;
        hero.Attribut.Fill(10);
        hero.Attribut[(int)ClassValues.Get(hero.Class).MainAttribute] = hero.Attribut[3] = 15;
        hero.Gain(Resource.Mushrooms, Mushrooms);
        hero.Gain(Resource.Silver, Silver);
        hero.Worn(Inventory.WeaponIndex).Put(Wares.Make(hero, ItemType.Weapon, Quality.Simple, realm.Chance));
        Quests.Offer(hero, realm);
        Figures.Count(hero);
    }
}
