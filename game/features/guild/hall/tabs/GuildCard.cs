namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Something of the guild that a member can work on: its picture, its name, two lines about it and a button. Two fill a tab.</summary>
internal sealed class GuildCard : Component
{
    private const float PanelInset = 46, Inset = 14, RoomyWidth = 700, TitleHeight = 46, RowHeight = 44;

    private readonly Component _upper, _lower;
    private readonly Line _foot;
    private readonly Group _corner = new();
    private readonly SmallButton _button;

    /// <param name="picture">Its layers, from the back.</param>
    public GuildCard(Image[] picture, Component upper, Component lower, SmallButton button)
    {
        (_upper, _lower, _button) = (upper, lower, button);
        _foot = new Line(button.Grows());
        foreach (var layer in picture) Face.With(layer.Fill(16));
        this.With(new Tray(Face.With(Artwork.Frame("rim", Dye.Brass).Fill()), _corner, Title, upper, lower, _foot).Fill());
    }

    public Group Face { get; } = new();
    public Caption Title { get; } = new Caption("", 34).ToLeft();

    public static Panel Pair(GuildCard first, GuildCard second) => new Panel().Holding(
        new Edges(PanelInset, PanelInset, PanelInset, PanelInset), first.High(0).Grows(), second.High(0).Grows()).Fill();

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

    /// <summary>A narrow card has a smaller picture, because a price needs its whole width.</summary>
    private void Place()
    {
        var (width, height) = (Rect.Width, Rect.Height);
        bool isRoomy = width >= RoomyWidth;
        float buttonHeight = isRoomy ? 88 : 72, footTop = height - Inset - buttonHeight;
        float face = isRoomy ? height - 2 * Inset : footTop - Inset - Gap.Sign, tool = isRoomy ? 88 : 60;
        float left = Inset + face + (isRoomy ? Gap.Group : Gap.Row), room = width - left - Inset - 4;
        Face.At(Inset, Inset, face, face);
        _corner.At(Inset + face - tool + Gap.Sign, Inset + face - tool + 4, tool, tool);
        Title.At(left, Inset - 4, room, TitleHeight);
        _upper.At(left, Inset + TitleHeight - 4, room, RowHeight);
        _lower.At(left, Inset + TitleHeight + RowHeight - 4, room, RowHeight);
        _foot.At(isRoomy ? left : Inset, footTop, isRoomy ? room : width - 2 * Inset, buttonHeight);
        _button.High(buttonHeight);
    }
}
