/*
 * Fills a plate with one stored hero and keeps it current. The screen calls Init for the hero's
 * data and then sets IsInEditMode, which hides or shows what depends on the mode. After that
 * UpdateTimer runs at short intervals for the countdown, and ShowFaceIfIn waits for the plate to
 * come near the visible part of the list.
 */
using VantorGames.Engine.Layout;
using VantorGames.HarnockAndZindle.PlayerPreferences;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A hero who has played on this device. The whole plate is the button.</summary>
public sealed partial class PlayerSelectButton : VantorButton, IGround
{
    private PlayerData _player = new();
    private bool _isInEditMode, _isInitialized;

    public Roles Roles => Roles.OnWood;

    /// <summary>
    /// Also called for a button that showed another hero before, so the face is hidden and marked
    /// as not yet built.
    /// </summary>
    public void Init(PlayerData player)
    {
        (_player, _isInitialized, _portrait.Shown) = (player, false, false);
        _name.Text = player.Name;
        // Left empty for a hero without a login, as GetLastLogin would give a question mark.
        _lastLogin.Text = player.LastLoginTimestamp > 0 ? PlayerSelectTooltipHelper.GetLastLogin(player) : "";
        _level.Count = player.Level;
        _calling.Shown = Enum.IsDefined(player.Class) && player.HasFace;
        if (_calling.Shown) _calling.Sign = Signs.Of(player.Class);
        _unsaved.Shown = player.Unsaved && !GameModelManager.CurrentGameModel.Server.IsPublicBeta;
        if (player.ActionType.GetIcon() is { } action) _actionIcon.Sign = action;
        ShowWorld(player.Server);
    }

    public void SetMovementButtons(bool hasMultipleColumns, bool hasMultipleRows)
    {
        _moveLeft.Shown = _moveRight.Shown = hasMultipleColumns;
        _moveUp.Shown = _moveDown.Shown = hasMultipleRows;
    }

    /// <summary>A face is put together only when its plate first comes into view.</summary>
    public void ShowFaceIfIn(LayoutRect view)
    {
        // Only the height counts. With a view 860 high and a plate of 400 the limit is 430 + 400 =
        // 830 between the centres, so the face is built while the plate is still 200 outside.
        if (_isInitialized || Math.Abs(view.WorldToLocal(Rect.WorldCenter).Y - view.Center.Y) > view.Height / 2 + Rect.Height) return;
        (_isInitialized, _portrait.Shown) = (true, _player.HasFace);
        if (_player.HasFace) (_portrait.Character, _portrait.ShowGoldFrame) = (_player, _player.ShowGoldFrame);
    }

    public bool IsSelected { set => _selection.Shown = value; }

    public bool IsInEditMode
    {
        set
        {
            _isInEditMode = value;
            _editButtons.Shown = value;
            Place();
            // This only hides. On leaving edit mode the warning comes back through Init, which
            // must run before this setter, and the play button through Place.
            if (value) _unsaved.Shown = _play.Shown = false;
            _sso.UpdateView(_player, showSocialOverlays: !value);
            UpdateTimer(UnixTimestamp.UtcSeconds);
        }
    }

    /// <summary>What he was left doing, until it is done; then it calls.</summary>
    public void UpdateTimer(int utcNowTimestamp)
    {
        // Below zero nothing is pending and the plate is hidden; at zero the action is done, and
        // the plate stays and pulses.
        int left = _player.GetNextActionTime(utcNowTimestamp);
        _action.Shown = left >= 0 && !_isInEditMode;
        if (left < 0) return;
        _actionTime.Text = TimeLocaHelper.LocalizeDuration(left, showMinuteZeros: true);
        _actionLight.Alpha = left > 0 ? 1 : Wave.Between(0, 1, speed: 5);
    }

    /// <summary>Worlds for testers and developers stand out.</summary>
    private void ShowWorld(string domain)
    {
        string name = WorldSelectLocaHelper.GetShortWorldName(domain, out string country);
        bool isForTesters = name.Contains("beta", StringComparison.OrdinalIgnoreCase) || name.Contains("test", StringComparison.Ordinal);
        _world.Text = country != "de" ? name : isForTesters ? name.MakeYellow() : name is "dev1" or "dev2" ? name.MakeRed() : name;
        _flag.Show(domain);
    }
}
