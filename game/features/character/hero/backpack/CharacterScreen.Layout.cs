/*
 * Builds the stage of the backpack screen; backdrop, sign and description stay in fields because
 * opening and arranging the screen fill or hide them later.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class CharacterScreen
{
    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly Signboard _sign = new(Sign.Backpack, "character_title");
    private readonly DescriptionView _description = new();

    protected override Node BuildLayout() => new Stage(
        _scene,
        _sign,
        new Parchment(_description.Fill(42, 52, 64, 44)).At(StageGrid.X(6), StageGrid.Top, StageGrid.Span(6), 312).WideOnly(),
        new ExitButton());
}
