using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A click on the sun and then one on the puddle unlock the chat commands of the developers. Nothing shows it.</summary>
internal sealed class SecretSpots : Component
{
    private bool _hasBegun;

    public SecretSpots() => this.Fill().With(new Spot(() => _hasBegun = true).Around(1010, 170, 120), new Spot(Finish).At(1400, 1306, 170, 46));

    private void Finish()
    {
        if (_hasBegun) new EnterDevModeCommand().Execute();
    }

    private sealed class Spot(Action clicked) : Component, IHitArea, IPointerClick
    {
        public bool IsHit(System.Numerics.Vector2 worldPoint) => Rect.Contains(worldPoint);
        public void OnPointerClick(PointerEvent pointer) => clicked();
    }
}
