namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One line of what has to be done before a dungeon opens.</summary>
internal sealed class DungeonCondition : Component
{
    private readonly Label _text = new("", 30);
    private readonly Icon _checkMark = new(Sign.Check, 40), _lock = new(Sign.Lock, 36);

    public DungeonCondition() => this.With(_lock.At(0, 4), _checkMark.At(0, 2), _text.Fill(54, 0, 0, 0)).Sized(480, 46);

    /// <summary>Nothing hides the line.</summary>
    public void UpdateCondition(ConditionData? data)
    {
        Node.SetActive(data != null);
        if (data == null) return;
        _text.Text = data.Text;
        bool isDone = data is { PrerequisiteFulfilled: true, Fulfilled: true };
        _checkMark.Shown = isDone;
        _lock.Shown = !isDone;
        _text.Role = !data.PrerequisiteFulfilled ? Role.Disabled : isDone ? Role.Good : Role.Text;
    }
}
