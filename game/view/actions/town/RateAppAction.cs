namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Asks somebody who has played for a while what he thinks of the game.</summary>
/// <param name="forceShow">Whenever he was asked last.</param>
public sealed class RateAppAction(bool forceShow) : AUIAction
{
    /// <summary>When the player was seen first, in Unix seconds, or his answer.</summary>
    public const string PrefKey = "app_rate_state";

    private const int AskForRatingAfterSecs = 14 * Periods.Day, RateStateDisabled = -1, RateStateDone = -2;
    private const int MostVotes = 9;

    public static AppStore AppStore => DeviceInfo.Platform switch
    {
        Platform.Standalone => AppStore.Steam,
        Platform.IOS => AppStore.iOS,
        Platform.Android => AppStore.Android,
        _ => AppStore.None
    };

    /// <summary>There is somewhere to get another version, and to rate this one.</summary>
    public static bool HasStorePage => !WebConstants.IsOnlyInGame(StorePage);

    public override bool CanExecute => base.CanExecute && AppStore != AppStore.None && HasStorePage
        && GameModel.Players.Own.VoteForApp <= MostVotes && (forceShow || IsDue);

    private static string StorePage => AppStore == AppStore.Android ? WebConstants.ChangelogPage : WebConstants.StorePage;

    private static bool IsDue => State > 0 && UnixTimestamp.UtcSeconds - State > AskForRatingAfterSecs;

    private static int State
    {
        get => GameLoop.Current.Preferences.Get(PrefKey, 0);
        set
        {
            GameLoop.Current.Preferences.Set(PrefKey, value);
            GameLoop.Current.Preferences.Save();
        }
    }

    /// <summary>The first visit to the town starts the clock; a later one asks when the time is over.</summary>
    /// <returns>Whether the player is asked.</returns>
    public static bool OnTownVisit()
    {
        if (State == 0 && AppStore != AppStore.None) State = UnixTimestamp.UtcSeconds;
        return new RateAppAction(forceShow: false).TryExecute();
    }

    public static void OpenStorePage() => JavaScriptCalls.OpenURL(StorePage);

    protected override void DoExecute() => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "app_rate_nag_screen_title",
        ContentTextID = "app_rate_nag_screen_text",
        OkTextID = "app_rate_yes",
        CancelTextID = "app_rate_no",
        OKPointerDownAction = Rate,
        CancelAction = Refuse,
        CloseAction = Refuse,
    }, PopupType.Automatic).Execute();

    private static void Refuse() => State = RateStateDisabled;

    private static void Rate() => new PlayerVoteForAppRequest(AppStore)
    {
        ResponseAction = static response =>
        {
            if (!response.Success) Log.Warning($"The rating was not counted: {response.ErrorMessage}");
            response.ErrorHandled = true;
            OpenStorePage();
            State = RateStateDone;
        },
    }.Execute();
}
