/*
 * Lays out the right half of the hero's screen: a parchment with his description, over the scene
 * and beside the close button. The text is edited in place; the pen only puts the cursor into the
 * field, and the end of an edit hands it to SaveDescription.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class CharacterScreen
{
    private const int LongestDescription = 1500;

    private readonly Backdrop _scene = new() { Shade = 0.2f };
    private readonly Field _description = new("character_about_hint") { IsMultiLine = true, MaxLength = LongestDescription };

    protected override Node BuildLayout()
    {
        // The parchment is the background, so the field's own is switched off.
        _description.BackgroundImage!.Enabled = false;
        _description.EndedEdit.Bind(_ => SaveDescription());
        return new Stage(
            _scene,
            new Signboard(Sign.Backpack, "character_title"),
            new Parchment(
                new Caption("character_about").ToLeft().At(66, 52, 600, 46),
                _description.At(42, 92, 864, 176),
                new Tool(Sign.Write, 72).At(812, 52).Tip("character_about_write").OnClick(_description.Focus))
                .At(StageGrid.X(6), StageGrid.Top, StageGrid.Span(6), 312),
            new CloseButton().OnClick(OnCloseClicked));
    }
}
