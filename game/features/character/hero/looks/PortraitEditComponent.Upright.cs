/*
 * Arranges the face editor for an upright window, where the side panels of features give way to
 * one row of tools. StandUpright with panels is the entry: it places both panels on the page and
 * hands over to the private StandUpright, which moves the shared portrait and adds the controls.
 * The arrows act on the row at FeatureToEditIndex, and the button between them moves that index
 * on.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The face between the two genders, and below it one feature at a time.</summary>
public sealed partial class PortraitEditComponent
{
    private const float Inset = 46, Inner = Upright.Pane - 2 * Inset, UprightFace = 520, Between = 880, ToolSize = 96;

    private readonly WoodButton _feature = new("", Sign.Swap);
    private readonly PictureChoice _female = GenderChoice(Sign.Female, "face_female"), _male = GenderChoice(Sign.Male, "face_male");

    /// <summary>The panel of the face above that of the folk, on one page.</summary>
    public static void StandUpright(Panel face, PortraitEditComponent edit, Panel folk, RaceSelectionComponent races)
    {
        face.OnPage(StageGrid.Top, Between);
        folk.OnPage(Between + 8, StageGrid.Bottom + 12);
        // The position comes first, as the components lay themselves out inside it. The editor
        // needs 520 + 14 + 96 = 630 of its 640 units in height.
        edit.At(Inset, 48, Inner, 640).StandUpright();
        races.At(Inset, 52, Inner, 430).StandUpright();
    }

    private static PictureChoice GenderChoice(Sign sign, string textID) => new(new Showcase(sign), textID, size: 128);

    private void StandUpright()
    {
        _buttons.Hidden();
        _portrait.At((Inner - UprightFace) / 2, 0, UprightFace, UprightFace);
        // Both gender buttons keep 12 units from their edge, so the right one subtracts its own
        // width.
        this.With(
            _female.At(12, 170).OnClick(OnSetFemaleClicked),
            _male.At(Inner - 12 - _male.Rect.Width, 170).OnClick(OnSetMaleClicked),
            new Line(
                new Tool(Sign.Previous, ToolSize).Wide(ToolSize).High(ToolSize).OnClick(() => _rows[FeatureToEditIndex].Previous()),
                _feature.High(ToolSize).Grows().Tip("face_next_feature").OnClick(OnSelectFeatureClicked),
                new Tool(Sign.Next, ToolSize).Wide(ToolSize).High(ToolSize).OnClick(() => _rows[FeatureToEditIndex].Next()),
                new Tool(Sign.Dice, ToolSize).Wide(ToolSize).High(ToolSize).Tip("face_random").OnClick(OnRandomizeFaceClicked))
                .Apart(Gap.Sign).At(12, UprightFace + 14, Inner - 24, ToolSize));
    }
}
