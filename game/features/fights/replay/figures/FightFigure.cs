using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Somebody who fights, on the ground of the place: a hero in his poses, or a monster. Its own place is where the feet are.</summary>
public sealed class FightFigure : Component, IFrameStep
{
    private const float HeroHeight = 940, UnitHeight = 760, PetHeight = 620;
    /// <summary>Troops are painted smaller when they lie, to fit into the same square. A ruin needs less room than its wall.</summary>
    private const float LyingTroops = 4f / 3, LyingWall = 0.75f;
    /// <summary>A monster jumps higher than it is.</summary>
    private const float MonsterJump = 120;
    private const float HighestHead = 730, PropFadePerSecond = 4, UprightLunge = 0.62f, UprightRecoil = 0.35f;
    /// <summary>A hero who lies is longer than the room behind his feet.</summary>
    private const float UprightFall = 130, LandsAfter = 0.4f;
    /// <summary>Where the feet are on the pictures, from the lower left corner.</summary>
    private static readonly Vector2 HeroFeet = new(0.508f, 0.056f), MonsterFeet = new(0.496f, 0.07f);
    /// <summary>Belongings stand a step behind the line on which the two fight, and further ahead of whoever is broad.</summary>
    private const float PropDepth = 64, PropNearest = 300, PropFurthest = 470, PropClearance = 60;
    /// <summary>The walls of a fortress, which shake where others sway.</summary>
    private const int FirstWall = 740, LastWall = 759;
    private const float Shake = 9, ShakesPerSecond = 11;
    // A druid who is angry enough.
    private const int Bear = 299;

    private readonly Image _picture = new(), _prop = new(), _swing = new(Artwork.Get("fights", "swing"));
    private readonly Node _body = new() { Name = "body" };
    private FigurePictures? _pictures, _ownPictures, _belongings;
    private FigureMotions _motions = FigureMotions.OfHeroes;
    private FigureMotion _motion = FigureMotions.OfHeroes.Rest;
    private Vector2 _size, _feet;
    private IEnumerable<FigureMotion>? _next;
    private float _time, _reach;
    private bool _isWall, _isSeen;
    /// <summary>None for a hero.</summary>
    private float? _ownMonsterSize;

    public FightFigure(bool isLeft)
    {
        IsLeft = isLeft;
        _body.Rect.SizeDelta = default;
        _body.AddChild(_swing.Sized(1180, 1180));
        _body.AddChild(_picture.Hidden());
        (_swing.Rect.Position, _swing.Rect.Scale) = (new(20 * Ahead, 420), new(Ahead, 1));
        _swing.Hidden();
        Node.AddChild(_prop.Hidden());
        Node.AddChild(_body);
        this.Sized(0, 0);
    }

    public bool IsLeft { get; }
    public float Speed { get; set; } = 1;
    public SKColorF Light { get => _picture.Tint; set => _picture.Tint = value; }
    public FigureMotions Motions => _motions;
    public FigureMotion Motion => _motion;
    /// <summary>Follows the movements of the body.</summary>
    public Node Body => _body;
    public bool IsHero => _motions == FigureMotions.OfHeroes;
    public bool IsLargeMonster => !IsHero && !IsBear && _size.Y > UnitHeight;
    /// <summary>How far above the ground its head ends.</summary>
    public float Top { get; private set; }
    /// <summary>How far above the ground whatever it holds up is while it cheers.</summary>
    public float CheerHeight => _ownMonsterSize + MonsterJump ?? HeroHeight;
    public bool IsThere => _pictures is { HasAny: true };

    private static float MonsterHeight => ScreenManager.IsPortrait ? 820 : 900;
    private static float WallHeight => ScreenManager.IsPortrait ? 900 : 1040;
    private float Ahead => IsLeft ? 1 : -1;
    private float Lying => _motions == FigureMotions.OfTroops ? LyingTroops : _isWall ? LyingWall : 1;

    public void ShowHero(ICharacter hero, Item? weapon, Item? shield) => ShowHero(HeroPicture.KeyOf(hero), weapon, shield);

    /// <summary>The server sends no face for a companion.</summary>
    public void ShowCompanion(Combatant companion) => ShowHero($"companion-{(int)companion.Class}", companion.Weapon, companion.Shield);

    private void ShowHero(string key, Item? weapon, Item? shield)
    {
        Clear();
        _ownPictures = FigurePictures.OfHero(key, HeroPicture.InHands(weapon, shield), IsLeft, HeroHeight * GameLoop.Current.PixelsPerUnit);
        WearHero(_ownPictures);
        _next = FigureMotions.OfHeroes.For(weapon, shield);
    }

    /// <param name="isUnit">Soldiers and guards fill their pictures, and own nothing.</param>
    public void ShowMonster(int number, bool isUnit, bool dot = false)
    {
        Clear();
        bool isPet = MonsterSprites.IsPet(number);
        int picture = MonsterSprites.PictureOf(number);
        _ownPictures = FigurePictures.OfMonster(picture, dot);
        _isWall = picture is >= FirstWall and <= LastWall;
        _ownMonsterSize = isPet ? PetHeight : _isWall ? WallHeight : isUnit ? UnitHeight : MonsterHeight;
        WearMonster(_ownPictures, _ownMonsterSize.Value);
        if (UnitPictures.IsOfTroops(picture)) _motions = FigureMotions.OfTroops;
        _next = [_motions.Strike, _motions.Reel, _motions.Lie, _motions.Cheer];
        if (!isPet && !isUnit && !dot) _belongings = FigurePictures.OfMonster(picture, dot);
    }

    /// <summary>For when the figure leaves its place.</summary>
    public void DropBelongings()
    {
        (_belongings, _prop.Shown) = (null, false);
        _prop.SetAlpha(0);
    }

