using VantorGames.Core.Helper;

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

    protected override void OnShown()
    {
        base.OnShown();
        _openTime = Clock.RealTime;
        Frame();
    }

    protected override void FillPage()
    {
        if (_monsterAlbum?.Pages.ElementAtOrDefault(PageNumber - 1) is not { Monsters: [var upper, var lower] } page) return;
        SetMonster(page.TopVisible, upper, _upper);
        SetMonster(page.BottomVisible, lower, _lower);
    }

    private static void SetMonster(bool visible, int id, Snap snap)
    {
        string textID = visible ? QuestLocaHelper.MonsterTextID(id) : "";
        (snap.Mount.Shown, snap.Mount.IsFilled, snap.Place.Shown, snap.Name.TextID) = (id >= 0, visible, visible, textID);
        snap.Tip.ToolTipTextID = textID;
        snap.Tip.Enabled = visible && LocaProvider.GetRawLoca(textID).Contains(LocaSettings.Separator);
        (snap.Monster.Sprite, snap.Picture.Alpha, snap.IsLoaded) = (SpriteProvider.DefaultSprite, 0, false);
        snap.Monster.SetAlpha(visible ? 1 : 0.3f);
        if (id < 0) return;
        MonsterSprites.Load(snap.Monster, visible ? id : MonsterSprites.DefaultMonsterID);
        if (visible) MonsterBackgroundSprites.Load(snap.Place, id, GameModelManager.CurrentGameModel, 0, FightType.Quest, 0, isReplay: false);
    }

    /// <summary>A picture that comes late fades in.</summary>
    private void FadeIn(Snap snap)
    {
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
            Mount.Node.Add(Tip);
        }

        public AlbumMount Mount { get; }

        public Group Picture { get; } = new();

        public Image Place { get; } = new();

        public Image Monster { get; } = new() { PreserveAspect = true };

        public Caption Name { get; } = new() { Wraps = true, OnlyFirstPart = true };

        public ToolTip Tip { get; } = new() { Settings = LocaSettings.SecondPart };

        public bool IsLoaded { get; set; }
    }
}
