/*
 * Stages a meeting with a monster, by fight or by flight, and a variant whose monster is answered
 * with the special-room requests. A choice goes out through SendInteraction, and its callback
 * reads the reply from Dungeons. StartMonsterFight checks that there is an outcome, then plays
 * DoMonsterFight, which ends in MonsterFightEnd; StartFlee plays Flee, which asks the screen to
 * proceed. The coroutines act out a result that is already known, so changing them alters the show
 * and not who wins. IsFighting is raised before the fight request and lowered in MonsterFightEnd.
 */
using System.Globalization;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// A monster, to fight or to flee from. The server tells only how it has ended; the two blows of the hero and the one of the monster are made up.
/// </summary>
public class MonsterRoom(DungeonRoomScreen screen, DungeonRoomFight fight) : ADungeonRoom(screen)
{
    protected const float BlowPause = 0.5f, WindUp = 0.15f;
    /// <summary>
    /// Sizes the monster's bar from the hero's maximum health, with the fraction cut off: 1050
    /// gives 115.5 and so a bar of 115.
    /// </summary>
    private const double LifeShare = 0.11;

    public override float Gloom => 0.55f;

    protected DungeonRoomFight Fight => fight;
    protected int MonsterID { get; set; }
    protected SKColorF FloorColor => DungeonInfo.GetDungeonLevelColor(Dungeons.Level, Dungeons.Look);
    /// <summary>
    /// Health is compared with 1 and not with 0, so any fraction below one point counts as dead and
    /// costs the hero his final blow.
    /// </summary>
    protected bool IsAlive => Dungeons.SavePlayerHealth >= 1;
    /// <summary>The reply has left the run where a fight leaves it.</summary>
    protected bool IsFightDecided => Dungeons.Status is DungeonStatus.RoomCompleted or DungeonStatus.Dead || Dungeons.IsRewardWaiting;

    public override void SetBackground(DotRoomSprites roomSprites) => BackgroundImage.Sprite = roomSprites.InteractionRoom;

    public override void OnInteract()
    {
        Hud.HideTutorial();
        Report("monster_fight");
        Attack(DungeonInteractionType.MonsterFight);
    }

    public override void OnIgnore()
    {
        Hud.HideTutorial();
        IsFleeing = true;
        Report("monster_flee");
        SendInteraction(DungeonInteractionType.MonsterFlee, StartFlee);
    }

    public override void LeaveRoom() => StartEndRoomZoom(ZoomPoints.PassageZoomPoint, fight.CurrentZoomPoint, Through, Near, WalkSeconds);

    /// <summary>
    /// The ID is taken from Dungeons.Value before the request goes out and kept for the blows, the
    /// name and the fade-out that follow the reply. Its sign is dropped: -12 and 12 both give
    /// monster 12.
    /// </summary>
    protected void Attack(DungeonInteractionType interaction)
    {
        (IsFighting, MonsterID) = (true, (int)Math.Abs(Dungeons.Value));
        SendInteraction(interaction, StartMonsterFight, holdBack: true);
    }

    /// <summary>
    /// Level counts from zero in the data and from one in the event, so a fight on Level 0 is
    /// reported as dot:floor_1:monster_fight.
    /// </summary>
    protected void Report(string choice) =>
        HZAnalytics.NewDesignEvent(string.Create(CultureInfo.InvariantCulture, $"dot:floor_{Dungeons.Level + 1}:{choice}"));

    protected Wait Strike(DotFightRound round) => Await(fight.PlayerAttack(Screen.GameModel, round, MonsterID, fight.CurrentEnemyType, Type));

    /// <summary>Upright it takes the narrator's place.</summary>
    protected static void MakeRoomForEnemyBar()
    {
        if (!IsLandscape) Hud.HideRoomDescription();
    }

    /// <summary>
    /// The maximum is passed for both values, which shows a full bar; Hud.MaxEnemyHealth must
    /// therefore be set before this call.
    /// </summary>
    protected void ShowEnemyBar() => Hud.UpdateEnemyLife(Dungeons, Hud.MaxEnemyHealth, Hud.MaxEnemyHealth, show: true);

    protected virtual void StartFlee() => Screen.Run(IsLandscape ? StartLandscapeZoom(ZoomPoints.FleeZoomPoint, Flee(), alphaFade: true) : Flee());