    /// <summary>An angry druid is a bear until he has had his say.</summary>
    public bool IsBear
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) WearMonster(FigurePictures.OfMonster(Bear, dot: false), MonsterHeight);
            else if (_ownPictures != null && _ownMonsterSize is { } size) WearMonster(_ownPictures, size);
            else if (_ownPictures != null) WearHero(_ownPictures);
        }
    }

    public void Clear()
    {
        IsBear = _isWall = _isSeen = false;
        (_pictures, _ownPictures, _ownMonsterSize, _next) = (null, null, null, null);
        _picture.Shown = _swing.Shown = false;
        DropBelongings();
    }

    public void Play(FigureMotion motion)
    {
        (_motion, _time) = (motion, 0);
        ShowNow();
    }

    /// <summary>Shows which way the weapon has come.</summary>
    /// <param name="passed">From the blow, 0, to where nobody sees it any more, 1.</param>
    public void ShowSwing(float passed)
    {
        _swing.Shown = passed < 1;
        _swing.SetAlpha((1 - passed) * 0.95f);
        _swing.Rect.Turn = -14 * passed * Ahead;
    }

    /// <summary>The ground is dusty where somebody lands or stops.</summary>
    public void RaiseDust(int puffs)
    {
        for (int i = 0; i < puffs; i++)
        {
            float side = (i + 0.5f) / puffs * 2 - 1;
            if (UIParticleManager.SpawnDust(Node.Parent ?? Node, _body.Rect.LocalToWorld(new(side * 170, 14))) is not { } puff) continue;
            (puff.Rect.SizeDelta, puff.Velocity) =
                (new(90 + 50 * GameLoop.Current.Chance.NextSingle()), new Vector2(side * 1.6f, 0.35f) * UIParticleManager.World);
            (puff.ScaleSpeed, puff.AlphaFadeoutSpeed, puff.Color) = (130, 1.5f, new(0.93f, 0.84f, 0.66f, 0.75f));
        }
    }

    public void Frame()
    {
        _time += Clock.Delta * (_motion.Repeats ? 1 : Speed);
        if (_time >= _motion.Length && !_motion.Stays)
        {
            _time = _motion.Repeats ? _time % _motion.Length : 0;
            if (!_motion.Repeats) _motion = _motions.Rest;
        }
        ShowNow();
        ShowBelongings();
        if (_isSeen) PrepareNext();
        _isSeen = true;
    }

    /// <summary>So that no blow waits for its painter, nor the first picture of the fight for those of later blows.</summary>
    private void PrepareNext()
    {
        if (_next is not { } motions || GameLoop.Current.Presenter.IsWaiting) return;
        _next = null;
        _ownPictures?.Prepare(motions);
    }

    /// <summary>Heroes are painted from both sides.</summary>
    private void WearHero(FigurePictures pictures)
    {
        (_pictures, _motions, _picture.IsMirrored) = (pictures, FigureMotions.OfHeroes, false);
        (_size, _feet) = (new(HeroHeight * 4 / 3, HeroHeight), IsLeft ? HeroFeet with { X = 1 - HeroFeet.X } : HeroFeet);
        Play(_motions.Rest);
    }

    /// <summary>Monsters are painted looking to the left.</summary>
    private void WearMonster(FigurePictures pictures, float size)
    {
        (_pictures, _motions, _picture.IsMirrored) = (pictures, FigureMotions.OfMonsters, IsLeft);
        (_size, _feet) = (new(size), MonsterFeet);
        Play(_motions.Rest);
    }

    private void ShowNow()
    {
        if (_pictures is not { } pictures) return;
        var (pose, body) = _motion.At(_time);
        if (pictures.Get(pose) is { } picture)
        {
            picture.ShowOn(_picture, pose == "beaten" ? _size * Lying : _size, _feet);
            _picture.Shown = true;
            if (_motion == _motions.Rest || _motion == _motions.Enter)
                (Top, _reach) = (HeadOf(picture), (_feet.X - picture.Place.Left) * _size.X);
        }
        if (_isWall && _motion != _motions.Enter)
            body = body with { X = body.Tilt == 0 ? 0 : Shake * MathF.Sin(_time * ShakesPerSecond * MathF.Tau), Y = 0, Tilt = 0 };
        _body.Rect.Position = new(Shorten(body.X) * Ahead, body.Y);
        _body.Rect.Turn = -body.Tilt * Ahead;
        _body.Rect.Scale = new(1 + body.Squash * 0.7f, 1 - body.Squash);
    }

    /// <summary>What heroes hold up is no part of their heads.</summary>
    private float HeadOf(FigurePicture picture) => Math.Min((picture.Place.Bottom - _feet.Y) * _size.Y, HighestHead);

    /// <summary>Upright, the two stand closer and have less room behind them.</summary>
    private float Shorten(float way) => ScreenManager.IsLandscape || _motion == _motions.Enter ? way
        : _motion == FigureMotions.OfHeroes.Fall ? UprightFall * Math.Min(_time / LandsAfter, 1)
        : way * (way > 0 ? UprightLunge : UprightRecoil);

    private void ShowBelongings()
    {
        if (_prop.Color.Alpha >= 1 || _belongings?.Get("prop") is not { } picture) return;
        picture.ShowOn(_prop, _size, _feet);
        _prop.Rect.Position += new Vector2(Math.Clamp(_reach + PropClearance, PropNearest, PropFurthest) * Ahead, PropDepth);
        (_prop.Shown, _prop.Tint) = (true, Light);
        _prop.SetAlpha(Math.Min(1, _prop.Color.Alpha + PropFadePerSecond * Clock.Delta));
    }
}
