namespace VantorGames.HarnockAndZindle.View;

/// <summary>The same frame round paper, for things to read.</summary>
public sealed class Parchment : Ground
{
    public Parchment(params ReadOnlySpan<Node> children) : base(new DyedWood("panel"), children) => AddDepth("parchment", hasPlates: true);

    public override Roles Roles => Roles.OnParchment;
    public override float Inset => 66;
}
