namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A notice beside the portal: something has begun there, or something is left to be taken.</summary>
internal sealed class EventReminder : Column
{
    private const int LegendaryLevel = 50, TournamentLevel = 10;

    private readonly Caption _title = new Caption("", 42).ToLeft();
    private readonly Paragraph _text = new(), _details = new("", Sizes.Note);

    public EventReminder()
    {
        var foot = new Foot(new MainButton("ok").OnClick(Dismiss));
        this.With(new Parchment().Holding(new Column(_title, _text).Apart(0), new Scroller(_details), foot)).Sized(850, 620);
        Dismiss();
    }

    /// <summary>It has come or gone.</summary>
    public Action<bool>? Toggled { get; set; }

    public void Dismiss() => Toggle(false);

    /// <summary>The first of these that concerns the player.</summary>
    public void Remind(GameModel model)
    {
        Dismiss();
        if (CheckGuildFightCommand.HasGuildFight(model)) return;
        if (model.Guilds.Own is { IsDefending: true } or { IsAttacking: true }) return;
        var (level, dungeons, tournament) = (model.Players.Own.Character.Level, model.Dungeons, model.GuildTournament);
        switch (EventPortal.UseOf(model))
        {
            case PortalUse.LegendaryDungeon when level >= LegendaryLevel && DotTools.LegendariesLeftAndAllowToClaim(model):
                Show("claim_legendary_rewards_title", "claim_legendary_rewards_text",
                    Duration(dungeons.DotSecondsLeft > 0 ? dungeons.DotSecondsLeft : dungeons.DotSecondsLeftWithGracePeriod));
                break;
            case PortalUse.LegendaryDungeon when level >= LegendaryLevel && dungeons is { CompleteRuns: < 1, Status: DungeonStatus.None }:
                Show("dot_reminder_dialog_title", "dot_reminder_dialog_text",
                    Describe("event_description_dot", IngameEventLocaHelper.GetLegendaryDungeonEventValues(useBold: false)));
                break;
            case PortalUse.Tournament when level >= TournamentLevel && !tournament.Joined:
                Show("gt_reminder_dialog_title", "gt_reminder_dialog_text",
                    Describe("event_description_gt", IngameEventLocaHelper.GetGuildTournamentEventValues(useBold: false)));
                break;
            case PortalUse.TournamentPrize when tournament.CanClaimFinalReward:
                Show("gt_end_dialog_title", "gt_end_dialog_text",
                    LocaProvider.Localize("gt_can_claim") + "\n" + Duration(tournament.SecondsLeftClaiming), tournament.Rank.ToNumberString());
                break;
        }
    }

    private void Show(string titleID, string textID, string details, params string[] values)
    {
        _title.TextID = titleID;
        _text.Values = [values];
        _text.TextID = textID;
        _details.Text = details;
        Toggle(true);
    }

    private void Toggle(bool isShown)
    {
        Node.SetActive(isShown);
        Toggled?.Invoke(isShown);
    }

    private static string Describe(string textID, string[] values) =>
        IngameEventLocaHelper.RemovePortalSentence(LocaProvider.Localize(textID, values));
    private static string Duration(double seconds) =>
        LocaProvider.Localize("claimable_for", TimeLocaHelper.LocalizeDuration((long)Math.Max(0, seconds)));
}
