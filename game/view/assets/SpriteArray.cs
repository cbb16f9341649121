namespace VantorGames.HarnockAndZindle.View;

/// <summary>All pictures of a bundle, in their order.</summary>
public sealed record SpriteArray(Sprite[] Sprites);
