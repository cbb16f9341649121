namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>Reports a milestone to whoever brought the player to the game, and to the makers' own count.</summary>
public sealed class TrackAttributionCommand(string eventName, IReadOnlyDictionary<string, string>? values = null) : AGameAction
{
    public const string GuildFirstJoin = "guild_first_join", EarlyPurchase = "early_purchase", EarlyPurchase_Type = "type";
    public const string AF_Level = "af_level", AF_Level_Achieved = "af_level_achieved";

    private static readonly Dictionary<string, string> NoValues = [];

    /// <summary>A purchase for money.</summary>
    public TrackAttributionCommand(string productID, string revenue, string currency) : this("af_purchase",
        new Dictionary<string, string> { ["af_content_id"] = productID, ["af_revenue"] = revenue, ["af_currency"] = currency })
    { }

    /// <summary>Gets the player, the event and its values, once the attribution service has been started.</summary>
    public static Action<string, string, IReadOnlyDictionary<string, string>>? TrackEventAction { get; set; }

    /// <summary>Something was bought at the first level at which it is of use.</summary>
    public static TrackAttributionCommand ForEarlyPurchase(string type) =>
        new(EarlyPurchase, new Dictionary<string, string> { [EarlyPurchase_Type] = type });

    protected override void DoExecute()
    {
        TrackWithAttribution();
        TrackWithAppAnalytics();
    }

    private void TrackWithAttribution() => TrackEventAction?.Invoke(GameModel.PlayerIDString, eventName, values ?? NoValues);

    private void TrackWithAppAnalytics() => GameModel.Services.AppAnalytics?.LogEvent(eventName, values ?? NoValues);
}
