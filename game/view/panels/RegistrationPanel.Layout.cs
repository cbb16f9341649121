/*
 * Builds the drawers for class, look and name, and the way to the login, then fits them into the
 * cabinet. The constructor makes the tree once; Arrange gives each drawer an open and a folded
 * place, while title and login have only an open one and fade.
 */
namespace VantorGames.HarnockAndZindle.View.Panels;

public sealed partial class RegistrationPanel : IInCabinet
{
    private readonly StepDrawer _class = new(Sign.Warrior, "registration_class"), _look = new(Sign.Brush, "registration_face"),
        _name = new(Sign.Write, "registration_name");
    private readonly Group _wide = new();
    private readonly Component _login;

    public RegistrationPanel()
    {
        _login = new Image { Enabled = false }.With(
            new Note("registration_been_here").Centered().At(0, 0, 400, 44),
            new WoodButton("registration_login").At(0, 52, 400, 100).OnClick(OnLoginClicked));
        this.With(
            _wide.Fill().With(
                new Caption("registration_title", 64).At(24, 56, 500, 84),
                new Note("registration_subtitle").Centered().At(24, 144, 500, 44),
                _login),
            _class.OnClick(OnClassClicked), _look.OnClick(OnLookClicked), _name.OnClick(OnNameClicked)).Fill();
        (SelectedClass, RegistrationStep) = (Class.None, ClassStep);
    }

    public void Arrange(in CabinetSpace space)
    {
        // A quarter of the spare room goes between the drawers, at most 60: with 100 to spare they
        // stand 235 apart, from 240 on 270.
        float apart = 210 + Math.Min(space.Spare / 4, 60);
        StepDrawer[] steps = [_class, _look, _name];
        for (int i = 0; i < steps.Length; i++)
        {
            space.Put(steps[i], open: SKRect.Create(28, 384 + i * apart, 488, 196), folded: SKRect.Create(6, 240 + i * 130, 116, 116));
            steps[i].Arrange(space);
        }
        // With no spare room the login starts at 1050, below the third drawer.
        _login.At(72, 384 + 3 * apart + 36, 400, 152);
        space.Fade(_wide);
    }
}
