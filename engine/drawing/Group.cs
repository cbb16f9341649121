namespace VantorGames.Engine.Drawing;

/// <summary>Opacity and touch for a whole subtree. What overlaps in it fades as one picture.</summary>
public sealed class Group : Component
{
    public float Alpha
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Redraw();
        }
    } = 1;

    /// <summary>Controls below react.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (!IsShown) return;
            foreach (var widget in Node.GetAllBelow<Selectable>()) widget.UpdateState();
        }
    } = true;

    /// <summary>Pointers meet what is below; otherwise they go through to what lies behind.</summary>
    public bool TakesHits { get; set; } = true;
}
