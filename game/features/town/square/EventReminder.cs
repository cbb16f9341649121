/*
 * Chooses at most one thing to tell the player about the portal, shows it as a notice with an
 * arrow, and holds the pointer back from everything but that portal. Remind starts the choice;
 * Choose goes through the cases in order of rank, and the chosen one fills the texts and opens the
 * notice through Toggle. From then on Frame renews the details once per second of server time, and
 * goes by the text ID of the title to know which kind of details to write. Toggled tells the owner
 * of each change, so code that sets Shown directly has to report by itself.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A notice that points at the portal: something has begun there, or something is left to be taken. The rest of the town waits.</summary>
internal sealed class EventReminder : Component, IFrameStep
{
    // A claim that is sent in the very last moment would come too late.
    private const int ClaimMarginSeconds = 10;
    private const float Width = 850, UprightTop = 20, UprightBottom = 740, AbovePortal = 560;

    private readonly Caption _title = new Caption("", 42).ToLeft();
    private readonly Paragraph _text = new(), _details = new("", Sizes.Note);
    /// <summary>
    /// The last whole second of server time for which Frame did its work.
    /// </summary>
    private long _shownSecond;
    /// <summary>
    /// Writes the details of a running event again. It is null for the two claim reminders, whose
    /// texts have their own update methods.
    /// </summary>
    private Action? _writeDetails;

    /// <param name="portal">Stays within reach.</param>
    public EventReminder(Component portal)
    {
        var arrow = new PointingArrow { Sprite = Artwork.Get("dot/ui", "tutorial_arrow") };
        var notice = new Column(new Parchment().Holding(
            new Column(_title, _text).Apart(0), new Scroller(_details), new Foot(new MainButton("ok").OnClick(ResetEventReminder)))
            .With(arrow.Floating()));
        // The blocker goes in before the notice, so the notice lies in front of it and its button
        // can still be clicked.
        this.Fill().With(new Blocker(portal));
        if (ScreenManager.IsPortrait)
        {
            // All of the details fit above the portal. A short one lies lower, or it would not point at that.
            notice.Along = Engine.Layout.Align.End;
            notice.Node.GetOrAdd<Engine.Layout.LayoutSize>().Minimum = new(-1, AbovePortal - UprightTop);
            this.With(new Column(notice).OnPage(UprightTop, UprightBottom));
            arrow.PointDown(at: 0.68f);
        }
        else
        {
            this.With(notice.At(1180, 620, Width, 640));
            notice.Along = Engine.Layout.Align.Center;
            arrow.PointRight();
        }
        Shown = false;
    }

    /// <summary>It has come or gone.</summary>
    public Action<bool>? Toggled { get; set; }

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static int Level => Model.Players.Own.Character.Level;

    public void ResetEventReminder() => Toggle(false);

    /// <summary>Of the first of them that concerns the player. A fight of the guild comes before all.</summary>
    public void Remind()
    {
        // Hidden directly and not through Toggle, so this step reports no closing for a reminder
        // that is about to be shown again.
        bool wasShown = Shown;
        Shown = false;
        Choose();
        // If Choose finds nothing, nobody has reported the closing yet, so it is done here.
        if (wasShown && !Shown) Toggled?.Invoke(false);
    }

    /// <summary>The details are put together from several texts, so they do not follow the language by themselves.</summary>
    public void Localize()
    {
        if (Shown) _writeDetails?.Invoke();
    }

    public void Frame()
    {
        // The cast drops the fraction: 100.2 and 100.9 both give 100, so the texts are written
        // once for that second and not in every frame.
        long second = (long)Model.Server.EstimatedServerTime;
        if (second == _shownSecond) return;
        _shownSecond = second;
        // The title keeps its ID after the notice has closed, so these two branches do not depend
        // on Shown.
        if (_title.TextID == "claim_legendary_rewards_title") UpdateDotLegendaryClaimReminderText();
        else if (_title.TextID == "gt_end_dialog_title") UpdateGuildTournamentClaimReminderText();
        else if (Shown) _writeDetails?.Invoke();
    }

    private void Choose()
    {
        // A guild fight ends the choice with nothing shown. The claim ends it only if there is
        // still time to claim; otherwise the cases below get their turn.
        if (CheckGuildFightCommand.HasGuildFight(Model) || ActivateDotCollectLegendaryItemsReminder()) return;
        // An open dungeon shuts out the guild tournament even when its own reminder stays away,
        // for example because the level is too low or a run has been completed.
        if (Model.Dungeons.OpenDungeonType != IADungeonType.None) ActivateDotReminder();
        else if (Model.GuildTournament.IsActive) ActivateGuildTournamentReminder();
        else if (Model.GuildTournament.IsInClaimPhase) TryActivateGuildTournamentClaimReminder();
    }

    private bool ActivateDotCollectLegendaryItemsReminder()
    {
        if (Level < OpensAt.LegendaryDungeon || !DotTools.LegendariesLeftAndAllowToClaim(Model)) return false;
        ActivateReminder("claim_legendary_rewards_title", "claim_legendary_rewards_text");
        // The reminder has to be open before this call, because with no time left it closes itself
        // again, and Toggle ignores a closing of what is not shown.
        return UpdateDotLegendaryClaimReminderText();
    }

    private void ActivateDotReminder()
    {
        if (Level < OpensAt.LegendaryDungeon || Model.Dungeons is not { CompleteRuns: < 1, Status: DungeonStatus.None }) return;
        ActivateReminder("dot_reminder_dialog_title", "dot_reminder_dialog_text");
        Describe("event_description_dot", () => IngameEventLocaHelper.GetLegendaryDungeonEventValues(useBold: false));
    }

    private void ActivateGuildTournamentReminder()
    {
        if (Level < GuildTournament.LevelRequierement || Model.GuildTournament.Joined) return;
        ActivateReminder("gt_reminder_dialog_title", "gt_reminder_dialog_text");
        Describe("event_description_gt", () => IngameEventLocaHelper.GetGuildTournamentEventValues(useBold: false));
    }

    private void TryActivateGuildTournamentClaimReminder()
    {
        if (!Model.GuildTournament.CanClaimFinalReward) return;
        ActivateReminder("gt_end_dialog_title", "gt_end_dialog_text", Model.GuildTournament.Rank.ToNumberString().Bold());
        UpdateGuildTournamentClaimReminderText();
    }

    private bool UpdateDotLegendaryClaimReminderText()
    {
        var dungeons = Model.Dungeons;
        // The margin is taken off only in the grace period. With 0 seconds left and 25 including
        // grace, the text says 15; at 10 the result is 0 and the reminder closes.
        double seconds = dungeons.DotSecondsLeft > 0 ? dungeons.DotSecondsLeft : dungeons.DotSecondsLeftWithGracePeriod - ClaimMarginSeconds;
        if (seconds > 0) _details.Text = EventPortal.WithTime("claimable_for", seconds);
        else ResetEventReminder();
        return seconds > 0;
    }

    private void UpdateGuildTournamentClaimReminderText() => _details.Text = EventPortal.GetGuildTournamentClaimStatusText(Model.GuildTournament);

    private void ActivateReminder(string titleID, string textID, params string[] values)
    {
        (_title.TextID, _text.Values) = (titleID, [values]);
        _text.TextID = textID;
        // Without this, Localize would write the details of an earlier event over the countdown of
        // a claim.
        _writeDetails = null;
        Toggle(true);
    }

    /// <summary>
    /// The values come as a function, so that each later run from Frame or Localize fetches them
    /// anew instead of repeating the first ones.
    /// </summary>
    private void Describe(string textID, Func<string[]> values)
    {
        _writeDetails = () => _details.Text = IngameEventLocaHelper.RemovePortalSentence(LocaProvider.Localize(textID, values()));
        _writeDetails();
    }

    private void Toggle(bool isShown)
    {
        // Closing twice reports only once, whereas opening an open reminder reports again.
        if (!Shown && !isShown) return;
        Shown = isShown;
        Toggled?.Invoke(isShown);
    }

    /// <summary>Keeps the pointer from all of the town but the portal.</summary>
    private sealed class Blocker(Component portal) : Component, IHitArea, IFitsWindow
    {
        /// <summary>
        /// A hit here is one that the town does not get. The portal's rectangle is read at each
        /// test, so the gap follows it when the town is scrolled.
        /// </summary>
        public bool IsHit(System.Numerics.Vector2 worldPoint) => Rect.Contains(worldPoint) && !portal.Rect.Contains(worldPoint);

        public void Fit(WindowFit window) => Rect.PlaceAt(window.Free.Left, window.Free.Top, window.Free.Width, window.Free.Height);

        protected override void OnCreated()
        {
            // Takes its first size from the window it is created in; if there is none above it, it
            // waits for a call of Fit.
            if (Node.GetAbove<WindowFit>() is { } window) Fit(window);
        }
    }
}
