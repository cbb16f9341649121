/*
 * Drives a two-page help screen through a simulated stage: the test registers the screen, opens
 * it, turns its pages by clicking button texts and then looks for one tracking line in the stage
 * log. The nested TwoPages supplies the page count, the tracking ID and a text that names the
 * current page. xUnit builds a new instance for every case, so each starts with its own
 * TestScreens.
 */
namespace VantorGames.HarnockAndZindle.Tests.Features;

public sealed class HelpScreenTests : IDisposable
{
    private readonly TestScreens _game = new(("continue", "Continue"), ("help_back", "Back"), ("ok", "Done"));

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(true, "forge:tut:duration_complete")]
    [InlineData(false, "forge:tut:first_time_duration")]
    public void Pages_are_turned_and_the_last_one_closes_and_reports(bool wasAskedFor, string report)
    {
        ScreenManager.ScreenPool.Add(ScreenType.Info, () => new TwoPages());
        new OpenDialogAction<HelpScreenProperties>(ScreenType.Info, new(wasAskedFor)).Execute();
        _game.Stage.Settle();
        // Page 1 is never asserted before the first click; the loop ends on page 2 because Done is
        // clicked there.
        foreach (var (button, page) in new[] { ("Continue", 2), ("Back", 1), ("Continue", 2) })
        {
            _game.Stage.Advance(1);
            _game.Stage.Click(button);
            Assert.Contains($"Page {page}", _game.Stage.Texts);
        }
        _game.Stage.Advance(1);
        _game.Stage.Click("Done");
        _game.Stage.Settle();
        Assert.Null(_game.Screens.CurrentDialog);
        Assert.Single(_game.Stage.LogLines, line => line.Contains(report));
    }

    private sealed class TwoPages : HelpScreen
    {
        public override ScreenType Type => ScreenType.Info;
        protected override int MaxPages => 2;
        protected override string TrackingID => "forge";

        protected override void ShowPageContent() => DialogText.Text = $"Page {Page}";
    }
}
