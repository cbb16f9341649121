/*
 * Puts the upright form of the look screen on one stage as two pages and switches between them.
 * LayOutUpright places the face editor and the naming panel once, and ShowStep shows one of the
 * two after Properties.IsPortraitNameStep, with a matching sign and button text. OnOpenScreen
 * calls ShowStep in portrait only, after ShowHero has filled the editor.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Two pages: the face with the folk below it, and then the name.</summary>
public sealed partial class RegisterSelectLookScreen
{
    private const float Inset = 66, Inner = Upright.Pane - 2 * Inset, PreviewSize = 580;

    private readonly Panel _naming = new();
    private readonly PortraitComponent _preview = new(PortraitFrame.Carved);

    protected override void LayOutUpright(Node stage)
    {
        PortraitEditComponent.StandUpright(_face, _edit, _folk, _races);
        _foot.Hidden();
        _callingCard.Hidden();
        stage.AddChild(_naming.OnPage(StageGrid.Top, StageGrid.Bottom).With(
            _preview.At((Upright.Pane - PreviewSize) / 2, 56, PreviewSize, PreviewSize),
            _callingName.At(Inset, 648, Inner, 60),
            _nameTitle.At(Inset, 730), _name.At(Inset, 778, Inner - 108, 96), _anyName.At(Inset + Inner - 96, 778, 96, 96),
            _hint.At(Inset, 884, Inner, 50),
            _worldTitle.At(Inset, 960), _world.At(Inset, 1006, Inner, 100),
            _saveLater.At(Inset, 1136, Inner, 44)));
    }

    protected override void SetBottomContent(FramePanel framePanel) => RegistrationPanel.FillBottomBar(framePanel, _create);

    private void ShowStep()
    {
        bool isName = Properties.IsPortraitNameStep;
        (_face.Shown, _folk.Shown, _naming.Shown) = (!isName, !isName, isName);
        (_sign.Sign, _sign.Text.TextID, _create.TextID) = isName
            ? (Sign.Write, "reg_name", "register_create")
            : (Sign.Brush, "reg_look", "register_look_done");
        // OnPortraitChanged replaces Hero, so the preview takes the present one each time the name
        // page opens and does not keep an earlier face.
        if (isName) _preview.Character = Hero;
    }
}
