using VantorGames.Core.Commands;
using VantorGames.Core.UI;
using VantorGames.HarnockAndZindle.Models;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.World;
using Hero = VantorGames.World.Players.Hero;

namespace VantorGames.App.Tour;

/// <summary>
/// What a stop is written in: the acts of a player, the same in a wide and in an upright window. Each waits for what it needs, and throws a
/// <see cref="StuckException"/> when that does not come.
/// </summary>
internal sealed partial class Visitor(TourGame game, Action<string> takePicture)
{
    private const int MostPresses = 20;

    private readonly ScreenType _start = ScreenManager.Instance!.CurrentScreenType;

    /// <summary>Goes where a drawer of the cabinet leads.</summary>
    public Visitor Drawer(NavigationSection section) =>
        Menu(Target.Of<NavigationButton>(drawer => drawer.NavigationSection == section).Called($"the drawer {section}"));

    /// <summary>For steps that a drawer spares those who have been there before: it leads to the last of its places.</summary>
    public Visitor Unless(ScreenType shown, Func<Visitor, Visitor> steps) => TourGame.Shows(shown) ? this : steps(this);

    /// <summary>Clicks on something in the cabinet, which may first have to be unfolded or, upright, opened as a menu.</summary>
    public Visitor Menu(Target what)
    {
        what = what.In(Target.Of<Cabinet>());
        if (ScreenManager.IsPortrait) Click(((Target)Sign.List).In<FramePanel>());
        else if (Aim(what) == null && Aim("nav_more") != null) Tap("nav_more");
        return Click(what);
    }

    /// <summary>Upright, turns to a page by its button in the bar at the foot. A wide window shows all pages at once.</summary>
    public Visitor Page(Target button) => Upright(tour => tour.Click(button.In<FramePanel>()));

    /// <summary>For a button that an upright window has in the bar at the foot, under another look.</summary>
    public Visitor Click(Target what, Target inBar) => ScreenManager.IsPortrait ? Page(inBar) : Click(what);

    /// <summary>For steps that only an upright window needs.</summary>
    public Visitor Upright(Func<Visitor, Visitor> steps) => ScreenManager.IsPortrait ? steps(this) : this;

    /// <summary>Goes back to where the stop began, from the town by way of the tavern.</summary>
    public Visitor Leave()
    {
        if (Top == ScreenType.Town) Drawer(NavigationSection.Tavern);
        for (int presses = 0; presses < MostPresses && !IsAtStart; presses++) Press(Key.Escape).Wait(PauseSeconds);
        if (!IsAtStart) throw new StuckException($"Nothing leads from {Top} back to {_start}.");
        if (_start == ScreenType.Town) game.ClearTown();
        return this;
    }

    public Visitor Press(Key key) => Do(new RawInput.KeyDown(key)).Do(new RawInput.KeyUp(key));

    /// <summary>Turns through cards or pages with a key until something can be clicked.</summary>
    public Visitor PressUntil(Key key, Target what)
    {
        for (int presses = 0; presses < MostPresses && Aim(what) == null; presses++) Press(key).Wait(PauseSeconds);
        return this;
    }

    /// <summary>Into the field that has the keyboard.</summary>
    public Visitor Type(string text) => Do(new RawInput.Typed(text));

    /// <summary>In seconds of the game; hours cost no more than a minute.</summary>
    public Visitor Wait(double seconds)
    {
        game.Pass(seconds);
        return this;
    }

    public Visitor WaitFor(ScreenType screen)
    {
        game.WaitUntil(() => TourGame.Shows(screen),
            () => Top == screen ? $"{screen} never finishes opening." : $"{Top} is shown instead of {screen}.");
        return this;
    }

    /// <summary>Until something is to be seen, for what comes in the middle of a replay.</summary>
    public Visitor Until(Target what)
    {
        game.WaitUntil(() => what.Find(ScreenManager.ScreenContainer).Any(), () => $"{what} never appears.");
        return this;
    }

    /// <summary>Changes the hero on the server, for what would take days of play, and lets the client hear of it.</summary>
    public Visitor Arrange(Action<Hero> change) => Arrange((hero, _) => change(hero));

    /// <inheritdoc cref="Arrange(Action{Hero})"/>
    public Visitor Arrange(Action<Hero, Realm> change)
    {
        change(game.Realm.Find(TourHero.Name)!, game.Realm);
        return Run(new PollAction());
    }

    /// <summary>The same, but the client hears nothing: for requests that the server is to refuse.</summary>
    public Visitor ArrangeUnseen(Action<Hero> change) => Run(() => change(game.Realm.Find(TourHero.Name)!));

    /// <summary>The back door, only for what no click opens in the local world.</summary>
    public Visitor Run(ACommand command) => Run(command.Execute);

    /// <inheritdoc cref="Run(ACommand)"/>
    public Visitor Run(Action action)
    {
        action();
        game.Frame();
        return this;
    }

    /// <summary>One more picture of the stop, as things are right now.</summary>
    public Visitor Picture(string name)
    {
        takePicture(name);
        return this;
    }

    private bool IsAtStart => Top == _start && !ScreenManager.Instance!.IsLoading;

    private static ScreenType Top => ScreenManager.Instance!.CurrentDialog?.Type ?? ScreenManager.Instance.CurrentScreenType;

    private Visitor Do(RawInput input)
    {
        game.Loop.Input.Add(input);
        game.Frame();
        return this;
    }
}
