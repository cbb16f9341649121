/*
 * Shows a player's hero cheering and hopping; Show picks the figure, and Frame moves it inside the
 * component, whose own place stays untouched.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hero cheers, and cannot stand still.</summary>
internal sealed class Champion : Component, IFrameStep
{
    private readonly HeroPicture _figure = new() { PreserveAspect = true };

    public Champion() => this.With(_figure.Fill());

    public void Show(Player hero) => _figure.Subject = HeroPicture.FigureOf(hero, "cheer+right");

    public void Frame() => _figure.Rect.Position = new(0, 26 * Wave.Hop(4));
}
