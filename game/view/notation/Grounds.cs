namespace VantorGames.HarnockAndZindle.View;

/// <summary>Something that texts stand on; their colours follow from it.</summary>
public interface IGround
{
    Roles Roles { get; }
}

/// <summary>Something that other things lie on.</summary>
public abstract class Ground : Component, IGround
{
    private const float ShadowReach = 40, GrainInset = 14;

    protected Ground(string part, ReadOnlySpan<Node> children)
    {
        Picture = new Image(Artwork.Part(part)) { Kind = ImageKind.Sliced, TakesHits = true };
        Node.AddChild(Picture.Fill());
        foreach (var child in children) Node.AddChild(child);
    }

    public Image Picture { get; }
    public virtual Roles Roles => Roles.OnWood;

    protected void ThrowShadow()
    {
        var shadow = new Image(Artwork.Part("shadow")) { Kind = ImageKind.Sliced }.Fill(-ShadowReach);
        Node.AddChild(shadow);
        shadow.Node.ToBack();
    }

    /// <summary>Large fields have their grain laid over them, since it would blur when stretched.</summary>
    protected void AddGrain()
    {
        var grain = new Image(Artwork.Part("grain")) { Kind = ImageKind.Tiled }.Fill(GrainInset);
        Node.AddChild(grain);
        grain.Node.SiblingIndex = Picture.Node.SiblingIndex + 1;
    }
}

/// <summary>Dark wood in a brass frame, for things to use: lists, slots, numbers. At least 300 high; its frame is 40 wide.</summary>
public sealed class Panel : Ground
{
    public Panel(params ReadOnlySpan<Node> children) : base("panel", children)
    {
        ThrowShadow();
        AddGrain();
    }
}

/// <summary>The same frame round paper, for things to read.</summary>
public sealed class Parchment : Ground
{
    public Parchment(params ReadOnlySpan<Node> children) : base("parchment", children)
    {
        ThrowShadow();
        AddGrain();
    }

    public override Roles Roles => Roles.OnParchment;
}

/// <summary>A lighter panel for bars and feet, 112 to 300 high.</summary>
public sealed class Board : Ground
{
    public Board(params ReadOnlySpan<Node> children) : base("board", children)
    {
        ThrowShadow();
        AddGrain();
    }
}

/// <summary>A sheet of paper inside a panel.</summary>
public sealed class Card(params ReadOnlySpan<Node> children) : Ground("card", children)
{
    public override Roles Roles => Roles.OnParchment;
}

/// <summary>A hollow inside a panel, for one thing or one result.</summary>
public sealed class Tray(params ReadOnlySpan<Node> children) : Ground("tray", children);

/// <summary>One name on a band of cloth, 104 high.</summary>
public sealed class Ribbon : Ground
{
    public Ribbon(string textID = "", SKColor? cloth = null) : base("ribbon", [])
    {
        if (cloth is { } color) Picture.Sprite = Artwork.Part("ribbon", color);
        Node.AddChild(Text = new Caption(textID, Sizes.Ribbon).Fill(90, 8, 90, 24));
    }

    public Caption Text { get; }
}
