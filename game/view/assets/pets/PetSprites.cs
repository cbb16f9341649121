/*
 * Holds pet pictures and finds them by pet number, which is read from the sprite names on the
 * first request.
 */
using System.Globalization;
using VantorGames.Core.AssetBundles;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

public sealed record PetUnlockSprites(Sprite[] UnlockSprites)
{
    public Sprite GetUnlockSprite(int index) => UnlockSprites.At(index);
}

/// <summary>All pets, in the size of lists.</summary>
public record PetSmallSprites(Sprite[] PetSmall)
{
    /// <summary>
    /// Null until GetPet is first called, then kept.
    /// </summary>
    private Dictionary<int, Sprite>? _byNumber;

    /// <summary>Set by the screens that load it.</summary>
    public static PetSmallSprites? SmallInstance { get; set; }

    /// <summary>
    /// Gives null for a number that no sprite bears.
    /// </summary>
    public Sprite? GetPet(int id) => (_byNumber ??= Map()).GetValueOrDefault(id);

    /// <summary>
    /// The number is whatever follows the length of MonsterPrefix in the name. Names too short or
    /// without a number there are left out, and of two equal numbers the later sprite stays.
    /// </summary>
    private Dictionary<int, Sprite> Map()
    {
        Dictionary<int, Sprite> found = [];
        foreach (var sprite in PetSmall)
            if (sprite.Name.Length > MonsterSprites.MonsterPrefix.Length
                && int.TryParse(sprite.Name.AsSpan(MonsterSprites.MonsterPrefix.Length), CultureInfo.InvariantCulture, out int id))
                found[id] = sprite;
        return found;
    }
}

/// <summary>All pets, in the size of cards.</summary>
public sealed record PetMediumSprites(Sprite[] PetSmall) : PetSmallSprites(PetSmall)
{
    /// <summary>
    /// Kept apart from SmallInstance, so both sizes can be held at once.
    /// </summary>
    public static PetMediumSprites? MediumInstance { get; set; }
}
