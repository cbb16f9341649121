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
        hero.Worn(Inventory.WeaponIndex).Put(Wares.Make(hero, ItemType.Weapon, Quality.Simple, realm.Chance).ToOwned());
        CalendarRules.Begin(hero, realm.Now);
        if (realm.Settings.Start > HeroStart.New) GrownHero.Make(hero, realm, realm.Settings.Start);
        // The first quests pay as much as this day does.
        EventRules.PassTime(hero, realm);
        QuestOffers.Make(hero, realm);
        HeroStats.Update(hero);
    }

    /// <summary>Trains and equips a hero as his level allows.</summary>
    /// <param name="skill">1 for somebody who has always spent his gold well.</param>
    public static void Raise(Hero hero, Random chance, double skill = 1)
    {
        hero.ExpNext = Growth.ExpNext(hero.Level);
        hero.Exp = hero.ExpNext / 3;
        for (int place = 0; place < Hero.Places; place++)
        {
            var type = Inventory.Takes(place, hero.Class);
            if (type != ItemType.None && chance.Next(20) < hero.Level)
                hero.Worn(place).Put(Wares.Make(hero, type, Wares.GetQuality(hero, chance), chance).ToOwned());
            // Nobody fights with bare hands, but what a beginner has is old.
            else if (place == Inventory.WeaponIndex)
                hero.Worn(place).Put(Wares.Make(hero, type, Quality.Simple, chance, betterLevels: -hero.Level / 2).ToOwned());
        }
        HeroStats.Update(hero);
        var model = AverageHero.Make(hero.Class, hero.Level);
        int main = (int)ClassValues.Get(hero.Class).MainAttribute;
        for (int i = 0; i < hero.Attribut.Length; i++)
        {
            hero.AttributBuyed[i] = (long)(Math.Pow(hero.Level, 1.45) * (i == main || i == 3 ? 0.5 : 0.3));
            hero.Attribut[i] = Math.Max(10, (long)(skill * model.Attributes[i]) - hero.AttributBonus[i]);
        }
        HeroStats.Update(hero);
    }
}
