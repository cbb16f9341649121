namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hero who is being made. Chance gives him a look, and the player changes it from there.</summary>
internal static class NewHero
{
    private static Random Chance => GameLoop.Current.Chance;

    /// <summary>What has not been chosen yet is left to chance.</summary>
    public static void Complete(Character hero)
    {
        bool hasFace = hero.Race != Race.None && hero.Gender != Gender.None && hero.Portrait.HairColor > 0;
        if (hero.Race == Race.None) hero.Race = (Race)(Chance.Next(RaceSelectionComponent.PortraitCount) + 1);
        if (hero.Gender == Gender.None || !hasFace) hero.Gender = Chance.Next(2) == 0 ? Gender.Male : Gender.Female;
        if (!hasFace) hero.Portrait = FaceVariety.Friendly(hero.Race, hero.Gender);
    }
}
