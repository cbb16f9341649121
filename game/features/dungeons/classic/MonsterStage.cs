/*
 * Shows one opponent in a framed picture of its dungeon. The constructor stacks the painting and
 * an actor node, which carries both a monster image and a hero portrait, in a masked view. Show
 * makes one of the two visible and slides the actor in from the right. Frame changes only the
 * actor's scale and Show only its position, so both can run at once.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A monster at home: it stands in its dungeon, breathes, and steps forward when somebody comes.</summary>
internal sealed class MonsterStage : Component, IFrameStep
{
    private const int OwnHero = -1, StepsPerSecond = 15;
    private const float Width = 840, Height = 450, Rim = 22, Breath = 0.012f, Entrance = 420;

    private readonly Image _place = new();
    private readonly GrayscaleImage _monster = new() { PreserveAspect = true };
    private readonly PortraitComponent _hero = new(PortraitFrame.None);
    private readonly Node _actor = new() { Name = "actor" };
    private int _step;

    public MonsterStage()
    {
        var view = new Image { Color = SKColors.Transparent };
        view.Node.Add(new Mask());
        (_actor.Rect.AnchorMin, _actor.Rect.AnchorMax, _actor.Rect.SizeDelta) = (new(0.5f, 0), new(0.5f, 0), default);
        // The pivot at the feet lets the breathing stretch a figure upwards while it keeps its
        // footing.
        _monster.Rect.Pivot = _hero.Rect.Pivot = new(0.5f, 0);
        _monster.Rect.SizeDelta = _hero.Rect.SizeDelta = new(430);
        _actor.AddChild(_monster);
        _actor.AddChild(_hero);
        // The place is wider than its window, and the window shows its middle.
        view.With(_place.At(0, -30, Width - 2 * Rim, (Width - 2 * Rim) * 9 / 16));
        view.Node.AddChild(_actor);
        this.With(view.Fill(Rim), Artwork.Frame("picture").Fill(-18)).Sized(Width, Height);
    }

    /// <summary>Somebody who has been beaten is only a memory.</summary>
    public bool IsBeaten { set => _monster.IsGrayscale = value && !_hero.Shown; }

    /// <summary>
    /// Set IsBeaten after this call, because it reads whether the hero is shown and leaves him in
    /// colour.
    /// </summary>
    public void Show(int monster, ContentIdentifier place, GameModel model)
    {
        bool isHero = monster == OwnHero;
        _monster.Shown = !isHero;
        _hero.Shown = isHero;
        if (isHero) _hero.SetPlayer(model.Players.Own, ScreenType.Dungeon);
        else MonsterSprites.Load(_monster, monster);
        _place.Sprite = ContentManager.GetContent<Sprite>(place);
        // The actor starts 420 to the right, is at 210 when passed is 0.5, and ends in the middle.
        this.Move(0.42f, Ease.OutCubic, passed => _actor.Rect.Position = new((1 - passed) * Entrance, 6));
    }

    public void Frame()
    {
        int step = (int)(Clock.GameTime * StepsPerSecond);
        // The pose changes only when the clock enters a new fifteenth of a second.
        if (step == _step) return;
        _step = step;
        // One breath takes 2π / 2.2, about 2.9 seconds. At its peak the height is 1.012 and the
        // width 0.994.
        float breath = Breath * MathF.Sin(step * 2.2f / StepsPerSecond);
        _actor.Rect.Scale = new(1 - breath / 2, 1 + breath);
    }
}
