/*
 * Turns the type and amount of a tournament reward into a picture and a text. SetupRewards fills a
 * row of places and hides the rest; for each place SetupReward joins SetRewardIcon and
 * SetRewardText. GetRewardText stands apart and gives a full phrase, or an empty string for types
 * it has no words for. Gold amounts are in silver throughout and are converted only for display. A
 * new reward type needs a case in GetRewardSprite, and one in GetRewardText if it is to be
 * described in words.
 */
using static VantorGames.HarnockAndZindle.Loca.ResourceLocaHelper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures and the words of rewards.</summary>
public static partial class GuildTournamentTools
{
    /// <summary>
    /// The fixed picture number of the legendary gem; unlike the three sizes of gems, it does not
    /// depend on the hero.
    /// </summary>
    private const int LegendaryGem = 36;

    /// <summary>Gems come in the colour of the hero's main attribute.</summary>
    public static int GemTypeIndex => (int)GameModelManager.CurrentGameModel.Players.Own.Character.MainAttribute;

    public static void SetRewardIcon(GuildTournamentRewardType type, Image image)
    {
        // A fruit that is still on its way must not land on the next reward.
        image.Expect()(GetRewardSprite(type));
        // GetRewardSprite has no case for fruits, so the default sprite stands in until the item
        // picture is loaded. The picture follows from the distance to Fruit1: Fruit3 gives
        // FirstFruit + 2. The five types must therefore stay in one unbroken run, in the order of
        // the pictures.
        if (type is >= GuildTournamentRewardType.Fruit1 and <= GuildTournamentRewardType.Fruit5)
            ItemSprites.LoadItem(image, new ItemIdentifier(ItemType.Egg, ItemPictures.FirstFruit + (type - GuildTournamentRewardType.Fruit1)));
        // Set for other types too, because an image that is used again may still have the 0.9 of a
        // gem.
        image.Rect.Scale = new(type is >= GuildTournamentRewardType.GemSmall and <= GuildTournamentRewardType.GemBig ? 0.9f : 1);
    }

    /// <param name="amount">Gold is counted in silver.</param>
    /// <param name="shorten">Also gold may end in "M".</param>
    public static void SetRewardText(GuildTournamentRewardType type, long amount, LocaText text, bool shorten) => text.Text =
        type != GuildTournamentRewardType.Gold ? LocalizeAndShorten(amount)
        : Money.ShowsSilver(amount) ? ((float)amount / Money.SilverOfGold).ToNumberString(makeLong: false)
        : shorten ? LocalizeAndShorten(amount / Money.SilverOfGold)
        : (amount / Money.SilverOfGold).ToNumberString();

    /// <summary>
    /// Takes type and amount from the reward; for gold the amount has to be in silver, as in the
    /// other overload.
    /// </summary>
    public static void SetRewardText(GuildTournamentReward reward, LocaText text, bool shorten) =>
        SetRewardText(reward.Type, reward.Amount, text, shorten);

    /// <summary>
    /// Shortens large amounts, gold included. Where silver is not shown, the division to gold is a
    /// whole-number one and drops the remainder.
    /// </summary>
    public static void SetupReward(GuildTournamentRewardType type, long amount, Image image, LocaText text)
    {
        SetRewardIcon(type, image);
        SetRewardText(type, amount, text, shorten: true);
    }

    /// <summary>Places without a reward are hidden.</summary>
    /// <returns>How many are shown.</returns>
    public static int SetupRewards(Image[] images, LocaText[] texts, IReadOnlyList<GuildTournamentReward>? rewards, SKColorF color)
    {
        // Limited by both sides: two rewards for three images show two, five rewards show three,
        // and a missing list shows none. Rewards beyond the images are left out, which callers can
        // tell by comparing the result with their list.
        int count = Math.Min(rewards?.Count ?? 0, images.Length);
        // Runs over all images, so places left from an earlier, longer list are hidden. There must
        // be at least as many texts as images.
        for (int i = 0; i < images.Length; i++) images[i].Shown = texts[i].Shown = i < count;
        for (int i = 0; i < count; i++)
        {
            // The list cannot be null here: without one, count is 0 and the loop does not run.
            SetupReward(rewards![i].Type, rewards[i].Amount, images[i], texts[i]);
            texts[i].Color = color;
        }
        return count;
    }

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

    /// <summary>
    /// The size of a gem adds 10, 20 or 30 to the index of the hero's main attribute: with index 2
    /// the pictures are 12, 22 and 32. Types without a case, fruits among them, get the default
    /// sprite.
    /// </summary>
    private static Sprite GetRewardSprite(GuildTournamentRewardType type) => type switch
    {
        GuildTournamentRewardType.RankingPoints => IconProvider.GTRanking,
        GuildTournamentRewardType.Tickets => IconProvider.GTTickets,
        GuildTournamentRewardType.Mushrooms => IconProvider.Mushrooms,
        GuildTournamentRewardType.Gold => IconProvider.Gold,
        GuildTournamentRewardType.LuckyCoins => IconProvider.LuckyCoinsBig,
        GuildTournamentRewardType.Wood => IconProvider.Wood,
        GuildTournamentRewardType.Stone => IconProvider.Stone,
        GuildTournamentRewardType.Arcane => IconProvider.Arcane,
        GuildTournamentRewardType.Metal => IconProvider.Metal,
        GuildTournamentRewardType.Souls => IconProvider.Souls,
        GuildTournamentRewardType.LegendaryGem => TinyGemSprites.GetGemSprite(LegendaryGem),
        GuildTournamentRewardType.ShadowGold => IconProvider.PortraitBgGold,
        GuildTournamentRewardType.ShadowSilver => IconProvider.PortraitBgSilver,
        GuildTournamentRewardType.ShadowBronze => IconProvider.PortraitBgBronze,
        GuildTournamentRewardType.GemSmall => TinyGemSprites.GetGemSprite(GemTypeIndex + 10),
        GuildTournamentRewardType.GemMedium => TinyGemSprites.GetGemSprite(GemTypeIndex + 20),
        GuildTournamentRewardType.GemBig => TinyGemSprites.GetGemSprite(GemTypeIndex + 30),
        _ => SpriteProvider.DefaultSprite
    };
}
