/*
 * Shows the daily chests just claimed and lets their rewards float up from the title, each with a
 * sound. BuildLayout makes the panel, OnOpenScreen fills in titles, chests and rewards, and
 * OnAfterOpenedScreen starts the floating. They read DailyRewardClaimed from the model, so the
 * claim must have been taken in there before this screen opens.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Celebrates the chests that have just been collected. What was in them rises, one after the other.</summary>
public sealed class GuildTournamentDailyLevelUpScreen : ASpecialScreen
{
    private const double FirstRewardSeconds = 0.8, NextRewardSeconds = 0.4;

    private readonly Paragraph _subTitleText = new("", TextSize);
    private readonly GuildTournamentDailyChest[] _chests = [new(), new(), new()];
    private readonly RewardRow _rewards = new(placeWidth: 160);
    // The amounts rise from here, where they cover no words.
    private readonly Group _aboveTitle = new();
    private Celebration _panel = null!;

    public override ScreenType Type => ScreenType.GuildTournamentDailyLevelUpDialog;

    protected override IReadOnlyList<ContentIdentifier> PreloadList => [ContentManager.IdentifierHelper(typeof(GTDailyRewardSprites))];

    /// <summary>
    /// Told by the source screen type, which GuildTournamentDailyScreen sets to its own Type when
    /// it opens this dialog.
    /// </summary>
    private bool IsYesterdaysReward => Properties.SourceScreenType == ScreenType.GuildTournamentDailyDialog;
    private GuildTournamentDailyReward Claimed => GameModel.GuildTournament.DailyRewardClaimed;

    protected override Node BuildLayout()
    {
        _panel = Celebrate("reward_dialog_title", _subTitleText, new SideBySide(_chests[0], _chests[1], _chests[2]), _rewards);
        _panel.Title.With(_aboveTitle.AtUpperEdge(Gap.Group, 0, 0));
        return _panel;
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        // With 10 chests in the tournament, an EndLevel of 10 is the last and 9 is not. For
        // yesterday's reward the title changes at the last level too, but the subtitle keeps its
        // usual text.
        bool isLast = Claimed.EndLevel >= GameModel.GuildTournament.Chests;
        _panel.Title.Text.TextID = isLast ? "gt_daily_bar_max" : "reward_dialog_title";
        _subTitleText.TextID = isLast && !IsYesterdaysReward ? "gt_daily_max_reward" : "gt_daily_level_up_text";
        GuildTournamentDailyChest.ShowAll(_chests, Claimed, ContentManager.GetContent<GTDailyRewardSprites>()!);
        _rewards.Show(Claimed.ToRewardList());
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        Run(FloatRewards(Claimed.ToRewardList()));
    }

    private IEnumerator<Wait> FloatRewards(List<GuildTournamentReward> rewards)
    {
        // Three rewards rise 0.8, 1.2 and 1.6 seconds after the start.
        yield return Wait.RealSeconds(FirstRewardSeconds);
        foreach (var reward in rewards)
        {
            SoundPlayer.LoadAndPlay(SoundPaths.Sale, SoundType.Effect);
            // Create may give null; the speed is then not set, but the sound and the pause stay,
            // so the rhythm is the same.
            FloatingTextManager.Create(_aboveTitle, GuildTournamentTools.GetRewardText(reward.Type, reward.Amount))
                ?.MoveSpeedFactor = ScreenManager.IsPortrait ? 21 : 14;
            yield return Wait.RealSeconds(NextRewardSeconds);
        }
    }
}
