/*
 * Puts together samples of motion in three sections: pieces that move alone, pieces that move
 * together, and lamps with two time displays. The helpers share one pattern: they make a picture,
 * add the component that moves it, and put it in a group of fixed size so that its neighbours keep
 * their places. Where a component drives other objects, it is handed the very instances that are
 * shown.
 */
using VantorGames.Core.UI;
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.View;
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

/// <summary>Things that move by themselves, and those that are moved.</summary>
internal static class MotionPage
{
    private const float Size = 150;
    /// <summary>
    /// Comes to 1 day, 3 hours, 46 minutes and 40 seconds, so the four fields of the countdown all
    /// start above zero.
    /// </summary>
    private const int CountdownSeconds = 100_000;

    private static readonly string[] Dishes = ["Soup", "Stew", "Pie", "More soup", "The cook's hat"];

    public static Node Build()
    {
        // One controller is shared by the four lamps: their hover components get it here, and it
        // joins the row once the lamps are in.
        var lights = new LightFxController { BlinkDuration = (1, 2), IdleDuration = (0.2f, 0.6f) };
        var lamps = Row();
        for (int i = 0; i < 4; i++)
        {
            var lamp = Stone();
            var socket = Picture("slot").Sized(Size, Size).Having(new LightFxHover(lights, lamp));
            socket.TakesHits = true;
            lamps.With(socket.With(lamp));
        }
        lamps.Node.Add(lights);

        var (days, hours, minutes, seconds) = (Digits(), Digits(), Digits(), Digits());
        var time = Row(days, hours, minutes, seconds);
        var countdown = new Countdown(days, hours, minutes, seconds);
        time.Node.Add(countdown);
        // The rest is worked out anew from the game clock in each frame, so slow frames add no
        // error. The cast drops fractions: at 2.9 seconds it gives 99,998.
        time.Node.Add(new EachFrame(() => countdown.UpdateValue(CountdownSeconds - (int)GameLoop.Current.Clock.GameTime)));

        return Column(
            Section("By themselves", Row(Moving(new AlphaFlash()), Moving(new ScaleAnimation { ScaleFactor = new(0.2f) }),
                Moving(new UIImageMoveComponent()), Moving(new Group(), new LightFlicker()), Moving(new FloatingGemAnimation()), Colours(), Cycle())),
            Section("Together: a running picture, layers, two on a chain, and one that follows a list",
                Row(Running(), Layers(), Chained(), Following())),
            Section("Lights, a countdown, and a short one", Row(lamps, time, Counter())));
    }

    private static Image Stone() => new Image(Sign("gold")).Sized(Size, Size);
    private static VantorText Digits() => new VantorText { Size = 72 }.Sized(Size, 90);

    private static Group Moving(params ReadOnlySpan<Component> motion) => Room(Stone().Having(motion));
    /// <summary>
    /// Keeps 180 square for a piece of 150, which leaves 30 for its motion.
    /// </summary>
    private static Group Room(params ReadOnlySpan<Node> things) => new Group().Sized(Size + 30, Size + 30).With(things);
    private static Image Thing(string sign, float size = 110) => new Image(Sign(sign)).Sized(size, size);

    private static VantorText Counter()
    {
        var text = new VantorText { Size = 72, Text = "01:10", Wraps = false }.Sized(2 * Size, 90);
        return text.Having(new TimeCounter(text));
    }

    private static Group Colours()
    {
        var changer = new UIImageColorChanger { Speed = 0.3f };
        // Starts and ends with white, so that beginning again makes no jump in colour.
        changer.SetGradient(SKColors.White, Dye.Brick, Dye.Teal, SKColors.White);
        return Moving(changer);
    }

    private static Group Cycle()
    {
        // The same three groups go into the room and to the cycle, so what it changes is what is
        // seen.
        Group[] groups = [new Group().With(Thing("gold")), new Group().With(Thing("mushroom")), new Group().With(Thing("gem"))];
        return Room(groups[0], groups[1], groups[2]).Having(new CanvasGroupCycle(groups));
    }

    private static RawImage Running()
    {
        var snow = new RawImage { Texture = Artwork.Particle("snow").Texture, UvSize = new(0.5f) }.Sized(Size, Size);
        return snow.Having(new RawImageScroller(snow));
    }

    private static Group Layers()
    {
        var (far, near) = (Stone(), Thing("key"));
        return Room(far, near).Having(new Parallax((far.Rect, 1), (near.Rect, 3)));
    }

    private static Group Chained()
    {
        var (left, right) = (Thing("gem", 70), Thing("gem", 70));
        (left.Rect.Position, right.Rect.Position) = (new(-130, 0), new(130, 0));
        // The chain goes in before the gems and so lies behind them. Its width of 0 is a mere
        // start, as its length depends on where the two gems are.
        var chain = Picture("scrollbar_thumb").Sized(0, 16).Having(new ChainConnector(left.Rect, right.Rect));
        return new Group().Sized(360, Size).With(chain, left, right).Having(new UpDown(left.Rect, right.Rect));
    }

    private static Group Following()
    {
        // Five lines of 50 with gaps of 24 make 346. In a window of 180 that leaves 166 to scroll,
        // just within the marker's reference area of 0 to 170, so more dishes need a larger area.
        var list = new Scroller(Column([.. Dishes.Select(dish => Text(dish).Sized(260, 50).Node)]));
        var marker = Thing("mushroom", 60).At(320, 0);
        marker.Having(new ScrollDependentParallax(list.Node.GetBelow<ScrollView>()!) { ReferenceAreaVertical = (0, 170), MaxOffset = new(0, -110) });
        return new Group().Sized(390, Size + 30).With(list.At(0, 0, 280, Size + 30), marker);
    }
}
