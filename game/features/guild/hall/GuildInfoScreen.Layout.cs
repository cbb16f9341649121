namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildInfoScreen
{
    private const float TabsTop = 712;

    private readonly Image _place = new();
    private readonly Signboard _title = new(Sign.Guild);
    private readonly Backdrop _scene;
    private readonly CloseButton _close = new();
    private readonly Node _body = new() { Name = "body" };
    private readonly Panel _head = new();
    private readonly Ribbon _name = new("", Dye.Royal);
    private readonly COAView _coaView = new();
    private readonly Hotspot _arms = new();
    private readonly Tool _edit = new(Sign.Brush, 72);
    private readonly COAEditor _editor;
    private readonly GuildActionView _actions = new();
    private readonly Tabs _tabs = new("guild_tab_words", "guild_tab_skills", "guild_tab_pets");
    private readonly GuildDescriptionTabView _descriptionTab = new();
    private readonly GuildUpgradeTabView _upgradeTab = new();
    private readonly GuildPetTabView _petsTab = new();
    private readonly DemonPortalTabView _demonTab = new();

    protected override Node BuildLayout()
    {
        _body.Rect.Stretch();
        _head.With(_arms.With(_coaView.Fill()).OnClick(OnCOAClicked), _edit.Tip("guild_arms_paint").OnClick(OnCOAClicked), _actions, _editor);
        foreach (var part in (Node[])[_tabs.OnChange(OnTabClicked), _head, _name, _descriptionTab, _upgradeTab, _petsTab, _demonTab])
            _body.AddChild(part);
        return new Stage(_scene, _title, _body, _close.OnClick(OnCloseClicked));
    }

    /// <param name="isWide">The own guild has a screen to itself. Others share it with their members, or with the list that they were chosen
    /// from.</param>
    private void Arrange(bool isWide)
    {
        foreach (var part in (Component[])[_scene, _title, _close]) part.Shown = !IsSubscreen;
        _tabs.Shown = isWide;
        _name.Shown = !isWide;
        if (isWide)
        {
            float left = StageGrid.X(5);
            _head.At(left, StageGrid.Top, 1110, 540);
            _arms.At(34, 60, 400, 420);
            _edit.At(362, 424);
            _actions.At(444, 46, 620, 448);
            _editor.At(450, 52);
            _tabs.At(left + 20, TabsTop, 600, 92);
            foreach (var tab in (Component[])[_descriptionTab, _upgradeTab, _petsTab]) tab.At(left, TabsTop + 76, 640, 612);
            _demonTab.At(left + 664, TabsTop, 446, 688);
            return;
        }
        float side = IsSubscreen ? StageGrid.X(0) : StageGrid.X(6);
        _head.At(side, StageGrid.Top, 948, 700);
        _name.At(side + 74, StageGrid.Top - 30, 800, 104);
        _arms.At(22, 170, 330, 330);
        _edit.At(272, 520);
        _actions.At(352, 92, 550, 552);
        _editor.At(300, 180);
        _descriptionTab.At(side, 876, 948, 524);
    }
}
