/*
 * Fills the slots from the dungeon's buffs and debuffs and animates gaining and using them.
 * ShowReceivedBuff and HighlightBuff are coroutines that find their slot through FindSlot and call
 * UpdateBuffs at a chosen moment, so that the slots change in step with the animation. There is a
 * single _receivedBuff, which is reset before and after each showing.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Blessings and curses: their slots, and the way into them.</summary>
public sealed partial class DungeonUIPanel
{
    private const float AppearSeconds = 0.5f, FlightSeconds = 0.35f, LandingSeconds = 0.45f, HighlightSeconds = 0.25f, Swollen = 1.5f;

    public void UpdateBuffs(DungeonBuff[] currentBuffs, DungeonBuff[] currentDebuffs)
    {
        for (int i = 0; i < SlotCount; i++)
        {
            _buffs[i].ShowBuff(BuffSprites, currentBuffs.ElementAtOrDefault(i));
            _debuffs[i].ShowBuff(BuffSprites, currentDebuffs.ElementAtOrDefault(i));
        }
    }

    /// <summary>It appears large in the middle and flies to its slot; a potion flies to the heart.</summary>
    public IEnumerator<Wait> ShowReceivedBuff(DungeonBuffType type, Dungeons dungeons)
    {
        if (type == DungeonBuffType.None) yield break;
        ResetReceivedBuff();
        var slot = FindSlot(type, dungeons);
        // Only a potion may go on without a slot, since its goal is the heart.
        if (slot == null && type != DungeonBuffType.Potion) yield break;
        bool isDebuff = DotTools.IsDebuff(type);
        _receivedBuff.Show(BuffSprites.GetBuffSprite(type), DotLocaHelper.GetName(type), isDebuff);
        SoundPlayer.LoadAndPlay(isDebuff ? DotSounds.ReceiveCurse : DotSounds.ReceiveBlessing, SoundType.Effect);
        yield return this.Move(AppearSeconds, Ease.Linear, _receivedBuff.Appear).End;
        // The start is read after the picture has appeared, and both ends are fixed before the
        // flight begins.
        Vector2 from = _receivedBuff.Rect.WorldPosition, to = (slot?.Rect ?? _life.Heart.Rect).WorldCenter;
        yield return this.Move(FlightSeconds, Ease.Smooth, passed => _receivedBuff.Fly(Vector2.Lerp(from, to, passed), passed)).End;
        ResetReceivedBuff();
        if (slot != null)
        {
            // The slot is filled only on arrival. This must come before the swelling, because
            // ShowBuff sets the icon's scale back to one.
            UpdateBuffs(dungeons.Buffs, dungeons.Debuffs);
            yield return this.Await(DotAnimations.Scale(slot.IconRect, new(0.5f), new(Swollen), new(1), LandingSeconds));
        }
        else if (dungeons.HasHealthDiff) ShowHealthChange(dungeons, showBorder: true, immediate: false);
    }

    /// <summary>Shows that it has just done its work.</summary>
    public IEnumerator<Wait> HighlightBuff(DungeonBuffType type, Dungeons dungeons)
    {
        if (FindSlot(type, dungeons) is not { } slot) yield break;
        yield return this.Await(DotAnimations.Scale(slot.IconRect, new(1), new(Swollen), new(1), HighlightSeconds));
        // Refreshed last, so that a buff which is used up stays visible while it swells.
        UpdateBuffs(dungeons.Buffs, dungeons.Debuffs);
    }

    public void ShowHealOverTime() => Run(HighlightBuff(DungeonBuffType.HealOverTime, Dungeons));

    /// <summary>
    /// Puts it back in its place as well as hiding it, since the flight leaves it at its goal.
    /// </summary>
    public void ResetReceivedBuff() => _receivedBuff.At(ReceivedPlace.X, ReceivedPlace.Y).Shown = false;

    private void HighlightUsedBuffs(DungeonBuffType[] usedBuffs, DungeonBuffType[] usedDebuffs)
    {
        // They are started without waiting, so several can swell at the same time.
        foreach (var type in usedBuffs.Concat(usedDebuffs)) Run(HighlightBuff(type, Dungeons));
    }

    /// <summary>
    /// An index outside the row gives null, and the callers then skip the animation. A potion has
    /// no slot of its own.
    /// </summary>
    private DungeonBuffComponent? FindSlot(DungeonBuffType type, Dungeons dungeons) => type == DungeonBuffType.Potion ? null
        : DotTools.IsDebuff(type) ? _debuffs.ElementAtOrDefault(DotTools.GetBuffIndex(type, dungeons.Debuffs))
        : _buffs.ElementAtOrDefault(DotTools.GetBuffIndex(type, dungeons.Buffs));
}
