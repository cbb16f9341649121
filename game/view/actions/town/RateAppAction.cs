namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>Asks somebody who has played for a while what he thinks of the game.</summary>
/// <param name="forceShow">Whenever he was asked last.</param>
public sealed class RateAppAction(bool forceShow) : AUIAction
{
    /// <summary>When the player was seen first, in Unix seconds, or his answer.</summary>
    public const string PrefKey = "app_rate_state";

    private const int DayInSecs = 86_400, AskForRatingAfterSecs = 14 * DayInSecs, RateStateDisabled = -1, RateStateDone = -2;
    private const int MostVotes = 9;

    public override bool CanExecute => base.CanExecute && GameModel.Players.Own.VoteForApp <= MostVotes && (forceShow || IsDue);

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

    /// <summary>The player is in the town, and nothing else has to be said there.</summary>
    public static void OnTownVisit()
    {
        if (State == 0) State = UnixTimestamp.UtcSeconds;
        else new RateAppAction(forceShow: false).Execute();
    }

    protected override void DoExecute() => new OpenDialogAction(new DialogScreenProperties
    {
        TitelTextID = "app_rate_nag_screen_title",
        ContentTextID = "app_rate_nag_screen_text",
        OkTextID = "app_rate_yes",
        CancelTextID = "app_rate_no",
        OKPointerDownAction = Rate,
        CancelAction = static () => State = RateStateDisabled,
    }, PopupType.Automatic).Execute();

    private static void Rate() => new PlayerVoteForAppRequest(AppStore.Steam)
    {
        ResponseAction = static response =>
        {
            response.ErrorHandled = true;
            JavaScriptCalls.OpenURL(WebConstants.StorePage);
            State = RateStateDone;
        },
    }.Execute();
}
