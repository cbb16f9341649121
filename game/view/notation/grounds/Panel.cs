namespace VantorGames.HarnockAndZindle.View;

/// <summary>Dark wood in a brass frame, for things to use: lists, slots, numbers. At least 300 high; its frame is 40 wide.</summary>
public sealed class Panel : Ground
{
    public Panel(params ReadOnlySpan<Node> children) : base(new DyedWood("panel"), children) => AddDepth("panel_brass", hasPlates: true);

    public override float Inset => 56;
}
