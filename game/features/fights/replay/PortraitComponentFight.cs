/*
 * Lays one more picture over a portrait, an instrument for bards and a paw for druids. Choosing
 * the picture and showing it are separate: the Class setter goes through SetClassSpecial, which
 * loads and places the sprite, while SetClassSpecialActive decides whether it is seen. The second
 * depends on AllowClassSpecialLayer, the class and its argument, and nothing calls it when the
 * flag alone changes. Whoever sets the flag must therefore refresh the portrait or call it
 * himself.
 */
using System.Numerics;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The face of a fighter. A bard has his instrument before it, and a druid his paw while he is a bear.</summary>
public sealed class PortraitComponentFight : PortraitComponent
{
    public static readonly Vector2 DruidPawPosition = new(0, 25);
    public static readonly SKColorF InstrumentDefaultColor = new(0.75f, 0.75f, 0.75f);

    private const float PawScale = 0.9f;

    private static readonly Vector2 InstrumentPosition = new(40, -40);

    /// <summary>
    /// Asking, loading and reading all go through this one identifier; were they to differ, a
    /// finished load would not be found.
    /// </summary>
    private static ContentIdentifier ClassSpecialIdentifier => new(typeof(CharacterClassOverlaySprites),
        "characterclassoverlay" + ContentIdentifierHelper.Suffix, CharacterClassOverlaySprites.FileName + ContentIdentifierHelper.Suffix);

    public PortraitComponentFight()
    {
        ClassSpecialContainer.Rect.Stretch();
        Node.AddChild(ClassSpecialContainer);
        ClassSpecialContainer.AddChild(ClassSpecialImage.Sized(100, 100));
        SetClassSpecialActive(false);
    }

    public Image ClassSpecialImage { get; } = new();
    /// <summary>Swells and sways with the songs of a bard.</summary>
    public Node ClassSpecialContainer { get; } = new() { Name = "class special" };
    /// <summary>Otherwise the layer stays hidden, whoever is shown.</summary>
    public bool AllowClassSpecialLayer { get; set; }

    public override Class Class
    {
        get => base.Class;
        set
        {
            // The base value has to be set first, because the callback of a load compares Class
            // with the character it was started for.
            base.Class = value;
            SetClassSpecial(value);
        }
    }

    public override int SpecialPortrait
    {
        get => base.SpecialPortrait;
        set
        {
            base.SpecialPortrait = value;
            SetClassSpecialActive(true);
        }
    }

    public override bool ImagesEnabled
    {
        get => base.ImagesEnabled;
        set
        {
            // The layer follows the switch of the base pictures, so that no paw or instrument
            // floats where the face is turned off.
            base.ImagesEnabled = value;
            SetClassSpecialActive(value);
        }
    }

    public override void UpdatePortrait()
    {
        base.UpdatePortrait();
        SetClassSpecialActive(true);
    }

    // The base class sets its pictures before there is anything of this one.
    public void SetClassSpecialActive(bool isActive) =>
        ClassSpecialImage?.Node.SetActive(AllowClassSpecialLayer && isActive && Class is (Class.Druid or Class.Bard));

    /// <summary>
    /// For other classes the last sprite stays on the image, and SetClassSpecialActive keeps it
    /// hidden when it next runs. Bard and druid share one image, so each branch sets sprite,
    /// colour, scale and position, or traces of the other would remain.
    /// </summary>
    private void SetClassSpecial(Class character)
    {
        if (character is not (Class.Bard or Class.Druid) || ClassSpecialImage is not { } image) return;
        if (!TryGetClassOverlaySprites(out var sprites))
        {
            image.Sprite = SpriteProvider.DefaultSprite;
            // If the content is there and still yields no sprites, asking again would not help.
            // Stopping here also keeps the callback below from calling this method round and
            // round.
            if (ContentManager.HasContent(ClassSpecialIdentifier)) return;
            ContentManager.LoadContent(ClassSpecialIdentifier, () =>
            {
                // The load may end late. If a bard has become a warrior or the portrait is gone by
                // then, the answer is dropped; if he has become a druid, the druid's own request
                // fills the image.
                if (!IsGone && Class == character) SetClassSpecial(character);
            });
        }
        else if (character == Class.Bard)
        {
            (image.Sprite, image.Color) = (sprites.BardInstrument, InstrumentDefaultColor);
            (image.Rect.Scale, image.Rect.Position) = (Vector2.One, InstrumentPosition);
        }
        else
        {
            (image.Sprite, image.Color) = (sprites.DruidPaw, SKColors.White);
            PositionDruidShapeImage();
        }
    }

    private static bool TryGetClassOverlaySprites([NotNullWhen(true)] out CharacterClassOverlaySprites? sprites)
    {
        sprites = ContentManager.GetContent<CharacterClassOverlaySprites>(ClassSpecialIdentifier);
        return sprites != null;
    }

    private void PositionDruidShapeImage() => (ClassSpecialImage.Rect.Scale, ClassSpecialImage.Rect.Position) = (new(PawScale), DruidPawPosition);
}
