/*
 * Builds the scene before the gate and holds the images, title and countdown that the start
 * screens fill. The constructor places what is alike in both forms of the screen: the tags with
 * their digits, the backdrop and the heading's board. BuildAround then sets these on a stage
 * together with the shopkeepers and the foot, measured for upright or wide. No image gets a sprite
 * here; a screen sets those when it opens.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The shut gate of the town, the time that is left on four tags before it, and the two shopkeepers who wait.</summary>
internal sealed class GateView
{
    private const float TimerTop = 270, TimerHeight = 380, TagPitch = 220, TagWidth = 176, FootTop = 1176;

    private readonly Group _tags = new();
    private readonly Board _heading;

    public GateView()
    {
        Caption[] digits = [.. Enumerable.Range(0, 4).Select(_ => new Caption("", 112))];
        Countdown = _tags.Node.Add(new Countdown(digits[0], digits[1], digits[2], digits[3]));
        // Four pitches make the group 880 wide, and the negative edges let the timer's picture
        // reach 110 past it on the left and right.
        _tags.With(Timer.Fill(-110, 0, -110, 0)).At(StageGrid.Middle - 2 * TagPitch, TimerTop, 4 * TagPitch, TimerHeight);
        for (int i = 0; i < digits.Length; i++)
        {
            // Centres a tag in its pitch: the first starts at 0.5 * 220 - 88 = 22, the second at
            // 242, and the last ends at 858, again 22 from the edge.
            float left = (i + 0.5f) * TagPitch - TagWidth / 2;
            _tags.With(digits[i].At(left, 160, TagWidth, 140), new Note($"server_start_unit_{i + 1}").Centered().At(left, 298, TagWidth, 44));
        }
        _heading = new Board(Title.Fill(36, 20, 36, 24));
        Scene = new Backdrop(Lights, FrameLeft.At(490, 500, 200, 460), FrameRight.At(1870, 500, 200, 460));
    }

    public Backdrop Scene { get; }
    public Caption Title { get; } = new("server_start_title", 44);
    public Countdown Countdown { get; }
    public Image Timer { get; } = new() { PreserveAspect = true };
    public Image Lights { get; } = new();
    public Image Harnock { get; } = new();
    public Image Zindle { get; } = new();
    public Image FrameLeft { get; } = new();
    public Image FrameRight { get; } = new();

    /// <summary>The words say what can be done meanwhile, and the buttons do it.</summary>
    public Stage BuildAround(Paragraph words, params ReadOnlySpan<Node> buttons)
    {
        const float middle = StageGrid.Middle;
        bool isUpright = ScreenManager.IsPortrait;
        // The figures are 4:3, so 690 high means 920 wide. Wide, 2 * 500 - 920 leaves 80 between
        // them; upright, 2 * 300 - 680 makes them overlap by 80.
        float height = isUpright ? 510 : 690, width = height * 4 / 3, aside = isUpright ? 300 : 500, feet = isUpright ? 1070 : 1196;
        words.VerticalAlign = Engine.Text.VerticalAlign.Middle;
        var foot = isUpright
            ? new Board().Holding(new Edges(56, 36, 56, 40), new SideBySide(words).Grows(), new SideBySide(buttons))
                .AboveBar(1050)
            : new Board().Holding(new Edges(56, 36, 44, 36), new Line([words.Grows(), .. buttons]).Apart(Gap.Group).Grows())
                .OnColumns(1, 10, FootTop);
        float heading = isUpright ? Upright.Pane : 1100;
        return new Stage(
            Scene, _tags, _heading.At(middle - heading / 2, 160, heading, 112),
            Harnock.At(middle - aside - width / 2, feet - height, width, height), Zindle.At(middle + aside - width / 2, feet - height, width, height),
            new Signboard(Sign.Clock, "server_start_sign"), foot);
    }
}
