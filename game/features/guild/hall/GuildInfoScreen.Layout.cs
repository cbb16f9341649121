/*
 * Builds the guild page and works out where its parts stand. BuildLayout puts them together, while
 * Arrange, called on opening, sets the positions, which depend on three things: own guild or
 * another, portrait or landscape, and whether the page stands beside another screen. If membership
 * changes while the page is open, it has to be arranged again, which OnPlayerChanged does through
 * OnOpenScreen.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildInfoScreen
{
    /// <summary>
    /// Visitors get a head that is 296 higher, as they have no tabs or portal below it. The pages
    /// begin Tabs.Behind above the lower edge of the tabs, so the two overlap.
    /// </summary>
    private const float OwnHeadHeight = 564, VisitorsHeadHeight = 860, ArmsSize = 376, HangingWidth = 420, DeedsLeft = 432,
        TabsTop = StageGrid.Top + OwnHeadHeight + Gap.Sign, PagesTop = TabsTop + Tabs.Height - Tabs.Behind, PortalHeight = 208;

    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly Signboard _title = new(Sign.Guild, "nav_guild");
    private readonly ExitButton _close = new();
    private readonly Group _body = new();
    // The arms hang from the ceiling on a cloth of their own, with the name of the guild below them.
    private readonly Image _hanging = new(Artwork.Get("guildhall", "hanging")) { Kind = ImageKind.Sliced };
    private readonly Caption _name = new("", 42) { Wraps = true, LineSpacing = 0.85f };
    /// <summary>
    /// Created in the constructor, because it needs _name and the editor in turn needs this view;
    /// field initialisers cannot refer to each other.
    /// </summary>
    private readonly COAView _coaView;
    private readonly Hotspot _arms = new();
    private readonly Tool _editButton = new(Sign.Brush);
    private readonly COAEditor _coaEditor;
    private readonly Board _easel = new();
    private readonly GuildActionView _guildActionView = new();
    private readonly Tabs _tabs = new("guild_tab_words", "guild_tab_skills", "guild_tab_pets");
    private readonly GuildDescriptionTabView _descriptionTab = new();
    private readonly GuildUpgradeTabView _upgradeTab = new();
    private readonly GuildPetTabView _petsTab = new();
    private readonly DemonPortalTabView _demonTab = new();

    /// <summary>
    /// What lies in _body vanishes together when Frame hides it for a member; scene, title and exit
    /// stay outside it and remain.
    /// </summary>
    protected override Node BuildLayout() => new Stage(
        _scene, _title,
        _body.Fill().With(
            _hanging, _arms.With(_coaView.Fill()).OnClick(OnCOAClicked), _name, _editButton.Tip("guild_arms_paint").OnClick(OnCOAClicked),
            _guildActionView, _easel.With(_coaEditor.Fill(30)),
            _tabs.OnChange(ShowTab), _descriptionTab, _upgradeTab, _petsTab, _demonTab),
        _close);

    /// <summary>Arms and deeds above. Below them the own guild has its pages and its portal, and any other what it says about itself.</summary>
    private void Arrange()
    {
        // Beside another screen the page does without a background, title and exit of its own.
        _scene.Shown = _title.Shown = _close.Shown = !IsSubscreen;
        _tabs.Shown = IsOwn;
        // In landscape a page on its own starts at column 6, which leaves the left side to the
        // member list.
        float left = ScreenManager.IsPortrait ? Upright.Left : StageGrid.X(IsSubscreen ? 0 : 6);
        float height = IsOwn ? OwnHeadHeight : VisitorsHeadHeight;
        PlaceHead(left, height);
        _tabs.At(left + StageGrid.Gutter, TabsTop, Upright.Pane - 2 * StageGrid.Gutter, Tabs.Height);
        float top = IsOwn ? PagesTop : StageGrid.Top + height + Gap.Group;
        float bottom = IsOwn ? StageGrid.Bottom - PortalHeight - Gap.Sign : StageGrid.Bottom;
        // The three pages share one rectangle and depend on ShowTab to show one at a time.
        foreach (var page in (Component[])[_descriptionTab, _upgradeTab, _petsTab]) page.At(left, top, Upright.Pane, bottom - top);
        _demonTab.At(left, StageGrid.Bottom - PortalHeight, Upright.Pane, PortalHeight);
    }

    private void PlaceHead(float left, float height)
    {
        // In the higher head the arms move down by half the extra height: (860 - 564) / 2 = 148
        // for visitors, 0 for the own guild.
        float middle = left + HangingWidth / 2, armsTop = StageGrid.Top + 30 + (height - OwnHeadHeight) / 2;
        // It starts 12 higher and is 12 longer, so its lower edge still ends with the head.
        _hanging.At(left, StageGrid.Top - 12, HangingWidth, height + 12);
        _arms.At(middle - ArmsSize / 2, armsTop, ArmsSize, ArmsSize);
        _editButton.At(middle + ArmsSize / 2 - 80, armsTop + ArmsSize - 96, 88, 88);
        _name.At(left + 64, armsTop + ArmsSize - 8, HangingWidth - 128, 92);
        // The editor takes their place while it is open.
        foreach (var deeds in (Component[])[_guildActionView, _easel])
            deeds.At(left + DeedsLeft, StageGrid.Top, Upright.Pane - DeedsLeft, height);
    }
}
