/*
 * Shows two monsters on a page, with a picture of something unknown for one not yet seen.
 * FillPage, run by the base class once per opening, resets both snaps and starts loading their
 * pictures. Frame then watches for them: a picture that is there soon after the page is shown
 * appears at once, a later one fades in. The default sprite serves as the mark of a picture that
 * has not come.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Two monsters, each before the place where it lives.</summary>
public sealed class MonsterPageView : AlbumPage, IFrameStep
{
    private const float InstantShowThreshold = 0.2f, FadeInSpeed = 10;

    private readonly Snap _upper = new(), _lower = new();
    private MonsterAlbum? _monsterAlbum;
    private double _openTime;

    public MonsterPageView()
    {
        PasteLarge(0, _upper.Mount, _upper.Name);
        PasteLarge(1, _lower.Mount, _lower.Name);
    }

    public MonsterPageView SetPage(MonsterAlbum monsterAlbum, int pageNumber)
    {
        (_monsterAlbum, PageNumber) = (monsterAlbum, pageNumber);
        return this;
    }

    public void Frame()
    {
        FadeIn(_upper);
        FadeIn(_lower);
    }

    /// <summary>
    /// The base call fills the page if needed, the time is noted, and Frame runs at once so that a
    /// picture loaded beforehand is visible without waiting for the next frame.
    /// </summary>
    protected override void OnShown()
    {
        base.OnShown();
        _openTime = Clock.RealTime;
        Frame();
    }

    protected override void FillPage()
    {
        // Needs an entry with exactly two monsters; otherwise the page keeps what it had. Page 3
        // asks for unknown pictures 6 and 7, which out of four are numbers 2 and 3.
        if (_monsterAlbum?.Pages.ElementAtOrDefault(PageNumber - 1) is not { Monsters: [var upper, var lower] } page) return;
        (_upper.Unknown.Sprite, _lower.Unknown.Sprite) = (Lurker(PageNumber * 2), Lurker(PageNumber * 2 + 1));
        SetMonster(page.TopVisible, upper, _upper);
        SetMonster(page.BottomVisible, lower, _lower);
    }

    /// <summary>The four places of an open book show different ones.</summary>
    private static Sprite? Lurker(int place) => Sprites?.Unknown is { Length: > 0 } lurkers ? lurkers[place % lurkers.Length] : null;

    private static void SetMonster(bool visible, int id, Snap snap)
    {
        snap.Mount.Shown = snap.Name.Shown = id != MonsterPage.Nobody;
        if (id == MonsterPage.Nobody) return;
        string textID = QuestLocaHelper.MonsterTextID(id);
        (snap.Mount.IsFilled, snap.Picture.Shown, snap.Unknown.Shown) = (visible, visible, !visible);
        snap.Name.Text = visible || DebugPanel.IsEnabled ? Marked(id, LocaProvider.Localize(textID, LocaSettings.FirstPart)) : "";
        (snap.Tip.ToolTipTextID, snap.Tip.Enabled) = (textID, visible && LocaProvider.GetRawLoca(textID).Contains(LocaSettings.Separator));
        (snap.Monster.Sprite, snap.Picture.Alpha, snap.IsLoaded) = (SpriteProvider.DefaultSprite, 0, false);
        // The reset above must come before Load, as FadeIn takes a sprite other than the default
        // for the loaded one.
        if (!visible) return;
        MonsterSprites.Load(snap.Monster, id);
        ShowPlace(snap.Place, id);
    }

    /// <summary>Those who have no place of their own were met somewhere on a quest.</summary>
    private static void ShowPlace(Image image, int id)
    {
        if (!MonsterBackgroundSprites.IsAtHomeAnywhere(id))
        {
            MonsterBackgroundSprites.Load(image.Fill(), id, GameModelManager.CurrentGameModel, 0, FightType.Quest, 0, isReplay: false);
            return;
        }
        // The remainder plus 1 runs from 1 to Places. The scene is 640 by 360 behind an opening of
        // 344 by 344, so the mask cuts off its sides.
        var (show, place) = (image.At(-150, -8, 640, 360)
            .Expect(), ContentIdentifierHelper.GetIdentifier(BackgroundType.Quest, id % QuestScenes.Places + 1));
        ContentManager.LoadContent(place, () => show(ContentManager.GetContent<Sprite>(place)));
    }

    /// <summary>A picture that comes late fades in.</summary>
    private void FadeIn(Snap snap)
    {
        // At speed 10 a fade takes a tenth of a second. An unseen monster keeps the default sprite
        // and goes through neither branch.
        if (snap.IsLoaded) snap.Picture.Alpha = Math.Min(1, snap.Picture.Alpha + FadeInSpeed * Clock.SmoothDelta);
        else if (snap.Monster.Sprite != SpriteProvider.DefaultSprite)
            (snap.IsLoaded, snap.Picture.Alpha) = (true, Clock.RealTime - _openTime <= InstantShowThreshold ? 1 : 0);
    }

    private sealed class Snap
    {
        public Snap()
        {
            Picture.Node.Add(new Mask());
            Mount = new(Picture.Fill(26).With(Place.Fill(), Monster.Fill(6, 12, 6, 0)));
            // Unknown lies outside Picture, so that Picture can be faded and hidden without it.
            Mount.With(Unknown.Fill(22)).Node.Add(Tip);
        }

        public AlbumMount Mount { get; }

        public Group Picture { get; } = new();

        public Image Place { get; } = new();

        public Image Monster { get; } = new() { PreserveAspect = true };

        public Image Unknown { get; } = new();

        public Caption Name { get; } = new() { Wraps = true };

        public ToolTip Tip { get; } = new() { Settings = LocaSettings.SecondPart };

        public bool IsLoaded { get; set; }
    }
}
