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
    private static readonly ContentIdentifier Overlays = new(typeof(CharacterClassOverlaySprites),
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

    private void SetClassSpecial(Class character)
    {
        if (character is not (Class.Bard or Class.Druid) || ClassSpecialImage is not { } image) return;
        if (ContentManager.GetContent<CharacterClassOverlaySprites>(Overlays) is { } sprites) Dress(image, character, sprites);
        else
        {
            image.Sprite = SpriteProvider.DefaultSprite;
            if (ContentManager.HasContent(Overlays)) return;
            ContentManager.LoadContent(Overlays, () =>
            {
                if (!IsGone && Class == character) SetClassSpecial(character);
            });
        }
    }

    private static void Dress(Image image, Class character, CharacterClassOverlaySprites sprites)
    {
        bool isBard = character == Class.Bard;
        (image.Sprite, image.Color) = isBard ? (sprites.BardInstrument, InstrumentDefaultColor) : (sprites.DruidPaw, SKColors.White);
        (image.Rect.Scale, image.Rect.Position) = isBard ? (Vector2.One, InstrumentPosition) : (new Vector2(PawScale), DruidPawPosition);
    }
}
