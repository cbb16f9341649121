/*
 * Builds the picture of the grave, the death text and the continue button, and the animation that
 * brings them in. BuildLayout places the nodes held in the fields, OnOpenScreen fills them with
 * sprites and text, and OnAfterOpenedScreen plays the sequence that Arrival returns.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class DungeonDeathScreen
{
    private const float Width = 948, PopSeconds = 0.6f, SoulRises = 0.5f, SoulArrives = 2.4f;

    private readonly Image _grave = new(), _soul = new();
    private readonly Group _risingSoul = new();
    private readonly Paragraph _deathText = new Paragraph("", 38).Centered();
    private readonly Column _ui = new() { Along = Align.Center };

    protected override Node BuildLayout()
    {
        var title = new Ribbon("dot_death_title", new SKColor(0xFF3A2A48));
        title.Text.Size = 84;
        var night = new Image(Artwork.Particle("glow")) { Color = new SKColor(0xFF6A5AB0) };
        var picture = new Group().Sized(820, 600).With(
            night.At(-20, -40, 860, 760), _risingSoul.With(new FloatingThing(_soul, new(14, 12), 1.3f).Fill()).At(490, -10, 256, 288),
            _grave.At(0, 40, 820, 560));
        var panel = new Panel().Holding(new Edges(64, 120, 64, 60),
            new SideBySide(picture), new Card().Holding(_deathText), new MainButton("dot_continue").OnClick(OnContinueClicked));
        return new Stage(
            new Veil { SparesCabinet = true },
            _ui.With(panel.With(title.AtUpperEdge(70, ScreenManager.IsPortrait ? Upright.Width - Gap.Sign : 1060, 176)))
                .At(StageGrid.Middle - Width / 2, 150, Width, StageGrid.Bottom - 150),
            new ExitButton());
    }

    /// <summary>The panel jumps in, and the soul leaves the grave.</summary>
    private Sequence Arrival()
    {
        // The middle of the soul's box in BuildLayout, with Y turned round: 490 + 256 / 2 is 618,
        // and -10 + 288 / 2 is 134. If that box moves, this has to move too.
        var aloft = new System.Numerics.Vector2(618, -134);
        _risingSoul.Alpha = 0;
        // The scale is held at 0.01 or more, so the panel never shrinks to nothing, while OutBack
        // carries it a little past 1 before it settles. The soul goes from Y -434 to -134 and
        // fades in with the same progress.
        return new Sequence()
            .Change(0, PopSeconds, Ease.OutBack, passed => _ui.Rect.Scale = new(Math.Max(0.01f, passed)))
            .Change(SoulRises, SoulArrives, Ease.OutCubic, passed =>
                (_risingSoul.Alpha, _risingSoul.Rect.Position) = (passed, aloft with { Y = aloft.Y - 300 * (1 - passed) }));
    }
}
