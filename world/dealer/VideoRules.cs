namespace VantorGames.World.Features;

/// <summary>What a hero earns by watching films. The advertiser tells the world of each one; the client's word does not count.</summary>
internal static class VideoRules
{
    public const int OfferFilms = 3, MushroomsOfOffer = 2;

    private const int LuckyCoinsOfFilm = 3, LuckyFilmsOfDay = 5;

    public static void BeginDay(Hero hero) => hero.FilmsSeen(PlacementType.LuckyCoins) = 0;

    public static bool WouldReward(Hero hero, PlacementType placement) =>
        placement != PlacementType.LuckyCoins || hero.FilmsSeen(placement) < LuckyFilmsOfDay;

    public static void Reward(Hero hero, PlacementType placement)
    {
        if (!WouldReward(hero, placement)) return;
        hero.FilmsSeen(placement)++;
        if (placement == PlacementType.LuckyCoins) hero.LuckyCoinsOwed += LuckyCoinsOfFilm;
    }

    /// <summary>A wait is skipped for a film that he has seen.</summary>
    public static void UseSkip(Call call, PlacementType placement) => call.Need(call.Hero.FilmsSeen(placement)-- > 0);

    /// <summary>Each film of the offer wall is paid for once a day.</summary>
    public static bool IsOffered(Hero hero, int film, long now) => now >= hero.OffersRest[film];

    public static void RewardOffer(Hero hero, int film, long now)
    {
        if (!IsOffered(hero, film, now)) return;
        hero.OffersRest[film] = Days.GetEnd(now);
        hero.MushroomsOwed += MushroomsOfOffer;
    }
}
