using VantorGames.Core.Helper;
using System.Numerics;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The rooms are flat, so the camera moves, enlarges and dims their picture.</summary>
/// <param name="whole">The picture with all on it.</param>
/// <param name="canvas">A dark plate over it. That is much cheaper to draw than a picture that fades as a group.</param>
public sealed class DotCamera(LayoutRect whole, Image canvas) : Component, IUICamera, ILateStep
{
    public const float AlphaCenterDefault = 1, AlphaEdgeDefault = 0.7f;
    private const float Offset = 0.25f, ResetTargetScale = 1.5f, ResetStepSeconds = 1 / 60f;
    private const int ResetSteps = 20;

    private Vector2 _curPos;
    private float _curScale = 1;
    private Routine? _glide;

    public float AlphaCenter { get; set; } = AlphaCenterDefault;
    public float AlphaEdge { get; set; } = 0.4f;
    public LayoutRect? StartPosition { get; set; }
    public LayoutRect? TargetLeft { get; set; }
    public LayoutRect? TargetRight { get; set; }
    public bool LeftFade { get; set; }
    public bool RightFade { get; set; }
    public bool Scale { get; set; }
    public float TargetScale { get; set; } = 1;
    public bool Rotation { get; set; }
    public float MaxRotation { get; set; }
    public bool Translation { get; set; }
    public bool VerticalTranslation { get; set; }
    public bool OnlyRightTranslation { get; set; }
    public float StartScale { get; set; } = 1;
    public Vector2 LandscapeScale { get; set; } = Vector2.One;
    public Action? AfterResetAction { get; set; }

    /// <summary>How much of the picture is seen at once. The camera stops before an edge of the picture comes into that.</summary>
    public Vector2 Window { get; set; }

    public float Alpha
    {
        get;
        private set
        {
            field = value;
            canvas.SetAlpha(1 - value);
            canvas.Shown = value < 1;
        }
    } = 1;

    public void LateFrame()
    {
        var spare = Vector2.Max(Vector2.Zero, whole.Size * _curScale - Window) / 2;
        (whole.Position, whole.Scale) = (Vector2.Clamp(_curPos, -spare, spare), new(_curScale));
    }

    public void DoUpdate(float currentValue)
    {
        if ((currentValue <= 0 ? TargetLeft : TargetRight) is { } target) UpdateToTarget(currentValue, target);
        else if (Translation || VerticalTranslation) UpdateTranslation(currentValue);
    }

    public IEnumerator<Wait> ZoomTo(LayoutRect? target, float duration, LayoutRect? start, bool alpha, float targetScale, float startScale)
    {
        StartPosition = start ?? StartPosition;
        if (startScale > 0) StartScale = startScale;
        (TargetLeft, TargetScale) = (target, targetScale);
        AlphaCenter = AlphaEdge = alpha ? AlphaEdgeDefault : AlphaCenterDefault;
        for (var steps = ZoomTo(duration, target); steps.MoveNext();) yield return steps.Current;
        (StartPosition, StartScale) = (null, TargetScale);
    }

    /// <summary>The view may not be at the start, as after half a swipe or a button. It makes up for that on the way, and never jumps.</summary>
    public IEnumerator<Wait> ZoomTo(float duration, LayoutRect? target)
    {
        _glide?.Stop();
        _glide = null;
        var (position, scale) = (_curPos, _curScale);
        DoUpdate(0);
        var (positionOff, scaleOff) = (position - _curPos, scale - _curScale);
        return DotAnimations.Stepped(duration, phase =>
        {
            float way = Ease.Smooth(phase);
            DoUpdate(-way);
            if (TargetLeft == null) return;
            _curPos += positionOff * (1 - way);
            if (Scale) _curScale += scaleOff * (1 - way);
        });
    }

    /// <summary>A smooth one does nothing while the view is hidden.</summary>
    public void Reset(bool smooth)
    {
        if (smooth && !IsShown) return;
        _glide?.Stop();
        (StartPosition, StartScale, TargetScale) = (null, 1, ResetTargetScale);
        if (smooth)
        {
            _glide = Run(GlideBack());
            return;
        }
        (_curPos, _curScale, Alpha, whole.Turn) = (Vector2.Zero, 1, 1, 0);
        LateFrame();
        EndReset();
    }

    public void ResetToSwipeMode()
    {
        Reset(smooth: false);
        Scale = true;
        Rotation = Translation = VerticalTranslation = LeftFade = RightFade = false;
        (AlphaCenter, AlphaEdge) = (AlphaCenterDefault, AlphaEdgeDefault);
    }

    // What was to follow a reset in this room must not happen in the next one.
    protected override void OnHidden()
    {
        if (_glide != null) (_glide, AfterResetAction) = (null, null);
    }

    private void UpdateToTarget(float value, LayoutRect target)
    {
        float way = Math.Min(MathF.Abs(value), 1);
        var (from, to) = (StartPosition?.Position ?? Vector2.Zero, target.Position);
        if (Scale) (_curScale, from, to) = (float.Lerp(StartScale, TargetScale, way), from * StartScale, to * TargetScale);
        Alpha = (value <= 0 ? LeftFade : RightFade) ? float.Lerp(AlphaCenter, AlphaEdge, way) : AlphaCenter;
        _curPos = -Vector2.Lerp(from, to, way);
    }

    private void UpdateTranslation(float value)
    {
        var reach = whole.Size * Offset * LandscapeScale;
        float x = reach.X * value > reach.X ? -reach.X : Math.Min(OnlyRightTranslation ? 0 : whole.Width * Offset, -reach.X * value);
        _curPos = new(Translation ? x : 0, VerticalTranslation && value < 0 ? Math.Min(-value, 1) * reach.Y : 0);
    }

    private IEnumerator<Wait> GlideBack()
    {
        TargetLeft = TargetRight = null;
        var (position, scale, alpha, turn) = (_curPos, _curScale, Alpha, whole.Turn);
        for (int step = 0; step <= ResetSteps; step++)
        {
            float left = 1 - Ease.Smooth(step / (float)ResetSteps);
            (_curPos, _curScale, Alpha, whole.Turn) = (position * left, float.Lerp(1, scale, left), float.Lerp(1, alpha, left), turn * left);
            yield return Wait.Seconds(ResetStepSeconds);
        }
        EndReset();
    }

    private void EndReset()
    {
        var action = AfterResetAction;
        (_glide, AfterResetAction) = (null, null);
        action?.Invoke();
    }
}
