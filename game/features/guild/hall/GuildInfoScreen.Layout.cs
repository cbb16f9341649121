namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildInfoScreen
{
    private const float TabsTop = 712;

    private readonly Image _place = new();
    private readonly Signboard _title = new(Sign.Guild);
    private readonly Backdrop _scene;
    private readonly CloseButton _close = new();
    private readonly Group _body = new();
    private readonly Panel _head = new();
    private readonly Ribbon _name = new("", Dye.Royal);
    private readonly COAView _coaView = new();
    private readonly Hotspot _arms = new();
    private readonly Tool _edit = new(Sign.Brush, 72);
    private readonly COAEditor _editor;
    private readonly GuildActionView _actions = new();
    private readonly Tabs _tabs = ScreenManager.IsPortrait
        ? new("guild_tab_words", "guild_tab_skills", "guild_tab_pets", "guild_tab_portal")
        : new("guild_tab_words", "guild_tab_skills", "guild_tab_pets");
    private readonly GuildDescriptionTabView _descriptionTab = new();
    private readonly GuildUpgradeTabView _upgradeTab = new();
    private readonly GuildPetTabView _petsTab = new();
    private readonly DemonPortalTabView _demonTab = new();

    protected override Node BuildLayout()
    {
        float left = StageGrid.X(5);
        return new Stage(
            _scene, _title,
            _body.Fill().With(
                _tabs.OnChange(OnTabClicked).At(left + 20, TabsTop, 600, 92),
                _head.With(
                    _arms.With(_coaView.Fill()).OnClick(OnCOAClicked), _edit.Tip("guild_arms_paint").OnClick(OnCOAClicked), _actions, _editor),
                _name, _descriptionTab,
                _upgradeTab.At(left, TabsTop + 76, 640, 612), _petsTab.At(left, TabsTop + 76, 640, 612),
                _demonTab.At(left + 664, TabsTop, 446, 688)),
            _close.OnClick(OnCloseClicked));
    }

    /// <summary>The whole stage: arms and deeds above, the tabs and the portal below.</summary>
    private void ArrangeWide()
    {
        float left = StageGrid.X(5);
        _head.At(left, StageGrid.Top, 1110, 540);
        _arms.At(34, 60, 400, 420);
        _edit.At(362, 424);
        _actions.At(444, 46, 620, 448);
        _editor.At(450, 52);
        _descriptionTab.At(left, TabsTop + 76, 640, 612);
    }

    /// <summary>The same on one page, where the portal is a tab among the others.</summary>
    private void ArrangeUpright()
    {
        _head.OnPage(StageGrid.Top, TabsTop - Gap.Sign);
        _arms.At(30, 110, 290, 300);
        _edit.At(60, 416);
        _actions.At(320, 52, 576, 448);
        _editor.At(300, 52);
        _tabs.At(Upright.Left + StageGrid.Gutter, TabsTop, Upright.Pane - 2 * StageGrid.Gutter, Tabs.Height);
        foreach (var page in (Component[])[_descriptionTab, _upgradeTab, _petsTab, _demonTab]) page.OnPage(TabsTop + 76, StageGrid.Bottom);
    }

    /// <summary>One half of the stage, from a column on: name, arms and deeds above, the description below.</summary>
    private void ArrangeNarrow(int column)
    {
        float side = ScreenManager.IsPortrait ? Upright.Left : StageGrid.X(column);
        _head.At(side, StageGrid.Top, 948, 700);
        _name.At(side + 74, StageGrid.Top - 30, 800, 104);
        _arms.At(22, 170, 330, 330);
        _edit.At(272, 520);
        _actions.At(352, 92, 550, 552);
        _editor.At(300, 180);
        _descriptionTab.At(side, 876, 948, 524);
    }
}
