using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>
/// Who speaks in a large dialog: a face with a name and words. They stand below each other at the left of the parchment;
/// in an upright window the words lie on a card beside the face.
/// </summary>
public sealed class Speaker : Stack
{
    private const float FaceSize = 340, UprightFaceSize = 204;

    public Speaker() : base(ScreenManager.IsPortrait ? Axis.Horizontal : Axis.Vertical)
    {
        var (frame, words) = (new PictureFrame(Face), new Scroller(Words));
        // Upright the card touches the frame, or else somebody in the scene peeps out between them.
        (Spacing, Stretch) = (ScreenManager.IsPortrait ? -Gap.Row : Gap.Sign, true);
        if (ScreenManager.IsPortrait)
        {
            var text = new Column(Name.ToLeft(), words) { Along = Align.Center }.Apart(0);
            var card = new Card(text.Fill(Gap.Group, Gap.Row, Gap.Group, Gap.Row));
            this.With(frame.Wide(UprightFaceSize), card.Grows()).High(UprightFaceSize);
        }
        else
        {
            (Name.Wraps, Words.Align) = (true, TextAlign.Center);
            this.With(frame.High(FaceSize), Name, words).Wide(FaceSize);
        }
    }

    public Image Face { get; } = new();
    public Caption Name { get; } = new();
    public Paragraph Words { get; } = new("", Sizes.Note) { Role = Role.Quiet };
}
