namespace VantorGames.Art.Sound.Music;

/// <summary>A musician: what is played, where the first degree lies, where they sit, and their habits.</summary>
internal sealed record Player(Instrument Instrument, int Home, Place Place)
{
    public float Force { get; init; } = 0.7f;

    /// <summary>How likely a note is joined to the one before without being asked to.</summary>
    public float Legato { get; init; }

    /// <summary>How likely a longer note gets a flick from above without being asked to.</summary>
    public float Ornament { get; init; }

    /// <summary>How far notes stray from the beat, in seconds.</summary>
    public float Loose { get; init; } = 0.007f;

    /// <summary>Seconds by which this player is habitually late, or early when negative.</summary>
    public float Lean { get; init; }

    /// <summary>Seconds a note rings on after its written end.</summary>
    public float Ring { get; init; }

    /// <summary>Seconds between the strings of a chord.</summary>
    public float Strum { get; init; } = 0.016f;
}

/// <summary>A tune and the people who play it.</summary>
internal sealed record Piece(Tune Tune, params (string Part, Player Player)[] Players)
{
    public float Seconds => Tune.Seconds;

    public void Play(Mixdown mixdown, float start, Dice dice)
    {
        for (int i = 0; i < Players.Length; i++)
            Band.Play(mixdown, Tune, Players[i].Part, Players[i].Player, start, dice.Fork(i));
    }
}
