/*
 * Holds the state of one floor's card and the animations that change it. The Set methods put a
 * state in place at once, in the order used by the map's SetCards: assets first, and the room
 * range before the current room. The Animate methods and PresentStone return routines that the map
 * runs or awaits one after another. They change the same parts as the Set methods, so a later
 * SetCurrentRoom overrides what they leave behind.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A floor on the map: its boss, how far the hero has come in it, and what it holds or has given.</summary>
public sealed partial class DotOverviewCard : ADungeonsOverviewCard, IFrameStep
{
    /// <summary>The share of the bar that lies before the boss.</summary>
    public const float K = 0.8375f;

    private const float PopSeconds = 0.25f, Volume = 0.8f;

    private readonly Action<int> _cardClickedAction;
    /// <summary>
    /// Null until SetAssets is called; until then the sprites taken from it are null too.
    /// </summary>
    private DotOverviewAssets? _assets;
    /// <summary>
    /// Kept from SetRoomRange for the bar in SetCurrentRoom.
    /// </summary>
    private int _startRoom, _endRoom;

    public DotOverviewCard(Action<int> cardClickedAction, Action gemClickedAction)
    {
        (_cardClickedAction, _info) = (cardClickedAction, new AreaInfo(gemClickedAction));
        // Must follow the assignment of _info, which the layout hangs in the foot.
        BuildLayout();
    }

    /// <summary>A far card gets darker. Through a paler one the chains would be seen.</summary>
    public override float Alpha { get => 1 - _shade.Color.Alpha / Darkest; set => _shade.Color = Veil.Color(Darkest * (1 - value)); }

    /// <summary>It wears the ribbon.</summary>
    public bool IsLookedAt { set => (_ribbon.Shown, _areaName.Shown) = (value, !value); }

    /// <summary>
    /// The way to the boss fills the bar only up to K, and just a finished floor fills it all. For
    /// rooms 11 to 21, room 16 gives 5 / 10 * 0.8375, about 0.42, and room 21 gives K. The bounds
    /// are floats so that the division keeps its fraction; a floor of a single room is caught by
    /// the comparison with endRoom before it comes to the division.
    /// </summary>
    public static float CalculateFill(int curRoom, bool areaStarted, bool areaFinished, float startRoom, float endRoom) =>
        areaFinished ? 1 : !areaStarted ? 0 : curRoom >= endRoom ? K : Math.Clamp((curRoom - startRoom) / (endRoom - startRoom), 0, 1) * K;

    public override void OnCardClicked() => _cardClickedAction(CardIndex);

    public void SetAssets(DotOverviewAssets assets, bool isUltimate)
    {
        (_assets, _door.Sprite, _info.GemOfFate.Socket) = (assets, assets.ClosedDoor, assets.GemOfFateSocket);
        GlowBack.Color = isUltimate ? GlowColorUltimate : GlowColor;
    }

    public void SetAreaName(string name) => _ribbon.Text.TextID = _areaName.TextID = name;

    public void SetRoomRange(int startRoom, int endRoom)
    {
        (_startRoom, _endRoom) = (startRoom, endRoom);
        _roomRange.SetValues($"{startRoom}", $"{endRoom}");
    }

    public void SetBoss(int id, Sprite? niche)
    {
        (_boss.Shown, _bossBack.Sprite) = (id != 0, niche);
        // Without a boss the niche stays in view, and nothing is loaded.
        if (id == 0) return;
        DotData.Current?.Info.GetBossOverviewAnchor(_boss.Rect, id);
        MonsterSprites.Load(_boss, id);
    }

    public void SetInfoIcons(DungeonFloorExtraData[] extras)
    {
        var merchants = Array.FindAll(extras, extra => extra.StepType == DungeonStep.Special_Merchant);
        _info.Merchants.Shown = merchants.Length > 0;
        _info.Merchants.Show(_assets?.ShopIcon, LocaProvider.Localize(DotLocaConstants.DOT_SHOP_NAME_LOCA));
        // The amount counts the merchants already visited: one of two reads 1/2.
        _info.Merchants.SetAmount(merchants.Count(merchant => merchant.HasBeenVisited), merchants.Length);
        // The curse depends on the place in the row. The cards 1 to 3 have one, the first card and
        // those after the fourth have none, and null hides the item.
        var curse = CardIndex switch { 1 => _assets?.SecondFloorDebuff, 2 => _assets?.ThirdFloorDebuff, 3 => _assets?.FourthFloorDebuff, _ => null };
        _info.Debuff.Shown = curse != null;
        _info.Debuff.Show(curse, DotLocaHelper.GetFloorDebuffInfo(CardIndex));
    }

    public void SetGemsOfFate(DungeonGemOfFate type)
    {
        _info.GemOfFate.Show(type);
        _info.GemOfFate.Shown = type != DungeonGemOfFate.None;
    }

    public void SetCurrentRoom(int current, bool areaStarted, bool areaFinished)
    {
        // The active floor is the one begun but not finished. It alone is in full colour and
        // glows, and through the glow Frame knows that its boss breathes.
        bool isActive = areaStarted && !areaFinished;
        _bar.Value = CalculateFill(current, areaStarted, areaFinished, _startRoom, _endRoom);
        _barSkull.Sprite = areaFinished ? _assets?.VictorySkull : _assets?.Skull;
        _boss.Color = isActive ? SKColors.White : Greyed;
        _bossBack.Color = isActive ? SKColors.White : Dimmed;
        GlowBack.Shown = _glowFront.Shown = isActive;
        // An animation that was stopped halfway may have left another scale behind.
        _checkMark.Rect.Scale = _barSkull.Rect.Scale = Vector2.One;
        ShowFinished(areaFinished);
        SetDoor(areaStarted);
    }

    /// <summary>
    /// The closing action sets the exact end value, so the bar does not depend on the last phase
    /// reached.
    /// </summary>
    public IEnumerator<Wait> AnimateBar(float duration, float start, float end) =>
        DotAnimations.Stepped(duration, phase => _bar.Value = float.Lerp(start, end, phase), () => _bar.Value = end);

    public IEnumerator<Wait> AnimateSkull(float duration)
    {
        yield return Wait.Seconds(duration);
        // The sprite changes before the skull swells, so the pop already shows the victory skull.
        _barSkull.Sprite = _assets?.VictorySkull;
        SoundPlayer.LoadAndPlay(DotSounds.MapImpact, SoundType.Effect, Volume);
        yield return this.Await(DotAnimations.Scale(_barSkull.Rect, new(1), new(1.5f), new(1), PopSeconds));
    }

    public IEnumerator<Wait> AnimateMark(float duration)
    {
        // There is no yield in this method, so the tick and the tray appear as soon as it is
        // called, not when the routine first runs. The same holds for the gem in PresentStone.
        ShowFinished(true);
        return DotAnimations.Scale(_checkMark.Rect, new(0), new(1.2f), new(1), duration);
    }

    public IEnumerator<Wait> PresentStone(DungeonGemOfFate type, float duration)
    {
        SetGemsOfFate(type);
        return _info.GemOfFate.Present(type, largest: 1.5f, duration);
    }

    public void AnimateCard()
    {
        // Also puts the door back to its place, from which AnimateDoor lifts it.
        SetDoor(isOpen: false);
        SoundPlayer.LoadAndPlay(DotSounds.MapUnlockNewArea, SoundType.Effect, Volume);
    }

    /// <summary>The bars rattle up into the vault.</summary>
    public IEnumerator<Wait> AnimateDoor(float duration) => DotAnimations.Stepped(duration,
        phase => _door.Rect.Position = new(4 * MathF.Sin(phase * 50), PictureSize * Ease.InQuad(phase)), () => SetDoor(isOpen: true));

    public IEnumerator<Wait> AnimateIcons()
    {
        foreach (var item in (AreaItem[])[_info.Merchants, _info.Debuff])
        {
            if (!item.Shown) continue;
            // Each pop is started but not awaited, so the next item begins after 0.125 seconds,
            // when this one is half done. The routine therefore ends before the last pop does.
            Run(DotAnimations.Scale(item.Icon.Rect, new(1), new(1.5f), new(1), PopSeconds));
            yield return Wait.Seconds(PopSeconds / 2);
        }
    }

    /// <summary>
    /// The position is reset as well, because AnimateDoor leaves the door a full picture height
    /// further up.
    /// </summary>
    private void SetDoor(bool isOpen) => (_door.Shown, _door.Rect.Position) = (!isOpen, default);

    /// <summary>
    /// One flag drives the tick and the tray, so they cannot disagree.
    /// </summary>
    private void ShowFinished(bool isFinished) => _info.IsCompleted = _checkMark.Shown = isFinished;
}
