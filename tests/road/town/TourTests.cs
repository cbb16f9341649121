/*
 * Checks the guided tour itself by giving it faults to find. Ways maps the name of a case to what
 * is done on the first screen, mostly adding a component over it through Showing and Show. Tour
 * looks the name up, runs a GuidedTour with that single stop and returns its report, whose faults
 * the tests compare with the expected kind. Other tests check the list of stops, the list of known
 * faults and the command line options.
 */
using VantorGames.App;
using VantorGames.App.Tour;
using VantorGames.Core.Loca;
using VantorGames.Core.UI;
using VantorGames.Core.UI.Screens;
using VantorGames.Engine.Drawing;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Widgets;
using VantorGames.HarnockAndZindle.Startup;
using VantorGames.HarnockAndZindle.View;

namespace VantorGames.Road.Tests;

/// <summary>The tour finds what it is there to find. Each case puts one thing over the first screen.</summary>
public sealed class TourTests
{
    private const string Long = "A very long line that goes on and on, well beyond any room";
    private const ScreenType First = ScreenType.RegisterSelectClassScreen;

    /// <summary>
    /// Keyed by name because attributes can carry only constants. The entries hold functions, so
    /// components are made during the tour and not when this table is built. Most entries that must
    /// raise no fault are near twins of one that must: the same cut text is a fault in the open and
    /// none under a veil.
    /// </summary>
    private static readonly Dictionary<string, Action<Visitor>> Ways = new()
    {
        ["an exception"] = tour => tour.Run(() => GameLoop.Current.Post(() => throw new InvalidOperationException("Boom"))),
        ["an error"] = tour => tour.Run(() => Log.Error("Something is wrong.")),
        ["another screen"] = tour => tour.Click("register_next"),
        ["a covered button"] = tour => Show(tour, new Veil()).Click("register_next"),
        ["a missing text"] = Showing(() => new Label(string.Join('_', "nobody", "wrote", "this")).At(600, 100, 900, 60)),
        ["a raw value"] = Showing(() => Text("%1 gold").At(600, 100, 900, 60)),
        ["a missing tooltip"] = Showing(() => new Tool(Sign.Bin).OnClick(Nothing).Tip(string.Join('_', "nobody", "wrote", "this")).At(600, 100)),
        ["a text half under a panel"] = Showing(() => new Stage(Text("Mmmmmmmm").At(1800, 20, 400, 60), new Card().At(1700, 0, 200, 100))),
        ["a stand-in"] = Showing(() => new Image(Artwork.Part("no_such_part")).At(600, 100, 60, 60)),
        ["a cut text"] = Showing(() => Text(Long).At(600, 100, 200, 60)),
        ["a text beyond the window"] = Showing(() => Text(Long).At(-300, 100, 1500, 60)),
        ["a text outside its box"] = Showing(() => new Label { Text = Long, EndsInDots = false }.At(600, 100, 200, 60)),
        ["a button that nobody hears"] = Showing(() => new Tool(Sign.Bin).At(600, 100)),
        ["a button half under a panel"] = Showing(() => Covered(new Card().At(640, 0, 200, 400))),
        ["a button at the edge of a panel"] = Showing(() => Covered(new Card().At(670, 0, 200, 400))),
        ["a button under a veil"] = Showing(() => Covered(new Veil())),
        ["a text at the second visit only"] = AtSecondVisit(() => Text("Welcome back").At(600, 100, 400, 60)),
        ["two texts in one place"] = Showing(() => Both(between: new Node())),
        ["a text that may end in dots"] = Showing(() => new Label { Text = Long, MayEndInDots = true }.At(600, 100, 200, 60)),
        ["a text behind a ground"] = Showing(() => Both(between: new Panel().Fill(-40))),
        ["a cut text under a veil"] = Showing(() => new Stage(Text(Long).At(600, 100, 200, 60), new Veil())),
        ["a scrolled text"] = Showing(() => new Scroller(new Paragraph { Text = $"{Long} {Long} {Long}" }).At(600, 100, 300, 100)),
        ["a text that rises over another"] = Showing(() => Both(between: new Node(), rises: true))
    };

    [Fact]
    public void The_tour_knows_a_way_to_every_screen()
    {
        var pool = new ScreenPool();
        ScreenTable.Fill(pool);
        // Leaves the screens of the pool that have no stop, so a newly registered screen fails
        // here until the tour gets a way to it.
        Assert.Empty(pool.Types.Except(TourStops.All.Select(stop => stop.Screen)));
        Assert.Distinct(TourStops.All.Select(stop => stop.Name));
    }

