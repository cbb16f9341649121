/*
 * Builds the face editor: a portrait between two panels of feature rows, with gender, random and
 * edit buttons below. Each row reads its number from the shared portrait and steps it through the
 * handlers of this class. A side panel gets its spacing from SpaceRows and its place and opacity
 * from Fade. SpaceRows has to come first, because the height it works out is only applied by Fade.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PortraitEditComponent
{
    public const float Width = 1010, Height = 790;
    /// <summary>The face stands in the middle, between the side panels.</summary>
    public const float FaceSize = 572, FaceLeft = (Width - FaceSize) / 2, FaceTop = 44;

    private const float PanelHeight = FaceSize + 2 * FaceTop, Slide = 100, ButtonsTop = 680;

    private readonly PortraitComponent _portrait;
    private readonly FaceRow _hair, _color, _beard, _special2;
    private readonly FaceRow[] _rows;
    private readonly SidePanel _left, _right;
    private readonly Choice _gender = new("face_female", "face_male");
    private readonly WoodButton _random = new("face_random", Sign.Dice), _toggle = new("face_edit", Sign.Brush);
    private readonly Line _buttons = new() { Spacing = Gap.Sign };

    public PortraitEditComponent(PortraitComponent portrait)
    {
        _portrait = portrait;
        // The order decides the place: the first five rows go to the left panel, the rest to the
        // right. Rows that are needed by name later are also kept in fields. The getters ask the
        // portrait anew on every call, so a row holds no number that could grow old.
        _rows =
        [
            _hair = new("face_feature_2", () => portrait.Hair, OnPreviousHairClicked, OnNextHairClicked),
            _color = new("face_feature_10", () => portrait.HairColor, OnPreviousColor, OnNextColor),
            new("face_feature_3", () => portrait.Brows, OnPreviousBrowsClicked, OnNextBrowsClicked),
            new("face_feature_4", () => portrait.Eyes, OnPreviousEyesClicked, OnNextEyesClicked),
            _special2 = new("face_feature_9", () => portrait.Special2, OnPreviousSpecial2Clicked, OnNextSpecial2Clicked),
            new("face_feature_7", () => portrait.Ears, OnPreviousEarsClicked, OnNextEarsClicked),
            new("face_feature_6", () => portrait.Nose, OnPreviousNoseClicked, OnNextNoseClicked),
            new("face_feature_1", () => portrait.Mouth, OnPreviousMouthClicked, OnNextMouthClicked),
            _beard = new("face_feature_5", () => portrait.Beard, OnPreviousBeardClicked, OnNextBeardClicked),
            new("face_feature_8", () => portrait.Special, OnPreviousSpecialClicked, OnNextSpecialClicked)
        ];
        _left = new SidePanel(_rows[..SidePanel.MostRows], left: 0, Slide);
        // The slide is negative here, so that this panel too starts nearer to the face and moves
        // outwards.
        _right = new SidePanel(_rows[SidePanel.MostRows..], left: Width - FaceRow.Width, -Slide);
        _gender.Buttons[0].Text!.After(Sign.Female);
        _gender.Buttons[1].Text!.After(Sign.Male);
        // Option 0 is the first text given to the choice, so the order of its texts and this test
        // belong together.
        _gender.OnChange(option => SetGender(option == 0 ? Gender.Female : Gender.Male));
        this.With(
            _left, _right,
            portrait.At(FaceLeft, FaceTop, FaceSize, FaceSize),
            _buttons.With(
                _gender.High(88).Grows(),
                _random.High(96).OnClick(OnRandomizeFaceClicked),
                _toggle.High(96).OnClick(OnToggleEditModeClicked)).At(8, ButtonsTop, Width - 8, 96)).Sized(Width, Height);
    }

    /// <summary>For a screen whose side panels are always there.</summary>
    public void HideToggle()
    {
        _toggle.Hidden();
        // With one button fewer the line is narrower: it runs from 99 to 911, which leaves 99 free
        // on both sides.
        _buttons.At(FaceLeft - 120, ButtonsTop, FaceSize + 240, 96);
    }

    /// <summary>Features below each other. They come out from behind the face as they fade in.</summary>
    private sealed class SidePanel : Column
    {
        public const int MostRows = 5;

        private const float Tight = 5, Loose = 25;

        private readonly Group _group = new();
        private readonly FaceRow[] _rows;
        private readonly float _left, _slide;
        private float _top;

        public SidePanel(FaceRow[] rows, float left, float slide)
        {
            (_rows, _left, _slide) = (rows, left, slide);
            Node.Add(_group);
            foreach (var row in rows) this.With(row);
        }

        /// <summary>
        /// Counts the rows' own active state, so the result is the same while the panel itself is
        /// faded out.
        /// </summary>
        public int RowCount => _rows.Count(row => row.IsOffered);

        /// <param name="most">So many rows has the longer panel. The rows of both stand side by side.</param>
        public void SpaceRows(int most)
        {
            // With 5 rows the gap is 5, and the top is (660 - 570 - 20) / 2 = 35. With 4 rows the
            // gap is 25, and the top is (660 - 456 - 75) / 2 = 64.5.
            Spacing = most < MostRows ? Loose : Tight;
            _top = (PanelHeight - most * FaceRow.Height - (most - 1) * Spacing) / 2;
        }

        public void Fade(float alpha)
        {
            _group.Alpha = alpha;
            // At 0 the panel is switched off altogether, not just made transparent.
            Node.SetActive(alpha > 0);
            // At an alpha of 0.5 the left panel stands 50 to the right of its final place, and at
            // 1 exactly on it.
            this.At(_left + (1 - alpha) * _slide, _top, FaceRow.Width, PanelHeight);
        }
    }
}
