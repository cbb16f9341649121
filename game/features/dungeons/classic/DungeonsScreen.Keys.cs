namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How a key that was found gets into its lock: it is shown, it flies, and the dungeon opens.</summary>
public sealed partial class DungeonsScreen
{
    private const float KeySize = 180, KeySizeInLock = 60;

    /// <summary>One key after the other, the lowest number first.</summary>
    private bool TryUseKey()
    {
        // A key that was refused stays in the pocket till the next visit.
        if (_isUnlocking || DungeonHelper.GetMapKeys(GameModel, IsShadow).Find(found => !_triedKeys.Contains(found)) is not { } key) return false;
        _triedKeys.Add(key);
        (_isUnlocking, _hasFlown) = (true, false);
        _conditionTooltip.Hide();
        var button = _map[(DungeonType)(key.ID - 1)];
        RecentlyUnlocked.Add(button.Type);
        if (ScreenManager.IsLandscape)
        {
            _selected?.Selected = false;
            _selected = null;
            new OpenDungeonCommand(DungeonScreenMode.NewKeyDungeon).Execute();
        }
        _map.GoTo(button, atOnce: false, speed: 4);
        new OpenElementUnlockScreenCommand(key, from => Fly(button, from), GoOnWithoutKey).Execute();
        return true;
    }

    /// <summary>Something else has closed the news before the key was on its way.</summary>
    private void GoOnWithoutKey()
    {
        if (!_isUnlocking || _hasFlown) return;
        _isUnlocking = false;
        ShowDungeons();
    }

    private void Fly(DungeonButton button, Engine.Layout.LayoutRect from)
    {
        if (!Visible) return;
        _hasFlown = true;
        _map.GoTo(button, atOnce: true);
        var key = new ItemIdentifier(ItemType.Key, DungeonHelper.DungeonTypeToKeyIndex(button.Type, IsShadow));
        if (Flight.To(button.Sign, from.WorldCenter, KeySize, KeySizeInLock, () => Unlock(button), turns: 1) is { } flying)
            ItemSprites.LoadItem(flying.Image, key);
    }

    private void Unlock(DungeonButton button)
    {
        SoundPlayer.LoadAndPlay(SoundPaths.Unlock, SoundType.Effect);
        button.StartOpeningAnimation(() =>
        {
            _isUnlocking = false;
            ShowDungeons();
            if (!TryUseKey()) Select(button, DungeonScreenMode.Default, atOnce: false);
        });
    }
}
