using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The painting of a habitat behind the stage. Nobody waits for it: until it is there the last one stays, or the habitat's colour.</summary>
internal sealed class HabitatBackdrop
{
    private readonly Image _plain = new();

    public HabitatBackdrop() => Scene = new(_plain.Fill()) { Aim = 1, Shade = 0.3f };

    public Backdrop Scene { get; }

    public void Show(PetType type)
    {
        var (show, place) = (Scene.Picture.Expect(), ContentIdentifierHelper.GetPetBackground(type));
        _plain.Color = PetLook.ColorOf(type).Mix(SKColors.Black, 0.55f);
        ContentManager.LoadContent(place, () =>
        {
            show(ContentManager.GetContent<Sprite>(place));
            _plain.Shown = Scene.Picture.Sprite == SpriteProvider.DefaultSprite;
        });
    }
}
