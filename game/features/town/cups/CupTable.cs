using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Three cups and a ball, and hands that are quicker than the eye. What the cups hide is settled before they move.</summary>
internal sealed partial class CupTable : Component
{
    public const float Width = 1150, Height = 420;

    private const float BallSize = 96, RoomOfCups = 920;

    // From the middle of the table, upwards.
    private static readonly Vector2[] Homes = [new(-340, -45), new(0, -45), new(340, -45)];
    private static readonly Vector2 BallHome = new(0, -96);

    private readonly Image _ballPicture = new() { PreserveAspect = true };
    private readonly Node _field = new() { Name = "field" };
    private readonly AnimationView _ball;
    private readonly Cup[] _cups = [new(), new(), new()];
    private readonly AnimationController _cupController;
    private Action? _afterShow;

    public CupTable()
    {
        _ball = _ballPicture.Sized(BallSize, BallSize).Node.Add(new AnimationView());
        _ball.Rect.Position = BallHome;
        _cupController = Node.Add(new AnimationController { AnimationViews = [.. _cups.Select(cup => cup.View), _ball] });
        _cupController.AllAnimationsEnded += SkipAnimation;
        var clickArea = new VantorButton { Transition = Transition.None, PlayClickSound = false };
        clickArea.Node.Add(new Image { Color = SKColors.Transparent, TakesHits = true });
        _field.AddChild(_ball);
        for (int i = 0; i < _cups.Length; i++)
        {
            int number = i;
            _field.AddChild(_cups[i].OnClick(() => OnChoice(number)));
        }
        this.With(Artwork.Frame("card", Dye.Fir).Fill(), clickArea.Fill().OnClick(SkipAnimation), _field).Sized(Width, Height);
        Reset();
    }

    public Action<int> OnChoice { get; set; } = _ => { };

    /// <summary>While they cannot be chosen, a click on them goes to the table.</summary>
    public bool CanChoose { set => Array.ForEach(_cups, cup => cup.Interactable = cup.Picture.TakesHits = value); }

    public void Paint(TavernSubScreenSprites pictures)
    {
        _ballPicture.Sprite = pictures.Ball;
        foreach (var cup in _cups) cup.Picture.Sprite = pictures.Cup;
    }

    public void Reset()
    {
        _cupController.ClearAnimations();
        _afterShow = null;
        _ball.Shown = false;
        for (int i = 0; i < _cups.Length; i++) _cups[i].PutAt(Homes[i]);
        CanChoose = false;
    }

    /// <summary>Shows where the ball is, and then makes sure that nobody knows.</summary>
    public void Play(Action afterwards)
    {
        Reset();
        _afterShow = afterwards;
        ShowAll();
        HideAll();
        Shuffle();
        ShowOne(Scatter.OneOf(_cups).View);
        Shuffle();
    }

    /// <summary>The cup that the player has chosen goes up, and the one with the ball.</summary>
    public void Reveal(int chosen, bool hasBall)
    {
        var cup = _cups[chosen].View;
        string verdict = LocaProvider.Localize(hasBall ? "shell_gamer_title_game_won" : "shell_gamer_title_game_lost");
        FloatingTextManager.Create(cup, verdict.Colorize(hasBall ? ColorProvider.FontColors.Green : ColorProvider.FontColors.Red));
        if (hasBall)
        {
            ShowOne(cup);
            return;
        }
        var withBall = Scatter.OneOf(Others(cup));
        cup.AddUpAnimation(playSound: true);
        withBall.AddUpAnimation(playSound: true);
        _ball.AddShowAtAnimation(withBall.CurrentPosition);
    }

    protected override void OnStarted() => OnResized();

    /// <summary>On a smaller table everything is smaller.</summary>
    protected override void OnResized() => _field.Rect.Scale = new(Math.Min(1, Math.Min(Rect.Width / RoomOfCups, Rect.Height / Height)));

    /// <summary>Ends the show, at its end or before.</summary>
    private void SkipAnimation()
    {
        if (_afterShow is not { } afterwards) return;
        Reset();
        CanChoose = true;
        afterwards();
    }
}
