namespace VantorGames.HarnockAndZindle.View;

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
    /// <summary>From its outer edge to what lies on it.</summary>
    public virtual float Inset => 28;

    /// <summary>All that is painted of the ground itself.</summary>
    protected Node Picture { get; }

    /// <summary>Large grounds throw a shadow, and have their grain laid over them, since it would blur when stretched.</summary>
    /// <param name="upon">What lies on their wood.</param>
    /// <param name="hasPlates">There is brass on their corners.</param>
    protected void AddDepth(string upon, bool hasPlates = false)
    {
        Picture.AddChild(Artwork.Frame("shadow").Fill(-ShadowReach)).ToBack();
        Picture.AddChild(Artwork.Frame(upon).Fill());
        if (hasPlates) Picture.AddChild(new CornerPlates().Fill());
        Picture.AddChild(new Image(Artwork.Part("grain")) { Kind = ImageKind.Tiled }.Fill(GrainInset));
        Picture.Add(new PictureCache());
    }
}
