using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One goblin of the band. He plays once he is hired, and a fast one leaves a trail.</summary>
public sealed class Musician : Component, IFrameStep
{
    private const int PosesPerSecond = 8;

    private readonly GrayscaleImage _icon = new() { Brightness = 1.5f, GrayScaleColor = new(0.86f, 0.74f, 0.8f) };
    private readonly GrayscaleSpeedEffect _speedEffect;
    private readonly Sprite?[] _poses = new Sprite?[BandSprites.Poses];
    private (int Index, Jacket Jacket, bool IsHired)? _look;
    private MaterialPool? _pool;

    public Musician()
    {
        _speedEffect = new GrayscaleSpeedEffect(_icon);
        this.With(_speedEffect.Fill(), _icon.Fill());
    }

    public bool IsFast { get => _speedEffect.IsActive; set => _speedEffect.IsActive = value; }

    /// <summary>The jacket of one whose income the merchant has raised so far.</summary>
    public static Jacket JacketOf(long moneyUpgrade) => moneyUpgrade switch { < 1 => Jacket.Own, < 3 => Jacket.Gold, _ => Jacket.Platinum };

    /// <param name="index">From 0.</param>
    public void Show(int index, Jacket jacket, bool isHired)
    {
        if (_look == (index, jacket, isHired)) return;
        _look = (index, jacket, isHired);
        (_icon.IsGrayscale, _icon.Sprite) = (!isHired, BandSprites.Player(index, jacket));
        Array.Clear(_poses);
    }

    /// <summary>Takes a glint from this pool, and gives back the one that he had.</summary>
    public void Glint(MaterialPool? pool)
    {
        if (_pool == pool) return;
        _pool?.ReturnMaterial(_icon);
        (_pool = pool)?.GetMaterial(_icon);
    }

    public void Frame()
    {
        if (_look is not (var index, var jacket, IsHired: true) || Pace.IsCovered(this)) return;
        // They all have the same beat, and each has another idea of where it begins.
        long step = (long)(Clock.GameTime * PosesPerSecond * (IsFast ? 2 : 1)) + 3 * index;
        // Each pose is ordered when its turn first comes, so the screen opens without waiting for any.
        int number = (int)(step % _poses.Length);
        var pose = _poses[number] ??= BandSprites.Player(index, jacket, number);
        if (pose.Texture.IsReady) _icon.Sprite = pose;
        else pose.Texture.Prepare();
    }
}

/// <summary>Two pale copies behind a picture that may have lost its colours.</summary>
public sealed class GrayscaleSpeedEffect : Component
{
    private const float Distance = 20;

    private readonly GrayscaleImage _parent;
    private readonly GrayscaleImage[] _ghosts = [new(), new()];
    private readonly SpeedEffect _copier;

    public GrayscaleSpeedEffect(GrayscaleImage parent)
    {
        _parent = parent;
        _copier = Node.Add(new SpeedEffect(parent, _ghosts));
        foreach (var (i, ghost) in _ghosts.Index())
        {
            float shift = Distance * (_ghosts.Length - i);
            this.With(ghost.Fill(shift, 0, -shift, 0).Hidden());
            ghost.SetAlpha(0.22f * (i + 1));
        }
        parent.ShapeChanged += Follow;
    }

    public bool IsActive { get => _copier.IsActive; set => _copier.IsActive = value; }

    private void Follow()
    {
        foreach (var ghost in _ghosts) ghost.IsGrayscale = _parent.IsGrayscale;
    }
}
