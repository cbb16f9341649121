namespace VantorGames.HarnockAndZindle.Models;

/// <summary>One line of what opens a dungeon, and whether the player has done it.</summary>
public sealed class ConditionData(Func<bool> conditionCheck, Func<bool>? prerequisiteCheck, string textID, params string[] textValues)
{
    public ConditionData(Func<bool> conditionCheck, string textID, params string[] textValues) : this(conditionCheck, null, textID, textValues) { }

    public bool Fulfilled => conditionCheck();
    public bool HasPrerequisite => prerequisiteCheck != null;
    public bool PrerequisiteFulfilled => prerequisiteCheck?.Invoke() ?? true;
    public string Text => LocaProvider.Localize(textID, textValues);
}
