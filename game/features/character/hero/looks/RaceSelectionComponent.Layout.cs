/*
 * Builds the race buttons in a grid of four columns, with a card below that describes the chosen
 * race. The constructor makes the wide layout; StandUpright then moves the same buttons closer
 * together, gives them tips and hides the card. Both go through PlaceSamples, which reads the
 * width that the component has at that moment, so the size must be set before.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class RaceSelectionComponent
{
    public const float Width = 686, Height = 796;

    private const int InRow = 4;
    private const float SampleSize = 156, CardTop = 452;

    /// <summary>
    /// Races are numbered from 1, so the range gives 1 to 8.
    /// </summary>
    private readonly Sample[] _samples = [.. Enumerable.Range(1, PortraitCount).Select(race => new Sample((Race)race))];
    private readonly Caption _name = new Caption("", 40).ToLeft();
    private readonly Paragraph _description = new();
    private readonly Card _card;

    public RaceSelectionComponent()
    {
        foreach (var sample in _samples) this.With(sample.Button.OnClick(() => SetRace(sample.Race)));
        _card = new Card(_name.At(32, 18, 600, 54), new Scroller(_description).Fill(32, 76, 28, 24));
        this.With(_card.At(0, CardTop, Width, Height - CardTop)).Sized(Width, Height);
        PlaceSamples(rowPitch: 222);
    }

    /// <summary>There is no room for the card; a long press tells about a folk.</summary>
    public void StandUpright()
    {
        PlaceSamples(rowPitch: 216);
        foreach (var sample in _samples) sample.Button.Tip($"folk_info_{(int)sample.Race}");
        _card.Hidden();
    }

    private void PlaceSamples(float rowPitch)
    {
        float pitch = Rect.Width / InRow;
        // Index 5 lands in column 1 of row 1: with a width of 686 its cell starts at 171.5, and
        // the button is centered in it.
        foreach (var (i, sample) in _samples.Index())
            sample.Button.At(i % InRow * pitch + (pitch - sample.Button.Rect.Width) / 2, i / InRow * rowPitch);
    }

    /// <summary>Somebody of a race, who can be chosen to stand for it.</summary>
    private sealed class Sample
    {
        /// <summary>
        /// The portrait's initializer runs before this body, so the button can already take it.
        /// </summary>
        public Sample(Race race) => (Race, Button) = (race, new PictureChoice(Portrait, "", SampleSize));

        public Race Race { get; }
        public PortraitComponent Portrait { get; } = new();
        public PictureChoice Button { get; }
    }
}
