/*
 * Draws the board that tells how much adventure time is left, as a bar, a caption and a note on
 * the rest. Show paints the present state, including which parts are visible and where the button
 * leads. Preview writes over the bar, the caption and the note with what one quest would leave,
 * and doesn't touch the button, the hint or the visibility. Whichever of the two ran last decides
 * the texts.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How much adventure the day still holds, on a board at the foot of the tavern. Beer brings some of it back.</summary>
internal sealed class AdventureTime : Component
{
    public const float Left = 710, Top = 1226, Width = 1700, Height = 160;

    /// <summary>
    /// The quest time that makes up a full bar: a quest of 1500 seconds takes 1500 / 6000 * 100 =
    /// 25 percent.
    /// </summary>
    private const float FullSeconds = 6000;

    private readonly Bar _bar = new Bar(Dye.Ochre).WithEffects(ParticleEffects.Bubbles);
    private readonly Label _caption = new(), _hint = new();
    private readonly Note _rest = new();
    private readonly MainButton _next = new();

    /// <param name="hasNext">With the button that leads on.</param>
    public AdventureTime(bool hasNext = true)
    {
        // The texts stop 460 before the right edge to stay clear of the button, which begins 420
        // before it.
        float end = hasNext ? 460 : 56;
        _next.Shown = hasNext;
        this.With(new Board(
            new Icon(Sign.Tavern, 96).At(32, 32), _caption.Fill(150, 28, end, 84), _rest.ToRight().Fill(150, 28, end, 84),
            _bar.Fill(144, 76, end - 6, 26),
            _hint.Fill(150, 30, end, 30), _next.At(Width - 420, 22, 380, 116)).Fill()).Sized(Width, Height);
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
        ShowTime(tavern.AdventureTimePercent, tavern.AdventureTimePercent);
        _caption.Values = [[Percent(tavern.AdventureTimePercent)]];
        _caption.TextID = "thirst_for_adventure_caption";
        bool isFree = state == ActionStatus.None, hasBeer = tavern.BeerBought < tavern.MaxBeer;
        _rest.TextID = tavern.AdventureTimeLeft ? "" : hasBeer ? "tavern_thirst_gone" : "tavern_day_is_done";
        foreach (var part in new Component[] { _bar, _caption, _rest }) part.Shown = isFree;
        _hint.TextID = state switch { ActionStatus.Working => "tavern_working_hint", ActionStatus.Questing => "tavern_questing_hint", _ => "" };
        _next.TextID = state switch
        {
            ActionStatus.Working => "tavern_to_work",
            ActionStatus.Questing => "tavern_to_quest",
            _ => tavern.AdventureTimeLeft ? "tavern_choose_quest" : "tavern_have_beer"
        };
        // A busy player can always press it, as it then leads to the work or the quest. A free one
        // needs adventure time or another beer.
        _next.Interactable = !isFree || tavern.AdventureTimeLeft || hasBeer;
    }

    /// <summary>What a quest would leave of it.</summary>
    public void Preview(GameModel model, Quest quest)
    {
        float now = model.Tavern.AdventureTimePercent, share = quest.Duration / FullSeconds * 100;
        // The difference may fall below zero: with 20 percent left and a share of 25, the bar is
        // clamped to 0, the ghost stays at 0.2 and the note says 0.
        ShowTime(now, now - share);
        _caption.Values = [[Percent(now), Percent(share)]];
        _caption.TextID = "thirst_for_adventure_caption_selected";
        _rest.Values = [[Percent(Math.Max(0, now - share))]];
        _rest.TextID = ScreenManager.IsPortrait ? "" : "tavern_thirst_after_quest";
    }

    private void ShowTime(float before, float after)
    {
        _bar.Value = Math.Clamp(after / 100, 0, 1);
        _bar.Ghost = before / 100;
    }

    private static string Percent(float value) => value.ToNumberStringOptionalDecimals("0.##");
}
