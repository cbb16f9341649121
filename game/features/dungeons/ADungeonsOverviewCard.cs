namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A card in a row, one of which is in the middle.</summary>
public abstract class ADungeonsOverviewCard : Component
{
    private readonly Group _group = new();

    protected ADungeonsOverviewCard() => Node.Add(_group);

    /// <summary>Its place in the row.</summary>
    public int CardIndex { get; set; }

    public virtual float Alpha { get => _group.Alpha; set => _group.Alpha = Math.Clamp(value, 0, 1); }

    public abstract void OnCardClicked();
}
