/*
 * Lets the hero open or pass by a container, and falls back on MonsterRoom once a monster stands
 * there. OnInteract and OnIgnore first ask IsMonsterOut, so the same two buttons mean open or
 * ignore at first and the monster's choices later. After the request StartOpenContainer looks at
 * the step that is then current: ShowEnemy ends by offering choices again, OpenContainer ends in
 * the loot. Which of the two pictures is shown also records whether the opening has been played.
 */
using VantorGames.Core.Content;
using VantorGames.Core.Helper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A chest, crate, barrel or corpse. When a monster comes out of it, the room goes on as a monster room.</summary>
public sealed class ContainerRoom(
    DungeonRoomScreen screen, DungeonRoomFight fight, Image openContainer, Image closedContainer, SpriteFrameAnimation dustAnimation)
    : MonsterRoom(screen, fight)
{
    private const int DustSoundWeapon = 60;

    public override float Gloom => 0.4f;

    /// <summary>
    /// Read from the first step, so it stays the same when the current step moves on to a monster
    /// or to loot.
    /// </summary>
    private ContainerType Kind => (ContainerType)(int)Dungeons.FirstValue;
    /// <summary>
    /// Derived from the current step on every call, so there is no flag that could disagree with
    /// the model.
    /// </summary>
    private bool IsMonsterOut => DotInteractions.GetLeftInteraction(Screen.GameModel) == DungeonInteractionType.MonsterFight;

    public override void GetContentIdentifier(List<ContentIdentifier> ids)
    {
        ids.AddRange([DotContainerSprites.GetContentIdentifier(Kind), DotEffectSprites.GetContentIdentifier()]);
        if (DotMonsters.Of(Kind) is > 0 and var monster) ids.Add(MonsterSprites.GetIdentifier(monster, dot: true));
    }

    public override void OnInteract()
    {
        if (IsMonsterOut) base.OnInteract();
        else Choose("container_opened", DungeonInteractionType.ContainerOpen, StartOpenContainer);
    }

    public override void OnIgnore()
    {
        if (IsMonsterOut) base.OnIgnore();
        else Choose("container_ignored", DungeonInteractionType.ContainerIgnore,
            () => StartIgnore(ZoomPoints.FleeZoomPoint, ZoomPoints.PassageZoomPoint, ZoomPoints.FleeZoomPoint));
    }

    public override void OnRewardChosen()
    {
        // A closed picture means that a reward is waiting whose opening has not been seen, so that
        // is played first.
        if (closedContainer.Shown) StartOpenContainer();
        else Loot();
    }

    public override void LeaveRoom()
    {
        WasOpened = false;
        // Death by the price of this chest ends the room as dead; there is no walk to the door.
        if (IsDead && Kind == ContainerType.ChestHP) EndRoom(DungeonStatus.Dead);
        else StartEndRoomZoom(ZoomPoints.PassageZoomPoint, Camera.TargetLeft, Through, Near, WalkSeconds);
    }

    private void Choose(string choice, DungeonInteractionType interaction, Action then)
    {
        Hud.HideTutorial();
        Report($"{choice}:{Kind.ToString().ToLowerInvariant()}");
        SendInteraction(interaction, then);
    }

    private void StartOpenContainer()
    {
        WasOpened = true;
        Approach(ZoomPoints.ContainerZoomPoint, Dungeons.Step.IsCommonMonster() ? ShowEnemy() : OpenContainer());
    }

    private IEnumerator<Wait> OpenContainer()
    {
        // This chest is paid for with life, and the loss is shown before the lid moves. If it
        // kills, the routine stops here, with the chest closed and no loot.
        if (Kind == ContainerType.ChestHP && Dungeons.HealthDiff < 0)
        {
            DotSounds.Play(DotSounds.DoorUnlockSacrifice, 0.7f);
            Screen.Run(DotAnimations.Scale(closedContainer.Rect, new(1), new(1.25f), 0.2f));
            ShowDamage();
            yield return Wait.Seconds(0.5);
            if (IsDead)
            {
                LeaveRoom();
                yield break;
            }
        }
        // A curse shows its effect before the lid opens, the other kinds after it.
        if (Kind == ContainerType.ChestCurse) yield return ShowLatestBuff();
        DotSounds.PlayContainerSound(Kind);
        if (!LessAnimations) Screen.Run(DotAnimations.Scale(openContainer.Rect, new(1), new(1.1f), new(1), 0.3f));
        // Starts invisible because the cross-fade below brings it in. With fewer animations there
        // is no fade, so it has to be opaque at once.
        openContainer.Color = closedContainer.Color.WithAlpha(LessAnimations ? 1 : 0);
        if (!LessAnimations)
        {
            yield return Wait.Seconds(0.1);
            yield return Await(DotAnimations.FadeTo(closedContainer, openContainer, 0.2f));
        }
        (openContainer.Shown, closedContainer.Shown) = (true, false);
        if (Kind != ContainerType.ChestCurse) yield return ShowLatestBuff();
        if (Dungeons.Step == DungeonStep.Empty) RaiseDust();
        else RoomEffects.Stars(openContainer.Rect.WorldCenter, 7);
        yield return Wait.Seconds(0.2);
        // Passing through is allowed only while a step is still open.
        DoingPassThrough = Dungeons.IsStep;
        Loot();
    }

    private void RaiseDust()
    {
        dustAnimation.PlayFromStart();
        WeaponSounds.LoadAndPlay(WeaponSounds.GetName(ItemType.Weapon, Class.Scout, DustSoundWeapon, WeaponMode.Attack, Class.None), 0.8f);
    }

    private IEnumerator<Wait> ShowEnemy()
    {
        openContainer.Shown = false;
        Hud.HideRoomDescription();
        Fight.PrepareMonster(Dungeons);
        Fight.Roar();
        RoomEffects.Puff(closedContainer.Rect.WorldCenter, 0.8f);
        Screen.Run(Fight.MonsterScale());
        // Gone after half the time: at phase 0.25 the alpha is 0.5, from 0.5 on it is held at 0
        // instead of going negative.
        yield return Await(DotAnimations.Stepped(0.3f, phase => closedContainer.SetAlpha(Math.Max(0, 1 - 2 * phase))));
        // Hidden before the choices return. It also makes OnRewardChosen go straight to the loot
        // after the fight, without opening anything again.
        closedContainer.Shown = false;
        Screen.OfferChoicesAgain();
    }
}
