using System.Numerics;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the screens of the guild tournament share.</summary>
public static partial class GuildTournamentTools
{
    public const string AmbientSound = "hellevator";
    public const float AmbientVolumeFactor = 1.2f;

    // From the top of the shaft downwards.
    private static readonly string[] Stories =
    [
        "gt_greed_1", "gt_gluttony_1", "gt_fraud_1", "gt_treason_1", "gt_anger_1",
        "gt_lust_2", "gt_greed_1", "gt_gluttony_2", "gt_fraud_3", "gt_treason_2"
    ];

    /// <summary>The area of a floor, from 1 to 6. Below the last known floor it goes on in the first.</summary>
    public static int GetArea(long level) => level > GuildTournament.MaxLevels ? 1 : TournamentFloors.GetArea(level);

    public static int GetBackgroundIndex(long level) => GetArea(level);

    public static ContentIdentifier GetBackground(long level) =>
        ContentIdentifierHelper.GetIdentifier(BackgroundType.GuildTournament, GetBackgroundIndex(level));

    /// <summary>What the ids of a floor's story begin with; nothing outside the shaft.</summary>
    public static string GetTextIDPrefix(long level) =>
        (level - 1) / TournamentFloors.PerArea is >= 0 and var area && area < Stories.Length ? Stories[area] : "";

    /// <summary>Pushes the painting of an area so that a narrow window shows the best of it.</summary>
    public static void SetBackgroundPosition(Image background, int index) => background.Rect.Position = index switch
    {
        1 => new(370, 15),
        2 => new(-170, 0),
        3 => new(-354, -42),
        5 => new(66, -86),
        6 => new(-134, 0),
        _ => new Vector2(-431, 10)
    };

    /// <summary>What the pictures of a kind of tournament are called.</summary>
    public static string GetName(GuildTournamentType type) => type == GuildTournamentType.LustAnger ? "lustanger" : "";

    public static void SetupActiveSnack(GuildTournamentSnack snack, GTSnackSprites sprites, Image image, Badge amount, ToolTip toolTip)
    {
        image.Sprite = snack.IsActive ? sprites.GetSprite(snack.Type) : SpriteProvider.DefaultSprite;
        UpdateSnackMaterial(snack, image);
        (amount.Text, amount.Shown) = (snack.Amount.ToNumberString(), snack.IsActive);
        toolTip.GetText = () => GuildTournamentSnackTooltipHelper.GetSnackTooltip(snack, isInActiveSnackSlot: true);
    }

    public static void UpdateSnackMaterial(GuildTournamentSnack snack, Image image) => image.SetGlint(snack is { IsActive: true, IsEpic: true });

    /// <summary>What the runes of a weapon add, in percent.</summary>
    public static long GetElementalDamage(Player player, ElementalType element, bool isSecondary) => element switch
    {
        ElementalType.Fire => isSecondary ? player.RuneFireDamageBonusSecondary : player.RuneFireDamageBonus,
        ElementalType.Ice => isSecondary ? player.RuneIceDamageBonusSecondary : player.RuneIceDamageBonus,
        ElementalType.Lightning => isSecondary ? player.RuneLightningDamageBonusSecondary : player.RuneLightningDamageBonus,
        _ => 0
    };

    /// <summary>What runes keep off, in percent.</summary>
    public static long GetElementalReductionBonus(Player player, ElementalType element) => Math.Min(ElementRunes.Most, element switch
    {
        ElementalType.Fire => player.RuneFireDamageReductionBonus + player.RuneAllDamageReductionBonus,
        ElementalType.Ice => player.RuneIceDamageReductionBonus + player.RuneAllDamageReductionBonus,
        ElementalType.Lightning => player.RuneLightningDamageReductionBonus + player.RuneAllDamageReductionBonus,
        _ => 0
    });
}
