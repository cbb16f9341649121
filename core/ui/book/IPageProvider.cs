namespace VantorGames.Core.UI.Components;

/// <summary>The sheets of a <see cref="Book"/>. The first has only a back and the last only a front.</summary>
public interface IPageProvider
{
    int Count { get; }

    Paper this[int index] { get; }

    void Activate();

    /// <summary>Hides all its pages.</summary>
    void Deactivate();
}

/// <summary>One sheet. Each side is made when it is first looked at, so that a thick book opens as fast as a thin one.</summary>
public sealed class Paper(Func<Node?> createFront, Func<Node?> createBack)
{
    private readonly Lazy<Node?> _front = new(createFront), _back = new(createBack);

    public Node? Front => _front.Value;

    public Node? Back => _back.Value;
}
