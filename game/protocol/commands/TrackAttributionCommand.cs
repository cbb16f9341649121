namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>Tells whoever brought the player to the game how he gets on.</summary>
public sealed class TrackAttributionCommand(string eventName, IReadOnlyDictionary<string, string>? values = null) : AGameAction
{
    private static readonly Dictionary<string, string> NoValues = [];

    /// <summary>The outside service, if there is one: it gets the player, the event and its values.</summary>
    public static Action<string, string, IReadOnlyDictionary<string, string>>? TrackEventAction { get; set; }

    protected override void DoExecute()
    {
        TrackEventAction?.Invoke(GameModel.PlayerIDString, eventName, values ?? NoValues);
        HZAnalytics.NewDesignEvent(eventName);
    }
}
