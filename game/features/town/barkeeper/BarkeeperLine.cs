namespace VantorGames.HarnockAndZindle.View.Screens;

internal enum BarkeeperVoice { None = 0, CanBuy = 1, TooHealthy = 2, Busy = 3, Depleted = 4 }

/// <summary>What he says on one visit. During an event chance picks the lines, and his voice follows the same choice.</summary>
internal sealed record BarkeeperLine(SpecialEvent Event, int Header, int Text, int TooHealthy, int CanBuy)
{
    private const int FirstGeneric = 100, FirstOwn = 5;

    public bool HasEvent => Event != SpecialEvent.None;
    /// <summary>One of the weekends, of which he always says the same.</summary>
    public bool IsGeneric => (int)Event >= FirstGeneric;
    /// <summary>It has lines of its own.</summary>
    public bool IsSpecial => (int)Event is >= FirstOwn and < FirstGeneric;

    public static BarkeeperLine Choose()
    {
        var chance = GameLoop.Current.Chance;
        return new(SpecialEvent.None, chance.Next(2) + 1, chance.Next(3) + 1, chance.Next(3) + 1, chance.Next(3) + 1);
    }

    public string TitleID(GameModel model, BarkeeperVoice state) => (int)Event switch
    {
        >= FirstGeneric => TavernLocaHelper.GetBarkeeperTitleEvent(Header),
        >= FirstOwn => TavernLocaHelper.GetBarkeeperTitleSpecialEvent(TavernLocaHelper.GetEventID(Event)),
        _ => state switch
        {
            BarkeeperVoice.Busy => "barkeeper_title_busy",
            BarkeeperVoice.Depleted => "barkeeper_title_depleted",
            BarkeeperVoice.TooHealthy => TavernLocaHelper.GetBarkeeperTooHealthyTitleTextID(model),
            _ => TavernLocaHelper.GetBarkeeperCanBuyTitleTextID(model)
        }
    };

    public string Words(GameModel model, BarkeeperVoice state, string hint)
    {
        string first = (int)Event switch
        {
            >= FirstGeneric => LocaProvider.Localize(TavernLocaHelper.GetBarkeeperTextEvent(Text)),
            >= FirstOwn => LocaProvider.Localize(TavernLocaHelper.GetBarkeeperTextSpecialEvent(TavernLocaHelper.GetEventID(Event))),
            _ => ""
        };
        string second = LocaProvider.Localize(state switch
        {
            BarkeeperVoice.Busy => "barkeeper_text_busy",
            BarkeeperVoice.Depleted => "barkeeper_text_depleted",
            BarkeeperVoice.TooHealthy =>
                HasEvent ? TavernLocaHelper.GetBarkeeperTooHealthyEvent(TooHealthy) : TavernLocaHelper.GetBarkeeperTooHealthyDescriptionTextID(model),
            _ => HasEvent ? TavernLocaHelper.GetBarkeeperCanBuyEvent(CanBuy) : TavernLocaHelper.GetBarkeeperCanBuyDescriptionTextID(model)
        });
        // During an event, a player on a quest or a shift gets no hint about the portal.
        return string.Join("\n\n", new[] { first, second, HasEvent && state == BarkeeperVoice.Busy ? "" : hint }.Where(part => part.Length > 0));
    }
}
