namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>How a key that was found gets into its lock: it is shown, it flies, and the dungeon opens.</summary>
public sealed partial class DungeonsScreen
{
    private const float KeySize = 180, KeySizeInLock = 60;

    // A key that the server has refused stays in the pocket till the next visit.
    private readonly HashSet<Unlock> _triedKeys = [];
    private bool _isCurrentlyAnimating, _hasFlown;
    // Something else has closed the news of its key before that was on its way.
    private DungeonButton? _interrupted;

    /// <summary>One key after the other, the lowest number first.</summary>
    private void UseNextKey() => AfterDialogs(() =>
    {
        if (!_isCurrentlyAnimating && DungeonHelper.GetMapKeys(GameModel, IsShadow).Find(_triedKeys.Add) is { } key) HandleNewKeyUnlock(key);
    });

    private void HandleNewKeyUnlock(Unlock key)
    {
        (_isCurrentlyAnimating, _hasFlown) = (true, false);
        DeactivateConditionTooltip();
        var button = GetDungeonButton((DungeonType)(key.ID - 1));
        RecentlyUnlockedDungeons.Add(button.Type);
        if (ScreenManager.IsLandscape)
        {
            ClearSelection();
            ShowPlace(button.Type);
            new OpenDungeonCommand(DungeonScreenMode.NewKeyDungeon).Execute();
        }
        _map.GoTo(button, atOnce: false, speed: 4);
        new OpenElementUnlockScreenCommand(key, from => Fly(button, from), () =>
        {
            if (_isCurrentlyAnimating && !_hasFlown) _interrupted = button;
        }).Execute();
    }

    /// <summary>The lock opens without the flight, as soon as the map is in view again.</summary>
    private void ResumeCeremony()
    {
        if (_interrupted is not { } button || ScreenManager.CurrentDialog != null) return;
        _interrupted = null;
        Unlock(button);
    }

    private void EndCeremony() => (_isCurrentlyAnimating, _interrupted) = (false, null);

    private void Fly(DungeonButton button, Engine.Layout.LayoutRect from)
    {
        if (!_isCurrentlyAnimating) return;
        _hasFlown = true;
        _map.GoTo(button, atOnce: true);
        var key = new ItemIdentifier(ItemType.Key, DungeonHelper.DungeonTypeToKeyIndex(button.Type, IsShadow));
        if (Flight.To(button.StateImage, from.WorldCenter, KeySize, KeySizeInLock, () => Unlock(button), turns: 1) is { } flying)
            ItemSprites.LoadItem(flying.Image, key);
    }

    private void Unlock(DungeonButton button)
    {
        if (!_isCurrentlyAnimating) return;
        SoundPlayer.LoadAndPlay(SoundPaths.Unlock, SoundType.Effect);
        button.StartOpeningAnimation(() =>
        {
            EndCeremony();
            UpdateDungeons(supressKeyUnlocks: false);
            if (_isCurrentlyAnimating) return;
            if (button.State == DungeonState.Open) SetSelectedDungeon(button, DungeonScreenMode.Default, immediateFocus: false);
            else SelectWhatIsNext();
        });
    }
}
