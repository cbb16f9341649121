/*
 * Shows one unlock condition as an icon beside a text; DungeonConditionTooltip keeps two of these
 * and refills them for the dungeon it explains.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One line of what has to be done before a dungeon opens.</summary>
internal sealed class DungeonCondition : Line
{
    private readonly Paragraph _text = new("", ScreenManager.IsPortrait ? 34 : Sizes.Body) { VerticalAlign = VerticalAlign.Middle };
    private readonly Icon _checkMark = new(Sign.Check, 44);

    public DungeonCondition() => this.With(_checkMark, _text.Grows());

    /// <summary>Nothing hides the line.</summary>
    public void UpdateCondition(ConditionData? data)
    {
        Shown = data != null;
        if (data == null) return;
        _text.Text = data.Text;
        // The check mark needs both flags: a condition fulfilled ahead of its prerequisite still
        // shows the lock and the disabled colour.
        bool isDone = data is { PrerequisiteFulfilled: true, Fulfilled: true };
        _checkMark.Sign = isDone ? Sign.Check : Sign.Lock;
        _text.Role = !data.PrerequisiteFulfilled ? Role.Disabled : isDone ? Role.Good : Role.Text;
    }
}
