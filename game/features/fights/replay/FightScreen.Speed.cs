/*
 * Holds the speeds of the replay; ChooseSpeed passes a new tier to the animations, while ShowSpeed
 * changes only the button, its badge and the life bars.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How fast the replay runs.</summary>
public sealed partial class FightScreen
{
    private const float FirstSpeed = 1.5f;

    private static readonly FightSpeedSetting Speeds = new(FirstSpeed, 3, 6);

    /// <summary>
    /// Counted from the first speed: 3 / 1.5 shows x2, 6 / 1.5 shows x4.
    /// </summary>
    private string SpeedFactor => $"x{(Speeds.Tiers[_speed.CurrentSelection] / FirstSpeed).ToNumberStringOptionalDecimals("0.#")}";

    private void ShowSpeed(int tier)
    {
        _speed.SetSelectionOption(tier);
        _speedFactor.Text = SpeedFactor;
        _left.Board.Life.Speed = _right.Board.Life.Speed = Speeds.Tiers[_speed.CurrentSelection];
    }

    private void ChooseSpeed(int tier)
    {
        ShowSpeed(tier);
        _animations.OnSpeedTierChanged(tier);
    }
}
