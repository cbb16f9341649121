using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The page of a guild: the own one with all that its members do together, or any other.</summary>
public sealed partial class GuildInfoScreen : AHZScreen<GuildScreenProperties>
{
    private const int DescriptionTab = 0, UpgradeTab = 1, PetsTab = 2, PortalTab = 3;
    private const string NotValidated = "must be valided";

    private Guild? _heard;
    private bool _isPetsTabBlinking;

    public GuildInfoScreen()
    {
        _place.Node.Add(new PictureCache());
        _scene = new Backdrop(_place.Fill()) { Picture = { Color = SKColors.Transparent }, Shade = 0.2f };
        _editor = new(_coaView);
        HandleChatInputCommand.EditCoatOfArms = EditCoatOfArms;
    }

    /// <summary>Also beside another screen.</summary>
    public static GuildInfoScreen? Current =>
        ScreenManager.GetScreen<GuildScreenProperties>(ScreenType.GuildInfo, searchInSubscreens: true) is GuildInfoScreen { Visible: true } screen
            ? screen
            : null;

    public Guild? Guild => Properties?.Guild ?? GameModel.Guilds.Own;

    public override ScreenType Type => ScreenType.GuildInfo;
    protected override NavigationSection NavigationSection => NavigationSection.Guild;
    protected override string AmbientSound => "guild";
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentManager.IdentifierHelper(typeof(COASprites)), Background, ContentManager.IdentifierHelper(typeof(AnimatedOverlaySprites))];

    public override ACommand? AfterCloseClickedAction
    {
        get
        {
            Properties?.SourceScreenInfo?.Guild = null;
            return HZSourceScreenInfo.GetAfterCloseAction(Properties?.SourceScreenInfo) ?? base.AfterCloseClickedAction;
        }
    }

    /// <summary>A member who is looked at beside the list leaves first.</summary>
    public override bool StopScreenClosing
    {
        get
        {
            if (!ShowsMember) return base.StopScreenClosing;
            ClosePanesAt(ScreenPosition.Right);
            CloseSubScreensAtPos(ScreenPosition.Left);
            GetSubScreen<GuildMemberListScreen>(ScreenType.GuildMemberList)?.DeselectAll();
            return true;
        }
    }

    /// <summary>A member, or a letter to him, stands where the page is otherwise.</summary>
    internal bool ShowsMember => HasPaneAt(ScreenPosition.Right);

    private static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Guild, 2);
    private bool IsOwn => Guild?.IsOwnGuild == true;
    /// <summary>What a fight changes must not be seen here before the fight.</summary>
    private bool ShowsChanges => !IsAsking && !IsBeingLeft;

    protected override void OpenSubscreens()
    {
        if (ScreenManager.IsLandscape && !IsSubscreen && Properties is { ShowMemberList: true })
            new OpenSubscreenAction<GuildScreenProperties>(ScreenType.GuildMemberList, Properties, ScreenPosition.Left).Execute();
    }

    protected override void RegisterEvents()
    {
        _heard = Guild;
        _heard?.ModelChangedEvent += OnGroupModelChanged;
        GameModel.Players.Own.ModelChangedEvent += OnPlayerChanged;
        GameModel.ErrorHandlers.Register(NotValidated, ShowValidationError);
        _editor.ApplyClickedEvent += Apply;
        _editor.SuggestClickedEvent += Suggest;
        _editor.DiscardClickedEvent += Discard;
    }

    protected override void UnregisterEvents()
    {
        _heard?.ModelChangedEvent -= OnGroupModelChanged;
        GameModel.Players.Own.ModelChangedEvent -= OnPlayerChanged;
        GameModel.ErrorHandlers.Unregister(NotValidated, ShowValidationError);
        _editor.ApplyClickedEvent -= Apply;
        _editor.SuggestClickedEvent -= Suggest;
        _editor.DiscardClickedEvent -= Discard;
    }

    public override void OnOpenScreen()
    {
        _place.Sprite = ContentManager.GetContent<Sprite>(Background);
        AutoStartAmbientSound = !ScreenManager.IsOpen(ScreenType.HallOfFame);
        Arrange();
        if (Guild is not { } guild) return;
        _actions.SetGuild(guild, Properties?.SourceScreenInfo);
        SetCOA(guild);
        SetData();
        _tabs.SetTabInteractable(UpgradeTab, IsOwn);
        _tabs.SetTabInteractable(PetsTab, IsOwn);
        _tabs.Tab = !IsOwn || IsSubscreen ? DescriptionTab : Properties?.Tab switch
        {
            GuildScreenTab.Skills => UpgradeTab,
            GuildScreenTab.Hydra => PetsTab,
            _ => DescriptionTab
        };
    }

    public override void Frame()
    {
        _body.Shown = !ShowsMember;
        if (_isPetsTabBlinking) _tabs.SetTabTextAlpha(PetsTab, Wave.Between(0.2f, 1, speed: 5));
        base.Frame();
    }

    protected override void HandleKeyInput()
    {
        if (!IsOwn || ShowsMember || IsSubscreen) return;
        if (IsConfirmed && _tabs.Tab == PetsTab && _petsTab.CanFight) _petsTab.OnPetsBattleClicked();
        else if (IsConfirmed && _demonTab.CanFight) _demonTab.OnPortalBattleClicked();
        else if (Keys.WentDown(Key.Left)) _tabs.SetTab((_tabs.Tab + 2) % 3);
        else if (Keys.WentDown(Key.Right)) _tabs.SetTab((_tabs.Tab + 1) % 3);
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        framePanel.AddBottomButton(Artwork.Of(Sign.Guild), null);
        framePanel.AddBottomButton(Artwork.Of(Sign.List),
            () => new OpenGuildCommand(Guild, showMembers: true, Properties?.SourceScreenInfo).Execute());
    }

    protected override void OnAskingChanged() => OnGroupModelChanged();

    private void OnGroupModelChanged()
    {
        if (!ShowsChanges || Guild is not { } guild) return;
        _actions.SetGuild(guild, Properties?.SourceScreenInfo);
        if (!_editor.Node.ActiveSelf) _coaView.SetCOA(guild.COA);
        SetData();
    }

    private void OnPlayerChanged()
    {
        if (ShowsChanges && IsOwn) SetData();
    }

    private void SetData()
    {
        if (Guild is not { } guild) return;
        _title.Text.Text = _name.Text.Text = guild.Name;
        _descriptionTab.Setup(guild);
        if (guild.IsOwnGuild) _upgradeTab.SetSkills(guild);
        _demonTab.SetDemonInfo(guild, GameModel);
        ShowPortal(_tabs.Tab);
        _petsTab.SetInfo(guild);
        _isPetsTabBlinking = guild is { IsOwnGuild: true, PetID: > 0, CanHaveGuildPet: true } && GameModel.Players.Own.CanFightHydraFree;
        if (!_isPetsTabBlinking) _tabs.SetTabTextAlpha(PetsTab, 1);
    }

    private void OnTabClicked(int tab)
    {
        if (tab == PetsTab) _petsTab.SetInfo(Guild);
        _descriptionTab.Shown = tab == DescriptionTab;
        _upgradeTab.Shown = tab == UpgradeTab;
        _petsTab.Shown = tab == PetsTab;
        ShowPortal(tab);
    }

    private void ShowPortal(int tab) => _demonTab.Shown = IsOwn && !IsSubscreen && (ScreenManager.IsLandscape || tab == PortalTab);

    /// <summary>The own guild has a screen to itself. Others share it with their members, or with the list that they were chosen from.</summary>
    private void Arrange()
    {
        bool isWide = IsOwn && !IsSubscreen;
        _scene.Shown = _title.Shown = _close.Shown = !IsSubscreen;
        (_tabs.Shown, _name.Shown) = (isWide, !isWide);
        if (!isWide) ArrangeNarrow(column: IsSubscreen ? 0 : 6);
        else if (ScreenManager.IsPortrait) ArrangeUpright();
        else ArrangeWide();
    }
}
