/*
 * Animates a hero from four pictures that lie on top of each other, one for each phase of the
 * step. Show gives them their subjects, and Frame picks the phase from the game clock, tints that
 * picture with the light and makes the others transparent. Stepping therefore changes only tint
 * and position.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A hero who walks or rides to the right, with his weapon in his hand and dust at his heels.</summary>
internal sealed class Wanderer : Component, IFrameStep
{
    private const float StepSeconds = 0.19f, Hop = 10;
    private const int MountsOfOneSide = 4;

    private static readonly string[] Steps = ["walk", "walk_past", "walk_on", "walk_back"];
    private static readonly SKColorF Unseen = new(1, 1, 1, 0);

    private readonly HeroPicture[] _steps = [.. Steps.Select(_ => new HeroPicture { PreserveAspect = true })];
    private SKColorF _light = SKColors.White;
    private int _step = -1;

    public Wanderer(float height)
    {
        foreach (var step in _steps) this.With(step.Fill());
        this.Sized(height * 4 / 3, height);
    }

    public bool IsWalking { get; set; } = true;

    public void Show(Player hero, SKColorF light)
    {
        _light = light;
        string key = HeroPicture.KeyOf(hero.Character),
            weapon = hero.Inventory.GetEquippedItem(ItemType.Weapon)?.FightWeaponIdentifier.ToString() ?? "";
        // Numbers the mounts from zero, with the good side first: mount 1 gives 0 for a good hero
        // and 4 for others. Without a mount the value isn't used.
        int mount = hero.Mount - 1 + (CharacterHelper.GetAttitude(hero.Character) == Attitude.Good ? 0 : MountsOfOneSide);
        // A rider's phase is given in percent: 0, 25, 50 and 75.
        for (int i = 0; i < Steps.Length; i++)
            _steps[i].Subject = hero.Mount > 0 ? $"rider/{key}+{mount}+{100 * i / Steps.Length}+{weapon}"
                : HeroPicture.FigureOf(hero, Steps[i] + "+right");
        // Makes the next Frame paint the new hero, even when the phase is unchanged or the view is
        // covered.
        _step = -1;
    }

    public void Frame()
    {
        // At a game time of 0.5 seconds this is 0.5 / 0.19, cut to 2. A hero at rest keeps picture
        // 1.
        int step = IsWalking ? (int)(Clock.GameTime / StepSeconds) % Steps.Length : 1;
        if (step == _step || _step >= 0 && Pace.IsCovered(this)) return;
        _step = step;
        for (int i = 0; i < _steps.Length; i++)
        {
            _steps[i].Tint = i == step ? _light : Unseen;
            _steps[i].Rect.Position = new(0, step % 2 == 1 ? Hop : 0);
        }
        // Reached only when the phase has changed, so dust rises once each for phases 0 and 2.
        if (IsWalking && step % 2 == 0)
            UIParticleManager.SpawnDust(Node, Rect.LocalToWorld(Rect.Center + new System.Numerics.Vector2(-0.16f, -0.44f) * Rect.Size));
    }
}
