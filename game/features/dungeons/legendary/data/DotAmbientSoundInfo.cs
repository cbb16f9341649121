namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A kind of noise that is heard now and then.</summary>
/// <param name="Path">Without the number of the clip.</param>
/// <param name="RateMin">It is chosen by the rolls from here to <paramref name="RateMax"/>, of 0 to 100.</param>
public sealed record DotAmbientSound(DungeonAmbientSoundType Type, string Path, int Variants, int RateMin, int RateMax)
{
    public float VolumeMin { get; init; } = 1;
    public float VolumeMax { get; init; } = 1;
    public float PitchMin { get; init; } = 1;
    public float PitchMax { get; init; } = 1;
    /// <summary>Another one each time, as is <see cref="Pitch"/>.</summary>
    public float Volume => Scatter.Between(VolumeMin, VolumeMax);
    public float Pitch => Scatter.Between(PitchMin, PitchMax);

    public bool InRange(int value) => RateMin <= value && value <= RateMax;

    public string GetVariant() => Path + (1 + GameLoop.Current.Chance.Next(Math.Max(1, Variants))).ToLeadingZeroesString(2);
}

/// <param name="AmbientSounds">At least one.</param>
public sealed record DotAmbientSoundInfo(DotAmbientSound[] AmbientSounds)
{
    private const int HighestRoll = 100;

    /// <summary>Seldom the same kind twice.</summary>
    public DotAmbientSound GetAmbientSound(DungeonAmbientSoundType lastType)
    {
        int roll = GameLoop.Current.Chance.Next(HighestRoll + 1);
        return Array.Find(AmbientSounds, sound => sound.InRange(roll)) is { } found && found.Type != lastType ? found : Scatter.OneOf(AmbientSounds);
    }
}
