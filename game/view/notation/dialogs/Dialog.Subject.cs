using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View;

public sealed partial class Dialog
{
    public const float SmallPicture = 220, MiddlePicture = 260, LargePicture = 500;

    private const float WidthWithPicture = 1496, TabsInset = 24, BesideSpeaker = 470, BoardBottom = 1386;

    private readonly Column _tabRow = new() { Padding = new(TabsInset, 0, TabsInset, 0) };

    /// <summary>
    /// Shows what it is about, or who speaks, in a square beside the first part of the body.
    /// In a large dialog the picture has the whole left side instead, unless the window is upright.
    /// </summary>
    public Dialog About(Component picture)
    {
        if (Width == LargeWidth)
        {
            Width = WidthWithPicture;
            var sides = new Line(picture.Wide(LargePicture).High(LargePicture), _body) { Spacing = Gap.Section, Stretch = true };
            _content.Node.AddChild(sides).ToBack();
            return this;
        }
        float size = Width == SmallWidth ? SmallPicture : MiddlePicture;
        var words = new Column(_body.Node.Children[0]) { Along = Align.Center };
        _body.Node.AddChild(new Line(picture.Wide(size).High(size), words.Grows()).Apart(Gap.Section)).ToBack();
        return this;
    }

    /// <summary>For what has no picture of its own.</summary>
    public Dialog About(Sign sign) => About(new Showcase(sign));

    /// <summary>The speaker stands at the left of a large dialog, and in an upright window above it, in the scene.</summary>
    public Dialog SpokenBy(Speaker speaker)
    {
        if (ScreenManager.IsPortrait)
        {
            _whole.Node.AddChild(new Column(speaker)).ToBack();
            return this;
        }
        var rule = new Image { Color = Dye.Brass.WithAlpha(130) }.Wide(3);
        _sheet.With(new Line(speaker, rule, _content.Grows()) { Spacing = Gap.Section, Stretch = true });
        _tabRow.Padding = new(BesideSpeaker, 0, _closeTool.Rect.Width + TabsInset, 0);
        return this;
    }

    /// <summary>A board that belongs to it stands at the foot of the stage, and the dialog in the room above.</summary>
    public Dialog Over(Component board)
    {
        float width = ScreenManager.IsPortrait ? Width : board.Rect.Width, height = board.Rect.Height;
        float bottom = ScreenManager.IsPortrait ? UprightLowest : BoardBottom;
        this.With(board.At(StageGrid.Middle - width / 2, bottom - height, width, height));
        _whole.At(StageGrid.Middle - Width / 2, StageGrid.Top, Width, bottom - height - Gap.Sign - StageGrid.Top);
        return this;
    }
}
