using System.Numerics;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Somebody who fights, on the ground of the place: a hero in his poses, or a monster. Its own place is where the feet are.</summary>
public sealed class FightFigure : Component, IFrameStep
{
    private const float HeroHeight = 1000, MonsterHeight = 740;
    /// <summary>Where the feet are on the pictures, from the lower left corner.</summary>
    private static readonly Vector2 HeroFeet = new(0.508f, 0.056f), MonsterFeet = new(0.496f, 0.07f);
    // A druid who is angry enough.
    private const int Bear = 14;

    private readonly Image _picture = new(), _swing = new(Artwork.Get("fights", "swing"));
    private readonly Node _body = new() { Name = "body" };
    private FigurePictures? _pictures, _ownPictures;
    private FigureMotions _motions = FigureMotions.OfHeroes;
    private FigureMotion _motion = FigureMotions.OfHeroes.Rest;
    private Vector2 _size, _feet;
    private float _time;

    public FightFigure(bool isLeft)
    {
        IsLeft = isLeft;
        _body.Rect.SizeDelta = default;
        _body.AddChild(_swing.Sized(1180, 1180));
        _body.AddChild(_picture.Hidden());
        (_swing.Rect.Position, _swing.Rect.Scale) = (new(20 * Ahead, 420), new(Ahead, 1));
        _swing.Hidden();
        Node.AddChild(_body);
        this.Sized(0, 0);
    }

    public bool IsLeft { get; }
    public float Speed { get; set; } = 1;
    public SKColorF Light { get => _picture.Tint; set => _picture.Tint = value; }
    public FigureMotions Motions => _motions;
    /// <summary>Follows the movements of the body.</summary>
    public Node Body => _body;
    public bool IsDown => _motion.Stays;
    public bool IsThere => _pictures is { HasAny: true };

    private float Ahead => IsLeft ? 1 : -1;

    public void ShowHero(ICharacter hero, Item? weapon, Item? shield)
    {
        string hands = Held("+", weapon?.FightWeaponIdentifier) + Held("+off_", shield?.Identifier);
        Wear(FigurePictures.OfHero(hero, hands, IsLeft, HeroHeight * GameLoop.Current.PixelsPerUnit), FigureMotions.OfHeroes, isMirrored: false);
        _pictures!.Prepare(FigureMotions.OfHeroes.For(weapon, shield));
        _ownPictures = _pictures;
    }

    public void ShowMonster(int number, bool dot = false)
    {
        Wear(FigurePictures.OfMonster(MonsterSprites.PictureOf(number), dot), FigureMotions.OfMonsters, isMirrored: IsLeft);
        _pictures!.Prepare([_motions.Strike, _motions.Reel]);
        _ownPictures = _pictures;
    }

    /// <summary>An angry druid is a bear until he has had his say.</summary>
    public bool IsBear
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            var own = _ownPictures;
            if (value) Wear(FigurePictures.OfMonster(Bear, dot: false), FigureMotions.OfMonsters, isMirrored: IsLeft);
            else if (own != null) Wear(own, FigureMotions.OfHeroes, isMirrored: false);
        }
    }

    public void Clear()
    {
        IsBear = false;
        (_pictures, _ownPictures) = (null, null);
        _picture.Shown = false;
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
    }

    private void Wear(FigurePictures pictures, FigureMotions motions, bool isMirrored)
    {
        (_pictures, _motions, _picture.IsMirrored) = (pictures, motions, isMirrored);
        bool isHero = motions == FigureMotions.OfHeroes;
        _size = isHero ? new(HeroHeight * 4 / 3, HeroHeight) : new(MonsterHeight);
        // Heroes are painted from both sides, monsters only from one.
        _feet = !isHero ? MonsterFeet : IsLeft ? HeroFeet with { X = 1 - HeroFeet.X } : HeroFeet;
        Play(motions.Rest);
    }

    private void ShowNow()
    {
        if (_pictures is not { } pictures) return;
        var (pose, body) = _motion.At(_time);
        if (pictures.Get(pose) is { } picture)
        {
            picture.ShowOn(_picture, _size, _feet);
            _picture.Shown = true;
        }
        _body.Rect.Position = new(body.X * Ahead, body.Y);
        _body.Rect.Turn = -body.Tilt * Ahead;
        _body.Rect.Scale = new(1 + body.Squash * 0.7f, 1 - body.Squash);
    }

    private static string Held(string prefix, ItemIdentifier? item) => item is { Type: ItemType.Weapon or ItemType.Shield } held ? prefix + held : "";
}
