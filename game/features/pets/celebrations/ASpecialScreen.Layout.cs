namespace VantorGames.HarnockAndZindle.View.Screens;

public abstract partial class ASpecialScreen<T>
{
    /// <summary>Of the letters: the name of what is celebrated, and what is said about it.</summary>
    protected const float NameSize = 56, TextSize = 36;

    private Celebration _celebration = null!;
    private Champion? _hero;

    /// <summary>The name of the occasion on a ribbon, the news below it, and the button that ends it.</summary>
    protected Celebration Celebrate(string titleID, params ReadOnlySpan<Node> news) =>
        _celebration = new Celebration(titleID, news, new MainButton("continue").OnClick(OnContinueClicked));

    protected Celebration CelebrateWithHero(string titleID, params ReadOnlySpan<Node> news) =>
        Celebrate(titleID, news).CheeredBy(_hero = new Champion());

    /// <summary>In a wide window it can leave the right pane free.</summary>
    protected void StepAside(bool isAside) =>
        _celebration.StandAt(isAside && ScreenManager.IsLandscape ? StageGrid.X(0) + StageGrid.Span(6) / 2 : StageGrid.Middle);

    protected override void LayOutUpright(Node stage) { }
}
