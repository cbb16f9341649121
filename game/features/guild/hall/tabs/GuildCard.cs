namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something of the guild that a member can work on: its picture, its name, what he has done for it, how far it is, and a button.</summary>
internal sealed class GuildCard : Component
{
    private const float Inset = 10, TitleHeight = 44, ButtonHeight = 88, ToolSize = 60;

    private readonly Component _progress;
    private readonly Line _head, _foot;
    private readonly Group _corner = new();

    /// <param name="picture">Its layers, from the back.</param>
    public GuildCard(Image[] picture, Component share, Component progress, SmallButton button)
    {
        _progress = progress;
        _head = new Line(Title.High(TitleHeight).Grows(), share);
        _foot = new Line(button.High(ButtonHeight).Grows());
        foreach (var layer in picture) Face.With(layer.Fill(12));
        this.With(new Tray(Face.With(Artwork.Frame("rim", Dye.Brass).Fill()), _corner, _head, progress, _foot).Fill());
    }

    public Group Face { get; } = new();
    public float ButtonWidth { get; init; } = 400;
    public Caption Title { get; } = new Caption("", 36).ToLeft();

    public static Board Pair(GuildCard first, GuildCard second) => new Board().Holding(first.High(0).Grows(), second.High(0).Grows()).Fill();

    /// <summary>On the corner of the picture.</summary>
    public GuildCard WithTool(Tool tool)
    {
        _corner.With(tool.Fill());
        return this;
    }

    /// <summary>Stands for the button while that is hidden.</summary>
    public GuildCard WithNote(Note note)
    {
        _foot.With(note.Grows());
        return this;
    }

    protected override void OnShown() => Place();
    protected override void OnResized() => Place();

    private void Place()
    {
        float face = Rect.Height - 2 * Inset, foot = Rect.Height - Inset - ButtonHeight;
        float left = Inset + face + Gap.Group, end = Rect.Width - Inset - 4;
        Face.At(Inset, Inset, face, face);
        _corner.At(Inset + face - ToolSize + Gap.Sign, Inset + face - ToolSize + 4, ToolSize, ToolSize);
        _head.At(left, Inset - 4, end - left, TitleHeight);
        _progress.At(left, foot + (ButtonHeight - TitleHeight) / 2, end - ButtonWidth - Gap.Group - left, TitleHeight);
        _foot.At(end - ButtonWidth, foot, ButtonWidth, ButtonHeight);
    }
}
