/*
 * Builds the cabinet and sets it to any openness. Fit calls Show to jump and Slide calls it for
 * each step of a movement; Show shifts the whole cabinet and hands the same openness to the panels
 * that are IInCabinet.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class Cabinet
{
    private const float ShadowWidth = 40;

    private readonly Image _shadow = Artwork.Frame("shadow"), _furniture = Artwork.Frame("cabinet");
    private readonly IInCabinet[] _contents;
    private float _height = StageGrid.Height;

    public Cabinet(params Component[] panels)
    {
        _contents = [.. panels.OfType<IInCabinet>()];
        _furniture.TakesHits = true;
        this.With(_shadow.Fill(-ShadowWidth).Hidden(), _furniture.Fill());
        foreach (var panel in panels) Node.AddChild(panel);
        if (DeviceInfo.IsMobile && ScreenManager.IsLandscape) Node.Add(new Swipe(step => Slide(open: step < 0)));
        Show(1);
    }

    private void Show(float openness)
    {
        _openness = openness;
        // The cabinet keeps its width and moves out to the left: by 420 when folded, so that 140
        // stay, and by 210 halfway.
        float hidden = _isFoldable ? (WindowFit.OpenCabinet - WindowFit.FoldedCabinet) * (1 - openness) : 0;
        Rect.PlaceAt(-hidden, 0, WindowFit.OpenCabinet, _height);
        _shadow.Shown = _isFoldable && openness > 0;
        var space = new CabinetSpace(openness, _height);
        foreach (var part in _contents) part.Arrange(space);
    }
}
