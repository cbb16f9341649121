using VantorGames.Core.Content;
using VantorGames.Engine.Input;
using VantorGames.VantorSystem;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The page of a guild: the own one with all that its members do together, or any other.</summary>
public sealed partial class GuildInfoScreen : AHZScreen<GuildScreenProperties>, IEditsCoatOfArms
{
    private const int DescriptionTab = 0, UpgradeTab = 1, PetsTab = 2;
    private const string NotValidated = "must be valided";

    private bool _isPetsTabBlinking, _wasOwn;
    private DateTime _shownDay;

    public GuildInfoScreen()
    {
        _coaView = new(_name);
        _coaEditor = new(_coaView);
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
    [
        ContentManager.IdentifierHelper(typeof(COASprites)), Background, ContentManager.IdentifierHelper(typeof(AnimatedOverlaySprites)),
        ContentManager.IdentifierHelper(typeof(GuildSprites))
    ];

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
        Listen(Guild, OnGroupModelChanged);
        Listen(GameModel.Players.Own, OnPlayerChanged);
        GameModel.ErrorHandlers.Register(NotValidated, ShowValidationError);
        _coaEditor.ApplyClickedEvent += Apply;
        _coaEditor.SuggestClickedEvent += Suggest;
        _coaEditor.DiscardClickedEvent += Discard;
    }

    protected override void UnregisterEvents()
    {
        GameModel.ErrorHandlers.Unregister(NotValidated, ShowValidationError);
        _coaEditor.ApplyClickedEvent -= Apply;
        _coaEditor.SuggestClickedEvent -= Suggest;
        _coaEditor.DiscardClickedEvent -= Discard;
    }

    public override void OnOpenScreen()
    {
        _scene.Picture.Sprite = ContentManager.GetContent<Sprite>(Background);
        AutoStartAmbientSound = !ScreenManager.IsOpen(ScreenType.HallOfFame);
        (_wasOwn, _shownDay) = (IsOwn, VantorDateTime.Today.Date);
        Arrange();
        if (Guild is not { } guild) return;
        if (!IsOwn && guild.OwnMember is { HasJoined: true }) Renew(guild);
        _guildActionView.SetGuild(guild, Properties?.SourceScreenInfo);
        SetCOA(guild);
        SetData();
        _tabs.Tab = !IsOwn ? DescriptionTab : Properties?.Tab switch
        {
            GuildScreenTab.Skills => UpgradeTab,
            GuildScreenTab.Hydra => PetsTab,
            _ => DescriptionTab
        };
    }

    public override void Frame()
    {
        _body.Shown = !ShowsMember;
        if (_isPetsTabBlinking) _tabs.Pulse(PetsTab);
        // What begins tomorrow begins today, once midnight is past.
        if (_shownDay != VantorDateTime.Today.Date) OnGroupModelChanged();
        base.Frame();
    }

    public void OpenMemberList() => new OpenGuildCommand(Guild, showMembers: true, Properties?.SourceScreenInfo).Execute();

    /// <summary>
    /// Beside another screen the keys are that one's. Return starts only one fight, only one that is in sight, and none while the player paints arms.
    /// </summary>
    protected override void HandleKeyInput()
    {
        if (!IsOwn || ShowsMember || IsSubscreen) return;
        bool fights = IsConfirmed && !_easel.Shown;
        if (fights && _petsTab is { Shown: true, CanFight: true }) _petsTab.FightByKey();
        else if (fights && _demonTab is { Shown: true, CanFight: true }) _demonTab.FightByKey();
        else if (Keys.WentDown(Key.Left)) StepTab(-1);
        else if (Keys.WentDown(Key.Right)) StepTab(1);
    }

    protected override void SetBottomContent(FramePanel framePanel)
    {
        framePanel.AddBottomButton(Artwork.Of(Sign.Guild), null);
        framePanel.AddBottomButton(Artwork.Of(Sign.Members), OpenMemberList);
    }

    protected override void OnAskingChanged() => OnGroupModelChanged();

    private void OnGroupModelChanged()
    {
        if (!ShowsChanges || Guild is not { } guild) return;
        _shownDay = VantorDateTime.Today.Date;
        _guildActionView.SetGuild(guild, Properties?.SourceScreenInfo);
        if (!_easel.Shown) _coaView.SetCOA(guild.COA);
        SetData();
    }

    private void OnPlayerChanged()
    {
        if (!ShowsChanges) return;
        // The hero has been taken in or thrown out while he looked at the page.
        if (_wasOwn != IsOwn) OnOpenScreen();
        else if (IsOwn) SetData();
    }

    /// <summary>Whoever has been thrown out is still in the list that he knows, and would be asked to join as if he were invited.</summary>
    private void Renew(Guild guild) => GameModel.Guilds.SendRequest($"{guild.ID}", response =>
    {
        // Without him there may be no guild any more.
        if (response.ErrorMessage == "group not found") response.ErrorHandled = true;
    });

    private void SetData()
    {
        if (Guild is not { } guild) return;
        _descriptionTab.Setup(guild);
        if (guild.IsOwnGuild) _upgradeTab.SetSkills(guild);
        _demonTab.Shown = guild.IsOwnGuild;
        _demonTab.SetDemonInfo(guild, GameModel);
        _petsTab.SetInfo(guild);
        UpdateTabBlinking();
    }

    private void UpdateTabBlinking()
    {
        _isPetsTabBlinking = Guild is { IsOwnGuild: true, PetID: > 0, CanHaveGuildPet: true } && GameModel.Players.Own.CanFightHydraFree;
        if (!_isPetsTabBlinking) _tabs.SetTabTextAlpha(PetsTab, 1);
    }

    private void StepTab(int step) => _tabs.Tab = (_tabs.Tab + step).Wrap(PetsTab + 1);

    private void ShowTab(int tab)
    {
        if (tab == PetsTab) _petsTab.SetInfo(Guild);
        _descriptionTab.Shown = tab == DescriptionTab;
        _upgradeTab.Shown = tab == UpgradeTab;
        _petsTab.Shown = tab == PetsTab;
    }
}
