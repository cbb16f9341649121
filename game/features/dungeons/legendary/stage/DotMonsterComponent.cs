/*
 * Shows one monster with its shadow, and lays both out from the mapping in DotData.
 * SetCurrentMonster clears what the last monster left and places the new one, but sets no sprite.
 * From then on Idling moves the body that holds the picture, while Programme, once enabled from
 * outside, swaps the picture's sprite by the clock.
 */
using System.Numerics;
using VantorGames.Core.AssetBundles;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Puts a monster into the room, where it breathes or hovers. Its picture is loaded by whoever stages the fight.</summary>
public sealed class DotMonsterComponent : Component
{
    private const int StepsPerSecond = 20;
    private static readonly SKColorF ShadowColor = new(0, 0, 0, 0.8f);

    // Fights shake and enlarge the picture itself, so the idle motion moves what holds it.
    private readonly Node _body = new();
    private readonly Idling _imageMove = new();

    public DotMonsterComponent()
    {
        // Breathing scales the body round this point, which therefore stays where it is.
        _body.Rect.Pivot = new(0.5f, 0.24f);
        _body.Rect.Stretch();
        _body.AddChild(MonsterImage);
        Pace.Add(_body, StepsPerSecond, _imageMove);
        TvEnemyAnimator = MonsterImage.Node.Add(new Programme(MonsterImage) { Enabled = false });
        // The shadow comes first, so that it lies behind the body.
        this.Fill().With(ShadowImage, _body);
    }

    public Image MonsterImage { get; } = new() { Shown = false };
    public Image ShadowImage { get; } = new(Artwork.Particle("glow")) { Shown = false };
    /// <summary>While it is enabled it puts its own pictures on the monster.</summary>
    public Component TvEnemyAnimator { get; }
    public int CurrentMonsterID { get; private set; } = -1;
    public DungeonEnemyType CurrentEnemyType { get; private set; }

    public void SetDefaultSprite() => (MonsterImage.Sprite, MonsterImage.Color) = (SpriteProvider.DefaultSprite, SKColors.White);

    /// <summary>
    /// The monster's id and type stay, so GetCurrentZoomPoint still answers for it.
    /// </summary>
    public void DeactivateImage() => MonsterImage.Shown = ShadowImage.Shown = TvEnemyAnimator.Enabled = _imageMove.IsFlying = false;

    /// <summary>
    /// The shadow stays hidden after DeactivateImage until SetCurrentMonster runs again.
    /// </summary>
    public void ActivateImage() => MonsterImage.Shown = true;

    public void SetCurrentMonster(int id)
    {
        DeactivateImage();
        var mapping = DotData.Current?.MonsterMapping ?? new([]);
        (CurrentMonsterID, CurrentEnemyType) = (id, mapping.GetType(id));
        // The anchors come from the mapping; a turn or scale that a fight left on the picture is
        // undone next.
        MonsterImage.Rect.Span(mapping.GetAnchorPosition(id));
        (MonsterImage.Rect.Turn, MonsterImage.Rect.Scale) = (0, Vector2.One);
        // A shadow with X and Y both 0 counts as none and is hidden.
        var shadow = mapping.GetShadowPosition(id);
        (ShadowImage.Shown, ShadowImage.Color) = (shadow is not { X: 0, Y: 0 }, ShadowColor);
        ShadowImage.Rect.Span(shadow);
        _imageMove.IsFlying = mapping.IsFlying(id);
        ActivateImage();
    }

    public Vector2 GetCurrentZoomPoint() =>
        CurrentMonsterID >= 0 && DotData.Current is { } data ? data.MonsterMapping.GetZoomPoint(CurrentMonsterID) : Vector2.Zero;

    private sealed class Idling : Component, IFrameStep
    {
        public bool IsFlying { get; set; }

        public void Frame()
        {
            // A flying monster keeps its scale of 1 and hovers instead. For the others, a breath
            // of 1 makes the body 0.992 wide and 1.016 high.
            float breath = IsFlying ? 0 : Wave.Sine(2.4f);
            Rect.Scale = new(1 - 0.008f * breath, 1 + 0.016f * breath);
            Rect.Position = IsFlying ? new(18 * Wave.Sine(1.1f), 24 * Wave.Sine(2.3f)) : Vector2.Zero;
        }
    }

    /// <summary>The box with the window goes through its channels.</summary>
    private sealed class Programme(Image screen) : Component, IFrameStep
    {
        private const double SecondsForOne = 0.45;

        private Sprite[] _frames = [];

        public void Frame()
        {
            // The remainder is taken before the cast: with 3 frames, second 2 gives 4.44 % 3 =
            // 1.44, so frame 1. Until the set has loaded, the sprite is left alone.
            if (_frames.Length > 0) screen.Sprite = _frames[(int)(Clock.GameTime / SecondsForOne % _frames.Length)];
        }

        protected override void OnShown() => AssetBundleManager.LoadAsset<SpriteArray>("dot/tv", "tv", set => _frames = set?.Sprites ?? []);
    }
}
