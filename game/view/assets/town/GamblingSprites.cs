namespace VantorGames.HarnockAndZindle.View;

/// <summary>The shell gamer's two tables.</summary>
/// <param name="Shadow">A soft round one, for what stands on them.</param>
public sealed record GamblingSprites(Sprite DiceBoard, Sprite CupTable, Sprite Shadow);
