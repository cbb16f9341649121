using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Who fights, and how he is doing.</summary>
public sealed class FighterBoard : Component
{
    public const float Width = 820, Height = 204, SmallHeight = 154;
    private const float FaceSize = 152, Edge = 26, TextWidth = Width - FaceSize - 2 * Edge - 2 * Gap.Row;
    // The caps of the small life bar clasp the frame.
    private const float SmallFace = 46, SmallEdge = 28, Clasp = 16;

    private readonly bool _isLeft;
    private readonly Image _unitBackground = new(), _unit = new() { PreserveAspect = true }, _unitPlace = new() { PreserveAspect = true };
    private readonly Node _face = new() { Name = "face" };
    private readonly Caption _name = new("", 40);
    private readonly Note _level = new();
    private readonly Icon _classIcon = new(Sign.Warrior, 44);

    public FighterBoard(bool isLeft)
    {
        _isLeft = isLeft;
        _face.Add(new Image { Color = SKColors.Transparent });
        _face.AddChild(_unitBackground.Fill(12));
        _face.AddChild(new Mask().Fill(12).With(_unitPlace.Fill(-200, 0, -200, 0).Hidden(), _unit.Fill()));
        _face.AddChild(Portrait.Fill());
        _face.Add(Shake);
        Node.AddChild(new Board(_face, _classIcon.Hidden(), _name, _level, Life, Stats.At(TextLeft, 134)).Fill());
        _level.Align = isLeft ? TextAlign.Right : TextAlign.Left;
        MirrorName(false);
        PlaceParts();
    }

    /// <summary>Two small ones stand beside each other.</summary>
    public static float SmallWidth => ScreenManager.IsPortrait ? (Upright.Pane - Gap.Row) / 2 : 428;

    public PortraitComponentFight Portrait { get; } = new() { ParentScreenType = ScreenType.Fight };
    public LifeBar Life { get; } = new();
    public FighterStats Stats { get; } = new(TextWidth - 8);
    public Shake Shake { get; } = new();
    /// <summary>As it is written on the board.</summary>
    public string Name => _name.Text;

    /// <summary>Only who he is, and his life.</summary>
    public bool IsSmall
    {
        get;
        set
        {
            field = value;
            PlaceParts();
        }
    }

    /// <param name="isMirrorImage">His name is written as in a mirror.</param>
    public void ShowPlayer(Combatant player, bool isMirrorImage)
    {
        _unit.Shown = _unitPlace.Shown = false;
        (_unitBackground.Sprite, _unitBackground.Color) = (SpriteProvider.PortraitGlowSprite, ColorProvider.PortraitDefault);
        Portrait.Shown = true;
        Portrait.AllowClassSpecialLayer = player.Class != Class.Druid || player.DruidBearRage;
        Portrait.Character = player;
        // Faces are painted looking to the left.
        Portrait.Rect.Scale = new(_isLeft ? -1 : 1, 1);
        (_name.Settings, _name.TextID, _name.Text) = (null, "", player.Name);
        MirrorName(isMirrorImage);
        ShowLevel(player.Level);
    }

    /// <summary>Monsters of quests and dungeons are shown before the place of the fight.</summary>
    public Sprite? Place { set => _unitPlace.Sprite = value; }

    public void ShowUnit(int monster, Combatant fighter, GameModel model, FightScreenProperties fight)
    {
        Portrait.Shown = false;
        _unit.Shown = true;
        (_unitBackground.Sprite, _unitBackground.Color) = (SpriteProvider.PortraitGlowSprite, ColorProvider.PortraitDefault);
        MonsterSprites.Load(_unit, monster, dot: fight.FightType == FightType.DungeonOfTerror);
        if (_isLeft) MonsterBackgroundSprites.Load(_unitBackground, monster, model, variant: 0, FightType.None, level: 0, isReplay: false);
        else MonsterBackgroundSprites.Load(_unitBackground, monster, model, variant: 0, fight.FightType, fight.Level, fight.IsReplay);
        _unitPlace.Shown = !_isLeft && MonsterBackgroundSprites.IsAtHomeAnywhere(monster);
        _unit.Rect.Scale = new(_isLeft ? -1 : 1, 1);
        // Of soldiers, who are painted whole, only head and shoulders are shown.
        if (UnitPictures.IsOfTroops(monster)) _unit.Fill(-76, -24, -76, -128);
        else _unit.Fill();
        // The names of some say more than there is room for.
        _name.Settings = LocaSettings.FirstPart;
        _name.TextID = QuestLocaHelper.MonsterTextID(monster);
        MirrorName(false);
        ShowLevel(fighter.Level);
    }

