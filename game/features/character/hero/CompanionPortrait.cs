/*
 * Draws a companion or the doll as a picture of three layers: a ground chosen by class, the face
 * above it and the frame on top. Setting CurrentCompanion changes the two lower layers; the frame
 * is fixed at construction.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A companion or the doll, framed like a hero.</summary>
internal sealed class CompanionPortrait : Component
{
    private readonly HeroPicture _ground = new();
    private readonly Image _face = new() { PreserveAspect = true };

    public CompanionPortrait(PortraitFrame frame)
    {
        // The inset belongs to the frame: the carved one keeps ground and face 38 from the edge,
        // the other 13.
        var (part, inset) = frame == PortraitFrame.Carved ? ("picture", 38) : ("rim", 13);
        this.With(_ground.Fill(inset), _face.Fill(inset), Artwork.Frame(part).Fill());
    }

    public static ContentIdentifier Sprites => ContentManager.IdentifierHelper(typeof(CompanionSprites));

    public CompanionType CurrentCompanion
    {
        set
        {
            _ground.Subject = $"ground/{(int)ItemCompareHelper.GetDisplayedClass(GameModelManager.CurrentGameModel, value)}";
            // Needs the content named by Sprites; until that is loaded the face gets a null
            // sprite.
            _face.Sprite = ContentManager.GetContent<CompanionSprites>()?.Of(value);
        }
    }

    public static string NameOf(CompanionType companion) => LocaProvider.Localize($"tower_goto_{(int)companion}");
}
