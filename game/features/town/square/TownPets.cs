/*
 * Places one pet for each of five elements on the painting, each standing on its feet. SetupPets
 * shows or hides the whole group and loads the pictures, after which Show picks the highest pet of
 * each type. A new picture starts out transparent, and Frame fades it in and turns the pets a few
 * steps per second.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The best pet of each element sits by the nest. They fade in when their pictures are there, and wobble.</summary>
internal sealed class TownPets : Component, IFrameStep
{
    private const float Size = 86, FadePerSecond = 2;
    private const int StepsPerSecond = 6;

    // Where their feet are on the painting.
    private static readonly (float X, float Y)[] Places = [(902, 1214), (1040, 1030), (972, 1256), (1092, 1262), (1164, 1222)];

    private readonly Image[] _petImages = [.. Places.Select(_ => new Image { PreserveAspect = true }.Hidden())];
    private int _step;

    public TownPets()
    {
        foreach (var (image, (x, y)) in _petImages.Zip(Places))
        {
            // The place names the feet: (902, 1214) gives a box at (859, 1128) of 86 by 86. The
            // pivot at the middle of its foot lets the pet wobble about that point.
            this.With(image.At(x - Size / 2, y - Size, Size, Size));
            image.Rect.MovePivot(new(0.5f, 0));
        }
        this.Fill();
    }

    public SKColorF Light
    {
        set
        {
            foreach (var image in _petImages) image.Color = value;
        }
    }

    public void SetupPets(GameModel model, bool hasPets)
    {
        Shown = hasPets;
        if (hasPets) ContentManager.LoadContent<PetSmallSprites>(() => Show(model.Pets.Own));
    }

    public void Frame()
    {
        int step = (int)(Clock.GameTime * StepsPerSecond);
        for (int i = 0; i < _petImages.Length; i++)
        {
            var image = _petImages[i];
            // The fade uses Tint and the light uses Color, so a change of daylight does not
            // disturb it. At 2 per second it takes half a second.
            if (image.Tint.Alpha < 1) image.Tint = new(1, 1, 1, Math.Min(1, image.Tint.Alpha + FadePerSecond * Clock.Delta));
            if (step != _step) image.Rect.Turn = Wave.Sine(4, 10 * i);
        }
        _step = step;
    }

    private void Show(OwnPetsData pets)
    {
        var pictures = PetSmallSprites.SmallInstance = ContentManager.GetContent<PetSmallSprites>();
        foreach (var type in Pets.Types)
        {
            // The number of the type is the index, so the order of Places has to follow that of
            // the types.
            var image = _petImages[(int)type];
            // An ID of 0 means there is no pet of this type, and its place stays empty.
            var best = pets.GetHighestPetId(type) is > 0 and var id ? pictures?.GetPet(pets.GetPet(id).MonsterID) : null;
            image.Shown = best != null;
            // Only a changed picture fades in again; a pet that is still the best stays as it is.
            if (best != image.Sprite) (image.Sprite, image.Tint) = (best, new(1, 1, 1, 0));
        }
    }
}
