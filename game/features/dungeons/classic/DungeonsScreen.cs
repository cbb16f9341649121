using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The dungeons of one world on their map. New keys are put into their locks here.</summary>
public sealed partial class DungeonsScreen : AHZScreen<DungeonsScreenProperties>
{
    private const int Halloween = 8;
    private const double WheelRest = 0.1;

    private static readonly DungeonType[] Places = [DungeonType.DesecratedCatacombs, DungeonType.Hell];

    // Unlocked and not looked at since; the first set is that of the light world.
    private readonly HashSet<DungeonType>[] _recentlyUnlocked = [[], []];
    private readonly DungeonType[] _lastClicked = [DungeonType.None, DungeonType.None];

    private DungeonButton? _selected;
    private readonly HashSet<Unlock> _triedKeys = [];
    private bool _isUnlocking, _hasFlown;

    public override ScreenType Type => ScreenType.Dungeons;
    protected override NavigationSection NavigationSection => NavigationSection.Dungeons;
    protected override string AmbientSound => "dot_base_03";
    public override ACommand AfterCloseClickedAction => new OpenDungeonsOverviewCommand(IsShadow ? DungeonCardType.Shadow : DungeonCardType.Light);
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentManager.IdentifierHelper(typeof(DungeonSprites)), ContentIdentifierHelper.GetDungeonWorldIdentifier(IsShadow), Place];

    private bool IsShadow => Properties.IsShadow;
    private int World => IsShadow ? 1 : 0;
    private HashSet<DungeonType> RecentlyUnlocked => _recentlyUnlocked[World];
    private ContentIdentifier Place => ContentIdentifierHelper.GetBackgroundIdentifier(GameModel, Places[World], isShadow: false);

    protected override void RegisterEvents() => GameModel.Dungeons.Register(OnDungeonsChanged);
    protected override void UnregisterEvents() => GameModel.Dungeons.Unregister(OnDungeonsChanged);

    public override void OnOpenScreen()
    {
        _isUnlocking = false;
        _triedKeys.Clear();
        _name.Text.TextID = IsShadow ? "tutorial_title_shadow_dungeons" : "light_world";
        _place.Sprite = ContentManager.GetContent<Sprite>(Place);
        if (ContentManager.GetContent<DungeonSprites>() is { } things
            && ContentManager.GetContent<DungeonWorldSprites>(ContentIdentifierHelper.GetDungeonWorldIdentifier(IsShadow)) is { } world)
            _map.Paint(things, world, IsShadow);
        _fog.Shown = GameModel.Tavern.Special == Halloween;
        _conditionTooltip.Hide();
        ShowDungeons();
    }

    /// <summary>Whoever has just cleared a dungeon reads that first; his new key can wait for the next step.</summary>
    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (Properties.DungeonScreenMode != DungeonScreenMode.NextDungeon && TryUseKey()) return;
        var wanted = Properties.DungeonToSelect;
        if (wanted != DungeonType.None
            && (_map[wanted].DungeonState == DungeonState.Open || Properties.DungeonScreenMode == DungeonScreenMode.NextDungeon))
            Select(_map[wanted], Properties.DungeonScreenMode, atOnce: true);
        else if (_lastClicked[World] != DungeonType.None && _map[_lastClicked[World]].DungeonState == DungeonState.Open)
            Select(_map[_lastClicked[World]], DungeonScreenMode.Default, atOnce: true);
        else if (FirstOpen is { } open) Select(open, DungeonScreenMode.Default, atOnce: true);
        else Select(_map.Buttons.FirstOrDefault(button => button.DungeonState == DungeonState.Closed) ?? _map.Buttons[0],
            DungeonScreenMode.RequireNewKeys, atOnce: true);
    }

    public override void OnCloseScreen()
    {
        _isUnlocking = false;
        _map.Scroll.StopAutoScroll();
        _place.Sprite = null;
    }

    public override void OnPlayerLogout()
    {
        foreach (var set in _recentlyUnlocked) set.Clear();
        Array.Fill(_lastClicked, DungeonType.None);
        _selected = null;
    }

    public override void Frame()
    {
        base.Frame();
        if (_map.Scroll.TimeSinceLastScroll < WheelRest) _conditionTooltip.Hide();
    }

    protected override void HandleKeyInput()
    {
        if (Keys.WentUp(Key.Up)) SelectNext(1);
        else if (Keys.WentUp(Key.Down)) SelectNext(-1);
    }

    private DungeonButton? FirstOpen => _map.Buttons.FirstOrDefault(button => button.DungeonState == DungeonState.Open);

    /// <summary>A change may bring a new key.</summary>
    private void OnDungeonsChanged()
    {
        if (_isUnlocking) return;
        ShowDungeons();
        if (Properties.DungeonScreenMode != DungeonScreenMode.NextDungeon) TryUseKey();
    }

    private void ShowDungeons()
    {
        var keys = DungeonHelper.GetMapKeys(GameModel, IsShadow).ConvertAll(key => (DungeonType)(key.ID - 1));
        foreach (var button in _map.Buttons)
        {
            int max = DungeonHelper.GetMaxLevel(button.Type, IsShadow);
            // Whose key is still in the pocket stays shut.
            if (keys.Contains(button.Type)) button.SetLevel(-1, IsShadow, max, 0);
            else button.SetLevel(DungeonHelper.GetDungeonLevel(GameModel, button.Type, IsShadow), IsShadow, max,
                DungeonHelper.GetCurrentMonster(GameModel, button.Type, IsShadow).Level);
            bool isNew = button.DungeonState == DungeonState.Open && RecentlyUnlocked.Contains(button.Type);
            (button.HasRays, button.HasSwords, button.Selected) = (isNew, isNew, button == _selected && !_isUnlocking);
        }
    }

    private void Select(DungeonButton button, DungeonScreenMode mode, bool atOnce)
    {
        if (mode is DungeonScreenMode.Default or DungeonScreenMode.NextEnemy && button.DungeonState != DungeonState.Open)
        {
            if (FirstOpen is { } open) button = open;
            else mode = DungeonScreenMode.RequireNewKeys;
        }
        _selected?.Selected = false;
        _conditionTooltip.Hide();
        _selected = button;
        _map.GoTo(button, atOnce);
        if (ScreenManager.IsPortrait) return;
        if (mode != DungeonScreenMode.RequireNewKeys)
        {
            button.Selected = true;
            (button.HasRays, button.HasSwords) = (false, false);
            RecentlyUnlocked.Remove(button.Type);
        }
        (mode == DungeonScreenMode.RequireNewKeys ? new OpenDungeonCommand(mode) : new OpenDungeonCommand(button.Type, IsShadow, mode)).Execute();
    }

    private void OnDungeonClicked(DungeonType type)
    {
        if (_isUnlocking) return;
        _lastClicked[World] = type;
        Select(_map[type], DungeonScreenMode.Default, atOnce: false);
        if (ScreenManager.IsPortrait) new OpenDungeonCommand(type, IsShadow, DungeonScreenMode.Default).Execute();
    }

    private void SelectNext(int step)
    {
        if (_selected == null || _isUnlocking) return;
        int count = _map.Buttons.Count, from = _selected.Type.ToOrderNumber() - 1;
        for (int i = 1; i < count; i++)
        {
            var next = _map.Buttons[(from + i * step + i * count) % count];
            if (next.DungeonState != DungeonState.Open) continue;
            Select(next, DungeonScreenMode.Default, atOnce: false);
            return;
        }
    }

    private void LookAtLock(DungeonButton button, bool isLookedAt)
    {
        if (isLookedAt && !_isUnlocking) _conditionTooltip.Show(button, IsShadow);
        else _conditionTooltip.Hide();
    }

    private static void OnTownPortalClicked()
    {
        SoundPlayer.LoadAndPlay(SoundPaths.DungeonGate, SoundType.Effect);
        new OpenTownCommand().Execute();
    }
}
