/*
 * Draws the gems of a run as stones in three sockets, with a button over them. GemOfFate handles a
 * single socket, and GemOfFateBar spreads an array of gems over three of them and derives the
 * button's state and tooltip from it. SetStones shows the gems at once, while PresentStone lets
 * one grow in over time.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One gem of fate in its socket.</summary>
internal sealed class GemOfFate : Component
{
    private readonly Image _socket = new();

    public GemOfFate() => this.With(_socket.Fill(), Stone.Fill(-2).Hidden());

    public Image Stone { get; } = new();
    public Sprite Socket { set => _socket.Sprite = value; }

    public static Sprite SpriteOf(DungeonGemOfFate type) =>
        ContentManager.GetContent<DotGemOfFateSprites>(DotGemOfFateSprites.GemOfFateIdentifier)!.GetGemOfFateSprites(type);

    /// <summary>
    /// The scale goes back to 1 as well, because a presentation that was broken off may have left
    /// the stone at another size.
    /// </summary>
    public void Show(DungeonGemOfFate type) =>
        (Stone.Sprite, Stone.Rect.Scale, Stone.Shown) = (SpriteOf(type), new(1), type != DungeonGemOfFate.None);

    /// <summary>It grows out of nothing, a little too far.</summary>
    public IEnumerator<Wait> Present(DungeonGemOfFate type, float largest, float duration)
    {
        // Sprite and visibility have to be set first, as the animation changes nothing but the
        // scale: from 0 to the largest and back to 1.
        Show(type);
        return DotAnimations.Scale(Stone.Rect, new(0), new(largest), new(1), duration);
    }
}

/// <summary>The three gems that a run can hold, on a plate. It can be pressed once there is one.</summary>
internal sealed class GemOfFateBar : Component
{
    public const float Width = 264, PresentSeconds = 0.275f;

    /// <summary>
    /// Sockets start at 18, 98 and 178. The last ends at 246, which leaves 18 of the 264 on the
    /// right, as on the left.
    /// </summary>
    private const float SocketSize = 68, Step = 80;

    private readonly Image _plateImage = Artwork.Frame("plate");
    private readonly GemOfFate[] _stones = [new(), new(), new()];
    private readonly ToolTip _toolTip = new();

    public GemOfFateBar(Action onClick)
    {
        this.Sized(Width, RunHead.Height).With(_plateImage.Fill(), Glow.Fill(-8).Hidden());
        foreach (var (i, stone) in _stones.Index()) this.With(stone.At(18 + i * Step, 10, SocketSize, SocketSize));
        // Added after the stones and over the whole bar, so one hotspot serves all three sockets.
        this.With(Button.OnClick(onClick).Fill());
        Button.Node.Add(_toolTip);
        // An empty bar can't be pressed and so doesn't light up either.
        Button.OnEnterAction = () => Glow.Shown = Button.Interactable;
        Button.OnExitAction = () => Glow.Shown = false;
    }

    public Hotspot Button { get; } = new();
    public Image Glow { get; } = Artwork.Frame("focus");
    public Sprite Plate { set => _plateImage.Sprite = value; }

    public void SetAssets(Sprite socket)
    {
        foreach (var stone in _stones) stone.Socket = socket;
    }

    /// <param name="hideStone">This socket stays empty, so that its gem can be presented.</param>
    public void SetStones(GemOfFateData[] gems, int hideStone = -1)
    {
        // Each socket is set on every call, so a gem that is no longer in the array disappears.
        // Places past its end show the default type.
        foreach (var (i, stone) in _stones.Index()) stone.Show(i == hideStone ? DungeonGemOfFate.None : gems.ElementAtOrDefault(i).Type);
        // Looks at the array and not at the stones, so a gem held back by hideStone still counts.
        Button.Interactable = gems.Any(gem => gem.Type != DungeonGemOfFate.None);
        _toolTip.ToolTipTextID = Button.Interactable ? "gof_overview_tooltip" : "gof_none_tooltip";
    }

    public IEnumerator<Wait> PresentStone(int index, GemOfFateData[] gems, float duration)
    {
        // An index without a socket presents nothing and ends at once.
        if (_stones.ElementAtOrDefault(index) is { } stone)
            yield return this.Await(stone.Present(gems.ElementAtOrDefault(index).Type, largest: 1.2f, duration));
    }
}
