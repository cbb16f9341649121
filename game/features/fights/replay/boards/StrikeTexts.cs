using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Numbers and words that burst out of a blow. They are lent out again when they are gone.</summary>
public sealed class StrikeTexts : Component
{
    private const float AboveHead = 30, Stray = 36;
    // The star of a critical hit would cover the life on the board above, and a long number the card of those who wait.
    private const float HighestCritical = 620, TowardsMiddle = 80;

    private readonly Stack<StrikeText> _free = new();

    public StrikeTexts() => Rect.Stretch();

    /// <param name="isTaken">It is the own side that is hit.</param>
    public void Show(FightFigure over, string text, StrikeKind kind, bool isTaken)
    {
        if (!_free.TryPop(out var shown)) Node.AddChild(shown = new StrikeText(_free.Push));
        float aside = ScreenManager.IsPortrait ? 0 : TowardsMiddle;
        var above = new Vector2(over.IsLeft ? aside : -aside, kind == StrikeKind.Critical ? Math.Min(over.Top, HighestCritical) : over.Top);
        var head = Rect.WorldToLocal(over.Rect.LocalToWorld(above));
        shown.Rect.LocalPosition = head + new Vector2(Scatter.Around(Stray), AboveHead);
        shown.Burst(text, kind, isTaken);
    }

    public void HideAll()
    {
        foreach (var child in Node.Children) child.SetActive(false);
    }
}

/// <summary>One of them. A critical one is large, has a star behind it, and says so.</summary>
public sealed class StrikeText : Component
{
    private const float LifeSeconds = 0.86f;
    private const float Swell = 0.14f, Leaves = 0.62f, Rise = 60;

    private static readonly SKColorF CriticalColor = new(1, 0.86f, 0.42f), HitColor = new(1, 0.97f, 0.88f), RemarkColor = new(0.8f, 0.92f, 1),
        TakenColor = new(1, 0.4f, 0.33f);

    private readonly Action<StrikeText> _giveBack;
    private readonly Group _group = new() { TakesHits = false };
    private readonly Image _star = new(Artwork.Get("fights", "burst"));
    private readonly Caption _text = new("", 90) { MinSize = 0, EndsInDots = false },
        _remark = new("fight_strike_critical", 52) { Color = HitColor };

    public StrikeText(Action<StrikeText> giveBack)
    {
        _giveBack = giveBack;
        Node.Add(_group);
        this.With(_star.Sized(480, 290), _text.Sized(900, 160), _remark.Sized(700, 70)).Sized(0, 0);
        _remark.Rect.Position = new(0, 126);
    }

    public void Burst(string text, StrikeKind kind, bool isTaken)
    {
        bool isCritical = kind == StrikeKind.Critical;
        (_text.Text, _text.Size) = (text, kind switch { StrikeKind.Critical => 100, StrikeKind.Hit => 84, _ => 62 });
        _text.Color = kind == StrikeKind.Remark ? RemarkColor : isTaken ? TakenColor : isCritical ? CriticalColor : HitColor;
        _star.Shown = _remark.Shown = isCritical;
        _star.Rect.Turn = GameLoop.Current.Chance.Next(-12, 12);
        Node.SetActive(true);
        Node.ToFront();
        StopRoutines();
        Run(Fly(Rect.Position, new(0, Rise)));
    }

    // It may also go with the whole screen, and must not be there when that opens again.
    protected override void OnHidden()
    {
        Node.SetActive(false);
        _giveBack(this);
    }

    private IEnumerator<Wait> Fly(Vector2 start, Vector2 way)
    {
        yield return this.Move(LifeSeconds, Ease.Linear, passed =>
        {
            float grown = passed < Swell ? Ease.OutQuad(passed / Swell) * 1.25f : 1 + 0.25f * Math.Max(0, 1 - (passed - Swell) / 0.1f);
            (Rect.Scale, Rect.Position) = (new(grown), start + way * Ease.OutCubic(passed));
            _group.Alpha = passed < Leaves ? 1 : 1 - (passed - Leaves) / (1 - Leaves);
        }).End;
        Node.SetActive(false);
    }
}
