namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Somebody of the tavern who says something and offers something: the face at the left, the words beside it, the offer below.</summary>
internal sealed class Conversation
{
    private readonly Image _face = new();
    private readonly Caption _name;

    public Conversation(string nameID = "") => _name = new Caption(nameID, 46).ToLeft();

    public Sprite? Face { set => _face.Sprite = value ?? SpriteProvider.DefaultSprite; }
    public Caption Name => _name;
    public Paragraph Words { get; } = new("", 34);

    /// <param name="offer">Lies on the parchment of 1110 x 760, below 440.</param>
    public PlacedDialog On(Action close, params ReadOnlySpan<Node> offer) => Dialog.Middle(new Parchment(
        new PictureFrame(_face).At(66, 72, 330, 330), _name.At(436, 66, 600, 64), new Scroller(Words).At(436, 140, 590, 266),
        new Tool(Sign.Close).At(1050, -30).OnClick(close)).With(offer)).OfScene();
}
