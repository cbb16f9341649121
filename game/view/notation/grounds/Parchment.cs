namespace VantorGames.HarnockAndZindle.View;

/// <summary>The same frame round paper, for things to read.</summary>
public sealed class Parchment : Ground
{
    public Parchment(params ReadOnlySpan<Node> children) : base(Artwork.Frame("parchment"), children) => AddDepth();

    public override Roles Roles => Roles.OnParchment;
    public override float Inset => 66;
}
