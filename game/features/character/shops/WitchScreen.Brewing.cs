/*
 * Brews a potion from fruits and plays the boiling of the cauldron. Brew sends the request and
 * names the messages to hold back; on success Boil heats the bubbles, and at the peak ShowPotion
 * floats the potion up and releases those messages. Until then IsBrewing is true, which blocks a
 * second brew and disables the fruit buttons.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Ten fruits make a potion. What it brings is held back until the cauldron has shown it.</summary>
public sealed partial class WitchScreen
{
    private const int FruitOfPotion = 10, FirstFruit = 31;
    private const float BrewSeconds = 1.2f;

    private static readonly string[] Held = ["ownplayersave", "resources"];
    // The potions and the colours of the five fruits.
    private static readonly int[] Potions = [14, 12, 13, 15, 11];
    /// <summary>
    /// Indexed by the number of the fruit, 0 to 4, like Potions; both must keep the same order.
    /// </summary>
    private static readonly SKColor[] Colors = [new(0xFF8A6AC8), new(0xFFF2D84A), new(0xFF9CD04A), new(0xFFE85A4A), new(0xFF5A8AE0)];

    private readonly Material _brew = new("brew", Effects.Bubbles);

    private bool IsBrewing => IsHoldingBack;

    private long CountFruit(PetType fruit) => PetHelper.CountFruit(GameModel, fruit);

    protected override void OnAskingChanged() => Refresh();

    private void Brew(PetType fruit)
    {
        if (IsBrewing || CountFruit(fruit) < FruitOfPotion) return;
        Ask(new PlayerWitchBrewPotionRequest(fruit), response =>
        {
            if (!response.Success) return;
            SoundPlayer.LoadAndPlay(SoundPaths.Cauldron, SoundType.Effect);
            Run(Boil(fruit));
        }, Held);
    }

    private IEnumerator<Wait> Boil(PetType fruit)
    {
        _bubbles.Material = _brew.Set("_Color", Colors[(int)fruit]);
        yield return this.Move(BrewSeconds, Ease.OutQuad, Glow).End;
        // If the messages were released during the first half, the potion is not shown, and the
        // glow just fades.
        if (IsBrewing) ShowPotion(fruit);
        yield return this.Move(BrewSeconds, Ease.InQuad, passed => Glow(1 - passed)).End;
        _bubbles.Material = MaterialProvider.DefaultUI;

        // Brightness runs from 1 without glow to 3 at full glow.
        void Glow(float glow) => _brew.Set("_EffectAmount", glow).Set("_BrightnessAmount", 1 + 2 * glow);
    }

    private void ShowPotion(PetType fruit)
    {
        ItemSprites.LoadItem(sprite => FloatingTextManager.Create(_kettle, sprite), new ItemIdentifier(ItemType.Potion, Potions[(int)fruit]));
        SoundPlayer.LoadAndPlay(SoundPaths.Crystals, SoundType.Effect);
        ReleaseMessages();
        // Comes after the release, because Refresh disables the fruit buttons while IsBrewing
        // holds.
        Refresh();
    }
}
