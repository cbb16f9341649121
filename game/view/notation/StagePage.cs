using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The part of the stage that an upright window shows, by the place of its middle.</summary>
public enum StagePage { Left = 1074, Middle = 1560, Right = 2046 }
