namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The hero cheers, and cannot stand still.</summary>
internal sealed class Champion : Component, IFrameStep
{
    private readonly HeroPicture _figure = new() { PreserveAspect = true };

    public Champion() => this.With(_figure.Fill());

    public void Show(Player hero)
    {
        string weapon = hero.Inventory.GetEquippedItem(ItemType.Weapon)?.FightWeaponIdentifier.ToString() ?? "";
        _figure.Subject = $"figure/{HeroPicture.KeyOf(hero.Character)}+cheer+right+{weapon}";
    }

    public void Frame() => _figure.Rect.Position = new(0, 26 * Wave.Hop(4));
}
