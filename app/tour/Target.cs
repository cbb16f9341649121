using VantorGames.Core.Loca;
using VantorGames.Core.UI.Components;

namespace VantorGames.App.Tour;

/// <summary>
/// Something that a player points at: a text or a tooltip by its id, a sign, a picture, or a component. Where several fit, the first counts
/// that the pointer can reach.
/// </summary>
internal sealed class Target(string name, Func<Node, IEnumerable<Node>> find)
{
    public static implicit operator Target(string textID) => Of<Component>(part => Says(part, textID)).Called(textID);
    public static implicit operator Target(Sign sign) => ((Target)Artwork.Of(sign)).Called($"the sign {sign}");
    public static implicit operator Target(Sprite picture) => Of<Image>(image => image.Sprite == picture).Called(picture.Texture.Name);

    public static Target Of<T>(Func<T, bool>? fits = null) where T : Component =>
        new(typeof(T).Name, root => root.GetAllBelow<T>().Where(fits ?? (_ => true)).Select(part => part.Node).Distinct());

    /// <summary>The link with this id in a running text.</summary>
    public static Target Link(string id) => new($"the link {id}", Of<TextBlock>(text => text.Links.Any(link => link.Id == id)).Find)
    {
        Holds = (node, point) => node.Get<TextBlock>()!.LinkAt(point)?.Id == id
    };

    /// <summary>Whether a point of the object's rectangle will do.</summary>
    public Func<Node, Vector2, bool> Holds { get; private init; } = (_, _) => true;

    public Target In(Target place) => new($"{name} in {place}", root => place.Find(root).SelectMany(Find)) { Holds = Holds };

    public Target In<T>() where T : Component => In(Of<T>());

    /// <summary>One of several; the first is number 1.</summary>
    public Target Number(int number) => new($"{name} number {number}", root => Find(root).Skip(number - 1).Take(1)) { Holds = Holds };

    /// <summary>For the report of a stop that does not find it.</summary>
    public Target Called(string otherName) => new(otherName, Find) { Holds = Holds };

    public IEnumerable<Node> Find(Node root) => find(root);

    public override string ToString() => name;

    private static bool Says(Component part, string textID) => part switch
    {
        Field field => field.HintID == textID,
        PaintedPlace place => place.Name == textID,
        ToolTip tip => tip.ToolTipTextID == textID,
        LocaText { TextID: not "" } text => text.TextID == textID,
        // The bar at the foot is given finished words, often behind a sign.
        TextBlock text => text.Letters.Trim('\uFFFC', ' ') == LocaProvider.Localize(textID),
        _ => false
    };
}
