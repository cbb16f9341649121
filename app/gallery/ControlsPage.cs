/*
 * Builds the gallery page for controls that react to holding, keys, resting, hovering, dragging
 * and tabs. Each section has a method that makes its controls and ties them together with small
 * handlers. No state is kept outside those handlers: the counter, the light and the linked sliders
 * live in what the lambdas capture. The page only needs Build to be called, and each call makes a
 * new set of controls.
 */
using VantorGames.Core.UI.Components;
using VantorGames.HarnockAndZindle.View;
using static VantorGames.App.Gallery.Props;

namespace VantorGames.App.Gallery;

/// <summary>Controls that answer to more than a click.</summary>
internal static class ControlsPage
{
    /// <summary>
    /// Each name is used twice, as the sign of a tab's picture and as the word in its text.
    /// </summary>
    private static readonly string[] Things = ["gold", "mushroom", "key"];

    public static Node Build() => Column(
        Section("A button to hold, one that the H key presses, and one to pull the knob of a slider over", Buttons()),
        Section("Under the pointer: a light that fades, a picture that hides, a switch, and a card that is hit only in its upper left half",
            Hovering()),
        Section("Ticks: a slider that leads another one, and a plain one", Sliders()),
        Section("Tabs that show their pages and their picture", Pages()));

    private static Stack Buttons()
    {
        int count = 0;
        var counter = Text("Nothing yet.");
        var resting = new ButtonHoverComponent { TriggerDelay = 0.5f };
        // Resting on this button counts without a click, once the delay of 0.5 has passed.
        resting.EnterEvent.Bind(Count);
        return Row(new VantorHoldButton().Framed("button", 300, 100).Labelled("Hold me").OnClick(Count),
            Trigger("H", 300).OnClick(Count).Having(new Hotkey(Key.H)),
            Trigger("Rest here", 300).Having(resting), counter);

        // All three ways of triggering end here, so they share one count.
        void Count() => counter.Value = $"<b>{++count}</b> times.";
    }

    private static Stack Hovering()
    {
        var light = new Highlighted();
        var hiding = new HideableImage { Sprite = Sign("chest") }.Sized(140, 140);
        // The filter's three corners are fractions of the picture, measured from its upper left. A
        // pointer at (0.25, 0.25) is inside the triangle, one at (0.75, 0.75) is not, as its sum
        // is over 1.
        var half = Picture("card").Sized(140, 140);
        (half.TakesHits, half.RaycastFilter) = (true, [new(0, 0), new(1, 0), new(0, 1)]);
        return Row(
            Picture("slot").Sized(140, 140).With(Picture("focus").Filling().Having(new Group { Alpha = 0 }, light))
                .Having(Noticing(new HoverArea(), isOver => light.IsHighligthed = isOver)),
            hiding.Having(Noticing(new HoverArea(), isOver => hiding.HideImage = isOver)),
            new Switch { Label = { Text = "Music" } },
            half.Having(Noticing(new MouseOverComponent(), isOver => half.Tint = isOver ? Gold : SKColors.White)));
    }

    /// <summary>
    /// Gives the area back after binding, so that it can be made, wired and attached in one
    /// expression. HoverArea goes through here too, as a kind of MouseOverComponent.
    /// </summary>
    private static MouseOverComponent Noticing(MouseOverComponent area, Action<bool> show)
    {
        area.PointerEntered.Bind(() => show(true));
        area.PointerExited.Bind(() => show(false));
        return area;
    }

    private static Stack Sliders()
    {
        // Cannot be moved by hand; its value comes from the leader.
        var follower = new AmountSlider { WholeNumbers = true, Interactable = false };
        var leader = new AmountSlider { Max = 10, WholeNumbers = true, SecondarySlider = follower };
        // The handler is bound before the value becomes 3, so that this first change can reach the
        // follower as well. The follower gets bounds of 0 to 20, twice the leader's range.
        leader.OnChange(value => leader.SetSecondarySlider((int)value, bounds: (0, 20))).Value = 3;

        // The ticks are inset by 28 on both sides, half the knob's width of 56, like the knob's
        // own track below. With other insets the ticks would not line up with where the knob
        // stops.
        var (ticks, knob) = (new Group().Fill(28, 20, 28, -20), Picture("knob").Sized(56, 60));
        var plain = new TickSlider
        {
            WholeNumbers = true, TickContainer = ticks, TickTemplate = () => new Image(Part("tick_on")).Sized(16, 16), Ticks = 5
        };
        plain.Sized(400, 60).With(Picture("rail").Fill(0, 14, 0, 14), ticks, new Group().Fill(28, 0, 28, 0).With(knob)).Handle = knob;
        return Row(leader, follower, plain);
    }

    private static Stack Pages()
    {
        var picture = new Image().Sized(120, 120);
        Node[] pages = [.. Things.Select(thing => Text($"All about the {thing}.").Sized(420, 50).Node)];
        // The three words are placeholders that the loop below replaces, so their number must
        // match Things. Tab is set last, when pages, picture and sprites are already there to be
        // shown.
        var tabs = new Tabs("", "", "") { TabContent = pages, TabImage = picture, TabSprites = [.. Things.Select(Sign)], Tab = 0 };
        foreach (var (index, thing) in Things.Index()) tabs.Name(index, thing);
        return Column(tabs.Sized(760, Tabs.Height), Row([picture, .. pages]));
    }
}
