using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

public sealed record SmallAchievementSprites(Sprite[] Sprites)
{
    public Sprite? GetSprite(int achievementId) => Sprites.ElementAtOrDefault(achievementId - 1);
}
