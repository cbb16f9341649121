/*
 * Defines how info texts get their numbers and holds the formatting that the helpers share. A
 * caller passes the place of a text and its key to GetText, and the helper picks the matching
 * values and has them localized. Values fill the placeholders by position, so their order in the
 * code has to agree with the translated text.
 */
using static VantorGames.Core.Loca.LocaProvider;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Fills the texts of one subject with numbers from the rules and from the player.</summary>
internal abstract class AInfoHelper
{
    public abstract InfoType Type { get; }

    /// <summary>Nothing for a text that takes no numbers.</summary>
    public abstract InfoText? GetText(InfoTabContentID id, string textID, GameModel model, Player player);

    /// <summary>
    /// Turns whole numbers into display strings and keeps their order. Fractions need formatting of
    /// their own before they go to Localize.
    /// </summary>
    protected static InfoText With(string textID, params long[] values) => new(Localize(textID, [.. values.Select(value => value.ToNumberString())]));

    /// <summary>The name of a value, and the value below it.</summary>
    protected static string GetValueText(string textID, string value) => $"{Localize(textID)}<br><size=120%>{value.MakeWhite().Bold()}</size>";
    /// <summary>
    /// The value goes into a placeholder within the translated text, so the translation decides
    /// where it stands.
    /// </summary>
    protected static string GetValueTextPlaceHolder(string textID, string value) => Localize(textID, value.MakeWhite().Bold());
    /// <summary>
    /// A factor of 0.25 gives 25%. A value that is a percentage already would come out a hundred
    /// times too large.
    /// </summary>
    protected static string GetPercentageFromFactor(float factor) => (factor * 100).ToNumberStringOptionalDecimals() + "%";
    /// <summary>
    /// The enum's number is part of the text key, so renumbering Class would change the names
    /// shown. None gives an empty string and no lookup.
    /// </summary>
    protected static string GetLocalizedClassName(Class calling) => calling == Class.None ? "" : Localize($"class_name_{(int)calling}");
}

internal sealed class DotInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.Dot;

    public override InfoText? GetText(InfoTabContentID id, string textID, GameModel model, Player player)
    {
        // Until the server has told of a dungeon it is the usual one.
        var (floors, rooms) = model.Dungeons.Floors.Length > 0 ? (model.Dungeons.Floors.Length, model.Dungeons.RoomsTotal)
            : (DungeonRuns.Floors, DungeonRuns.Rooms);
        // Tabs -1 and 0 take the same two numbers in opposite order, as their texts name them
        // differently. In tab 2 a day divided by an hour gives 24.
        return id.Tab switch
        {
            -1 => With(textID, rooms, floors),
            0 => With(textID, floors, rooms),
            2 => With(textID, DungeonRuns.LeastPercent, Periods.Day / Periods.Hour),
            _ => null
        };
    }
}

internal sealed class GTInfoHelper : AInfoHelper
{
    public override InfoType Type => InfoType.GuildTournament;

    /// <summary>
    /// Only the tab is looked at, so all texts of one tab get the same values. Chests and claim
    /// time come from the model, the others from the fixed rules.
    /// </summary>
    public override InfoText? GetText(InfoTabContentID id, string textID, GameModel model, Player player) => id.Tab switch
    {
        -1 => With(textID, GuildTournament.MaxLevels),
        0 => With(textID, GuildTournament.DelevelTime, GuildTournament.DelevelAmount),
        1 => With(textID, GuildTournament.TicketGenerationTime, GuildTournament.MaxTicketAmount),
        4 => With(textID, model.GuildTournament.Chests),
        5 => With(textID, GuildTournament.PointReductionPercentOnLeave, GuildTournament.NoContributionTimeKick,
            GuildTournament.NoContributionTimeLeave),
        6 => With(textID, model.GuildTournament.ClaimTimeInDays),
        _ => null
    };
}
