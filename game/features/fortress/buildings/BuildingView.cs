using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A building or a figure on its ground, in a frame of any shape. A bar lies on it while work goes on there.</summary>
internal sealed class BuildingView : Component
{
    private const float Rim = 12, BelowThing = 0.06f, BarHeight = 56;

    private readonly Image _ground = new(), _thing = new();
    private readonly SmallBar _progress = new(Dye.Brick) { FollowsAtOnce = true };
    private readonly Icon _work = new(Sign.Hammer, 64);
    private readonly Group _bar;

    public BuildingView()
    {
        _progress.Text.Fill(40, 0, 12, 2);
        _bar = new Group().With(Artwork.Frame("shadow").Fill(-20), _progress.Fill(26, 5, 0, 5), _work.At(-12, -4)).Hidden();
        this.With(new Mask().Fill(Rim).With(_ground, _thing), Artwork.Frame("rim").Fill(), _bar);
    }

    public bool ShowsProgress { get => _bar.Shown; set => _bar.Shown = value; }

    /// <summary>Both pictures have been loaded with the screen, but for a building that has grown since.</summary>
    public void Show(ContentIdentifier ground, ContentIdentifier? thing = null)
    {
        _thing.Shown = thing != null;
        Load(_ground, ground);
        if (thing is { } picture) Load(_thing, picture);
    }

    public void ShowWork(Sign work, string words) => (_work.Sign, _progress.Text.Text) = (work, words);
    public void SetProgress(double passed, long duration) => _progress.Value = (float)(passed / Math.Max(1, duration));

    protected override void OnResized() => Arrange();

    private void Load(Image image, ContentIdentifier picture)
    {
        var show = image.Expect();
        ContentManager.LoadContent(picture, () =>
        {
            show(ContentManager.GetContent<Sprite>(picture));
            Arrange();
        });
    }

    /// <summary>The ground covers the frame and the thing fits into it; both stand at its lower edge.</summary>
    private void Arrange()
    {
        var room = Rect.Size - new System.Numerics.Vector2(2 * Rim);
        if (_ground.Sprite is { Size: var land }) Stand(_ground, land * Math.Max(room.X / land.X, room.Y / land.Y), room.Y);
        float foot = room.Y * (1 - BelowThing);
        if (_thing.Sprite is { Size: var thing }) Stand(_thing, thing * Math.Min(room.X / thing.X, foot / thing.Y), foot);
        _bar.At(44, Rect.Height - BarHeight - (ScreenManager.IsPortrait ? -6 : 24), Rect.Width - 80, BarHeight);

        void Stand(Image image, System.Numerics.Vector2 size, float bottom) => image.At((room.X - size.X) / 2, bottom - size.Y, size.X, size.Y);
    }
}
