using System.Collections.Concurrent;
using VantorGames.Engine.Content;
using VantorGames.Engine.Scene;
using VantorGames.Engine.Sound;

namespace VantorGames.Art.Sound;

/// <summary>Answers for every sound of the game by playing it from its name. Nobody has lent the game a voice, so spoken lines are silent.</summary>
/// <param name="folder">Where sounds are kept; without it they are played anew at every start.</param>
public sealed class PlayedSounds(string? folder = null) : IAssetSource
{
    /// <summary>New players find two volumes in the middle, which takes 12 dB. This gives nearly all of them back.</summary>
    private const float Decibels = 11;
    private const string Voices = "sounds/voice/";

    private static readonly Dictionary<string, string[]> Contents = Catalogue.Sounds.Keys.Select(Split)
        .GroupBy(sound => sound.Bundle, sound => sound.Asset).ToDictionary(bundle => bundle.Key, bundle => bundle.ToArray());

    private readonly SoundStore _store = new(folder);
    // Whoever asks twice gets the same clip, as long as anybody holds it.
    private readonly ConcurrentDictionary<string, WeakReference<SoundClip>> _clips = new();

    /// <summary>Every sound is there but empty, for a game that nobody listens to.</summary>
    public bool IsSilent { get; set; }

    public IReadOnlyCollection<string> Bundles => Contents.Keys;

    public IReadOnlyCollection<string> AssetsOf(string bundle) => Contents.GetValueOrDefault(bundle) ?? [];

    public object? Make(string bundle, string asset, Type type) => type == typeof(SoundClip) ? Make(bundle, asset) : MakeSet(bundle, type);

    private SoundClip? Make(string bundle, string asset)
    {
        string path = $"{bundle}/{asset}";
        if (Catalogue.Find(path) is { } recipe)
        {
            var known = _clips.GetOrAdd(path, _ => new WeakReference<SoundClip>(null!));
            lock (known)
            {
                if (!known.TryGetTarget(out var clip))
                    known.SetTarget(clip = Make(path, asset, recipe));
                return clip;
            }
        }
        if (bundle.StartsWith(Voices, StringComparison.Ordinal))
            return new SoundClip(asset, [new PlainSound([])]);
        Log.Warning($"Nobody has played {path} yet.");
        return null;
    }

    /// <summary>A set is made of lists: one of sounds gets all that are in the bundle, others stay empty. Nothing when it is made of anything
    /// else.</summary>
    private object? MakeSet(string bundle, Type type)
    {
        if (type.GetConstructors() is not [var constructor] || !constructor.GetParameters().All(part => part.ParameterType.IsArray))
            return null;
        return constructor.Invoke([.. constructor.GetParameters().Select(part => ListOf(part.ParameterType.GetElementType()!))]);

        Array ListOf(Type element) =>
            element == typeof(SoundClip) ? AssetsOf(bundle).Select(asset => Make(bundle, asset)!).ToArray() : Array.CreateInstance(element, 0);
    }

    private SoundClip Make(string path, string asset, Recipe recipe)
    {
        if (IsSilent)
            return new SoundClip(asset, [new PlainSound([])]);
        var takes = Enumerable.Range(0, recipe.Takes)
            .Select(take => _store.Fetch($"{path} {take}", () => recipe.Make(Dice.For(path, take)).ToSamples()));
        return new SoundClip(asset, [.. takes]) { Gain = Audio.Gain(Decibels + recipe.Decibels) };
    }

    private static (string Bundle, string Asset) Split(string path)
    {
        int slash = path.LastIndexOf('/');
        return (path[..slash], path[(slash + 1)..]);
    }
}
