namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A sentence or two of the narrator on a strip of paper, 120 high.</summary>
internal sealed class NarratorStrip : Component
{
    public NarratorStrip(string textID = "")
    {
        Words = new Paragraph(textID) { VerticalAlign = VerticalAlign.Middle }.Centered();
        this.With(new Card(Words.Fill(32, 8, 32, 12)).Fill());
    }

    public Paragraph Words { get; }

    public void Unroll()
    {
        Shown = true;
        this.Move(0.16f, Ease.OutCubic, passed => Rect.Scale = new(1, passed));
    }
}
