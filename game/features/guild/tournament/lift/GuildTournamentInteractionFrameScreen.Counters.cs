namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The floor, the points, the tickets and the two times that run.</summary>
public sealed partial class GuildTournamentInteractionFrameScreen
{
    private const float SecondsPerPoint = 0.1f, ShortestCountUp = 0.5f, LongestCountUp = 1.5f;

    private Sequence? _countUp;
    private long _previousPoints, _shownSecond;

    private long Floor => Math.Min(Tournament.Level, GuildTournament.MaxLevels);

    public void UpdateData()
    {
        // A fight is about to be shown, and the numbers would give its end away.
        if (IsBeingLeft) return;
        if (_countUp is not { IsPlaying: true }) ShowPoints(Tournament.Points);
        bool isFull = Tournament.Tickets >= GuildTournament.MaxTicketAmount;
        string tickets = Tournament.Tickets.ToNumberString();
        if (isFull) tickets = HZRichTextHelper.ToSize(tickets, 105).Colorize(ColorProvider.FontColors.EpicQuote);
        _ticketsAmountText.Text = $"{tickets}/{GuildTournament.MaxTicketAmount}";
        ShowTicketTimer(!isFull);
        ShowBanner();
        ShowPlace();
        _shownSecond = 0;
    }

    private void ShowBanner()
    {
        _bannerText.Text = HasEnded ? LocaProvider.Localize("gt_end_dialog_title")
            : Page == TournamentPage.Shop ? LocaProvider.Localize("gt_shop_title")
            : LocaProvider.Localize("gt_floor", Floor.ToNumberString(), GuildTournament.MaxLevels.ToNumberString());
        PointNeedleAt(Floor);
    }

    private void ShowPoints(long points)
    {
        _previousPoints = points;
        _pointsAmountText.Text = points.ToNumberString();
    }

    /// <summary>The lift arrives one floor deeper, and the points count up from where they stood before the fight.</summary>
    private void Ride()
    {
        long from = Math.Min(_previousPoints, Tournament.Points), gain = Tournament.Points - from;
        float seconds = Math.Clamp(SecondsPerPoint * gain, ShortestCountUp, LongestCountUp);
        _countUp = this.Move(seconds, Ease.Linear, passed => ShowPoints(from + (long)(passed * gain)));
        Jolt(Floor);
    }

    private void UpdateTimers()
    {
        long second = (long)GameModel.Server.EstimatedServerTime;
        if (second == _shownSecond) return;
        _shownSecond = second;
        if (_freeTicketTimerText.Shown) ShowTimer(_freeTicketTimerText, GuildTournament.TicketGeneratedAmount, Tournament.SecondsLeftFreeTicket);
        ShowTimer(_delevelTimerText, GuildTournament.DelevelAmount, Tournament.SecondsLeftDelevel);
    }

    /// <summary>What has come of a time that is over, only the server knows.</summary>
    private static void ShowTimer(LocaText timer, int amount, double secondsLeft)
    {
        long seconds = (long)secondsLeft;
        string time = seconds < Periods.Day ? TimeLocaHelper.LocalizeArenaDuration(Math.Max(0, seconds)) : TimeLocaHelper.LocalizeDuration(seconds);
        timer.SetValues(amount.ToNumberString(), time);
        if (seconds < 0) PollingSystem.Poll();
    }
}
