/*
 * Puts into words what an underworld building does at its present level, and what a running event
 * adds to it. Describe picks a sign and the values for each building, then sets them into the text
 * that UnderworldLocaHelper names for it. DescribeEvent gives a text only for the buildings that a
 * running event touches, and an empty one otherwise.
 */
using static VantorGames.HarnockAndZindle.UnderworldModel.UnderworldBuildingType;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What a building of the underworld does at its level.</summary>
internal static class UnderworldCapabilities
{
    public static (Sign Sign, string Text) Describe(GameModel model, UnderworldBuildingType building)
    {
        var underworld = model.Underworld;
        int level = underworld.GetBuildingLevel(building);
        // Used by both the gate and the torture chamber, whose texts take the enemy level as their
        // second value.
        string prey = underworld.EnemyLevel.ToNumberString();
        (Sign Sign, string[] Values) effect = building switch
        {
            UnderworldGate => (Sign.Lure, [underworld.HeroesLuredMax.ToNumberString(), prey]),
            GoldPit => (Sign.Gold, [ResourceLocaHelper.LocalizeCoinsNoIcon(underworld.GoldPerHour, showSilver: true)]),
            SoulExtractor => (Sign.Soul, [underworld.SoulsPerHour.ToNumberString()]),
            GoblinPit => (Sign.Guard, [Residents(UnderworldLocaHelper.GetGoblinTextID(level))]),
            TortureChamber => (Sign.Soul, [underworld.SoulsPerKilledHero.ToNumberString(), prey]),
            GladiatorTrainer => (Sign.Critical, [CalculatedStats.GetGladiatorBonus(model).ToNumberString()]),
            TrollBlock => (Sign.Guard, [Residents(UnderworldLocaHelper.GetTrollTextID(level))]),
            TimeMachine => (Sign.Tavern,
            [
                underworld.AdventureTimeperDayMax.ToNumberString(),
                (underworld.AdventureTimeperDayMax / UnderworldWorks.NightlyPart).ToNumberString(),
                ResourceLocaHelper.LocalizeMushroomsIconFirst(underworld.TimeMachineMushrooms, showZero: true)
            ]),
            _ => (Sign.Info, [])
        };
        // The values fill the text's placeholders by position, so their order above must not
        // change without the text. A building without a text ID gets an empty text but keeps its
        // sign.
        string textID = UnderworldLocaHelper.GetBuildingCapabilitiesTextID(building);
        return (effect.Sign, textID.Length == 0 ? "" : LocaProvider.Localize(textID, effect.Values));
    }

    public static string DescribeEvent(GameModel model, UnderworldBuildingType building)
    {
        string multiplier = SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.Underworld).ToNumberString();
        // Gold depends on the gold event, souls and luring on the underworld event; a building
        // whose event isn't running falls through to the empty text.
        return building switch
        {
            GoldPit when model.Tavern.IsGoldEvent => LocaProvider.Localize("underworld_event_gold", Underworld.GoldmineEventPercantage),
            SoulExtractor when model.Tavern.IsUnderworldEvent => LocaProvider.Localize("underworld_event_souls", multiplier),
            TortureChamber when model.Tavern.IsUnderworldEvent => LocaProvider.Localize("underworld_event_luring", multiplier),
            _ => ""
        };
    }

    /// <summary>
    /// An empty ID means that nobody lives there yet, and is replaced by a text that says so.
    /// </summary>
    private static string Residents(string textID) => LocaProvider.Localize(textID.Length > 0 ? textID : "underworld_no_residents");
}
