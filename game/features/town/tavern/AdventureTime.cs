/*
 * Shows the remaining adventure time as a bar, a text and a candle, next to the button that leads
 * on. Show presents the current state of the model, and Preview presents what a quest would leave;
 * both set Time, then the ghost behind the bar, then the text. Frame only animates the flame and
 * the ghost, and hides the board while a dialog covers it.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How much adventure the day still holds, on a board at the foot of the tavern. A candle burns as long as there is any.</summary>
internal sealed class AdventureTime : Component, IFrameStep
{
    public const float Left = 710, Top = 1226, Width = 1700, Height = 160;

    /// <summary>
    /// Below this the candle counts as burnt down, so a tiny remainder from rounding does not keep
    /// it lit.
    /// </summary>
    private const float Empty = 0.001f;
    private const int StepsPerSecond = 10;

    private readonly Bar _bar = new Bar(Dye.Ochre).WithEffects(ParticleEffects.Bubbles);
    private readonly Image _candleImage = new(), _candleFire = new();
    private readonly Label _progressText = new(), _hint = new Label { Wraps = true };
    private readonly Note _rest = new();
    private readonly MainButton _next = new();
    private readonly Board _board;
    /// <summary>
    /// Number of the last animation step drawn, which lets Frame skip the frames in between.
    /// </summary>
    private int _step;

    /// <param name="hasNext">With the button that leads on.</param>
    public AdventureTime(bool hasNext = true)
    {
        bool isUpright = ScreenManager.IsPortrait;
        var gauge = new Group().With(_progressText.Fill(6, 6, 0, 60), _rest.ToRight().Fill(6, 6, 6, 60), _bar.Fill(0, 54, 0, 4), _hint.Fill());
        var candle = new Group().With(_candleImage.At(-14, 0, 112, 112), _candleFire.At(14, -8, 52, 52)).Sized(90, 116);
        (_next.Shown, _rest.Shown) = (hasNext, !isUpright);
        _candleFire.Rect.MovePivot(new(0.5f, 0));
        var row = new Line(candle, gauge.High(116).Grows(), _next.Sized(isUpright ? 320 : 380, 116)).Apart(isUpright ? Gap.Sign : Gap.Group);
        _board = new Board(row.Fill(36, 22, 36, 22));
        this.With(_board.Fill()).Sized(isUpright ? Upright.Pane : Width, Height);
    }

    /// <summary>In percent of a full day.</summary>
    private float Time
    {
        // May fall below zero in a preview, so the bar and the texts limit it themselves.
        get;
        set
        {
            field = value;
            UpdateBar();
        }
    }

    public AdventureTime OnNext(Action next)
    {
        _next.OnClick(next);
        return this;
    }

    /// <summary>What is left of the day, or what keeps the player busy.</summary>
    public void Show(GameModel model)
    {
        var (tavern, state) = (model.Tavern, model.GameStateMachine.ActionStatus);
        Time = tavern.AdventureTimePercent;
        // Must follow the setting of Time, because the candle is lit by its value once the
        // underlay is off.
        SetBarUnderlay(visible: false, 0);
        UpdateProgressText("thirst_for_adventure_caption", Time);
        bool isFree = state == ActionStatus.None, hasBeer = tavern.BeerBought < tavern.MaxBeer;
        // Stays empty while time is left or the hero is busy. When he is free without time, 3 of
        // 10 beers drunk gives "tavern_thirst_gone", and 10 of 10 gives "tavern_day_is_done".
        _rest.TextID = tavern.AdventureTimeLeft || !isFree ? "" : hasBeer ? "tavern_thirst_gone" : "tavern_day_is_done";
        _bar.Shown = _progressText.Shown = isFree;
        _hint.TextID = state switch { ActionStatus.Working => "tavern_working_hint", ActionStatus.Questing => "tavern_questing_hint", _ => "" };
        _next.TextID = state switch
        {
            ActionStatus.Working => "tavern_to_work",
            ActionStatus.Questing => "tavern_to_quest",
            _ => tavern.AdventureTimeLeft ? "tavern_choose_quest" : "tavern_have_beer"
        };
        // Blocked only when the hero is free and has neither time nor beer left, since then there
        // is nothing to lead on to.
        _next.Interactable = !isFree || tavern.AdventureTimeLeft || hasBeer;
    }

    /// <summary>What a quest would leave of it.</summary>
    public void Preview(GameModel model, Quest quest)
    {
        // With 40 percent left, a quest that takes a tenth of Thirst.OfDay has a share of 10: the
        // bar falls to 0.3 while the ghost stays at 0.4.
        float now = model.Tavern.AdventureTimePercent, share = (float)quest.Duration / Thirst.OfDay * 100;
        Time = now - share;
        SetBarUnderlay(visible: now > 0, now / 100);
        UpdateProgressText("thirst_for_adventure_caption_selected", now, share);
        _rest.Values = [[Percent(Math.Max(0, Time))]];
        _rest.TextID = "tavern_thirst_after_quest";
    }

    public void Frame()
    {
        // Comes before the early return, so the board appears and vanishes without waiting for the
        // next step.
        _board.Shown = !IsUnderTable;
        // Ten steps a second: a game time of 12.34 gives step 123, and further frames within that
        // step change nothing.
        int step = (int)(Clock.GameTime * StepsPerSecond);
        if (step == _step || Pace.IsCovered(this)) return;
        _step = step;
        _candleFire.Rect.Scale = new(1 - 0.06f * Wave.Sine(11), 1 + 0.1f * Wave.Sine(7));
        if (_bar.Ghost > 0) _bar.GhostAlpha = Wave.Between(0.4f, 1, speed: 2);
    }

    /// <summary>The tables and the quests reach down to the board of the tavern, and would leave a strip of it.</summary>
    private bool IsUnderTable =>
        ScreenManager.Instance?.CurrentDialog is ShellGamerScreen or DiceGameScreen or QuestGiverScreen && Pace.IsCovered(this);

    private void SetBarUnderlay(bool visible, float value)
    {
        _bar.Ghost = visible ? Math.Clamp(value, 0, 1) : 0;
        // In a preview the candle burns as long as there is time now, even if the quest would use
        // it up. With 8 percent left and a share of 10, the bar is empty but the flame stays.
        _candleFire.Shown = visible || Time > Empty;
    }

    private void UpdateBar()
    {
        _bar.Value = Math.Clamp(Time / 100, 0, 1);
        // While the sprites are not loaded the images stay as they are; the next change of Time
        // tries again.
        if (ContentManager.GetContent<TavernLifeSprites>() is { } life) (_candleImage.Sprite, _candleFire.Sprite) = (life.Candle, life.CandleFire);
    }

    private void UpdateProgressText(string textID, params float[] percents)
    {
        _progressText.Values = [[.. percents.Select(Percent)]];
        _progressText.TextID = textID;
    }

    private static string Percent(float value) => value.ToNumberStringOptionalDecimals("0.##");
}
