using System.Numerics;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Three cups and a ball, and hands that are quicker than the eye. What the cups hide is settled before they move.</summary>
internal sealed partial class CupTable : Component
{
    public const float Width = 1150, Height = 520;

    private const float BallSize = 96;

    // From the middle of the table, upwards.
    private static readonly Vector2[] Homes = [new(-320, -30), new(0, -30), new(320, -30)];
    private static readonly Vector2 BallHome = new(0, -92);

    private readonly Image _cloth = new(), _ballPicture = new() { PreserveAspect = true };
    private readonly Node _field = new() { Name = "field" };
    private readonly ShellGameClickArea _clickArea = new();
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
        _clickArea.ClickAction = SkipAnimation;
        _field.AddChild(_ball);
        for (int i = 0; i < _cups.Length; i++)
        {
            int number = i;
            _field.AddChild(_cups[i].OnClick(() => OnChoice(number)));
        }
        this.With(_cloth.Fill(), _field, _clickArea.Fill()).Sized(Width, Height);
        Reset();
    }

    public Action<int> OnChoice { get; set; } = _ => { };

    public bool CupsInteractable { set => Array.ForEach(_cups, cup => cup.Interactable = value); }

    public void Paint(TavernSubScreenSprites things, GamblingSprites tables)
    {
        (_cloth.Sprite, _ballPicture.Sprite) = (tables.CupTable, things.Ball);
        foreach (var cup in _cups) (cup.Picture.Sprite, cup.Shadow.Sprite) = (things.Cup, tables.Shadow);
    }

    public void Reset()
    {
        _cupController.ClearAnimations();
        _afterShow = null;
        _clickArea.SetClickable(false);
        _ball.Shown = false;
        for (int i = 0; i < _cups.Length; i++) _cups[i].PutAt(Homes[i]);
        CupsInteractable = false;
    }

    /// <summary>Shows where the ball is, and then makes sure that nobody knows.</summary>
    public void SetGambleAnimation(Action afterwards)
    {
        Reset();
        _afterShow = afterwards;
        _clickArea.SetClickable(true);
        ShowAll();
        HideAll();
        Shuffle();
        Show();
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

    /// <summary>Ends the show, at its end or before.</summary>
    private void SkipAnimation()
    {
        if (_afterShow is not { } afterwards) return;
        Reset();
        CupsInteractable = true;
        afterwards();
    }
}

/// <summary>Lies over the table during the show, so that a click anywhere ends it.</summary>
internal sealed class ShellGameClickArea : VantorButton
{
    public ShellGameClickArea() => Transition = Transition.None;

    public Action? ClickAction { get; set; }
    public override bool IsHeard => ClickAction != null;

    public void SetClickable(bool isClickable) => TakesHits = isClickable;

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        if (pointer.Button == PointerButton.Left) ClickAction?.Invoke();
    }
}
