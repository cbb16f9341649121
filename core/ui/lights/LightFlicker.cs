namespace VantorGames.Core.UI.Components;

/// <summary>Lets the group of its object flicker like a flame.</summary>
public sealed class LightFlicker : Component, IFrameStep
{
    private Group? _group;

    /// <summary>Begins in the middle of its light, not at its brightest.</summary>
    public bool UseSine { get; set; }
    public float Speed { get; set; } = 5;
    public float BaseAlpha { get; set; } = 0.5f;
    public float AnimatedAlpha { get; set; } = 0.5f;
    /// <summary>From 1 on it pulses softly and does not flicker.</summary>
    public float FlickerFactorMin { get; set; } = 0.5f;
    public float FlickerFactorMax { get; set; } = 1;

    public void Frame()
    {
        float time = (float)Clock.GameTime * Speed, wave = UseSine ? MathF.Sin(time) : MathF.Cos(time);
        float flicker = FlickerFactorMin >= 1 ? 1 : Scatter.Between(FlickerFactorMin, FlickerFactorMax);
        _group!.Alpha = Math.Clamp(BaseAlpha + flicker * wave * AnimatedAlpha, 0, 1);
    }

    protected override void OnCreated()
    {
        if ((_group = Node.Get<Group>()) != null) return;
        Log.Warning($"Can't let {Node.Name} flicker: no canvas group found!");
        Enabled = false;
    }
}
