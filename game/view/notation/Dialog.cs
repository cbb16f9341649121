namespace VantorGames.HarnockAndZindle.View;

/// <summary>A panel or a parchment in the middle of the stage, with everything behind it veiled.</summary>
public sealed class Dialog : Component
{
    private readonly Ground _ground;
    private readonly Veil _veil = new();

    private Dialog(Ground ground, float width, float height)
    {
        Rect.Stretch();
        _ground = ground.At(Theatre.Middle - width / 2, (Theatre.Height - height) / 2, width, height);
        this.With(_veil, _ground);
    }

    /// <summary>For a question.</summary>
    public static Dialog Small(Ground ground) => new(ground, 948, 590);

    /// <summary>For one thing with its numbers and its price.</summary>
    public static Dialog Middle(Ground ground) => new(ground, 1110, 760);

    /// <summary>For a face with its story.</summary>
    public static Dialog Large(Ground ground) => new(ground, 1720, 880);

    /// <summary>The dialog belongs to the scene behind it: the cabinet stays in use.</summary>
    public Dialog OfScene()
    {
        _veil.SparesCabinet = true;
        return this;
    }

    protected override void OnShown() => this.Move(160, Motion.OutCubic, passed => _ground.Rect.Scale = new(0.96f + 0.04f * passed));
}
