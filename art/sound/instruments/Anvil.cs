namespace VantorGames.Art.Sound.Instruments;

/// <summary>A smith's hammer, written like a drum: D on the glowing iron, t on the bare anvil, k a tap that only keeps the arm moving.</summary>
internal sealed class Anvil : Instrument
{
    public static readonly Anvil Smith = new() { Range = (Drum.Dum, Drum.Ka) };

    public override float Tail => 1.2f;

    public override void Play(Span<float> output, ReadOnlySpan<Tone> phrase, Dice dice)
    {
        foreach (var tone in phrase)
        {
            var sound = output[Audio.Samples(tone.Start)..];
            bool iron = (int)tone.Note == Drum.Dum;
            float ring = iron ? 0.25f : (int)tone.Note == Drum.Tak ? 0.8f : 0.32f;
            if (iron)
            {
                Struck.AddThump(sound, 98, 0.6f * tone.Force, 0.09f);
                Struck.Add(sound, Material.Plate, dice.Around(392, 0.02f), 2400, 1.1f * tone.Force, dice);
            }
            Struck.Add(sound, Material.Anvil, dice.Around(587, 0.003f), 8000, ring * tone.Force, dice);
        }
    }
}
