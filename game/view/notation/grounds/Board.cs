namespace VantorGames.HarnockAndZindle.View;

/// <summary>A lighter panel for bars and feet, 112 to 300 high.</summary>
public sealed class Board : Ground
{
    public Board(params ReadOnlySpan<Node> children) : base(new DyedWood("board"), children) => AddDepth("board_brass");

    public override float Inset => 36;
}
