/*
 * Shows one picture with a name and the kind of fight: either a monster before its background or
 * the player's own hero, mirrored. Which of the two it is depends on whether MonsterID equals
 * MonsterPictures.OwnHero, and OnOpenScreen sets every piece for the one case or the other.
 * Monster pictures and dungeon backgrounds are loaded, so a default sprite goes in first.
 * ShowDungeon comes last and decides whether a place from the map is shown as well.
 */
using System.Numerics;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A monster at its home, or the hero in the mirror, beside what is told about the fight.</summary>
public sealed class MonsterPortraitScreen : AHZScreen<MonsterPortraitScreenProperties>
{
    private readonly Image _monsterBackground = new(), _dungeon = new(), _monsterImage = new() { PreserveAspect = true };
    private readonly PortraitComponent _portrait = new(PortraitFrame.None);
    private readonly Caption _fightType = new("", 46);
    private readonly Ribbon _enemyName = new();

    public override ScreenType Type => ScreenType.MonsterPortrait;
    protected override NavigationSection NavigationSection => NavigationSection.Mail;
    /// <summary>
    /// The own hero is drawn by the portrait component and has no monster sprite to wait for.
    /// </summary>
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        Properties.MonsterID == MonsterPictures.OwnHero ? [] : [MonsterSprites.GetIdentifier(Properties.MonsterID)];

    /// <summary>
    /// The pictures are larger than the mask of 788 by 908 or nearly fill it, and are centred by
    /// their offsets: the background reaches 60 beyond it on both sides (-60 + 908 = 848) and the
    /// dungeon 413 (-413 + 1614 = 1201). The frame stands out by 26 all round. Whoever changes the
    /// size of the mask must work these out again.
    /// </summary>
    protected override Node BuildLayout() => new Panel(
        _fightType.At(60, 60, 828, 70),
        new Mask().At(80, 166, 788, 908).With(
            _monsterBackground.At(-60, 0, 908, 908),
            _dungeon.At(-413, 0, 1614, 908), _monsterImage.At(-6, 84, 800, 800), _portrait.At(-60, 0, 908, 908)),
        Artwork.Frame("picture").At(54, 140, 840, 960),
        _enemyName.At(74, 1056, 800, 104)).OnColumns(0, 6);

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        bool isOwnHero = Properties.MonsterID == MonsterPictures.OwnHero;
        // Takes away the monster of the last opening until the new one is loaded.
        _monsterImage.Sprite = SpriteProvider.DefaultSprite;
        _monsterImage.Shown = !isOwnHero;
        _portrait.Shown = isOwnHero;
        // A mirror turns everything round, also names.
        _portrait.Rect.Scale = new(-1, 1);
        var name = _enemyName.Text;
        // Set in both cases, since a ribbon mirrored for the hero would otherwise stay mirrored
        // for the next monster.
        name.Rect.Scale = isOwnHero ? new(-1, 1) : Vector2.One;
        name.Settings = LocaSettings.FirstPart;
        // A monster's name comes from its text ID. The hero has none, so the ID is emptied here
        // and his own name written below.
        name.TextID = isOwnHero ? "" : QuestLocaHelper.MonsterTextID(Properties.MonsterID);
        if (isOwnHero)
        {
            name.Text = GameModel.Players.Own.Name;
            _portrait.SetPlayer(GameModel.Players.Own, Type);
        }
        else MonsterSprites.Load(_monsterImage, Properties.MonsterID);
        _fightType.TextID = FightLocaHelper.GetFightTypeTextID(Properties.FightType);
        (_monsterBackground.Sprite, _monsterBackground.Color) = (SpriteProvider.PortraitGlowSprite, ColorProvider.PortraitDefault);
        MonsterBackgroundSprites.Load(_monsterBackground, Properties.MonsterID, GameModel, variant: 0, Properties.FightType,
            (int)GameModel.GuildTournament.Level, isReplay: false);
        ShowDungeon();
    }

    /// <summary>The log does not name the dungeon of a fight, but the map may know who lives where. The homeless go to the first.</summary>
    private void ShowDungeon()
    {
        bool isShadow = Properties.FightType == FightType.Shadow;
        int monster = Properties.MonsterID;
        // The first map type with a dweller of this face wins, so a monster that lives in several
        // places is shown in the earliest of MapTypes. If no type has it, the second argument
        // decides: the catacombs for a monster that is at home somewhere, otherwise None, which
        // hides the dungeon.
        var home = DungeonHelper.MapTypes.FirstOrDefault(
            type => DungeonHelper.GetDungeonPreviewData(GameModel, type, isShadow).Exists(dweller => dweller.FaceId == monster),
            MonsterBackgroundSprites.IsAtHomeAnywhere(monster) ? DungeonType.DesecratedCatacombs : DungeonType.None);
        // A known home is not enough, as a fight that does not take place on the map shows no
        // dungeon either.
        _dungeon.Shown = home != DungeonType.None && FightKind.Of(Properties.FightType).IsOnMap;
        if (!_dungeon.Shown) return;

        // Expect is called before the load begins, and the loaded sprite is handed to what it
        // returned instead of being set on the image directly.
        var (place, show) = (ContentIdentifierHelper.GetBackgroundIdentifier(GameModel, home, isShadow), _dungeon.Expect());
        // Covers the time until the load is done, so that the dungeon of an earlier fight is not
        // seen.
        _dungeon.Sprite = SpriteProvider.DefaultSprite;
        ContentManager.LoadContent(place, () => show(ContentManager.GetContent<Sprite>(place)));
    }
}
