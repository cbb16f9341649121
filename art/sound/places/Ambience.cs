namespace VantorGames.Art.Sound.Places;

/// <summary>A place as one hears it.</summary>
/// <param name="Music">It rests now and then, so that the place itself is heard.</param>
/// <param name="Life">Whatever goes on there.</param>
internal sealed record Ambience(Piece Music, Space Space, Action<Sketch> Life)
{
    /// <summary>The game plays the loop of a place at a tenth of its volume.</summary>
    private const float Tenth = 20;

    /// <summary>The game plays a few loops this many times louder than others.</summary>
    public float PlayedAt { get; init; } = 1;

    public Recipe Recipe => new(Render, Tenth + Loud.Music - Audio.Decibels(PlayedAt)) { Music = Music };

    private Clip Render(Dice dice)
    {
        var mixdown = new Mixdown(Music.Seconds, Space, loops: true);
        Music.Play(mixdown, 0, dice.Fork(1));
        Life(new Sketch(mixdown, dice.Fork(2)));
        return mixdown.Finish(Finish.Loop);
    }
}
