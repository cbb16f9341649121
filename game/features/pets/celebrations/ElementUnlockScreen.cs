/*
 * Presents a newly found key, egg or shard and then hands it to the screen below. OnOpenScreen
 * resets what the last showing left behind, describes the find and acknowledges the unlock. The
 * first OnCloseClicked starts SendOff, or Hatch for an egg, and these end by calling
 * OnCloseClicked again, which then really closes. Deliver passes the place of the picture to the
 * caller, whether the animation or an early close gets there first.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// A key, an egg or a shard, over the screen where it belongs. The first click sends it there; out of an egg comes its pet before.
/// </summary>
public sealed class ElementUnlockScreen : ASpecialScreen<ElementUnlockScreenProperties>
{
    private const float StepSeconds = 0.4f;
    private const int Side = 420;

    private readonly Image _item = new() { PreserveAspect = true }, _pet = new() { PreserveAspect = true };
    private readonly Caption _title = new("", NameSize);
    private readonly Paragraph _text = new("", TextSize);
    private readonly Group _whole = new();
    /// <summary>
    /// True from the first click on: the egg stops its idle wobble, and the next OnCloseClicked
    /// closes.
    /// </summary>
    private bool _isClicked;
    private Action<Engine.Layout.LayoutRect>? _onClicked;

    public override ScreenType Type => ScreenType.ElementUnlock;
    protected override IReadOnlyList<ContentIdentifier> PreloadList => IsPet ? [ContentManager.IdentifierHelper(typeof(PetUnlockSprites))] : [];

    /// <summary>
    /// The stars wait for the click, when SendOff or Hatch throws them.
    /// </summary>
    protected override bool OpensWithStars => false;

    private bool IsPet => Properties.UnlockedFeature == UnlockType.Pet;
    /// <summary>
    /// UnlockIndex counts from 1, so index 1 is the first monster itself.
    /// </summary>
    private int Monster => Pet.FirstMonster + Properties.UnlockIndex - 1;
    private bool IsShadow => Properties.UnlockedFeature == UnlockType.ShadowDungeon;

    protected override Node BuildLayout()
    {
        var celebration = Celebrate("element_unlock_title", Flow.InMiddle(Side, Side, _item, _pet.Hidden()), _title, _text);
        celebration.Node.Add(_whole);
        return celebration;
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        (_isClicked, _onClicked) = (false, Properties.OnElementClicked);
        // The last showing may have ended faded out, with its picture hidden, turned or tinted.
        _whole.Alpha = 1;
        // The pane beside the map tells of the new key too.
        StepAside(Properties.UnlockedFeature is UnlockType.Dungeon or UnlockType.ShadowDungeon);
        _item.Shown = true;
        _pet.Shown = false;
        (_item.Rect.Turn, _item.Rect.Scale, _item.Tint) = (0, new(1), SKColors.White);
        if (ItemHelper.UnlockToItem(Properties.Unlock) is { } item) _item.Sprite = ItemSprites.Large(item.Identifier, Side);
        Describe();
        Acknowledge();
    }

    public override void Frame()
    {
        base.Frame();
        // An egg cannot wait.
        if (IsPet && !_isClicked) _item.Rect.Turn = Wobble(15 * Clock.GameTime, Clock.GameTime, 15, 4.5f);
    }

    /// <summary>The first time it only begins to end; whoever is in a hurry clicks again.</summary>
    public override void OnCloseClicked()
    {
        if (_isClicked)
        {
            Close();
            return;
        }
        // Set before the animation runs, because its final OnCloseClicked relies on it to close.
        _isClicked = true;
        Run(IsPet ? Hatch() : SendOff());
    }

    public override void OnCloseScreen()
    {
        // Makes up for an animation cut short by a second click. Closed without any click, the
        // screen delivers nothing.
        if (_isClicked) Deliver(IsPet ? _pet : _item);
        Properties.OnAfterElementUnlockScreen?.Invoke();
    }

    private void Describe()
    {
        _title.TextID = "";
        switch (Properties.UnlockedFeature)
        {
            case UnlockType.Dungeon or UnlockType.ShadowDungeon:
                string name = LocaProvider.Localize(DungeonLocaHelper.DungeonNameTextID(Properties.UnlockIndex), LocaSettings.FirstPart);
                _title.TextID = "element_unlock_key";
                Say(IsShadow ? Choose("element_unlock_shadow_key_text_", 3) : Choose("element_unlock_key_text_", 4), name);
                break;
            case UnlockType.Pet:
                _title.TextID = "element_unlock_egg";
                Say(Choose("element_unlock_egg_text_", 5));
                break;
            default:
                _title.TextID = "element_unlock_shard";
                Say(Choose("element_unlock_shard_text_", 13));
                break;
        }

        void Say(string textID, params string[] values)
        {
            _text.Values = [values];
            _text.TextID = textID;
        }
    }

    /// <summary>Each find has its own words, and keeps them. So have the first eggs of all elements, which are found in a row.</summary>
    private string Choose(string baseTextID, int count)
    {
        // The quotient moves the choice on by one with each element. If OfElement were 20, the
        // indices 1, 21 and 41 would give 1, 22 and 43, so with 5 texts numbers 2, 3 and 4;
        // without it all three would get text 2.
        int index = Properties.UnlockIndex + (Properties.UnlockIndex - 1) / Pets.OfElement;
        return $"{baseTextID}{index % count + 1}";
    }

    /// <summary>The server hears of it, unless a celebration has told it already.</summary>
    private void Acknowledge()
    {
        var (own, unlock, done) = (GameModel.Players.Own, Properties.Unlock, Properties.OnElementUnlocked);
        // Still listed means still to be sent, and then SendUnlock receives the callback.
        // Otherwise only the local reminder is removed, and the callback runs at once.
        if (own.FeatureUnlocks.Contains(unlock))
        {
            FeatureUnlockScreen.SendUnlock(GameModel, unlock, done);
            return;
        }
        own.IncompleteSessionUnlocks.Remove(unlock);
        EventBus.Instance?.OnFeatureUnlocksChanged();
        done?.Invoke();
    }

    private IEnumerator<Wait> SendOff()
    {
        // The caller gets the place of the item before it disappears.
        Deliver(_item);
        _item.Shown = false;
        ThrowStars();
        yield return FadeOut().End;
        OnCloseClicked();
    }

    private IEnumerator<Wait> Hatch()
    {
        // It is painted while the egg still wobbles.
        MonsterSprites.Load(_pet, Monster);
        // The egg shakes and swells to 1.3 times its size, then snaps back as its picture changes.
        yield return this.Move(StepSeconds, Ease.Linear, passed =>
        {
            _item.Rect.Turn = Wobble(20 * passed * StepSeconds, passed * StepSeconds, 20, 6);
            _item.Rect.Scale = new(1 + 0.3f * passed);
        }).End;
        (_item.Rect.Turn, _item.Rect.Scale) = (0, new(1));
        // Without an item it counts as egg 1. The pictures repeat after ten, so eggs 1 and 11 both
        // use index 0.
        int egg = (int)(ItemHelper.UnlockToItem(Properties.Unlock)?.Index ?? 1);
        _item.Sprite = ContentManager.GetContent<PetUnlockSprites>()?.GetUnlockSprite((egg - 1) % 10);
        SoundPlayer.LoadAndPlay(SoundPaths.OpenEgg, SoundType.Effect);
        ThrowStars();
        yield return Wait.Seconds(0.1f);
        _title.Text = PetsLocaHelper.GetName(Monster);
        _text.TextID = Choose("element_unlock_pet_text_", 5);
        _pet.Shown = true;
        var hatching = new Sequence()
            .Change(0, StepSeconds / 2, Ease.Linear, passed => _item.Tint = new(1, 1, 1, 1 - passed))
            .Change(0, StepSeconds, Ease.OutCubic, passed => _pet.Rect.Scale = new(0.25f + 0.75f * passed))
            .Wait(2 * StepSeconds);
        hatching.Play(this);
        yield return hatching.End;
        // The pet, not the egg, is what flies on from here.
        Deliver(_pet);
        _pet.Shown = false;
        _item.Shown = false;
        yield return FadeOut().End;
        OnCloseClicked();
    }

    private Sequence FadeOut() => this.Move(StepSeconds, Ease.Linear, passed => _whole.Alpha = 1 - passed);

    /// <summary>At most once, however the screen closes.</summary>
    private void Deliver(Image from)
    {
        // Cleared before the call, so that neither OnCloseScreen nor a call from within the
        // callback delivers again.
        var deliver = _onClicked;
        _onClicked = null;
        deliver?.Invoke(from.Rect);
    }

    /// <summary>
    /// The swing in degrees follows the cosine of the time but doesn't fall below least. Both
    /// callers pass a least of 0.3 times most (4.5 of 15, 6 of 20), so there is no jump at the
    /// threshold: a cosine of 0.5 gives 7.5 of 15, and 0.3 gives 4.5.
    /// </summary>
    private static float Wobble(double angle, double time, float most, float least) =>
        (float)Math.Sin(angle) * (Math.Cos(time) < 0.3 ? least : (float)Math.Min(Math.Cos(time), 1) * most);
}
