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

    protected Ground(Image frame, ReadOnlySpan<Node> children)
    {
        frame.TakesHits = true;
        Picture = Node.AddChild(new Node { Name = "ground" });
        Picture.Rect.Stretch();
        Picture.AddChild(frame.Fill());
        foreach (var child in children) Node.AddChild(child);
    }

    public virtual Roles Roles => Roles.OnWood;

    /// <summary>All that is painted of the ground itself.</summary>
    protected Node Picture { get; }

    /// <summary>Large grounds throw a shadow, and have their grain laid over them, since it would blur when stretched.</summary>
    protected void AddDepth()
    {
        Picture.AddChild(Artwork.Frame("shadow").Fill(-ShadowReach)).ToBack();
        Picture.AddChild(new Image(Artwork.Part("grain")) { Kind = ImageKind.Tiled }.Fill(GrainInset));
        Picture.Add(new PictureCache());
    }
}

/// <summary>Dark wood in a brass frame, for things to use: lists, slots, numbers. At least 300 high; its frame is 40 wide.</summary>
public sealed class Panel : Ground
{
    public Panel(params ReadOnlySpan<Node> children) : base(Artwork.Frame("panel"), children) => AddDepth();
}

/// <summary>The same frame round paper, for things to read.</summary>
public sealed class Parchment : Ground
{
    public Parchment(params ReadOnlySpan<Node> children) : base(Artwork.Frame("parchment"), children) => AddDepth();

    public override Roles Roles => Roles.OnParchment;
}

/// <summary>A lighter panel for bars and feet, 112 to 300 high.</summary>
public sealed class Board : Ground
{
    public Board(params ReadOnlySpan<Node> children) : base(Artwork.Frame("board"), children) => AddDepth();
}

/// <summary>A sheet of paper inside a panel.</summary>
public sealed class Card(params ReadOnlySpan<Node> children) : Ground(Artwork.Frame("card"), children)
{
    public override Roles Roles => Roles.OnParchment;
}

/// <summary>A hollow inside a panel, for one thing or one result.</summary>
public sealed class Tray(params ReadOnlySpan<Node> children) : Ground(Artwork.Frame("tray"), children);

/// <summary>One name on a band of cloth, 104 high.</summary>
public sealed class Ribbon : Ground
{
    private readonly Image _band;

    public Ribbon(string textID = "", SKColor? cloth = null) : this(textID, Artwork.Frame("ribbon", cloth ?? Dye.Wine)) { }

    private Ribbon(string textID, Image band) : base(band, [])
    {
        _band = band;
        Node.AddChild(Text = new Caption(textID, Sizes.Ribbon).Fill(90, 8, 90, 24));
    }

    public Caption Text { get; }
    public SKColor Cloth { set => _band.Sprite = Artwork.Part("ribbon", value); }
}
