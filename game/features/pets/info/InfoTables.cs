/*
 * Tables that chapters show in place of plain text, built row by row from the player's current
 * values. The base class turns a list of texts into one tray of equally wide cells, with a tooltip
 * where a text has one. Each table implements UpdateValues, which reads the attributes, asks the
 * game's helpers for the numbers and calls AddRow from the top down.
 */
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A table in a chapter of the info dialog. All columns are equally wide.</summary>
internal abstract class AComplexInfoScreenContent : Column
{
    private const float RowHeight = 84;

    protected AComplexInfoScreenContent() => Spacing = Row.RowGap;

    /// <summary>
    /// Appends rows and removes none, so it is meant to run once on a new table. A second call
    /// would repeat all the rows below the first.
    /// </summary>
    public abstract void UpdateValues(GameModel model, Player player);

    protected void AddRow(params ReadOnlySpan<InfoText> cells)
    {
        var row = new Columns { Narrowest = 0, Spacing = Gap.Sign };
        foreach (var cell in cells)
        {
            var words = new Label("", Sizes.Note) { Text = cell.Text, Wraps = true }.Centered();
            if (cell.Tooltip != null) words.Node.Add(new ToolTip { GetText = () => cell.Tooltip });
            row.With(words.High(RowHeight));
        }
        this.With(new Tray().Holding(new Edges(Gap.Row, Gap.Sign, Gap.Row, Gap.Sign), row));
    }

    /// <summary>The sign tells that there is more to know.</summary>
    protected static InfoText Heading(string textID, string tooltip) => new($"{Localize(textID).Bold()} {Artwork.InText(Sign.Info)}", tooltip);
}

/// <summary>The three kinds of song: how long they ring with this bard's lungs, and what they do.</summary>
internal sealed class BardInstrumentTable : AComplexInfoScreenContent
{
    /// <summary>
    /// Horizontal positions for the second and third column within the tooltip's text, which has no
    /// cells of its own.
    /// </summary>
    private const string Second = "<pos=240>", Third = "<pos=420>";

    public override void UpdateValues(GameModel model, Player player)
    {
        long intelligence = player.Stats.TotalIntelligence, constitution = player.Stats.TotalConstitution;
        // This and the next figure appear only in the tooltip of the duration. The rows themselves
        // need nothing but the bonus.
        long forOne = BardHelper.GetNeeded(intelligence, BardHelper.DurationBonus1Percent);
        long forTwo = BardHelper.GetNeeded(intelligence, BardHelper.DurationBonus2Percent);
        int bonus = BardHelper.GetDurationBonus(intelligence, constitution);
        AddRow(
            Heading("bard_quality", Lines($"{Localize("bard_quality")} ({Localize("chance")})", q => $" ({BardHelper.QualityLevelChances[q]}%)")),
            Heading("bard_duration", DescribeDurations(bonus, forOne, forTwo)),
            Heading("damage", Lines(Localize("damage"), q => " " + BardHelper.Effects[q].ToPercentString(signed: true))));
        // One index runs through the effects, the base durations and, in the tooltip, the chances,
        // so those arrays need an entry for each effect.
        for (int q = 0; q < BardHelper.Effects.Length; q++)
            AddRow(new(Quality(q)), new(Rounds(bonus + BardHelper.BaseDurations[q])), new(BardHelper.Effects[q].ToPercentString(signed: true)));
    }

    /// <summary>
    /// Qualities are counted from 0 in the arrays and from 1 in sprite names and texts, hence q + 1
    /// in both places.
    /// </summary>
    private static string Quality(int q) =>
        $"<size=110%><sprite=\"symbol_bard_note_{BardHelper.ToSongQualityString(q + 1)}\" index=0></size> "
        + Localize("bard_quality_level", $"{q + 1}");

    /// <summary>
    /// Only 1 takes the singular, so 0 reads as a plural.
    /// </summary>
    private static string Rounds(int count) => Localize(count == 1 ? "round" : "rounds", count.ToNumberString());

    /// <summary>
    /// Gives one line per quality below a white title. The caller supplies what follows the name of
    /// the quality, which lets three tooltips share this.
    /// </summary>
    private static string Lines(string title, Func<int, string> rest) =>
        string.Join("<br>", Enumerable.Range(0, BardHelper.Effects.Length).Select(q => Quality(q) + rest(q)).Prepend(title.MakeWhite()));

    private static string DescribeDurations(int bonus, long forOne, long forTwo)
    {
        // The text receives these values by position, so their order has to match its
        // placeholders.
        long[] rule =
        [
            BardHelper.DurationBonusMin, BardHelper.DurationBonusMax, forOne, BardHelper.DurationBonus1Percent, BardHelper.DurationBonus1,
            forTwo, BardHelper.DurationBonus2Percent, BardHelper.DurationBonus2
        ];
        string head = Localize("bard_quality") + Second + Localize("bard_duration_base") + Third + Localize("bard_duration_bonus");
        return string.Join("<br><br>", Localize("bard_duration_tooltip"),
            Lines(head, q => Second + Rounds(BardHelper.BaseDurations[q]) + Third + Rounds(bonus)),
            Localize("bard_duration_bonus_info", [.. rule.Select(value => value.ToNumberString())]));
    }
}

/// <summary>What this battle mage's ball of fire does to the callings, by how much life they have.</summary>
internal sealed class BattlemageFireballTable : AComplexInfoScreenContent
{
    /// <summary>Those with a little, some and much life for each point of constitution.</summary>
    private static readonly Class[][] Targets =
    [
        [Class.Bard], [Class.Scout, Class.Assassin, Class.Berserker, Class.DemonHunter], [Class.Warrior, Class.Warlock, Class.Druid]
    ];

    public override void UpdateValues(GameModel model, Player player)
    {
        // Two decimals in the player's own notation: 0.5 becomes 0.50 in English.
        string factor = BattlemageHelper.FireballPercentageHPFactor.ToString("n2", CurrentCultureInfo);
        string most = Localize("percentage_enemy_hp", $"{BattlemageHelper.MaxEnemyDamagePercentage}");
        // One cell for the label and one for each group of targets, so this row has four columns.
        AddRow([new(Localize("info_fireball_against").Bold()), .. Targets.Select(Describe)]);
        // Each share of life lands under the group at the same position in Targets. The two lists
        // must agree in length and order, or the damage stands under the wrong callings.
        AddRow(
        [
            Heading("percentage_damage", Localize("battle_mage_info_percentage_damage_popup", factor)),
            .. BattlemageHelper.FireballLifePercentages.Select(share =>
                new InfoText(BattlemageHelper.FireBallPercentageDamage(player.LifeBarValue, share).ToNumberString()))
        ]);
        AddRow(new InfoText($"{Localize("max_damage").Bold()} {most}"));
    }

    /// <summary>
    /// The cell shows only the signs of the group, smaller when upright because the columns are
    /// narrower there. The names are in the tooltip.
    /// </summary>
    private static InfoText Describe(Class[] callings) => new(
        $"<size={(ScreenManager.IsPortrait ? 110 : 150)}%>{string.Concat(callings.Select(calling => Artwork.InText(Signs.Of(calling))))}</size>",
        string.Join("<br>", callings.Select(calling => Localize($"class_name_{(int)calling}"))));
}
