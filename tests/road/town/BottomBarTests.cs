/*
 * Tests the row of things at the bottom of the frame panel, in a game started as a phone: where
 * each one stands, and which half of a two-sided switch answers. Both tests empty the bar first,
 * since the running game has already filled it.
 */
using VantorGames.HarnockAndZindle.View.Panels;

namespace VantorGames.Road.Tests;

public sealed class BottomBarTests : IDisposable
{
    private readonly Road _road = new(device: "phone");

    private static FramePanel Bar => PanelManager.Instance!.FramePanel;

    public void Dispose() => _road.Dispose();

    [Fact]
    public void Things_stand_side_by_side_and_a_borrowed_one_goes_home()
    {
        var next = Bar.GetBottomObject(1)!;
        Bar.ClearBottomButtons();
        // Clearing does not destroy a thing that a screen has lent: it is hidden and hangs below
        // the current screen again.
        Assert.Equal((false, false, ScreenManager.Instance!.CurrentScreen), (next.IsGone, next.ActiveSelf, next.GetAbove<AScreen>()));

        Bar.AddBottomButton(null, null);
        Bar.AddBottomButton(null, () => { });
        Bar.AddBottomSwitch(null, null, DualButton.Side.Left, null, null);
        Bar.AddBottomCaption("Soon", null);
        // One place is 224 wide and the switch takes two, so the caption after it starts at 466 +
        // 448 = 914.
        Assert.Equal([18, 242, 466, 914], Enumerable.Range(0, Bar.BottomObjectCount).Select(i => Bar.GetBottomObject(i)!.Rect.OffsetMin.X));
        Assert.Null(Bar.GetBottomObject(4));
    }

    [Fact]
    public void A_switch_does_what_the_finger_is_lifted_from()
    {
        List<string> done = [];
        Bar.ClearBottomButtons();
        var both = Bar.AddBottomSwitch(null, null, DualButton.Side.Left, () => done.Add("left"), () => done.Add("right"));
        _road.Stage.Frame();
        _road.Click(both.RightIcon.Rect.WorldCenter);
        _road.Stage.Drag(both.RightIcon.Rect.WorldCenter, both.LeftIcon.Rect.WorldCenter);
        Assert.Equal(["right", "left"], done);
    }
}
