using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A sentence or two of the narrator on a strip of paper, 120 high.</summary>
internal sealed class NarratorStrip : Component
{
    public NarratorStrip(string textID = "")
    {
        Words = new Paragraph(textID) { VerticalAlign = VerticalAlign.Middle }.Centered();
        this.With(new Card(new EvenLines(Words).Fill(32, 8, 32, 12)).Fill());
    }

    public Paragraph Words { get; }

    public void Unroll()
    {
        Shown = true;
        this.Move(0.16f, Ease.OutCubic, passed => Rect.Scale = new(1, passed));
    }

    /// <summary>Narrows a text of two lines, so that the second is not left with a single word.</summary>
    private sealed class EvenLines(Paragraph words) : LayoutGroup([words])
    {
        private const float HalfOfLongWord = 130;

        public override void Place(Axis axis)
        {
            float unbroken = words.PreferredSize.X;
            float width = unbroken > Rect.Width ? Math.Min(Rect.Width, unbroken / 2 + HalfOfLongWord) : Rect.Width;
            if (axis == Axis.Horizontal) words.Rect.Put(axis, (Rect.Width - width) / 2, width);
            else words.Rect.Put(axis, 0, Rect.Height);
        }

        protected override LayoutWish Wish(Axis axis) => new(0, 0, 1);
    }
}
