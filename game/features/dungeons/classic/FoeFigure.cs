namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A monster, a pet or the hero's double on its own shadow. It steps forward when it is shown, and breathes.</summary>
internal sealed class FoeFigure : Component, IFrameStep
{
    private const int StepsPerSecond = 10;
    private const float Breath = 0.012f, Entrance = 120;

    private readonly GrayscaleImage _monster = new() { PreserveAspect = true };
    private readonly HeroPicture _hero = new() { PreserveAspect = true };
    private readonly Group _actor = new();
    private int _step;

    public FoeFigure()
    {
        var shadow = new Image(Artwork.Particle("glow")) { Color = new SKColor(10, 6, 16, 200) };
        (shadow.Rect.AnchorMin, shadow.Rect.AnchorMax, shadow.Rect.SizeDelta) = (new(-0.15f, -0.06f), new(1.15f, 0.18f), default);
        _actor.Rect.Pivot = new(0.5f, 0);
        // A hero's picture is wider than high, and goes on a little below the feet.
        (_hero.Rect.AnchorMin, _hero.Rect.AnchorMax, _hero.Rect.SizeDelta) = (new(-0.2f, -0.05f), new(1.2f, 1), default);
        this.With(shadow, _actor.Fill().With(_monster.Fill(), _hero));
    }

    /// <summary>Somebody who has been beaten is only a memory.</summary>
    public bool IsBeaten { set => _monster.IsGrayscale = value; }

    public bool IsMirrored
    {
        set => (_monster.IsMirrored, _hero.Rect.Scale) = (value, new(value ? -1 : 1, 1));
    }

    public void Show(int monster, GameModel model)
    {
        (_monster.Shown, _hero.Shown) = (monster != MonsterPictures.OwnHero, monster == MonsterPictures.OwnHero);
        if (monster == MonsterPictures.OwnHero) _hero.Subject = HeroPicture.FigureOf(model.Players.Own, "ready");
        else MonsterSprites.Load(_monster, monster);
        float from = _monster.IsMirrored ? -Entrance : Entrance;
        this.Move(0.42f, Ease.OutCubic, passed => _actor.Rect.Position = new((1 - passed) * from, 0));
    }

    public void Frame()
    {
        int step = (int)(Clock.GameTime * StepsPerSecond);
        if (step == _step || _monster.IsGrayscale || Pace.IsCovered(this)) return;
        _step = step;
        float breath = Breath * MathF.Sin(step * 2.2f / StepsPerSecond);
        _actor.Rect.Scale = new(1 - breath / 2, 1 + breath);
    }
}
