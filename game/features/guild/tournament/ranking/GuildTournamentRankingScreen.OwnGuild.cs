/*
 * Runs the tab of the own guild: title and score, the member list, and the daily chests with their
 * bar. OnOwnGuildClicked first draws what is already known and then asks for the members, unless
 * they are only just loaded; OnMembersReceived redraws the list when they come. While the
 * tournament runs the score comes from Tournament, afterwards from the ranking entry, which may
 * arrive late. Late answers are checked against the open tab or the life of the screen before they
 * touch anything.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The tab of the own guild: its members, and the chests that they have earned today.</summary>
public sealed partial class GuildTournamentRankingScreen
{
    private const double OwnGuildFreshSeconds = 3;

    /// <summary>
    /// The lowest value makes the first request pass the test of age, whatever the clock says.
    /// </summary>
    private double _lastOwnGuildRequest = double.MinValue;
    // After the tournament only the ranking knows the points of the guild.
    private int? _ownGuildRankingScore;

    private static GTDailyRewardSprites ChestSprites => ContentManager.GetContent<GTDailyRewardSprites>()!;
    private int NextChestType => Tournament.GetChestType(Tournament.DailyRewardNextLevel);

    /// <summary>
    /// The own guild's tab must already be the current one, because SetOwnGuildScore and
    /// OnOwnGuildChanged return without it.
    /// </summary>
    public void OnOwnGuildClicked()
    {
        SetupDailyChests();
        SetOwnGuildTitle();
        UpdateOwnGuildList();
        UpdateOwnGuildDataAndScrollToOwnPlayer();
        OnOwnGuildChanged();
    }

    public void SetupDailyChests()
    {
        for (int type = 0; type < _chests.Length; type++) _chests[type].Setup(type, ChestSprites);
    }

    public void UpdateOwnGuildDataAndScrollToOwnPlayer()
    {
        ScrollToOwnPlayer();
        bool isFresh = Tournament.OwnGuildMembers.Count > 0 && Clock.RealTime - _lastOwnGuildRequest < OwnGuildFreshSeconds;
        // Coming back within three seconds asks nothing, unless a new level has been reached. An
        // empty list never counts as fresh.
        if (isFresh && !Properties.ReachedNewLevel) return;
        _lastOwnGuildRequest = Clock.RealTime;
        new GroupTournamentRankingOwnGroupRequest { ResponseAction = OnMembersReceived }.Execute();
    }

    /// <summary>
    /// FindIndex gives -1 if the player is not in the list, which becomes the top row.
    /// </summary>
    public void ScrollToOwnPlayer() =>
        _memberList.ScrollToIndex(Math.Max(0, Tournament.OwnGuildMembers.FindIndex(member => member.Name == GameModel.Players.Own.Name)));

    public void SetOwnGuildTitle()
    {
        SetOwnGuildName(Tournament.IsActive ? GameModel.Guilds.Own?.Name ?? "" : LocaProvider.Localize("gt_points"));
        if (Tournament.IsActive) return;
        Ranking.TryGetRank(Tournament.Rank, SetOwnGuildScore, out var known);
        // An entry already at hand is shown at once. A null is ignored, and the callback above
        // fills in name and points later.
        SetOwnGuildScore(known);
    }

    public void SetOwnGuildName(string name)
    {
        _titleText.Text = name;
        PlaceHead();
    }

    public void SetOwnGuildScore(GuildTournamentRank? entry)
    {
        // The title is shared with the other tab, so an answer that comes after a change of tab
        // must not write into it.
        if (entry == null || _tabController.Tab != OwnGuildTab) return;
        _ownGuildRankingScore = entry.Points;
        SetOwnGuildName(entry.GuildName);
        UpdateScoreText();
    }

    public void UpdateScoreText()
    {
        // After the tournament dots stand in until SetOwnGuildScore has the points.
        string score = Tournament.IsActive ? Tournament.OwnGuildPoints.ToNumberString() : _ownGuildRankingScore?.ToNumberString() ?? "...";
        _scoreText.Text = $"{Artwork.InText(Sign.Tournament)} {score}";
    }

    public void UpdateOwnGuildList()
    {
        UpdateScoreText();
        // A copy, because rows may be filled later while scrolling, and OnMembersReceived can
        // empty the shared list in the meantime.
        GuildTournamentMember[] members = [.. Tournament.OwnGuildMembers];
        _memberList.Show(members.Length, (row, index) => row.UpdateItem(index + 1, members[index], this));
    }

    public void OnOwnGuildChanged()
    {
        if (_tabController.Tab != OwnGuildTab || IsBeingLeft) return;
        bool isMaxReached = Tournament.ClaimedDailyRewardLevel >= Tournament.Chests || Tournament.DailyRewardLevel >= Tournament.Chests;
        _rewardImage.Shown = !isMaxReached;
        _rewardImage.Sprite = ChestSprites.GetDailyRewardSprite(NextChestType);
        for (int type = 0; type < _chests.Length; type++) _chests[type].ClaimableCount = (int)Tournament.DailyReward.GetChestCount(type);
        // IsAsking keeps a second claim from going out before the first is answered.
        _claimDailyRewardButton.Interactable = Tournament.CanClaimDailyReward && !IsAsking;
        UpdateDailyProgressBar(isMaxReached);
    }

    public void UpdateDailyProgressBar(bool isMaxReached)
    {
        float span = Tournament.PointsNextDailyReward - Tournament.PointsDailyReward;
        // The share of the way from the last reward to the next: with rewards at 200 and 500 and
        // 290 points it is 90 / 300 = 0.3. The test of span keeps out a division by zero, and as
        // span is a float the fraction is not cut off.
        float progress = isMaxReached || span <= 0 ? 0 : (Tournament.DailyGroupPoints - Tournament.PointsDailyReward) / span;
        SetDailyProgessBarValues(Tournament.DailyGroupPoints, Math.Clamp(progress, 0, 1));
        // Has to follow SetDailyProgessBarValues, which writes the points into the same text.
        if (isMaxReached) _progressBar.Text.Text = LocaProvider.Localize("gt_daily_bar_max");
    }

    public void SetDailyProgessBarValues(long points, float progress) =>
        (_progressBar.Value, _progressBar.Text.Text) = (progress, $"{Artwork.InText(Sign.Tournament)} {points.ToNumberString()}");

    public void OnClaimDailyRewardClicked()
    {
        if (Tournament.CanClaimDailyReward) Ask(new GroupTournamentClaimDailyRequest(), OnClaimResponse);
    }

    public string GetDailyBarTooltip()
    {
        // The higher of the two levels is taken, so the points named never belong to a level below
        // the one reached.
        long needed = Tournament.GetPointsRequiredForDailyReward(Math.Max(Tournament.DailyRewardLevel, Tournament.DailyRewardNextLevel));
        return LocaProvider.Localize("gt_daily_points_today", Tournament.DailyGroupPoints.ToNumberString(), needed.ToNumberString()).MakeWhite();
    }

    public string GetNextRewardTooltip()
    {
        string title =
            $"{LocaProvider.Localize("gt_daily_next_reward")} {LocaProvider.Localize(GuildTournamentDailyChest.GetNameLocaKey(NextChestType))}";
        var lines = Tournament.DailyRewardNext.ToRewardList().Select(reward => GuildTournamentTools.GetRewardText(reward.Type, reward.Amount));
        return $"<line-height=125%>{title.MakeWhite()}\n{string.Join('\n', lines)}";
    }

    private static void OnClaimResponse(Response response)
    {
        if (response.Success)
            new OpenDialogAction<SpecialScreenProperties>(
                ScreenType.GuildTournamentDailyLevelUpDialog, SpecialScreenProperties.Properties, PopupType.Automatic).Execute();
    }

    private void OnMembersReceived(Response response)
    {
        // After a failure old members are not left standing, and the empty list makes the next
        // visit ask again.
        if (!response.Success) Tournament.OwnGuildMembers.Clear();
        // Set before the test below, so that it holds even when the screen is gone.
        response.ErrorHandled = true;
        if (IsGone) return;
        UpdateOwnGuildList();
        // Follows the redraw, since the player's row may only now exist or have moved.
        ScrollToOwnPlayer();
    }
}
