/*
 * Draws a coat of arms as stacked pictures and keeps one number per COAPart in _designs. The named
 * properties and the indexer share that array; each write wraps the number and calls ShowDesigns,
 * which sets all layers anew from the COASprites content. SetCOA copies a coat of arms in and
 * starts loading the sprites if they are absent, with ShowDesigns as the callback. GetCOA builds a
 * new COA from the current numbers.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>What can be changed on a coat of arms.</summary>
public enum COAPart
{
    /// <summary>
    /// The numbers are indices into _designs, and from Helm to Emblem, less one, into
    /// COAData.CoaElementCount. Renumbering them would mix up designs and counts.
    /// </summary>
    None = 0, Helm = 1, Supporter = 2, Shield = 3, Banner = 4, Helmet = 5, Order = 6, Emblem = 7, ShieldColor1 = 8, ShieldColor2 = 9, EmblemColor = 10
}

/// <summary>A coat of arms, put together from its pictures. While it is edited it holds what has been tried so far.</summary>
/// <param name="guildName">Where the name stands that belongs to it.</param>
public sealed class COAView(LocaText guildName) : Component
{
    // From the back to the front.
    private readonly (COAElementType Element, COAPart Part, Image Picture)[] _layers =
    [
        Layer(COAElementType.Supporter, COAPart.Supporter), Layer(COAElementType.Banner, COAPart.Banner),
        Layer(COAElementType.Shield, COAPart.Shield), Layer(COAElementType.ShieldColor, COAPart.Shield),
        Layer(COAElementType.Emblem, COAPart.Emblem), Layer(COAElementType.Order, COAPart.Order),
        Layer(COAElementType.Helmet, COAPart.Helmet), Layer(COAElementType.Helm, COAPart.Helm)
    ];
    private readonly int[] _designs = new int[(int)COAPart.EmblemColor + 1];

    public LocaText GuildName => guildName;

    public int HelmDesign { get => this[COAPart.Helm]; set => this[COAPart.Helm] = value; }
    public int SupporterDesign { get => this[COAPart.Supporter]; set => this[COAPart.Supporter] = value; }
    public int ShieldDesign { get => this[COAPart.Shield]; set => this[COAPart.Shield] = value; }
    public int BannerDesign { get => this[COAPart.Banner]; set => this[COAPart.Banner] = value; }
    public int HelmetDesign { get => this[COAPart.Helmet]; set => this[COAPart.Helmet] = value; }
    public int OrderDesign { get => this[COAPart.Order]; set => this[COAPart.Order] = value; }
    public int EmblemDesign { get => this[COAPart.Emblem]; set => this[COAPart.Emblem] = value; }
    public int ShieldColor1 { get => this[COAPart.ShieldColor1]; set => this[COAPart.ShieldColor1] = value; }
    public int ShieldColor2 { get => this[COAPart.ShieldColor2]; set => this[COAPart.ShieldColor2] = value; }
    public int EmblemColor { get => this[COAPart.EmblemColor]; set => this[COAPart.EmblemColor] = value; }

    /// <summary>The variant of a part. Beyond the last one they begin again.</summary>
    public int this[COAPart part]
    {
        get => _designs[(int)part];
        set
        {
            _designs[(int)part] = value.Wrap(CountOf(part));
            // A colour has no layer of its own, so a change to one shows only when the layers are
            // tinted again.
            ShowDesigns();
        }
    }

    /// <summary>
    /// Shield is 3 and reads entry 2 of the element counts; the colours, being above Emblem, share
    /// the length of the palette.
    /// </summary>
    public static int CountOf(COAPart part) =>
        part is >= COAPart.Helm and <= COAPart.Emblem ? COAData.CoaElementCount[part - COAPart.Helm] : COAData.Colors.Count;

    /// <summary>
    /// Meant for the three colour parts: their numbers were wrapped by the length of this palette,
    /// those of the designs by other counts.
    /// </summary>
    public SKColorF ColorOf(COAPart part) => COAData.Colors[this[part]];

    public void SetGuildName(string name) => GuildName.Text = name;

    public void SetCOA(COA? coa)
    {
        // Without a coat of arms the one shown before stays.
        if (coa == null) return;
        (HelmDesign, SupporterDesign, ShieldDesign, BannerDesign) = (coa.Helm, coa.Supporter, coa.Shield, coa.Banner);
        (HelmetDesign, OrderDesign, EmblemDesign) = (coa.Helmet, coa.Order, coa.Emblem);
        (ShieldColor1, ShieldColor2, EmblemColor) = (coa.ShieldColor1, coa.ShieldColor2, coa.EmblemColor);
        // The setters above have already drawn what could be drawn. Without sprites they left each
        // picture disabled, so drawing is repeated after loading.
        if (ContentManager.GetContent<COASprites>() == null) ContentManager.LoadContent<COASprites>(ShowDesigns);
    }

    /// <summary>
    /// The numbers are the wrapped ones, and may differ from those that SetCOA was given.
    /// </summary>
    public COA GetCOA() =>
        new(HelmDesign, SupporterDesign, ShieldDesign, BannerDesign, HelmetDesign, OrderDesign, EmblemDesign, ShieldColor1,
            ShieldColor2, EmblemColor);

    protected override void OnCreated()
    {
        foreach (var (_, _, picture) in _layers) this.With(picture.Fill());
        ShowDesigns();
    }

    private static (COAElementType, COAPart, Image) Layer(COAElementType element, COAPart part)
    {
        // ShowDesigns tells the tinted layers by this type, and gives the shield colours to any
        // that is not the emblem.
        var picture = element is COAElementType.ShieldColor or COAElementType.Emblem ? new ColoredImage() : new Image();
        picture.PreserveAspect = true;
        return (element, part, picture);
    }

    private void ShowDesigns()
    {
        // The sprites may arrive after the view has gone.
        if (IsGone) return;
        var sprites = ContentManager.GetContent<COASprites>();
        foreach (var (element, part, picture) in _layers)
        {
            // Shield and ShieldColor both carry COAPart.Shield, so the tinted layer follows the
            // design of the shield.
            picture.Sprite = sprites?.GetCOAElement(element, this[part]);
            picture.Enabled = picture.Sprite != null;
            if (picture is not ColoredImage colored) continue;
            if (element == COAElementType.Emblem) (colored.Tint1, colored.Tint2) = (ColorOf(COAPart.EmblemColor), Caption.Cream);
            else (colored.Tint2, colored.Tint3) = (ColorOf(COAPart.ShieldColor1), ColorOf(COAPart.ShieldColor2));
        }
    }
}
