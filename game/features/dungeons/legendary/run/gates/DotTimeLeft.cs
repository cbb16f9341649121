namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How long the legendary dungeon is still open.</summary>
internal sealed class DotTimeLeft : Component, IFrameStep
{
    private readonly Caption _timeText = new("dot_available", 34) { Values = [[""]] };
    private readonly Image _plate = Artwork.Frame("plate");
    private long _shown = -1;

    public DotTimeLeft() =>
        this.Sized(430, RunHead.Height).With(_plate.With(new Icon(Sign.Clock, 56).At(20, 16), _timeText.Fill(80, 0, 20, 4)).Fill());

    public void Frame()
    {
        long seconds = Math.Max(0, (long)GameModelManager.CurrentGameModel.Dungeons.DotSecondsLeft);
        if (seconds == _shown) return;
        (_shown, _plate.Shown) = (seconds, seconds > 0);
        // Digits of one width keep the words before them still.
        _timeText.SetValues($"<mspace=0.6em>{TimeLocaHelper.LocalizeDuration(seconds)}</mspace>");
    }

    protected override void OnShown() => Frame();
}
