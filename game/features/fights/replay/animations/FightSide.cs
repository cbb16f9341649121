namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// One of the two who fight, with all that moves for him: his figure, what he throws, and what hits him. Everything is laid out for the
/// left one, whose opponent is at the right; for the right one it is mirrored.
/// </summary>
public sealed partial class FightSide : Component
{
    public FightSide(bool isLeft)
    {
        Figure = new FightFigure(isLeft);
        BardNotes = new FightBardNoteAnimation(isFlipped: !isLeft);
        Build();
        Rect.Scale = new(isLeft ? 1 : -1, 1);
    }

    public bool IsLeft => Figure.IsLeft;
    /// <summary>Stands behind all effects, so it lives on a layer of its own.</summary>
    public FightFigure Figure { get; }
    public FightBardNoteAnimation BardNotes { get; }

    // What he does with his equipment sounds from his side, and what is done to him from the other.
    public string WeaponSound { get; set; } = "";
    public string BlockSound { get; set; } = "";
    public string HitSound { get; set; } = "";
    public string CriticalHitSound { get; set; } = "";
    public string RuneSound { get; set; } = "";
    /// <summary>What he attacks with.</summary>
    public ItemIdentifier WeaponItem { get; set; }
    /// <summary>What he is hit with.</summary>
    public ItemIdentifier HitItem { get; set; }
    /// <summary>He strikes with what his other hand holds.</summary>
    public bool UsesOtherHand { get; set; }

    /// <summary>The order matters: the first one with steps carries the pause after the last blow.</summary>
    public IEnumerable<AnimationView> Views => [Shield, Weapon, Hit, Fireball, MagicShield, Rage, Dummy, MushroomCatapult];
    public IEnumerable<FightAnimationEvents> Events => [_shieldEvents, _weaponEvents, _hitEvents];

    /// <summary>Nothing that he did or suffered is to be seen any more.</summary>
    public void StopAll()
    {
        foreach (var view in Views)
        {
            view.Current?.StopAnimation();
            view.Animator?.SetTrigger(Animator.Stop);
        }
        HideEffects();
        BardNotes.Hide();
        RevivalGlow.Alpha = 0;
        RevivalGlow.Shown = false;
    }
}