    [Theory]
    [InlineData("an exception", "Exception")]
    [InlineData("an error", "LoggedError")]
    [InlineData("another screen", "NotOpened")]
    [InlineData("a covered button", "NotOpened")]
    [InlineData("a missing text", "MissingText")]
    [InlineData("a raw value", "RawValue")]
    [InlineData("a missing tooltip", "MissingText")]
    [InlineData("a text half under a panel", "CutText")]
    [InlineData("a stand-in", "Unpainted")]
    [InlineData("a cut text", "CutText")]
    [InlineData("a text beyond the window", "CutText")]
    [InlineData("a text outside its box", "TextOutside")]
    [InlineData("two texts in one place", "TextOverText")]
    [InlineData("a button that nobody hears", "DeadButton")]
    [InlineData("a button half under a panel", "CoveredButton")]
    [InlineData("a text at the second visit only", "OtherwiseAgain")]
    [InlineData("a button at the edge of a panel", "")]
    [InlineData("a button under a veil", "")]
    [InlineData("a text that may end in dots", "")]
    [InlineData("a text behind a ground", "")]
    [InlineData("a cut text under a veil", "")]
    [InlineData("a scrolled text", "")]
    [InlineData("a text that rises over another", "")]
    public void The_tour_fails_on_faults_and_on_nothing_else(string thing, string kind)
    {
        var report = Tour(thing);
        // Joining the kinds also checks their number: a cut text reported twice would read
        // "CutText CutText" and fail. An empty kind stands for a good report without faults.
        Assert.Equal((kind, kind == ""), (string.Join(' ', report.Faults.Select(fault => fault.Kind)), report.IsGood));
    }

    [Fact]
    public void A_known_fault_is_excused_where_the_list_says_so_and_fails_the_tour_when_it_is_gone()
    {
        // Digits in a fault are written as #, so the label "%1 gold" is listed as "%# gold".
        const string fault = "Overlay | RawValue | \"%# gold\"", gone = "desktop | Town | CutText | town_name";
        // The line for the phone matches nothing here but does no harm, since this tour runs on
        // the desktop.
        Assert.True(Tour("a raw value", $"# A remark\ndesktop new | {fault}\nphone | Town | CutText | town_name").IsGood);
        // The second line belongs to this device but its fault does not turn up, so it is reported
        // as mended and the tour fails until the line is taken out.
        var report = Tour("a raw value", $"desktop new | {fault}\n{gone}");
        Assert.Equal((false, gone), (report.IsGood, report.Mended.Single()));
        // An excuse for the phone does not cover the same fault on the desktop.
        Assert.False(Tour("a raw value", $"phone | {fault}").IsGood);
    }

    [Fact]
    public void The_options_reach_the_game()
    {
        // The report is of no interest here; the tour only has to start the game with these
        // options, whose effect is then read from the model.
        Tour("another screen", more: "--language de --graphics sd --date 2026-12-20T23:00".Split(' '));
        var model = TourGame.Model;
        Assert.Equal(("de", true, 23), (LocaProvider.CurrentLanguage, model.Settings.SdGraphicsInUse, model.Server.EstimatedServerDateTime.Hour));
    }

    /// <summary>
    /// Runs a tour of one stop with a new hero in a small window. The folder for its output is gone
    /// when this returns, so only the report can be looked at afterwards.
    /// </summary>
    private static TourReport Tour(string thing, string knownFaults = "", params string[] more)
    {
        using var folder = new TemporaryFolder();
        var options = CommandLine.Parse(["--tour", folder.Path, "--hero", "new", "--size", "480x270", .. more]);
        return new GuidedTour(options, Path.Combine(AppContext.BaseDirectory, "pictures"), new KnownFaults(knownFaults), TextWriter.Null)
            .Run([new TourStop(First, Ways[thing], Needs.NoHero)]);
    }

    private static Action<Visitor> Showing(Func<Component> make) => tour => Show(tour, make());

    private static Action<Visitor> AtSecondVisit(Func<Component> make)
    {
        // Belongs to the entry in Ways and counts on from tour to tour, so only the first tour
        // that uses the entry sees the thing come at its second visit.
        int visits = 0;
        return tour =>
        {
            if (++visits == 2) Show(tour, make());
        };
    }

    /// <summary>
    /// Returns the visitor, so that a click can follow, as in the case of the covered button.
    /// </summary>
    private static Visitor Show(Visitor tour, Component thing) =>
        tour.Run(() => GameLoop.Current.Scene.Root.GetBelow<WindowFit>()!.Node.AddChild(thing));

    /// <summary>
    /// Gives a button a listener. Without one it would be reported as dead, and the case would show
    /// two faults or the wrong one.
    /// </summary>
    private static void Nothing() { }

    /// <summary>
    /// The cover comes after the button and so lies above it. With its left edge at 640 it hides
    /// enough of the button to be a fault, at 670 it does not.
    /// </summary>
    private static Stage Covered(Component cover) => new(new Tool(Sign.Bin).OnClick(Nothing).At(600, 100), cover);

    private static Label Text(string text) => new() { Text = text };

    /// <summary>
    /// Puts two texts in the same rectangle. An empty node between them leaves both visible and is
    /// a fault; a filled panel hides the lower one and is none.
    /// </summary>
    private static Stage Both(Node between, bool rises = false)
    {
        var upper = Text("Wwwwwwww").At(1800, 20, 400, 60);
        if (rises) upper.Node.Add(new Rising());
        return new Stage(Text("Mmmmmmmm").At(1800, 20, 400, 60), between, upper);
    }

    /// <summary>
    /// Keeps a text moving upwards by the time of each frame, so that the tour meets it in motion
    /// and must not take it for one that lies on another.
    /// </summary>
    private sealed class Rising : Component, IFrameStep
    {
        public void Frame() => Rect.Position += new System.Numerics.Vector2(0, Clock.Delta);
    }
}
