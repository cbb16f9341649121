namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class RaceSelectionComponent
{
    public const float Width = 686, Height = 810;

    private const int InRow = 4;

    private readonly RaceSample[] _samples = [.. Enumerable.Range(1, Races).Select(race => new RaceSample((Race)race))];
    private readonly Caption _name = new Caption("", 40).ToLeft();
    private readonly Paragraph _description = new();

    public RaceSelectionComponent()
    {
        for (int i = 0; i < Races; i++)
        {
            var sample = _samples[i];
            this.With(sample.At(i % InRow * 172, i / InRow * 226).OnClick(() => SetRace(sample.Race)));
        }
        this.With(new Card(_name.At(32, 16, 600, 54), new Scroller(_description).At(32, 74, 610, 236)).At(0, 460, Width, Height - 460))
            .Sized(Width, Height);
    }
}