    protected IEnumerator<Wait> Flee()
    {
        WasOpened = false;
        // Lost health is the sign of a failed flight: a HealthDiff of -40 means caught, 0 or more
        // means away.
        bool isCaught = Dungeons.HealthDiff < 0;
        var gender = Screen.GameModel.Players.Own.Character.Gender;
        if (isCaught) DotSounds.PlayFleeFailedSound(gender);
        else DotSounds.PlayFleeSucceededSound(gender);
        yield return Wait.Seconds(0.2);
        if (LessAnimations) ShowDamage();
        else
        {
            // The fade runs beside the walk, as it is not awaited. A monster that has caught the
            // hero stays visible, because it still has to strike below.
            if (DotTools.HasMonster(Type) && fight.CurrentMonsterID > 0 && !isCaught)
                Screen.Run(fight.FadeOutMonster(Dungeons, Type, isBoss: false, monsterDead: false, fight.CurrentMonsterID, FloorColor));
            yield return Await(Camera.ZoomTo(ZoomPoints.PassageZoomPoint, WalkSeconds, ZoomPoints.FleeZoomPoint, alpha: true, Through, Near));
            if (isCaught)
            {
                yield return Await(fight.MonsterAttack(mirror: Scatter.Between(0, 1) > 0.5f, Type, skipHitSound: true));
                ShowDamage();
                yield return Wait.Seconds(BlowPause);
            }
        }
        // Reached with and without animations, caught or not: this request is what moves the run
        // on after a flight.
        Screen.SendProceed();
    }

    /// <summary>
    /// Without a decided outcome there is nothing to stage, so the screen is released and the error
    /// path taken before any blow is shown. With fewer animations the blows are skipped and just
    /// the ending runs.
    /// </summary>
    private void StartMonsterFight()
    {
        if (!IsFightDecided)
        {
            Screen.Release();
            OnError();
        }
        else if (LessAnimations) Screen.Run(MonsterFightEnd());
        else Approach(fight.CurrentZoomPoint, DoMonsterFight());
    }

    private IEnumerator<Wait> DoMonsterFight()
    {
        MakeRoomForEnemyBar();
        // After a swipe the monster's head would be behind that bar.
        if (!IsLandscape) Camera.Reset(smooth: true);
        Hud.MaxEnemyHealth = (long)(Dungeons.PlayerHealthMax * LifeShare);
        ShowEnemyBar();
        Hud.ShowMonsterName(MonsterID);
        // The last of these hits has used the blessing up.
        bool oneHitKill = DotTools.HasBuff(Dungeons, DungeonBuffType.OneHitWonder) || DotTools.WasBuffUsed(Dungeons, DungeonBuffType.OneHitWonder);
        // A one-hit kill leaves out the first blow and the monster's answer, so the final blow
        // alone empties the bar.
        if (!oneHitKill)
        {
            yield return Strike(DotFightRound.First);
            Hud.UpdateEnemyHealth(Dungeons, DotFightRound.First, isBossFight: false, oneHitKill: false);
            yield return Wait.Seconds(BlowPause);
            Screen.Run(fight.MonsterScale());
            yield return Wait.Seconds(WindUp);
            yield return Await(fight.MonsterAttack(mirror: false, Type, skipHitSound: false));
            ShowDamage();
            yield return ShowLatestBuff(otherwiseSeconds: BlowPause);
        }
        // If the reply has left the hero dead, the monster's blow was the last one and the
        // sequence goes straight to its end.
        if (IsAlive)
        {
            yield return Strike(DotFightRound.Final);
            Hud.UpdateEnemyHealth(Dungeons, DotFightRound.Final, isBossFight: false, oneHitKill);
            yield return Wait.Seconds(BlowPause);
        }
        yield return Wait.Seconds(WindUp);
        yield return Await(MonsterFightEnd());
    }

    private IEnumerator<Wait> MonsterFightEnd()
    {
        IsFighting = WasOpened = false;
        Hud.ResetEnemyHealth(Dungeons);
        Screen.Release();
        // The animated fight has already shown the damage after the monster's blow; without it
        // this is the first chance.
        if (LessAnimations) ShowDamage();
        // Death ends the room before the fade-out and the loot, so the monster stays standing over
        // a dead hero.
        if (IsDead)
        {
            EndRoom(DungeonStatus.Dead);
            yield break;
        }
        Screen.Run(fight.FadeOutMonster(Dungeons, Type, isBoss: false, monsterDead: true, MonsterID, FloorColor));
        if (LessAnimations) yield return ShowLatestBuff();
        Loot();
    }
}

/// <summary>A monster with a room of its own, which the server takes for a special room.</summary>
public sealed class SpecialMonsterRoom(DungeonRoomScreen screen, DungeonRoomFight fight, RoomOverlay specialOverlay01) : MonsterRoom(screen, fight)
{
    public override void SetBackground(DotRoomSprites roomSprites)
    {
        base.SetBackground(roomSprites);
        if (Sprites is { } sprites) specialOverlay01.Show(sprites, 0);
    }

    /// <summary>
    /// The same staged fight as in the base class, but asked for with SpecialUse and without the
    /// analytics event.
    /// </summary>
    public override void OnInteract() => Attack(DungeonInteractionType.SpecialUse);
    public override void OnIgnore() => SendInteraction(DungeonInteractionType.SpecialIgnore, StartFlee);

    /// <summary>
    /// A flight is played here just for a completed room. Other states go to OnError, as the flight
    /// would otherwise end in a proceed request.
    /// </summary>
    protected override void StartFlee()
    {
        if (Dungeons.Status == DungeonStatus.RoomCompleted) Approach(ZoomPoints.FleeZoomPoint, Flee());
        else OnError();
    }
}
