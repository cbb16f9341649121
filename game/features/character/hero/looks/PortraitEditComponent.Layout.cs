namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class PortraitEditComponent
{
    public const float Width = 1010, Height = 790;

    private readonly PortraitComponent _portrait;
    private readonly FaceRow _hair, _color, _brows, _eyes, _ears, _nose, _mouth, _beard, _special, _special2;
    private readonly Choice _gender = new("face_her", "face_him");
    private readonly WoodButton _any = new("face_any", Sign.Dice);

    public PortraitEditComponent(PortraitComponent portrait)
    {
        _portrait = portrait;
        _hair = Row("face_feature_2", () => portrait.Hair, wish => portrait.Hair = wish);
        _color = Row("face_feature_10", () => portrait.HairColor, wish => portrait.HairColor = wish);
        _brows = Row("face_feature_3", () => portrait.Brows, wish => portrait.Brows = wish);
        _eyes = Row("face_feature_4", () => portrait.Eyes, wish => portrait.Eyes = wish);
        _ears = Row("face_feature_7", () => portrait.Ears, wish => portrait.Ears = wish);
        _nose = Row("face_feature_6", () => portrait.Nose, wish => portrait.Nose = wish);
        _mouth = Row("face_feature_1", () => portrait.Mouth, wish => portrait.Mouth = wish);
        _beard = Row("face_feature_5", () => portrait.Beard, wish => portrait.Beard = wish);
        _special = Row("face_feature_8", () => portrait.Special, wish => portrait.Special = wish);
        _special2 = Row("face_feature_9", () => portrait.Special2, wish => portrait.Special2 = wish);
        _gender.Buttons[0].Text!.After(Sign.Female);
        _gender.Buttons[1].Text!.After(Sign.Male);
        this.With(
            Column(_hair, _color, _brows, _eyes, _ears).At(0, 0, FaceRow.Width, 5 * FaceRow.Height),
            portrait.At(219, 6, 572, 572),
            Column(_nose, _mouth, _beard, _special, _special2).At(798, 0, FaceRow.Width, 5 * FaceRow.Height),
            _gender.At(219, 604, 360, 88).OnChange(ChooseGender),
            _any.At(595, 600, 196, 92).OnClick(() => Change(portrait.Randomize))).Sized(Width, Height);
    }

    private FaceRow Row(string textID, Func<int> get, Action<int> set) => new(textID, get, wish => Change(() => set(wish)));

    private static Image Column(params ReadOnlySpan<FaceRow> rows)
    {
        var column = new Image { Enabled = false };
        for (int i = 0; i < rows.Length; i++) column.With(rows[i].At(0, i * FaceRow.Height));
        return column;
    }
}
