/*
 * Lists the icon and picture of each running event as a lazy sequence, so the model is read only
 * while a caller enumerates it. Of tells the lasting kinds first, then at most one sale, then the
 * smaller events of the current special event. Sales take their icon from the occasion through
 * OfSale, and the smaller events get theirs from their flag in EventToIconType.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What is on in the world just now, in the order in which it is told.</summary>
internal static class RunningEvents
{
    public static IEnumerable<(EventIconType Type, Sprite? Picture)> Of(GameModel model, EventIconSprites pictures)
    {
        var (tavern, track) = (model.Tavern, model.RewardTrack);
        if (model.Server.IsSpeed) yield return (EventIconType.Speed, pictures.GetSpeedServerSprite());
        if (track.IsActive) yield return (track.RewardTrackIcon(), pictures.GetRewardTrackEventSprite(track.RewardTrackType));
        if (model.Dungeons.OpenDungeonType != IADungeonType.None) yield return (EventIconType.LegendaryDungeon, pictures.GetLegendaryDungeonSprite());
        if (model.GuildTournament.IsActive) yield return (EventIconType.GuildTournament, pictures.GetGroupTournamentSprite());
        if (tavern.IsAnySale)
        {
            bool isSeasonal = tavern.IsSeasonalSale || tavern.BlackFriday;
            // Icon and picture must follow the same isSeasonal choice, or they would show
            // different sales. With Blackfriday as occasion the icon is BlackFriday; an occasion
            // that OfSale does not list gives SaleSeasonal.
            yield return (isSeasonal ? EventToIconType(SpecialSubEvent.SeasonalSale, tavern.SpecialEvent) : EventIconType.MushroomSale,
                pictures.GetSaleEventSprite(isSeasonal ? SpecialSubEvent.SeasonalSale : SpecialSubEvent.MushroomSale, tavern.SpecialEvent));
        }
        // Ends only the sequence: what was yielded above stays told.
        if (SpecialEventProvider.GetCurrentEvent() == null) yield break;
        // Sales are left out because the block above has told them. For most others the icon is
        // counted from XP by the flag's bit: a value of 8 has Log2 3 and gives the third icon
        // after XP.
        foreach (var part in SpecialEventProvider.GetActiveEventsData(tavern.SpecialSub))
            if (part.Type is not (SpecialSubEvent.MushroomSale or SpecialSubEvent.SeasonalSale))
                yield return (EventToIconType(part.Type, tavern.SpecialEvent), pictures.GetEventSprite(part.Type));
    }

    private static EventIconType OfSale(SpecialEvent occasion) => occasion switch
    {
        SpecialEvent.XmasLDStart or SpecialEvent.XmasLDEnd => EventIconType.SaleChristmas,
        SpecialEvent.Blackfriday or SpecialEvent.BlackfridaySpeedserver => EventIconType.BlackFriday,
        SpecialEvent.NewYearsEve => EventIconType.SaleNewYear,
        _ => EventIconType.SaleSeasonal
    };

    /// <summary>The icons of the smaller events stand in the order of their flags.</summary>
    private static EventIconType EventToIconType(SpecialSubEvent value, SpecialEvent eventType) => value switch
    {
        SpecialSubEvent.SeasonalSale => OfSale(eventType),
        SpecialSubEvent.Valentine => EventIconType.Valentine,
        <= SpecialSubEvent.LuckyDay => EventIconType.XP + System.Numerics.BitOperations.Log2((uint)value),
        _ => EventIconType.None
    };
}
