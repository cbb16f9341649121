using VantorGames.Engine.Widgets;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>Something to do, written on a list on parchment after a large sign, 96 high.</summary>
public sealed class InkLine : WordButton
{
    private const float SignSize = 68, SignLeft = 16, Faded = 0.45f;

    public InkLine(Sign? sign) : base("line", "", null, Sizes.Button, height: 96, narrowest: 200)
    {
        var words = Text!.ToLeft();
        words.Color = Ink;
        if (sign is not { } shown) return;
        words.Margins = new(SignSize + Gap.Row, 0, 0, 0);
        this.With(Icon = new Icon(shown, SignSize).At(SignLeft, 12));
    }

    public override Roles Roles => Roles.OnParchment;

    private static SKColorF Ink => Roles.OnParchment[Role.Text];

    /// <summary>In an ink of this colour, since what is made for wood is too pale for paper.</summary>
    public override void WriteIn(SKColorF color)
    {
        Text!.Color = new SKColorF(Dark(color.Red), Dark(color.Green), Dark(color.Blue)).Mix(Ink, 0.2f);

        static float Dark(float light) => 0.45f * light * light * light;
    }

    protected override void OnStateChanged(WidgetState state, bool atOnce)
    {
        base.OnStateChanged(state, atOnce);
        Text!.Tint = SKColors.White.WithAlpha((byte)(255 * (state == WidgetState.Disabled ? Faded : 1)));
    }
}
