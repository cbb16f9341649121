/*
 * Holds the pictures of the stable and the sounds of its animals.
 */
using System.Globalization;
using VantorGames.Core.AssetBundles;
using VantorGames.Engine.Sound;

namespace VantorGames.HarnockAndZindle.View;

public sealed record StableSprites(Sprite DoorSprite, Sprite[] StableGuyArms);

public sealed record StableEventSprites(Sprite[] AnimalOverlays);

/// <summary>What the animals of the stable say.</summary>
public sealed record MountSounds(SoundClip[] Mount)
{
    /// <summary>
    /// Counts from 0 and gives null outside the list, so callers must expect silence.
    /// </summary>
    public SoundClip? GetMountSound(int index) => Mount.ElementAtOrDefault(index);
}
