namespace VantorGames.Engine.Scene;

/// <summary>One tree of objects that is shown. Its root is as large as the window, with its pivot in the middle.</summary>
public sealed class GameScene
{
    public GameScene(int number = 0)
    {
        Number = number;
        Layout = new LayoutPass();
        Root = new Node { Name = $"scene {number}" };
    }

    public int Number { get; }
    public Node Root { get; }
    public LayoutPass Layout { get; }
    /// <summary>Something visible has changed since the last drawing.</summary>
    public bool IsPictureOld { get; private set; } = true;

    public void MarkPicture() => IsPictureOld = true;

    internal void PictureDrawn() => IsPictureOld = false;

    internal void Open() => Root.EnterAsRoot(this);
}
