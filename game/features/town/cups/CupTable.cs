using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Three cups and a ball, and hands that are quicker than the eye. What the cups hide is settled before they move.</summary>
internal sealed class CupTable : Component
{
    public const float Width = 1150, Height = 420;

    private const float CupSize = 230, BallSize = 96, Lifted = 150;
    private const int Swaps = 8;

    private readonly Image _ball = new() { PreserveAspect = true };
    private readonly Cup[] _cups = [new(), new(), new()];
    private readonly VantorButton _table = new() { Transition = Transition.None, PlayClickSound = false };
    private Action? _afterShow;

    public CupTable()
    {
        _table.Node.Add(new Image { Color = SKColors.Transparent, TakesHits = true });
        this.With(Artwork.Frame("card", Dye.Fir).Fill(), _table.Fill().OnClick(Skip), _ball.Sized(BallSize, BallSize));
        for (int i = 0; i < _cups.Length; i++)
        {
            int number = i;
            this.With(_cups[i].Sized(CupSize, CupSize).OnClick(() => OnChoice(number)));
        }
        this.Sized(Width, Height);
        Reset();
    }

    public Action<int> OnChoice { get; set; } = _ => { };
    public bool CanChoose { set => Array.ForEach(_cups, cup => cup.Interactable = value); }

    private static Random Chance => GameLoop.Current.Chance;

    public void Paint(TavernSubScreenSprites pictures)
    {
        _ball.Sprite = pictures.Ball;
        foreach (var cup in _cups) cup.Picture.Sprite = pictures.Cup;
    }

    public void Reset()
    {
        StopRoutines();
        _afterShow = null;
        _ball.Shown = false;
        for (int i = 0; i < _cups.Length; i++) Put(_cups[i], Home(i), 0);
        CanChoose = false;
    }

    /// <summary>Shows where the ball is, and then makes sure that nobody knows.</summary>
    public void Play(Action afterwards)
    {
        Reset();
        _afterShow = afterwards;
        Run(Show());
    }

    /// <summary>The cup that the player has chosen goes up, and the one with the ball.</summary>
    public void Reveal(int chosen, bool hasBall)
    {
        int ball = hasBall ? chosen : (chosen + 1 + Chance.Next(2)) % _cups.Length;
        PutBall(_cups[ball]);
        Lift(up: true, _cups[chosen], _cups[ball]);
    }

    private IEnumerator<Wait> Show()
    {
        PutBall(_cups[1]);
        foreach (bool up in new[] { true, false })
        {
            yield return Lift(up, _cups).End;
            yield return Wait.Seconds(up ? 0.5f : 0.1f);
        }
        _ball.Shown = false;
        for (int i = 0; i < Swaps; i++)
        {
            int one = Chance.Next(3), other = (one + 1 + Chance.Next(2)) % 3;
            SoundPlayer.LoadAndPlay(SoundPaths.CupMove, SoundType.Effect);
            yield return Swap(_cups[one], _cups[other], 0.34f - i * 0.025f).End;
        }
        Skip();
    }

    private void Skip()
    {
        if (_afterShow is not { } afterwards) return;
        Reset();
        CanChoose = true;
        afterwards();
    }

    private Sequence Lift(bool up, params Cup[] cups)
    {
        SoundPlayer.LoadAndPlay(up ? SoundPaths.CupUp : SoundPaths.CupDown, SoundType.Effect);
        return this.Move(0.22f, Ease.Linear, passed => Array.ForEach(cups, cup => Put(cup, cup.Place, (up ? passed : 1 - passed) * Lifted)));
    }

    /// <summary>One goes round before the other.</summary>
    private Sequence Swap(Cup one, Cup other, float seconds)
    {
        float from = one.Place, to = other.Place;
        one.Node.ToFront();
        return this.Move(seconds, Ease.Linear, passed =>
        {
            float eased = Ease.Smooth(passed), arc = Ease.Arc(passed);
            Put(one, float.Lerp(from, to, eased), -26 * arc, 1 + 0.1f * arc);
            Put(other, float.Lerp(to, from, eased), 22 * arc, 1 - 0.1f * arc);
        });
    }

    private static float Home(int cup) => Width / 2 + (cup - 1) * 340;

    private static void Put(Cup cup, float x, float height, float scale = 1)
    {
        cup.Place = x;
        cup.At(x - CupSize / 2, Height - 50 - CupSize - height, CupSize, CupSize);
        cup.Rect.Scale = new Vector2(scale);
    }

    private void PutBall(Cup under)
    {
        _ball.Shown = true;
        _ball.At(under.Place - BallSize / 2, Height - 66 - BallSize, BallSize, BallSize);
    }

    private sealed class Cup : VantorButton
    {
        public Cup()
        {
            Transition = Transition.None;
            Picture.TakesHits = true;
            this.With(Picture.Fill());
        }

        public Image Picture { get; } = new() { PreserveAspect = true, HitAlpha = 0.3f };
        /// <summary>Its middle, from the left edge of the table.</summary>
        public float Place { get; set; }
    }
}
