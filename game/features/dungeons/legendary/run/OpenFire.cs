using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The flame in a fire basket of a painting, and its light. The screen has loaded <see cref="DotUISprites"/>.</summary>
internal sealed class OpenFire : Component, IFrameStep
{
    private const int StepsPerSecond = 10;
    private const float Width = 216, Height = 270, BelowFoot = 56;

    private readonly Image _flame = new();
    private readonly int _lead;
    private Sprite[] _frames = [];

    /// <summary>With its foot at this point of the painting.</summary>
    public OpenFire(float x, float y)
    {
        _lead = (int)x;
        this.At(x - Width / 2, y + BelowFoot - Height, Width, Height).With(new Firelight(340, 0.3f).At(Width / 2, Height * 0.55f), _flame.Fill());
    }

    public void Frame()
    {
        if (_frames.Length == 0 || _flame.Sprite != null && Pace.IsCovered(this)) return;
        _flame.Sprite = _frames[(long)(Clock.GameTime * StepsPerSecond + _lead) % _frames.Length];
    }

    protected override void OnShown() => _frames = ContentManager.GetContent<DotUISprites>()?.Flame ?? [];
}
