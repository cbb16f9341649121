using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A hero who has played on this device. The whole plate is the button.</summary>
public sealed partial class PlayerSelectButton : VantorButton, IGround
{
    private PlayerData _player = new();
    private PlayerGrid _grid;
    private bool _isInEditMode;

    public Roles Roles => Roles.OnWood;

    public void Init(PlayerData player, PlayerGrid grid)
    {
        (_player, _grid) = (player, grid);
        Show(player, canMoveSideways: grid.Count > 1, canMoveUp: grid.Count > grid.PlayersPerRow);
    }

    public bool IsSelected { set => _selection.Shown = value; }

    public bool IsInEditMode
    {
        set
        {
            _isInEditMode = value;
            _editButtons.Shown = value;
            UpdateTimer(UnixTimestamp.UtcSeconds);
        }
    }

    /// <summary>What he was left doing, until it is done; then it calls.</summary>
    public void UpdateTimer(int utcNowTimestamp)
    {
        int left = _player.GetNextActionTime(utcNowTimestamp);
        _action.Shown = left >= 0 && !_isInEditMode;
        if (left < 0) return;
        _actionTime.Text = TimeLocaHelper.LocalizeDuration(left, showMinuteZeros: true);
        _actionLight.Alpha = left > 0 ? 1 : Wave.Between(0, 1, speed: 5);
    }
}
