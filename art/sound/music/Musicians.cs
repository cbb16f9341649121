/*
 * Builds the players that a Piece pairs with the parts of its tune. Each call makes a new Player
 * from an instrument, a home note, a seat and habits; loudness and pan come from the caller, while
 * the third value of Place is fixed for each kind of musician. Habits not set here keep the
 * defaults of Player, such as a Force of 0.7 and no Legato or Ornament.
 */
namespace VantorGames.Art.Sound.Music;

/// <summary>The people who play in the places of the game, each with a seat and habits. A tune's first degree lies at or above the home
/// note.</summary>
internal static class Musicians
{
    /// <summary>
    /// Home 62 is a D. In F major Scale.Note climbs from there to the next tonic, so degree 1
    /// becomes 65.
    /// </summary>
    public static Player Fiddle(float decibels, float pan, int home = 62) =>
        new(Instruments.Fiddle.Treble, home, new Place(decibels, pan, 0.35f)) { Legato = 0.45f, Ornament = 0.12f };

    public static Player LowFiddle(float decibels, float pan, int home = 38) => new(Instruments.Fiddle.Low, home,
        new Place(decibels, pan, 0.5f))
    { Legato = 0.6f };

    /// <summary>Holds two notes at once.</summary>
    public static Player Drone(float decibels, float pan, int home = 38) => new(Instruments.Fiddle.Drone, home, new Place(decibels, pan, 0.5f));

    public static Player Pipe(float decibels, float pan, int home = 74) => new(Recorder.Alto, home, new Place(decibels, pan, 0.35f))
    {
        Legato = 0.3f,
        Ornament = 0.2f, Lean = 0.005f
    };

    /// <summary>
    /// Sits an octave below Pipe by default and strays from the beat by 0.016 seconds, over twice
    /// the usual 0.007.
    /// </summary>
    public static Player LowPipe(float decibels, float pan, int home = 62) =>
        new(Recorder.LowPipe, home, new Place(decibels, pan, 0.4f)) { Legato = 0.75f, Ornament = 0.2f, Loose = 0.016f, Force = 0.65f };

    public static Player Shawm(float decibels, float pan, int home = 62) => new(Instruments.Shawm.Treble, home,
        new Place(decibels, pan, 0.4f))
    { Legato = 0.3f, Ornament = 0.1f };

    public static Player LowShawm(float decibels, float pan, int home = 50) => new(Instruments.Shawm.Bass, home,
        new Place(decibels, pan, 0.38f))
    { Legato = 0.3f, Ornament = 0.1f };

    /// <summary>
    /// Ring is open to the caller because it decides how dry the plucking is: with 0.05 the written
    /// rests stay audible, with 0.3 notes run into each other.
    /// </summary>
    public static Player Lute(float decibels, float pan, int home = 57, float ring = 0.18f) => new(Plucked.Lute, home,
        new Place(decibels, pan, 0.3f))
    { Ring = ring };

    public static Player Harp(float decibels, float pan, int home = 57, float ring = 1.6f) =>
        new(Plucked.Harp, home, new Place(decibels, pan, 0.4f)) { Ring = ring, Loose = 0.013f, Force = 0.6f };

    public static Player Chime(float decibels, float pan, int home = 74) => new(Bell.Chime, home, new Place(decibels, pan, 0.45f)) { Force = 0.6f };

    public static Player Church(float decibels, float pan, int home = 48) => new(Bell.Church, home, new Place(decibels, pan, 0.8f));

    /// <summary>
    /// Home is 0 because Score.Read turns D, t and k into fixed drum sounds without consulting it.
    /// </summary>
    public static Player HandDrum(float decibels, float pan = 0) => new(Drum.Hand, 0, new Place(decibels, pan, 0.35f));

    public static Player FrameDrum(float decibels, float pan = 0) => new(Drum.Frame, 0, new Place(decibels, pan, 0.35f));

    public static Player GreatDrum(float decibels, float pan = 0) => new(Drum.Great, 0, new Place(decibels, pan, 0.45f));
}
