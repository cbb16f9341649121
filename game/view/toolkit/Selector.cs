namespace VantorGames.HarnockAndZindle.View;

public interface ISelectable
{
    bool Selected { get; set; }
    /// <summary>The element calls it when the player chooses it, before it marks itself.</summary>
    Action? OnSelected { get; set; }
}

/// <summary>Keeps one of the elements on and below its object selected at a time. Only the gallery uses it.</summary>
public sealed class Selector : Component
{
    public List<ISelectable> Selectables { get; } = [];

    private IEnumerable<ISelectable> Existing => Selectables.Where(element => element is not Component { IsGone: true });

    /// <summary>Collects those that are switched on; none is selected afterwards.</summary>
    public void UpdateSelectables()
    {
        ClearSelectables();
        Selectables.AddRange(Node.GetAllBelow<ISelectable>());
        foreach (var element in Existing) (element.Selected, element.OnSelected) = (false, OnSelected);
    }

    public void ClearSelectables()
    {
        foreach (var element in Existing) element.OnSelected = null;
        Selectables.Clear();
    }

    public void OnSelected()
    {
        foreach (var element in Existing) element.Selected = false;
    }
}
