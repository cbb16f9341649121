/*
 * Draws a coat of arms from eight stacked pictures and holds the chosen variant of each part. All
 * changes, from the editor's single steps to a whole SetCOA, pass through the indexer, which
 * brings the number into range, stores it and redraws that part. Colours have no picture of their
 * own and are set as tints on the materials of shield and emblem. GetCOA reads the same numbers
 * back, so what is shown and what is handed out agree.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What can be changed on a coat of arms.</summary>
public enum COAPart
{
    None = 0, Helm = 1, Supporter = 2, Shield = 3, Banner = 4, Helmet = 5, Order = 6, Emblem = 7, ShieldColor1 = 8, ShieldColor2 = 9, EmblemColor = 10
}

/// <summary>A coat of arms, put together from its pictures. While it is edited it holds what has been tried so far.</summary>
public sealed class COAView : Component
{
    private static readonly SKColorF Enamel = new SKColor(0xFF6B5348);

    private readonly Image _supporter = new(), _banner = new(), _shield = new(), _shieldColorMask = new(), _emblem = new(), _order = new(),
        _helmet = new(), _helm = new();
    private readonly Material _shieldTints = new("shield", Effects.ThreeTints), _emblemTints = new("emblem", Effects.ThreeTints);
    /// <summary>
    /// Indexed by the number of the part, which gives 11 places, with place 0 belonging to None. A
    /// new part after EmblemColor would need this size raised.
    /// </summary>
    private readonly int[] _designs = new int[(int)COAPart.EmblemColor + 1];

    public COAView()
    {
        (_shieldColorMask.Material, _emblem.Material) = (_shieldTints, _emblemTints);
        // The pictures all fill the same area, and the order of this array becomes their order as
        // children. It differs from the order of COAPart on purpose of stacking, so sorting it
        // would change which picture covers which.
        foreach (var picture in (Image[])[_supporter, _banner, _shield, _shieldColorMask, _emblem, _order, _helmet, _helm])
        {
            picture.PreserveAspect = true;
            Node.AddChild(picture.Fill());
        }
    }

    /// <summary>The variant of a part. Beyond the last one they begin again.</summary>
    public int this[COAPart part]
    {
        get => _designs[(int)part];
        set
        {
            // With five variants, 5 becomes 0. The count comes from the part itself, so the stored
            // number fits its list of pictures or colours.
            _designs[(int)part] = value.Wrap(CountOf(part));
            Show(part);
        }
    }

    /// <summary>
    /// The three colours fall to the last arm and share one palette. A new picture part needs its
    /// own arm, or it would be counted by the number of colours.
    /// </summary>
    public static int CountOf(COAPart part) => part switch
    {
        COAPart.Helm => COAData.HelmVariants,
        COAPart.Supporter => COAData.SupporterVariants,
        COAPart.Shield => COAData.ShieldVariants,
        COAPart.Banner => COAData.BannerVariants,
        COAPart.Helmet => COAData.HelmetVariants,
        COAPart.Order => COAData.OrderVariants,
        COAPart.Emblem => COAData.EmblemVariants,
        _ => COAData.Colors.Count
    };

    /// <summary>As it looks in enamel, which is never as loud as the colour itself.</summary>
    public SKColorF ColorOf(COAPart part) => COAData.Colors[this[part]].Mix(Enamel, 0.32f);

    public void SetCOA(COA? coa)
    {
        // Without a coat of arms the present one stays as it is.
        if (coa == null) return;
        (this[COAPart.Helm], this[COAPart.Supporter], this[COAPart.Shield], this[COAPart.Banner]) = (coa.Helm, coa.Supporter, coa.Shield, coa.Banner);
        (this[COAPart.Helmet], this[COAPart.Order], this[COAPart.Emblem]) = (coa.Helmet, coa.Order, coa.Emblem);
        (this[COAPart.ShieldColor1], this[COAPart.ShieldColor2], this[COAPart.EmblemColor]) = (coa.ShieldColor1, coa.ShieldColor2, coa.EmblemColor);
    }

    /// <summary>
    /// The arguments are matched by position alone and are all whole numbers, so swapping two would
    /// compile and mix up the parts. Numbers that SetCOA had to wrap come back wrapped.
    /// </summary>
    public COA GetCOA() =>
        new(this[COAPart.Helm], this[COAPart.Supporter], this[COAPart.Shield], this[COAPart.Banner], this[COAPart.Helmet], this[COAPart.Order],
        this[COAPart.Emblem], this[COAPart.ShieldColor1], this[COAPart.ShieldColor2], this[COAPart.EmblemColor]);

    private void Show(COAPart part)
    {
        switch (part)
        {
            case COAPart.Helm: _helm.Sprite = Get(COAElementType.Helm, part); break;
            case COAPart.Supporter: _supporter.Sprite = Get(COAElementType.Supporter, part); break;
            // Shield and colour mask change together, as the mask carries the tints and has to
            // match the shape of its shield.
            case COAPart.Shield:
                (_shield.Sprite, _shieldColorMask.Sprite) =
                (Get(COAElementType.Shield, part), Get(COAElementType.ShieldColor, part)); break;
            case COAPart.Banner: _banner.Sprite = Get(COAElementType.Banner, part); break;
            case COAPart.Helmet: _helmet.Sprite = Get(COAElementType.Helmet, part); break;
            case COAPart.Order: _order.Sprite = Get(COAElementType.Order, part); break;
            case COAPart.Emblem: _emblem.Sprite = Get(COAElementType.Emblem, part); break;
            // Reached by the colours. Setting all three tints each time spares telling them apart:
            // the emblem uses the first tint, the shield the second and third.
            default:
                _emblemTints.Set("_TintColor1", ColorOf(COAPart.EmblemColor));
                _shieldTints.Set("_TintColor2", ColorOf(COAPart.ShieldColor1)).Set("_TintColor3", ColorOf(COAPart.ShieldColor2));
                break;
        }
    }

    /// <summary>
    /// Gives null while the sprites are not loaded. Pictures are fetched only when a part is set,
    /// so the content should be there before SetCOA is called.
    /// </summary>
    private Sprite? Get(COAElementType element, COAPart part) => ContentManager.GetContent<COASprites>()?.GetCOAElement(element, this[part]);
}
