/*
 * Gives both sides the pictures and sounds for a round. SetWeapon and the shield methods write to
 * the side at the index, whereas SetHit writes to the opposite one, since a hit is seen and heard
 * on whoever takes it. The stored sounds and items are used later, when the clips for swings, hits
 * and blocks start. Images are emptied before a new one is loaded, so nothing of an earlier round
 * stays. LoadSprites fetches what does not depend on the items, such as the hit films and the
 * fireball.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What a round is fought with: its pictures and its sounds.</summary>
public sealed partial class FightAnimationController
{
    private const float LargestRune = 60, SmallestRuneScale = 0.3f;

    /// <summary>What a druid fights with while he is a bear.</summary>
    public static readonly Item BearClaw = new(new ItemIdentifier(ItemType.DruidBear, 0));

    /// <summary>
    /// Null until the sprite mapping has arrived; Revive checks for that.
    /// </summary>
    private Sprite? _revivalPotionSprite;

    public void SetWeapon(Item item, int index, Class attackerClass)
    {
        var side = _sides[index];
        var weapon = item.FightWeaponIdentifier;
        side.WeaponItem = item.Identifier;
        // Both images are emptied whatever follows, because several ways through this method load
        // nothing: a special weapon without a visible image, a figure that is a hero, or a class
        // that does not shoot.
        Empty(side.WeaponImage);
        Empty(side.ProjectileImage);
        if (weapon.Type.IsSpecialWeapon())
        {
            if (((FightSpecialWeapon)weapon.Type).HasVisibleWeaponImage())
                FightSprites.LoadSpecialWeaponImage(side.WeaponImage, (FightSpecialWeapon)weapon.Type);
        }
        else
        {
            if (!side.Figure.IsHero && weapon.Type != ItemType.None) ItemSprites.LoadItem(side.WeaponImage, weapon);
            if (item.Class is Class.Scout or Class.Mage)
                ShotSprites.LoadShot(side.ProjectileImage, item.Class, item.Index, item.Class == Class.Scout ? 1 : 0);
        }
        side.WeaponSound = WeaponSounds.GetName(item, WeaponMode.Attack, attackerClass);
        // A druid passes null on to the figure events, whatever item he carries.
        SetEventWeapon(side, attackerClass == Class.Druid ? null : item);
    }

    public void SetShield(Item shieldItem, int index)
    {
        // Has to come first, as it empties the image and sets the block sound. After LoadItem it
        // would wipe out the shield just asked for.
        SetInvisibleShield(shieldItem, index);
        ItemSprites.LoadItem(_sides[index].ShieldImage, shieldItem.Identifier);
    }

    /// <summary>For a shield that is heard and not seen.</summary>
    public void SetInvisibleShield(Item shieldItem, int index)
    {
        Empty(_sides[index].ShieldImage);
        _sides[index].BlockSound = WeaponSounds.GetName(shieldItem, WeaponMode.Block, Class.None);
    }

    /// <summary>
    /// Takes a sprite that is already at hand and leaves BlockSound as it is, so the sound has to
    /// come from one of the two methods above.
    /// </summary>
    public void SetShieldSprite(Sprite sprite, int index) => _sides[index].ShieldImage.Expect()(sprite);

    /// <param name="index">The side that strikes; the hit is seen on the other one.</param>
    public void SetHit(Item item, int index, Class attackerClass)
    {
        // Two sides make the other one 1 - index: a strike from side 0 lands on side 1.
        var side = _sides[1 - index];
        side.HitItem = item.Identifier;
        Empty(side.HitImage);
        var (rune, scale) = RuneOf(item);
        bool showsRune = ShowHit(side.HitImage, item, attackerClass, rune);
        // The strength of a rune changes the size just when its own picture is shown; a usual
        // picture keeps the full 320.
        side.HitImage.Rect.SizeDelta = new(320 * (showsRune ? scale : 1));
        // A mage keeps his own hit picture even with a rune, so ShowHit returns false for him, but
        // the rune is still heard. In the remaining cases the sound is empty, and Hit skips it by
        // its length.
        side.RuneSound = rune != RuneAttributeType.None && (showsRune || WeaponClassOf(item, attackerClass) == Class.Mage)
            ? WeaponSounds.GetRuneName(rune, WeaponMode.Hit)
            : "";
        side.HitSound = WeaponSounds.GetName(item, WeaponMode.Hit, attackerClass);
        side.CriticalHitSound = WeaponSounds.GetName(item, WeaponMode.Critical, attackerClass);
    }

    /// <summary>Pictures that all fights share.</summary>
    public void LoadSprites()
    {
        // The first film of the left side stands for the whole set, since one callback fills both
        // sides. That makes a call after loading cheap.
        if (_sides[LeftIndex].HitAnimations[0].HasAnimationSprites) return;
        FightSprites.LoadFightSpriteMapping(mapping =>
        {
            foreach (var side in _sides)
            {
                Sprite[][] films =
                [
                    mapping.HitAnimation1Frames, mapping.HitAnimation2Frames, mapping.HitAnimation3Frames, mapping.HitAnimation4Frames,
                    mapping.HitAnimation5Frames
                ];
                // The films are loaded without playing. Their order must match
                // GetCustomHitAnimationIndex, whose number less one picks the entry in
                // PlayCustomHitAnimation.
                for (int i = 0; i < films.Length; i++) side.HitAnimations[i].LoadAnimation(films[i], play: false);
                (side.MagicGloveImage.Sprite, side.MagicShieldImage.Sprite, side.FireballImage.Sprite) =
                    (mapping.MagicGlove, mapping.MagicShield, mapping.MagicFireball);
                (side.RageImage.Sprite, side.MushroomCatapultImage.Sprite) = (mapping.Rage, mapping.MushroomCatapultSprite);
            }
            _revivalPotionSprite = mapping.RevivalPotion;
        });
    }

    protected override void OnStarted() => LoadSprites();

    /// <summary>
    /// Sets both sides, whoever shoots. Without a shot the default sprite takes the place of the
    /// catapult.
    /// </summary>
    private void LoadCatapultAssets(bool isShot)
    {
        if (isShot) FightSprites.LoadFightSpriteMapping(mapping => SetCatapult(mapping.MushroomCatapultSprite));
        else SetCatapult(SpriteProvider.DefaultSprite);
    }

    private void SetEventWeapon(FightSide side, Item? weapon)
    {
        foreach (var events in side.Events) (events.Weapon, events.ShowFx) = (weapon, GameModel != null);
    }

    private void SetCatapult(Sprite sprite)
    {
        foreach (var side in _sides) side.MushroomCatapultImage.Sprite = sprite;
    }

    /// <summary>A picture of an earlier round that is still on its way must not turn up either.</summary>
    private static void Empty(Image image) => image.Expect()(SpriteProvider.DefaultSprite);

    /// <summary>The last one counts, and its strength is its size.</summary>
    private static (RuneAttributeType Rune, float Scale) RuneOf(Item item)
    {
        // Gives -1 if the item has no damage rune, which becomes None at full scale.
        int slot = Array.FindLastIndex(item.AttributeTypes, ModelEnumExtensions.IsDamageRuneAttribute);
        // A value of 30 gives 30 / 60 * 0.7 + 0.3 = 0.65, so the picture is 208 wide. At 60 the
        // scale reaches 1, and the clamp holds stronger runes there: 90 would come to 1.35.
        return slot < 0 ? (RuneAttributeType.None, 1)
            : (ModelEnumExtensions.ToRuneAttributeType(item.AttributeTypes[slot]), Math.Clamp(item.AttributeValues[slot] / LargestRune * 0.7f + 0.3f,
                SmallestRuneScale, 1));
    }

    /// <summary>Tells whether a rune has taken the place of the usual picture.</summary>
    private static bool ShowHit(Image image, Item item, Class attackerClass, RuneAttributeType rune)
    {
        bool isSpecial = item.Type.IsSpecialWeapon();
        // A special weapon is treated as a warrior's whatever class the item names, so it can show
        // a rune but never a mage's hit or an arrow.
        var weapon = isSpecial ? Class.Warrior : WeaponClassOf(item, attackerClass);
        if (weapon == Class.Mage)
        {
            image.Rect.Turn += Scatter.Around(item.Index == 102 ? 10 : 90);
            FightSprites.LoadMageHit(image, item.Index);
            return false;
        }
        if (weapon is not (Class.Warrior or Class.Scout)) return false;
        // Tested before arrow and weapon pictures, which a rune replaces.
        if (rune != RuneAttributeType.None)
        {
            image.Rect.Turn += Scatter.Around(90);
            FightSprites.LoadRuneHit(image, rune);
            return true;
        }
        if (weapon == Class.Scout)
        {
            image.Rect.Turn += Scatter.Around(90);
            FightSprites.LoadArrowHit(image);
        }
        // Some leave marks of their own.
        else if (!isSpecial || ModelEnumExtensions.GetCustomHitAnimationIndex((FightSpecialWeapon)item.Type, AttackType.None) == 0)
        {
            // Sets the turn afresh where the other branches add to it. The turns left by earlier
            // rounds are thus dropped and the picture stays within a small tilt.
            image.Rect.Turn = GameLoop.Current.Chance.Next(-15, 15);
            FightSprites.LoadWeaponHit(image);
        }
        return false;
    }

    /// <summary>
    /// A druid strikes as a warrior, whatever class his item belongs to.
    /// </summary>
    private static Class WeaponClassOf(Item item, Class attackerClass) => attackerClass == Class.Druid ? Class.Warrior : item.Class;
}
