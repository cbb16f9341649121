using VantorGames.Core.UI;
using VantorGames.Core.UI.Components;
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

/// <summary>Things that move by themselves, and those that are moved.</summary>
internal static class MotionPage
{
    private const float Size = 150;

    private static readonly string[] Dishes = ["Soup", "Stew", "Pie", "More soup", "The cook's hat"];

    public static Node Build()
    {
        var lights = new LightFxController { BlinkDuration = (1, 2), IdleDuration = (0.2f, 0.6f) };
        var lamps = Row();
        for (int i = 0; i < 4; i++)
        {
            var lamp = Stone();
            lamp.Node.Add(new LightFxHover(lights, lamp));
            lamps.Node.AddChild(new Node(lamp));
        }
        lamps.Node.Add(lights);

        var (days, hours, minutes, seconds) = (Lamp(), Lamp(), Lamp(), Lamp());
        var time = Row(days, hours, minutes, seconds);
        var countdown = new Countdown(days, hours, minutes, seconds);
        time.Node.Add(countdown);
        time.Node.Add(new Ticking(countdown));

        var shown = new UIVerticalScroller((text, _) => new VantorButton().Framed("small", 300, 76).Labelled(text)) { ItemHeight = 76 };
        shown.Sized(300, 300);
        var strip = new Carousel { ElementWidth = 200 };
        strip.Sized(900, 220);
        foreach (string dish in Dishes)
        {
            shown.AddItem(dish);
            var card = new CarouselElement();
            card.Sized(200, 200);
            card.Node.AddChild(Picture("card").Filling());
            card.Node.AddChild(Text(dish, color: Ink).Filling(20));
            strip.AddElement(card);
        }
        return Column(
            Section("By themselves", Row(With(new AlphaFlash()), With(new ScaleAnimation { ScaleFactor = new(0.2f) }),
                With(new UIImageMoveComponent()), With(new LightFlicker()))),
            Section("Lights, and a countdown", Row(lamps, time)),
            Section("To turn, to click and to swipe", Row(shown, strip)));
    }

    private static Image Stone() => Picture("slot_gold").Sized(Size, Size);
    private static Image Lamp() => new Image(Part("slot")).Sized(Size, 90);

    private static Node With(Component motion)
    {
        var stone = Stone();
        stone.Node.Add(motion);
        return new Node(stone);
    }

    private sealed class Ticking(Countdown countdown) : Component, IFrameStep
    {
        private const int Start = 100_000;

        public void Frame() => countdown.UpdateValue(Start - (int)Clock.GameTime);
    }
}
