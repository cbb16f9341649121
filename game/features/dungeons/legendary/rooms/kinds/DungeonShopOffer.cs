/*
 * Draws one clickable offer of a merchant: sign, name, description and keys. DungeonMerchantDialog
 * calls Init once it knows the kind of shop, then Setup for each item, and both must be given the
 * same shop type or frame and texts disagree. The mark is switched by SetSelectionState, and Frame
 * reads it to animate the sign.
 */
using System.Globalization;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One blessing or curse with its price. The sign of the chosen one wobbles.</summary>
public sealed class DungeonShopOffer : VantorButton, IFrameStep
{
    private const float Words = 176, WordsWidth = 496, SignSize = 132;

    private static readonly SKColorF BuffSelectionColor = new(0.1444019f, 0.4152775f, 0.5566038f, 0.8f);
    private static readonly SKColorF DebuffSelectionColor = new(0.7490196f, 0.3686275f, 1, 0.5f);

    private readonly Image _selection = Highlight(), _container = new(), _buffIcon = new();
    private readonly Caption _nameText = new(), _costsText = new("", Sizes.Ribbon);
    private readonly Paragraph _descriptionText = new("", Sizes.Note) { LineSpacing = 0.88f };

    public DungeonShopOffer()
    {
        Transition = Transition.None;
        // The pivot is moved to the middle so that the scaling in Frame swells the sign in place
        // and does not shift it from a corner.
        _container.At(24, (Height - SignSize) / 2, SignSize, SignSize).With(_buffIcon.Fill()).Rect.MovePivot(new(0.5f));
        this.With(new Tray(
            _selection, _container,
            new Column(_nameText.ToLeft(), _descriptionText) { Spacing = 0, Along = Engine.Layout.Align.Center }
                .At(Words, -6, WordsWidth, Height),
            Artwork.Frame("plate").With(new Icon(Sign.Key, 56).At(12, 12), _costsText.At(66, 0, 70, 76))
                .At(686, Height / 2 - 40, 144, 80)).Fill());
    }

    public static float Height => ScreenManager.IsPortrait ? 156 : 184;

    private static DotBuffSprites BuffSprites => ContentManager.GetContent<DotBuffSprites>()!;

    /// <summary>What lies under a chosen thing: a coloured hollow with a carved edge and a golden rim.</summary>
    public static Image Highlight() => new Image(Artwork.Get("dot/ui", "chosen")) { Kind = ImageKind.Sliced, Color = BuffSelectionColor }
        .Fill(8).With(Artwork.Frame("focus").Fill(-14)).Hidden();

    public void Init(DungeonStep shopType) => (_container.Sprite, _selection.Color) = shopType == DungeonStep.Special_Merchant
        ? (BuffSprites.EmptyBuffSlot, BuffSelectionColor) : (BuffSprites.EmptyDebuffSlot, DebuffSelectionColor);

    /// <summary>
    /// For a blessing KeyPrice is what the player pays, for a curse what he earns. The card ends
    /// unmarked, so a refilled one does not carry over the mark of the previous item.
    /// </summary>
    public void Setup(DungeonMerchantItem item, int keysOwned, DungeonStep shopType)
    {
        if (shopType == DungeonStep.Special_Merchant) SetupBuff(item.Type, item.KeyPrice, keysOwned);
        else SetupDebuff(item.Type, item.KeyPrice);
        (_buffIcon.Sprite, _descriptionText.Text) = (BuffSprites.GetBuffSprite(item.Type), DotLocaHelper.GetBuffDescription(item));
        SetSelectionState(false);
    }

    /// <summary>
    /// The scale goes back to 1 as well, or a sign that loses its mark in mid-wobble would stay
    /// distorted.
    /// </summary>
    public void SetSelectionState(bool isSelected) => (_selection.Shown, _container.Rect.Scale) = (isSelected, new(1));

    public void Frame()
    {
        // With a sine between -1 and 1 each axis runs from 0.9 to 1. The quarter turn between them
        // keeps width and height from peaking together: at a width of 1 the height is 0.95.
        if (_selection.Shown) _container.Rect.Scale = new(0.95f + 0.05f * Wave.Sine(5), 0.95f + 0.05f * Wave.Sine(5, MathF.PI / 2));
    }

    /// <summary>
    /// The price turns to the bad colour when keys fall short, as with 2 keys for a price of 3; an
    /// exact match keeps the normal one. This is colour alone and does not block the click.
    /// </summary>
    private void SetupBuff(DungeonBuffType type, int keyCost, int keysOwned)
    {
        _nameText.TextID = $"dot_buff_name_{(int)type}";
        _costsText.Text = keyCost.ToString(CultureInfo.InvariantCulture);
        _costsText.Color = Roles.OnWood[keysOwned < keyCost ? Role.Bad : Role.Text];
    }

    private void SetupDebuff(DungeonBuffType type, int keyGain)
    {
        // Curse names are numbered from the enum value less 100, so type 103 takes
        // dot_debuff_name_3.
        _nameText.TextID = $"dot_debuff_name_{(int)type - 100}";
        (_costsText.Text, _costsText.Color) = (string.Create(CultureInfo.InvariantCulture, $"+{keyGain}"), Roles.OnWood[Role.Good]);
    }
}
