namespace VantorGames.HarnockAndZindle.View;

/// <summary>Each bookmark as it lies in the book, and then as it is chosen.</summary>
public sealed record AlbumSprites(Sprite[] AchievementTabSprites, Sprite[] MonsterTabSprites, Sprite[] ItemTabSprites,
    Sprite[] WarriorWeaponsTabSprites, Sprite[] MageWeaponsTabSprites, Sprite[] ScoutWeaponsTabSprites, Sprite[] LegendaryItemsTabSprites)
{
    public Sprite? GetTabSprite(AlbumType albumType, bool highlighted) => (albumType switch
    {
        AlbumType.Achievement => AchievementTabSprites,
        AlbumType.Monster => MonsterTabSprites,
        AlbumType.Item => ItemTabSprites,
        AlbumType.Warrior => WarriorWeaponsTabSprites,
        AlbumType.Mage => MageWeaponsTabSprites,
        AlbumType.Scout => ScoutWeaponsTabSprites,
        AlbumType.Legendary => LegendaryItemsTabSprites,
        _ => []
    }).ElementAtOrDefault(highlighted ? 1 : 0);
}

/// <param name="Mount">The paper behind a picture.</param>
/// <param name="Wash">White, to be tinted.</param>
/// <param name="Unknown">What may be seen of monsters that nobody has met.</param>
public sealed record AlbumBookSprites(Sprite BookSprite, Sprite PageLeftSprite, Sprite PageRightSprite, Sprite Mount, Sprite Corners, Sprite Wash,
    Sprite Star, Sprite Flower, Sprite[] Unknown);

public sealed record SmallAchievementSprites(Sprite[] Sprites)
{
    public Sprite? GetSprite(int achievementId) => Sprites.ElementAtOrDefault(achievementId - 1);
}
