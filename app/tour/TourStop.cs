using VantorGames.Core.UI;

namespace VantorGames.App.Tour;

/// <summary>One picture more of a screen: what happens before it is taken, and how long the game then goes on.</summary>
/// <param name="Do">Nothing, when time alone makes the difference.</param>
internal sealed record Moment(string Name, double Seconds = 1, Action? Do = null);

/// <summary>How the tour reaches a screen, with the moments that are worth a picture of their own.</summary>
internal sealed record TourStop(ScreenType Screen, Action Open, params Moment[] Moments)
{
    /// <summary>Belongs to those who have no hero yet.</summary>
    public bool IsBeforeHero { get; init; }
    /// <summary>It gives way as soon as the server answers, so the server is kept from answering.</summary>
    public bool IsBrief { get; init; }
}
