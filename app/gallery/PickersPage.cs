/*
 * Shows widgets in which one of several things is chosen by moving them: a wheel, a long list of
 * names, a strip, a row that slides by itself and a ring. Apart from the names, they are filled
 * from Things, whose words serve both as text and as names of icons. Widgets that make their own
 * parts are given a factory or a callback.
 */
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.View;
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

/// <summary>Ways to choose one of several by moving them.</summary>
internal static class PickersPage
{
    private static readonly string[] Things = ["gold", "mushroom", "key", "gem", "egg"];

    public static Node Build() => Column(
        Section("A wheel to pull, to scroll and to step, and a list of names", Row(Wheel(), Names())),
        Section("A strip to swipe and to click, and one that slides by itself", Row(Strip(), Sliding())),
        Section("A ring", Ring()));

    private static Stack Wheel()
    {
        // Made first because the wheel needs them as its buttons, while the column beside it gives
        // them their place.
        var (up, down) = (Trigger("Up"), Trigger("Down"));
        var wheel = new UIVerticalScroller(() => new VerticalScrollerItem().Framed("small", 300, 76).With(new Caption().Fill(10, 0, 10, 10)))
        {
            ScrollUpButton = up, ScrollDownButton = down
        };
        foreach (string thing in Things) wheel.AddItem("").SetText(thing);
        // Comes after the items are added and named, so that the wheel sets up its elements with
        // the full list.
        wheel.InitElements();
        return Row(wheel.Sized(320, 300), Column(up, down));
    }

    private static RowList<NameRow> Names()
    {
        var list = new RowList<NameRow>().Sized(500, 300);
        // The index starts at 0, so the rows run from Guest 1 to Guest 100. LocaText is not null
        // here because the constructor of NameRow sets it.
        list.Show(100, (row, index) => row.LocaText!.Text = $"Guest {index + 1}");
        return list;
    }

    private static Carousel Strip()
    {
        var strip = new Carousel(() => new CarouselElement().Sized(200, 200).With(Picture("card").Filling())).Sized(900, 220).Having(new Mask());
        foreach (var (index, thing) in Things.Index())
        {
            var card = strip.AddElement(index);
            // The assignment inside the call hands the caption to the card as its content and as
            // its child at once. Starting at 140, it stays clear of the picture, which is 120
            // high.
            card.With(Thing(thing), card.ElementContent = Caption(thing, 30).Fill(0, 140, 0, 10));
        }
        return strip;
    }

    private static Mask Sliding()
    {
        var row = Row([.. Things.Select(thing => Thing(thing).Node)]).Sized(700, 120);
        // Five pictures of 120 with gaps of 24 make 696 in a row of 700. That is 300 more than the
        // window, hence 150 to either side.
        return new Mask().Sized(400, 220).With(row.Having(new UIHorizontalScroller { MinX = -150, MaxX = 150, ScrollDuration = 4, PingPong = true }));
    }

    private static Stack Ring()
    {
        var ring = new CreateCarousel([.. Things.Select(thing => Thing(thing).Node)]) { DistanceFromCenter = 240 };
        return Row(Trigger("Left").OnClick(ring.RotateTheCarouselLeft), ring.Sized(640, 220), Trigger("Right").OnClick(ring.RotateTheCarouselRight));
    }

    private static Image Thing(string sign) => new Image(Sign(sign)).Sized(120, 120);

    private sealed class NameRow : VantorLocaTextItem
    {
        public NameRow()
        {
            // Written out in full to tell this type from the Row method of Props.
            HarnockAndZindle.View.Row.Dress(this, 72);
            this.With(LocaText = new Label().Fill(28, 0, 28, 4));
        }
    }
}
