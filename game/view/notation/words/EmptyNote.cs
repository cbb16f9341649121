namespace VantorGames.HarnockAndZindle.View;

/// <summary>Stands where nothing else does yet: a faded sign and a friendly sentence.</summary>
public sealed class EmptyNote : Column
{
    public EmptyNote(Sign sign, string textID = "") : this(new Icon(sign, 120) { IsFaded = true }, textID) { }

    public EmptyNote(Component picture, string textID)
    {
        Words = new Paragraph(textID) { Role = Role.Quiet }.Centered();
        (Along, Padding) = (Engine.Layout.Align.Center, new(Gap.Section, Gap.Group, Gap.Section, Gap.Group));
        this.With(new SideBySide(picture), Words);
    }

    public Paragraph Words { get; }
}
