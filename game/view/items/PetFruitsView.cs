namespace VantorGames.HarnockAndZindle.View;

/// <summary>The five fruits below each other.</summary>
public sealed class PetFruitsView : Component
{
    private const float Width = 178, Height = 96, Step = 106;

    private readonly PetFruitComponent[] _fruits;

    /// <param name="use">Does what a drag would do.</param>
    public PetFruitsView(Action<PetFruitComponent> use)
    {
        _fruits = [.. Pets.Types.Select(_ => new PetFruitComponent(Width, Height, use))];
        foreach (var (i, fruit) in _fruits.Index()) this.With(fruit.At(0, i * Step));
        this.Sized(Width, _fruits.Length * Step);
    }

    /// <summary>This one is marked.</summary>
    public PetType CurrentFruit
    {
        set
        {
            foreach (var fruit in _fruits) fruit.Active = fruit.Fruit == value;
        }
    }

    public void SetFruits(GameModel model)
    {
        foreach (var type in Pets.Types) _fruits[(int)type].SetFruitType(type, model);
    }
}
