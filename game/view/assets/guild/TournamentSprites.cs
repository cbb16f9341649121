using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The chests of the day: of gold, for the fortress, for the smith.</summary>
public sealed record GTDailyRewardSprites(Sprite[] DailyReward)
{
    public Sprite GetDailyRewardSprite(int chestType) => DailyReward[Math.Clamp(chestType, 0, DailyReward.Length - 1)];
}

/// <summary>The rope of the lift, and the snack stall with its keeper and its cards.</summary>
public sealed record GTInteractionFrameSprites(Sprite SwitchRope, Sprite ShopBackground, Sprite SpecialOfferDisplay, Sprite Shopkeeper,
    Sprite ShopCard, Sprite ShopCardHover, Sprite ShopCardInactive, Sprite EpicShopCard, Sprite EpicShopCardHover, Sprite EpicShopCardInactive);

/// <summary>The cage of the lift.</summary>
public sealed record GTMonsterScreenBackground(Sprite Elevator, Sprite ElevatorDoorLeft, Sprite ElevatorDoorRight, Sprite Needle)
{
    public static ContentIdentifier GetContentIdentifier() => ContentIdentifierHelper.GetIdentifier(typeof(GTMonsterScreenBackground));
}

/// <summary>Bands and cups of the brackets, the best first. Brackets count from 1.</summary>
public sealed record GTRankingSprites(Sprite[] RankingBracketBg, Sprite[] RankingIcon, Sprite RankingFinalBanner, Sprite RankIconNoReward)
{
    public Sprite GetBracketBg(int bracketNumber) => Nearest(RankingBracketBg, bracketNumber);
    public Sprite GetBracketIcon(int bracketNumber) => bracketNumber == 0 ? RankIconNoReward : Nearest(RankingIcon, bracketNumber);

    private static Sprite Nearest(Sprite[] sprites, int number) => sprites[Math.Clamp(number, 1, sprites.Length) - 1];
}

public sealed record GTSnackSprites(Sprite[] Snacks)
{
    public Sprite GetSprite(GuildTournamentSnackType type) => Snacks.ElementAtOrDefault((int)type - 1) ?? IconProvider.CloseIcon;
}
