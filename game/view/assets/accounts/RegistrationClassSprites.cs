using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The choice of a class: a whole figure of each.</summary>
public sealed record RegistrationClassSprites(Sprite HighlightSprite, Sprite[] CharacterSprite)
{
    public Sprite GetCharacterSprite(Class character) => CharacterSprite.At((int)character - 1);
}
