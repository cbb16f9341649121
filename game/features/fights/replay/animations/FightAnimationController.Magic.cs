/*
 * Queues the fireball of the attacker and the answer of the defender, which is either a burning
 * hit or a magic shield. AddBlow comes here for warlocks, and to the shield when a mage blocks
 * one. Glove, ball and shield are moved by a Sequence whose stages are timed around
 * FigureMotions.Impact, so that both fighters meet at the same moment. The images are used again
 * in later rounds, so what a sequence changes has to be put back at its end or at the next start.
 */
using VantorGames.Core.Helper;
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The fireball of a battle mage, and the shield of the mage who knows it.</summary>
public sealed partial class FightAnimationController
{
    private const int FireHit = 65;

    /// <summary>
    /// These serve here to look up sounds in WeaponSounds; nobody is shown holding them.
    /// </summary>
    private static readonly Item FireballItem = new(ItemType.Weapon, 6, 2, Class.Mage),
        MagicShieldBlockItem = new(ItemType.Shield, 52, 1, Class.Warrior);

    /// <summary>The colours through which the shield goes when it is hit. The last one is clear.</summary>
    private static readonly SKColorF[] MagicShieldColors =
        [new(1, 0.6934f, 0.80686f), new(1, 0.63679f, 0.90776f), new(1, 0.66509f, 0.90847f, 0.896f), new(1, 0.26887f, 0.92841f, 0)];

    /// <summary>
    /// The sound is the critical one, but Fx is told otherwise, so the defender reels instead of
    /// being thrown back and the number rises as a plain hit.
    /// </summary>
    private void HandleBattleMageAttack(Blow blow)
    {
        AddFireballAnimation(blow.Attacker);
        AddClip(blow.Defender.Hit, () =>
        {
            FightSprites.LoadMageHit(blow.Defender.HitImage, FireHit);
            Fx(WeaponSounds.GetName(FireballItem, WeaponMode.Critical, Class.None), HitSoundDelay, blow, isCritical: false);
        });
    }

    /// <summary>
    /// Neither half calls Fx, so a blocked fireball reports no damage.
    /// </summary>
    private void HandleBattleMageAttackBlocked(Blow blow)
    {
        AddFireballAnimation(blow.Attacker);
        AddMagicShieldAnimation(blow.Defender);
    }

    private void AddFireballAnimation(FightSide attacker)
    {
        var (glove, ball) = (attacker.MagicGloveImage, attacker.FireballImage);
        var hand = FightSide.Hand;
        // The times were found for a blow that lands at 0.66.
        const float Tempo = FigureMotions.Impact / 0.66f;
        // Times multiplied by Tempo keep their share of the way to Impact: the ball leaves the
        // hand at 0.36 / 0.66, about 55 percent, and the glove is clear at 0.65 / 0.66, just
        // before the ball arrives. Each stage begins where the one before it ended, as with the
        // glove at hand + (40, -60), or the picture would jump.
        var sequence = new Sequence()
            .Call(0, () =>
            {
                attacker.Figure.Play(attacker.Figure.Motions.Cast);
                RunAction(AttackSoundDelay, () => PlaySound(WeaponSounds.GetName(FireballItem, WeaponMode.Attack, Class.None)));
            })
            .Change(0, 0.3f * Tempo, Ease.OutCubic, passed => Place(glove, hand + new Vector2(40, -60) * passed, 1, passed))
            .Change(0.3f * Tempo, 0.5f * Tempo, Ease.OutCubic, passed =>
            {
                Place(glove, hand + new Vector2(40 + 120 * passed, -60), 1, 1);
                glove.Rect.Turn = -22 * passed;
            })
            .Change(0.5f * Tempo, 0.65f * Tempo, Ease.OutQuad, passed => glove.SetAlpha(1 - passed))
            .Change(0.3f * Tempo, 0.36f * Tempo, Ease.OutCubic, passed => Place(ball, hand, 0.4f + 0.6f * passed, passed))
            .Change(0.36f * Tempo, FigureMotions.Impact, Ease.Linear,
                passed => Place(ball, Vector2.Lerp(hand, FightSide.Opponent, passed), 1 + 0.3f * passed, 1))
            .Call(FigureMotions.Impact, () =>
            {
                // Place sets neither turn nor colour, so the glove is straightened here; otherwise
                // it would enter the next cast still tilted by -22.
                ball.SetAlpha(0);
                glove.Rect.Turn = 0;
            })
            .Wait(FigureMotions.Round);
        attacker.Fireball.AddAnimation(new FightTweenAnimation(attacker, sequence));
    }

    private void AddMagicShieldAnimation(FightSide defender)
    {
        var shield = defender.MagicShieldImage;
        var sequence = new Sequence()
            .Call(0, () =>
            {
                // The flashes of an earlier block end in a tinted clear colour, and fading in from
                // that would show a pink shield. White without alpha gives a clean start.
                shield.Color = SKColors.White.WithAlpha(0);
                defender.Figure.Play(defender.Figure.Motions.Block);
                TextFx(WeaponSounds.GetName(MagicShieldBlockItem, WeaponMode.Critical, Class.None), ShieldSoundDelay,
                    "fight_strike_counterspell", defender);
            })
            .Change(0.05f, FigureMotions.Impact, Ease.OutCubic, shield.SetAlpha);
        // Times count from Impact and are not scaled by Tempo: the first colour is reached at
        // 0.06, white again at 0.11, and the shield has faded out at 0.33.
        ReadOnlySpan<(float Until, SKColorF Color)> flashes =
        [
            (0.06f, MagicShieldColors[0]), (0.11f, SKColors.White), (0.17f, MagicShieldColors[1]), (0.2f, MagicShieldColors[2]),
            (0.33f, MagicShieldColors[3])
        ];
        var (time, before) = (0f, (SKColorF)SKColors.White);
        foreach (var (until, color) in flashes)
        {
            // The action runs long after the loop, and before goes on changing. Without a copy for
            // each pass, all stages would start from the last, clear colour.
            var from = before;
            sequence.Change(FigureMotions.Impact + time, FigureMotions.Impact + until, Ease.Linear,
                passed => shield.Color = from.Mix(color, passed));
            (time, before) = (until, color);
        }
        defender.MagicShield.AddAnimation(new FightTweenAnimation(defender, sequence));
    }

    private static void Place(Image image, Vector2 position, float scale, float alpha)
    {
        (image.Rect.Position, image.Rect.Scale) = (position, new(scale));
        image.SetAlpha(alpha);
    }
}