    public void ShowCompanion(Combatant companion, Sprite? picture)
    {
        Portrait.Shown = false;
        (_unit.Shown, _unitPlace.Shown, _unit.Rect.Scale) = (true, false, Vector2.One);
        _unit.Fill().Expect()(picture);
        (_unitBackground.Sprite, _unitBackground.Color) = (SpriteProvider.PortraitGlowSprite, ColorProvider.PortraitDefault);
        (_name.Settings, _name.TextID) = (null, $"companion_name_{(int)companion.Class}");
        MirrorName(false);
        ShowLevel(companion.Level);
    }

    /// <summary>Nothing in fights where it does not matter.</summary>
    public void ShowClass(Class? character)
    {
        _classIcon.Shown = character != null;
        if (character is { } shown) _classIcon.Sign = Signs.Of(shown);
        PlaceName();
    }

    /// <summary>Either way it stands next to the face.</summary>
    private void MirrorName(bool isMirrored) =>
        (_name.Rect.Scale, _name.Align) = (new(isMirrored ? -1 : 1, 1), _isLeft != isMirrored ? TextAlign.Left : TextAlign.Right);

    private void ShowLevel(int level)
    {
        _level.Values = [[level.ToNumberString()]];
        _level.TextID = "level";
        PlaceName();
    }

    private float TextLeft => _isLeft ? Edge + FaceSize + Gap.Row : Edge + Gap.Row;

    private void PlaceParts()
    {
        Stats.Shown = _level.Shown = !IsSmall;
        float width = IsSmall ? SmallWidth : Width, edge = IsSmall ? SmallEdge : Edge, face = IsSmall ? SmallFace : FaceSize;
        // Its parts are made for the large one.
        float aside = (FaceSize - face) / 2;
        _face.Rect.PlaceAt((_isLeft ? edge : width - edge - face) - aside, edge - aside, FaceSize, FaceSize);
        _face.Rect.Scale = new(face / FaceSize);
        if (IsSmall) Life.At(Clasp, edge + face - 2, width - 2 * Clasp, 58);
        else Life.At(TextLeft, 76, TextWidth, 58);
        this.Sized(width, IsSmall ? SmallHeight : Height);
        PlaceName();
    }

    /// <summary>The name begins at the face, and gives way to the sign of the class and to the level.</summary>
    private void PlaceName()
    {
        // A long name takes two lines on a small board.
        (_name.Wraps, _name.LineSpacing, _name.MinSize) = IsSmall ? (true, 0.8f, 20) : (false, 1f, Sizes.Note);
        if (IsSmall)
        {
            _classIcon.Shown = false;
            const float BesideFace = SmallEdge + SmallFace + Gap.Row, AtRim = SmallEdge + Gap.Sign;
            _name.At(_isLeft ? BesideFace : AtRim, SmallEdge - 6, SmallWidth - BesideFace - AtRim, SmallFace + 4);
            return;
        }
        float left = TextLeft, right = left + TextWidth, level = _level.PreferredSize.X + 20;
        float sign = _classIcon.Node.ActiveSelf ? 52 : 0;
        if (_isLeft)
        {
            _classIcon.At(left, 30);
            _name.At(left + sign, 26, TextWidth - sign - level, 52);
            _level.At(right - level, 28, level - 6, 48);
        }
        else
        {
            _classIcon.At(right - 44, 30);
            _name.At(left + level, 26, TextWidth - sign - level, 52);
            _level.At(left + 6, 28, level - 6, 48);
        }
    }
}
