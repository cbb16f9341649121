namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The halls of this world. Whoever is chosen is shown beside his list.</summary>
public sealed class HallOfFameScreen : AHallOfFameScreen
{
    private static bool _showsLure;

    public HallOfFameScreen() : base(HallsOfFame.OfThisWorld(() => _showsLure), isGlobal: false) { }

    public override ScreenType Type => ScreenType.HallOfFame;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        _showsLure = Properties.ShowLureButton;
    }
}
