namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildInfoScreen
{
    private const float TabsTop = 712, PagesTop = TabsTop + Tabs.Height - Tabs.Behind, Inset = 46, UnderRibbon = 84;

    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly Signboard _title = new(Sign.Guild);
    private readonly ExitButton _close = new();
    private readonly Group _body = new();
    private readonly Panel _head = new();
    private readonly Ribbon _name = new("", Dye.Royal);
    private readonly Caption _nameBelowArms = new() { Wraps = true };
    private readonly COAView _coaView;
    private readonly Hotspot _arms = new();
    private readonly Tool _editButton = new(Sign.Brush);
    private readonly COAEditor _coaEditor;
    private readonly GuildActionView _guildActionView = new();
    // Where there is no room for the portal beside the tabs, it is one of them.
    private readonly Tabs _wideTabs = new("guild_tab_words", "guild_tab_skills", "guild_tab_pets");
    private readonly Tabs _narrowTabs = new("guild_tab_words", "guild_tab_skills", "guild_tab_pets", "guild_tab_portal");
    private readonly GuildDescriptionTabView _descriptionTab = new();
    private readonly GuildUpgradeTabView _upgradeTab = new();
    private readonly GuildPetTabView _petsTab = new();
    private readonly DemonPortalTabView _demonTab = new();

    /// <summary>The own guild takes more than half of the stage when it has a wide window to itself.</summary>
    private bool IsWide => IsOwn && !IsSubscreen && ScreenManager.IsLandscape;
    private Tabs TabController => IsWide ? _wideTabs : _narrowTabs;

    protected override Node BuildLayout() => new Stage(
        _scene, _title,
        _body.Fill().With(
            _wideTabs.OnChange(ShowTab), _narrowTabs.OnChange(ShowTab),
            _head.With(_arms.With(_coaView.Fill()).OnClick(OnCOAClicked), _nameBelowArms,
                _editButton.Tip("guild_arms_paint").OnClick(OnCOAClicked), _guildActionView, _coaEditor),
            _name, _descriptionTab, _upgradeTab, _petsTab, _demonTab),
        _close);

    private void Arrange()
    {
        _scene.Shown = _title.Shown = _close.Shown = !IsSubscreen;
        (_name.Shown, _wideTabs.Shown, _narrowTabs.Shown) = (IsSubscreen, IsWide, IsOwn && !IsWide);
        _nameBelowArms.Shown = IsOwn && !IsSubscreen;
        float left = ScreenManager.IsPortrait ? Upright.Left : StageGrid.X(IsSubscreen ? 0 : 6), top = IsSubscreen ? UnderRibbon : Inset;
        _name.At(left + 74, StageGrid.Top - 18, 800, 96);
        if (IsWide) ArrangeWide();
        else if (IsOwn) ArrangeNarrow(left, top);
        else ArrangeForVisitor(left, top);
    }

    /// <summary>Arms and deeds above, the tabs and the portal below.</summary>
    private void ArrangeWide()
    {
        float left = StageGrid.X(5);
        _head.At(left, StageGrid.Top, StageGrid.Span(7), 540);
        PlaceArms(54, Inset, 372, height: 540);
        PlaceDeeds(444, Inset, 620, 448);
        _wideTabs.At(left + 20, TabsTop, 600, Tabs.Height);
        PlacePages(left, 640);
        _demonTab.At(left + 664, TabsTop, 446, StageGrid.Bottom - TabsTop);
    }

    /// <summary>The same on an upright page, or beside another screen.</summary>
    private void ArrangeNarrow(float left, float top)
    {
        const float height = TabsTop - Gap.Sign - StageGrid.Top;
        _head.At(left, StageGrid.Top, Upright.Pane, height);
        PlaceArms(Inset, top, 304, height);
        PlaceDeeds(362, top, 540, height - top - Inset);
        _narrowTabs.At(left + StageGrid.Gutter, TabsTop, Upright.Pane - 2 * StageGrid.Gutter, Tabs.Height);
        PlacePages(left, Upright.Pane);
    }

    /// <summary>With the brush on their corner, and the name in the room that is left below them.</summary>
    private void PlaceArms(float left, float top, float size, float height)
    {
        // Beside another screen the name is in the ribbon.
        if (IsSubscreen) top += (height - Inset - top - size) / 2;
        _arms.At(left, top, size, size);
        _editButton.At(left + size - 88, top + size - 88, 88, 88);
        _nameBelowArms.At(left, top + size + Gap.Sign, size, height - Inset - top - size - Gap.Sign);
    }

    /// <summary>Another guild shows only its description, so its arms are larger, and the deeds stand around them.</summary>
    private void ArrangeForVisitor(float left, float top)
    {
        const float deedsHeight = 640;
        float height = top + deedsHeight + Inset, below = StageGrid.Top + height + Gap.Group;
        _head.At(left, StageGrid.Top, Upright.Pane, height);
        _arms.At(Inset + 10, top + 16, 400, 400);
        PlaceDeeds(Inset, top, Upright.Pane - 2 * Inset, deedsHeight);
        _descriptionTab.At(left, below, Upright.Pane, StageGrid.Bottom - below);
    }

    /// <summary>The editor takes their place while it is open.</summary>
    private void PlaceDeeds(float left, float top, float width, float height)
    {
        _guildActionView.At(left, top, width, height);
        _coaEditor.At(left + Gap.Sign, top, width - 2 * Gap.Sign, height);
    }

    private void PlacePages(float left, float width)
    {
        foreach (var page in (Component[])[_descriptionTab, _upgradeTab, _petsTab, _demonTab])
            page.At(left, PagesTop, width, StageGrid.Bottom - PagesTop);
    }
}
