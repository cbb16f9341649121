namespace VantorGames.World.Features;

/// <summary>Three potions at a time make a hero stronger, for as long as they last.</summary>
internal static class PotionRules
{
    public static RequestTable Requests { get; } = new()
    {
        // Whoever missed the answer pours once more, and finds it done.
        ["PlayerPotionKill"] = call => Clear(call.Hero, call.Number(0, 1, PotionEffects.AtOnce) - 1),
    };

    public static void PassTime(Hero hero, long now)
    {
        for (int i = 0; i < PotionEffects.AtOnce; i++)
        {
            if (hero.PotionTyp[i] == 0 || hero.PotionTime[i] > now) continue;
            Clear(hero, i);
            HeroStats.Update(hero);
        }
    }

    /// <summary>The same potion once more lasts longer, and a stronger one replaces a weaker. As with mounts, today does not count.</summary>
    public static void Drink(Call call, Slot potion)
    {
        var hero = call.Hero;
        var raises = ModelEnumExtensions.ToPotionAttributeType(potion.PicIndex);
        int place = FindPlace(i => hero.PotionTyp[i] > 0 && ModelEnumExtensions.ToPotionAttributeType(hero.PotionTyp[i]) == raises);
        if (place < 0) place = FindPlace(i => hero.PotionTyp[i] == 0);
        call.Need(place >= 0, "no more potions");
        if (place < 0) return;
        call.Need(hero.PotionPower[place] <= potion.AttributValue[0], "no potion downgrade");
        long start = hero.PotionTyp[place] == potion.PicIndex ? hero.PotionTime[place] : Days.GetEnd(call.Now);
        (hero.PotionTyp[place], hero.PotionPower[place], hero.PotionTime[place]) =
            (potion.PicIndex, potion.AttributValue[0], start + potion.AttributValue[1] * Hour);
    }

    private static int FindPlace(Func<int, bool> fits) => Enumerable.Range(0, PotionEffects.AtOnce).FirstOrDefault(fits, -1);

    private static void Clear(Hero hero, int place) => (hero.PotionTyp[place], hero.PotionTime[place], hero.PotionPower[place]) = (0, 0, 0);
}
