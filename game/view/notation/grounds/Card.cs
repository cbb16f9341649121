namespace VantorGames.HarnockAndZindle.View;

/// <summary>A sheet of paper inside a panel.</summary>
public sealed class Card(params ReadOnlySpan<Node> children) : Ground(Artwork.Frame("card"), children)
{
    public override Roles Roles => Roles.OnParchment;
}
