/*
 * Keeps the buttons of one world's map in step with the game model and decides which dungeon is
 * selected. OnOpenScreen sets sprites and levels without touching new keys; OnAfterOpenedScreen
 * then starts the first key's ceremony or selects a dungeon. While _isCurrentlyAnimating is set,
 * clicks, keys, tooltips and model changes are ignored, and the end of the ceremony updates the
 * map and selects again. SetSelectedDungeon is the common way to a selection: in landscape it also
 * opens the pane, while in portrait it only moves the map.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The dungeons of one world on their map. New keys are put into their locks here.</summary>
public sealed partial class DungeonsScreen : AHZScreen<DungeonsScreenProperties>
{
    private const int Halloween = 8;

    // The first of each is that of the light world.
    private readonly HashSet<DungeonType>[] _recentlyUnlocked = [[], []];
    /// <summary>
    /// None means that nothing has been clicked in that world since login. The entry lasts across
    /// visits, so SelectWhatIsNext can return to it.
    /// </summary>
    private readonly DungeonType[] _lastClicked = [DungeonType.None, DungeonType.None];

    private DungeonButton? _selectedButton;
    // Upright there is no pane to say that everything is shut; a dialog does, once after each login.
    private bool _showDialogDungeonLocked;

    /// <summary>The last open dungeon has been cleared, and the upright map is to say so when it opens next.</summary>
    public static bool IsShowingDialogDungeonLocked { get; set; }

    public override ScreenType Type => ScreenType.Dungeons;
    protected override NavigationSection NavigationSection => NavigationSection.Dungeons;
    protected override string AmbientSound => "dot_base_03";
    public override ACommand AfterCloseClickedAction => new OpenDungeonsOverviewCommand(IsShadow ? DungeonCardType.Shadow : DungeonCardType.Light);
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentManager.IdentifierHelper(typeof(DungeonSprites)), ContentIdentifierHelper.GetDungeonWorldIdentifier(IsShadow)];

    private bool IsShadow => Properties.IsShadow;
    private int World => IsShadow ? 1 : 0;
    private string NameID => IsShadow ? "tutorial_title_shadow_dungeons" : "light_world";
    private HashSet<DungeonType> RecentlyUnlockedDungeons => _recentlyUnlocked[World];
    /// <summary>
    /// Portrait has no pane beside the map, so no button is marked there.
    /// </summary>
    private bool CanSelectButton => ScreenManager.IsLandscape && !_isCurrentlyAnimating;
    /// <summary>A finger leaves a shut dungeon when it is lifted, and only its next touch tells that it has read enough.</summary>
    private static bool IsPressedElsewhere => GameLoop.Current.Input.WentDown(PointerButton.Left)
        && GameLoop.Current.Pointer.Pressed?.GetAbove<DungeonButton>() is not { State: DungeonState.Closed };
    /// <summary>
    /// First in the order of the map's buttons, or null if none is open.
    /// </summary>
    private DungeonButton? FirstOpen => _map.DungeonButtons.FirstOrDefault(button => button.State == DungeonState.Open);

    protected override void RegisterEvents() => Listen(GameModel.Dungeons, OnDungeonsChanged);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        // A key that was tried on an earlier visit gets another chance.
        _triedKeys.Clear();
        _name.Text.TextID = NameID;
        if (ContentManager.GetContent<DungeonSprites>() is { } things
            && ContentManager.GetContent<DungeonWorldSprites>(ContentIdentifierHelper.GetDungeonWorldIdentifier(IsShadow)) is { } world)
            _map.SetSprites(things, world, IsShadow);
        DeactivateConditionTooltip();
        ClearSelection();
        // Rays and swords are set before the update, which takes them away again from buttons that
        // are not open.
        foreach (var button in _map.DungeonButtons) button.HasRays = button.IsAnimatingSwords = RecentlyUnlockedDungeons.Contains(button.Type);
        // The keys wait here, since OnAfterOpenedScreen decides whether their ceremony may start.
        UpdateDungeons(supressKeyUnlocks: true);
    }

    /// <summary>Whoever has just cleared a dungeon reads that first; the new key can wait for the next step.</summary>
    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        NextPictures.Behind(this, () => DungeonWorldSprites.PaintAll(IsShadow));
        var (wanted, mode) = (Properties.DungeonToSelect, Properties.DungeonScreenMode);
        if (mode != DungeonScreenMode.NextDungeon) UseNextKey();
        // If a ceremony has begun, the selection is left to its end.
        if (_isCurrentlyAnimating) return;
        // A wanted dungeon that is shut is selected only in NextDungeon mode; otherwise the choice
        // falls to SelectWhatIsNext.
        if (wanted != DungeonType.None && (GetDungeonButton(wanted).State == DungeonState.Open || mode == DungeonScreenMode.NextDungeon))
        {
            SetSelectedDungeon(GetDungeonButton(wanted), mode, immediateFocus: true);
            return;
        }
        // A key, or the other world, may have opened something since.
        if (wanted == DungeonType.None && ScreenManager.IsPortrait && IsShowingDialogDungeonLocked && FirstOpen == null)
            TellAllLocked(PopupType.Automatic);
        // If the dialog was opened just above, its flag is already set, so this does not open it a
        // second time.
        SelectWhatIsNext();
    }

    public override void OnCloseScreen()
    {
        // Fly and Unlock return when no ceremony is running, so a callback that arrives after
        // closing does nothing.
        EndCeremony();
        _map.ScrollRect.StopAutoScroll();
        _place.Clear();
    }

    public override void OnPlayerLogout()
    {
        foreach (var set in _recentlyUnlocked) set.Clear();
        Array.Fill(_lastClicked, DungeonType.None);
        // The static flag would otherwise carry over to the next player.
        _showDialogDungeonLocked = IsShowingDialogDungeonLocked = false;
    }

    public override void Frame()
    {
        base.Frame();
        if (_map.ScrollRect.HasUserInput || IsPressedElsewhere) DeactivateConditionTooltip();
        if (ScreenManager.IsLandscape) _map.MakeRoomFor(_name.Rect);
        // Asked in every frame; it does nothing until a ceremony was interrupted and no dialog is
        // open.
        ResumeCeremony();
    }

    /// <summary>
    /// Order number 1 is button 0. Numbers outside the map give the nearest end instead of an
    /// exception.
    /// </summary>
    public DungeonButton GetDungeonButton(DungeonType type) =>
        _map.DungeonButtons[Math.Clamp(type.ToOrderNumber() - 1, 0, _map.DungeonButtons.Count - 1)];

    public void OnDungeonClicked(DungeonType type)
    {
        if (_isCurrentlyAnimating) return;
        SetSelectedDungeon(GetDungeonButton(type), DungeonScreenMode.Default, immediateFocus: false);
        // In portrait SetSelectedDungeon returns before it removes the mark, so it is removed here
        // as well.
        RecentlyUnlockedDungeons.Remove(type);
        _lastClicked[World] = type;
        // For the same reason portrait opens the dungeon here; in landscape SetSelectedDungeon has
        // already done so.
        if (ScreenManager.IsPortrait) new OpenDungeonCommand(type, IsShadow, DungeonScreenMode.Default).Execute();
    }

    public void UpdateConditionTooltip(DungeonButton button)
    {
        if (!_isCurrentlyAnimating) _conditionTooltip.Show(button, IsShadow);
    }

    public void DeactivateConditionTooltip() => _conditionTooltip.Shown = false;

    protected override void HandleKeyInput()
    {
        // Up goes to the next higher dungeon, Down to the next lower one.
        if (Keys.WentUp(Key.Up)) SelectNeighbour(1);
        else if (Keys.WentUp(Key.Down)) SelectNeighbour(-1);
    }

    private void OnDungeonsChanged()
    {
        // A change during a ceremony is not lost, because the end of the opening updates all
        // buttons.
        if (!_isCurrentlyAnimating) UpdateDungeons(supressKeyUnlocks: false);
    }

    private void UpdateDungeons(bool supressKeyUnlocks)
    {
        // A key's number is one above the value of its dungeon type, so key 5 belongs to type 4.
        // These keys are not yet in their locks, and their dungeons get level -1 below.
        var keys = DungeonHelper.GetMapKeys(GameModel, IsShadow).ConvertAll(key => (DungeonType)(key.ID - 1));
        foreach (var button in _map.DungeonButtons)
        {
            // Whose key is still in the pocket stays shut.
            int level = keys.Contains(button.Type) ? -1 : DungeonHelper.GetDungeonLevel(GameModel, button.Type, IsShadow);
            button.SetLevel(level, IsShadow, DungeonHelper.GetMaxLevel(button.Type, IsShadow),
                DungeonHelper.GetCurrentMonster(GameModel, button.Type, IsShadow).Level);
            // The state is read after SetLevel has been given the new level; only open dungeons
            // keep their rays and swords.
            if (button.State != DungeonState.Open) button.HasRays = button.IsAnimatingSwords = false;
        }
        ShowFog();
        // This may start a ceremony, so callers that go on to select something check
        // _isCurrentlyAnimating afterwards.
        if (!supressKeyUnlocks) UseNextKey();
    }

    private void ShowFog()
    {
        var fog = FortressContentHelper.Fog;
        // The overlay is shown in the same step that gives it its sprite, once the content has
        // loaded.
        if (GameModel.Tavern.Special != Halloween) _fogOverlay.Shown = false;
        else ContentManager.LoadContent(fog, () => (_fogOverlay.Sprite, _fogOverlay.Shown) = (ContentManager.GetContent<Sprite>(fog), true));
    }

    /// <summary>The dungeon that was clicked last, or the first that is open, or the first that waits for its key.</summary>
    private void SelectWhatIsNext()
    {
        var last = _lastClicked[World] == DungeonType.None ? null : GetDungeonButton(_lastClicked[World]);
        // The last clicked dungeon counts only while it is open; otherwise the first open one
        // takes its place.
        if ((last?.State == DungeonState.Open ? last : FirstOpen) is { } open)
        {
            SetSelectedDungeon(open, DungeonScreenMode.Default, immediateFocus: true);
            return;
        }
        var locked = _map.DungeonButtons.FirstOrDefault(button => button.State == DungeonState.Closed);
        // Nothing is open here. The first closed dungeon is taken, then the last clicked one, then
        // simply the first button, so there is something to select.
        SetSelectedDungeon(locked ?? last ?? _map.DungeonButtons[0], DungeonScreenMode.RequireNewKeys, immediateFocus: true);
        if (locked != null && ScreenManager.IsPortrait && !_showDialogDungeonLocked) TellAllLocked(PopupType.UserTriggered);
    }

    /// <summary>
    /// Setting _showDialogDungeonLocked means that the dialog has been shown, and keeps
    /// SelectWhatIsNext from repeating it until logout. The static request is used up at the same
    /// time.
    /// </summary>
    private void TellAllLocked(PopupType popupType)
    {
        (_showDialogDungeonLocked, IsShowingDialogDungeonLocked) = (true, false);
        new OpenDialogAction("all_dungeons_are_locked_title", "all_dungeons_are_locked_text", popupType).Execute();
    }

    private void SetSelectedDungeon(DungeonButton selected, DungeonScreenMode screenMode, bool immediateFocus)
    {
        // The former button has to lose its mark before the field points to the new one.
        ClearSelection();
        DeactivateConditionTooltip();
        _selectedButton = selected;
        _map.GoTo(selected, immediateFocus);
        if (ScreenManager.IsPortrait) return;
        ShowPlace(selected.Type);
        // Without an open dungeon the pane is opened with the mode alone, and the button is
        // neither marked nor stripped of its rays.
        if (screenMode == DungeonScreenMode.RequireNewKeys)
        {
            new OpenDungeonCommand(screenMode).Execute();
            return;
        }
        (selected.Selected, selected.HasRays) = (CanSelectButton, false);
        RecentlyUnlockedDungeons.Remove(selected.Type);
        new OpenDungeonCommand(selected.Type, IsShadow, screenMode).Execute();
    }

    private void ShowPlace(DungeonType type) => _place.Show(ContentIdentifierHelper.GetBackgroundIdentifier(GameModel, type, IsShadow), IsShadow);

    private void ClearSelection()
    {
        _selectedButton?.Selected = false;
        _selectedButton = null;
    }

    private void SelectNeighbour(int step)
    {
        if (_selectedButton == null || _isCurrentlyAnimating) return;
        int count = _map.DungeonButtons.Count, from = _selectedButton.Type.ToOrderNumber() - 1;
        for (int i = 1; i < count; i++)
        {
            // Wraps round at both ends: with 10 buttons, from 0 and step -1, the first try is (0 -
            // 1 + 10) % 10 = 9. The loop ends before it comes back to the start, so with no other
            // dungeon open the selection stays.
            var next = _map.DungeonButtons[(from + i * step + i * count) % count];
            if (next.State != DungeonState.Open) continue;
            SetSelectedDungeon(next, DungeonScreenMode.Default, immediateFocus: false);
            return;
        }
    }

    private static void OnTownPortalClicked()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.DungeonGate, SoundType.Effect);
        new OpenTownCommand().Execute();
    }
}
