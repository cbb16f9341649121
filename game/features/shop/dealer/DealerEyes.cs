namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The eyes of the dealer, who looks at everything in turn.</summary>
internal sealed class DealerEyes : Image, IFrameStep
{
    private const double ShortestLook = 0.9, LongestLook = 3;

    private Sprite[] _looks = [];
    private int _look;
    private double _nextChange;

    /// <param name="looks">Without any, his eyes are those of the painting.</param>
    public void Show(Sprite[] looks)
    {
        _looks = looks;
        Shown = looks.Length > 0;
        if (looks.Length > 0) ChangeDealerEyes();
    }

    public void Frame()
    {
        if (_looks.Length > 0 && Clock.GameTime >= _nextChange) ChangeDealerEyes();
    }

    private void ChangeDealerEyes()
    {
        var chance = GameLoop.Current.Chance;
        _look = (_look + chance.Next(1, Math.Max(1, _looks.Length - 1))) % _looks.Length;
        Sprite = _looks[_look];
        _nextChange = Clock.GameTime + double.Lerp(ShortestLook, LongestLook, chance.NextDouble());
    }
}
