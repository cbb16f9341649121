/*
 * Shows the entrance of a dungeon and leads on into it. OnOpenScreen chooses between the tower,
 * which is put together from several sprites, and a single background with its overlay for the
 * others. In landscape the dungeon itself opens as soon as this screen is open; otherwise
 * OnOkButton asks the server first. News about the own tower redraws it through ShowTower.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Before the tower, the whirlwind or one of the portals, which are on no map.</summary>
public sealed partial class PreDungeonScreen : AHZScreen<PreDungeonsScreenProperties>
{
    /// <summary>
    /// The roof comes into view only above this level, so from 99 on.
    /// </summary>
    private const int FloorUnderRoof = 98;

    public override ScreenType Type => ScreenType.PreDungeonScreen;
    protected override NavigationSection NavigationSection => NavigationSection.Dungeons;
    protected override string AmbientSound => "dot_base_02";
    public override ACommand AfterCloseClickedAction => new OpenDungeonsOverviewCommand(Properties.Type.ToCardType(Properties.IsShadow));
    /// <summary>
    /// The tower needs its own bundle besides the background, because ShowTower takes the walls,
    /// the roof and the window from it.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList => IsTower ? [Tower, Place] : [Place];

    private static ContentIdentifier Tower => ContentManager.IdentifierHelper(typeof(TowerSprites));
    /// <summary>
    /// The shadow form of the tower does not count: it has other texts and is shown on a plain
    /// background like the portals.
    /// </summary>
    private bool IsTower => Properties is { Type: DungeonType.Tower, IsShadow: false };
    private ContentIdentifier Place => ContentIdentifierHelper.GetBackgroundIdentifier(GameModel, Properties.Type, Properties.IsShadow);

    protected override void RegisterEvents() => Listen(GameModel.Towers.Own, OnTowerChanged);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        (_name.Text.TextID, _info.TextID) = (Properties.Type, Properties.IsShadow) switch
        {
            (DungeonType.Tower, false) => ("tower_name", "tower_explanation"),
            (DungeonType.Tower, true) => ("dungeon_15_title", "twister_explanation"),
            (_, false) => ("lists_fight_type_6", "portal_single_explanation"),
            _ => ("yt_dungeon", "")
        };
        _textBox.Shown = _info.TextID.Length > 0;
        (_tower.Shown, _towerRoom.Shown, _background.Shown) = (IsTower, IsTower, !IsTower);
        // This comes before the branch, because the tower returns early and must not keep an
        // overlay from an earlier opening.
        BgOverlayProvider.ClearOverlay(_bgOverlayContainer.Node);
        if (IsTower)
        {
            ShowTower();
            return;
        }
        _background.Picture.Sprite = ContentManager.GetContent<Sprite>(Place);
        BgOverlayProvider.SetupOverlay(Place, _bgOverlayContainer.Node);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (ScreenManager.IsLandscape) new OpenDungeonCommand(Properties.Type, Properties.IsShadow, Properties.DungeonScreenMode).Execute();
        // Only the type is asked here, not IsTower, so the shadow form gets the tutorial too. It
        // waits until other dialogs are done.
        if (Properties.Type == DungeonType.Tower) AfterDialogs(() => new ShowTutorialAction(TutorialCategory.Tower).TryExecute());
    }

    public override void OnCloseScreen()
    {
        _background.Picture.Sprite = null;
        _place.Clear();
        BgOverlayProvider.ClearOverlay(_bgOverlayContainer.Node);
    }

    /// <summary>A fight whose answer was lost may have been won.</summary>
    private void OnTowerChanged()
    {
        // The tower's data can change while another dungeon is shown, and then there is nothing to
        // redraw.
        if (IsTower && !IsBeingLeft) ShowTower();
    }

    /// <summary>
    /// The dungeon opens in the callback, so only after the request has been answered.
    /// </summary>
    private void OnOkButton() => Ask(new PlayerDungeonOpenRequest(Properties.IsShadow),
        _ => new OpenDungeonCommand(Properties.Type, Properties.IsShadow, DungeonScreenMode.Default).Execute());

    /// <summary>Whoever lives on the next floor looks out. After a victory the window is shut.</summary>
    private void ShowTower()
    {
        // As long as the sprites are not loaded, everything stays as it was.
        if (ContentManager.GetContent<TowerSprites>() is not { } sprites) return;
        _place.Show(Place, isDusk: false);
        // In the NextEnemy mode the closed window is drawn and the monster behind it hidden.
        bool isShut = Properties.DungeonScreenMode == DungeonScreenMode.NextEnemy;
        (_backgroundTower.Sprite, _towerRoof.Sprite, _openWindow.Sprite) =
            (sprites.Background, sprites.TowerRoof, isShut ? sprites.WindowClosed : sprites.WindowOpen);
        _towerRoof.Shown = DungeonHelper.GetDungeonLevel(GameModel, DungeonType.Tower, isShadow: false) > FloorUnderRoof;
        // A face ID of 0 or less means there is nobody to show, so no picture is loaded for it.
        int tenant = DungeonHelper.GetCurrentMonster(GameModel, DungeonType.Tower, isShadow: false).FaceId;
        _monster.Shown = !isShut && tenant > 0;
        if (tenant > 0) MonsterSprites.Load(_monster, tenant);
    }
}
