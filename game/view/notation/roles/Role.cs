namespace VantorGames.HarnockAndZindle.View;

/// <summary>What a text is there for. Its colour follows from that and from the ground it lies on.</summary>
public enum Role { Text, Quiet, Good, Bad, Link, Disabled }
