using static VantorGames.HarnockAndZindle.Loca.ResourceLocaHelper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the screens of the guild tournament share.</summary>
public static partial class GuildTournamentTools
{
    private const int FloorsPerArea = 50;

    private static readonly int[] Areas = [6, 5, 4, 3, 2, 1, 6, 5, 4, 3];

    /// <summary>The area of a floor, from 1 to 6. Below the last known floor it goes on in the first.</summary>
    public static int GetArea(long level) => Areas.ElementAtOrDefault((int)(Math.Max(0, level - 1) / FloorsPerArea)) is > 0 and var area ? area : 1;

    /// <summary>An amount with its sign; nothing for rewards that are shown as pictures.</summary>
    public static string GetRewardText(GuildTournamentRewardType type, long amount) => type switch
    {
        GuildTournamentRewardType.RankingPoints => LocalizeTournamentPoints(amount, useSpacingTag: true),
        GuildTournamentRewardType.Tickets => LocalizeTournamentTicket(amount, useSpacingTag: true),
        GuildTournamentRewardType.Mushrooms => LocalizeMushroomsGuildTournament(amount, useSpacingTag: true),
        GuildTournamentRewardType.Gold => LocalizeCoinsGuildTournament(amount, showSilver: true, useSpacingTag: true),
        GuildTournamentRewardType.LuckyCoins => LocalizeLuckyCoinsSmall(amount, useSpacingTag: true),
        GuildTournamentRewardType.Wood => LocalizeWood(amount, useSpacingTag: true),
        GuildTournamentRewardType.Stone => LocalizeStone(amount, useSpacingTag: true),
        GuildTournamentRewardType.Arcane => LocalizeArcaneIconFirst(amount, useSpacingTag: true),
        GuildTournamentRewardType.Metal => LocalizeMetalIconFirst(amount, useSpacingTag: true),
        GuildTournamentRewardType.Souls => LocalizeSouls(amount, useSpacingTag: true),
        GuildTournamentRewardType.Fruit1 => LocalizeFruitBlackberry(amount, useSpacingTag: true),
        GuildTournamentRewardType.Fruit2 => LocalizeFruitLemon(amount, useSpacingTag: true),
        GuildTournamentRewardType.Fruit3 => LocalizeFruitApple(amount, useSpacingTag: true),
        GuildTournamentRewardType.Fruit4 => LocalizeFruitStrawberry(amount, useSpacingTag: true),
        GuildTournamentRewardType.Fruit5 => LocalizeFruitPlum(amount, useSpacingTag: true),
        _ => ""
    };
}
