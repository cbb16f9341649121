namespace VantorGames.HarnockAndZindle.View;

/// <summary>The five fruits below each other, or in several columns.</summary>
public sealed class PetFruitsView : Component
{
    private const float Width = 178, Height = 96, Step = 106, Gap = Step - Height;

    private readonly PetFruitComponent[] _fruits;

    /// <param name="use">Does what a drag would do.</param>
    /// <param name="onlyShowTen">Ten are taken at once, or none.</param>
    public PetFruitsView(Action<PetFruitComponent> use, int columns = 1, bool onlyShowTen = false)
    {
        _fruits = [.. Pets.Types.Select(_ => new PetFruitComponent(Width, Height, use) { OnlyShowTen = onlyShowTen })];
        foreach (var (i, fruit) in _fruits.Index()) this.With(fruit.At(i % columns * (Width + Gap), i / columns * Step));
        this.Sized(columns * (Width + Gap) - Gap, (_fruits.Length + columns - 1) / columns * Step);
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
