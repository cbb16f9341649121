using System.Numerics;

namespace VantorGames.HarnockAndZindle.View;

public sealed record DealerSprites(Sprite[] DealerEyes);

/// <summary>The flying box with the videos, through one beat of its wings.</summary>
public sealed record TVSprites(Sprite[] Flight);

public sealed record BasicOfferSprites(Sprite BasicOfferBackground, Sprite BonusBadge, Sprite[] MushroomGuys, Sprite VourcherButton,
    Sprite OfferWallButton)
{
    // Up to so many mushrooms each; the last guy carries all that is more.
    private static readonly int[] Loads = [35, 50, 130, 550, 1350];

    public Sprite GetMushroomGuy(int mushrooms) => MushroomGuys.At(Loads.Count(load => mushrooms > load));
}

/// <summary>The card of one special offer, and how the dealer points at it.</summary>
public sealed record SpecialOfferSprites(Sprite OfferBackground, Sprite Dealer, Sprite[] DealerEyes)
{
    public Vector2 DealerSize { get; init; } = new(240);
    /// <summary>From the upper left corner of the dealer.</summary>
    public Vector2 EyePosition { get; init; } = new(53.1f, 106.5f);
    public Vector2 EyeSize { get; init; } = new(141.8f, 63);
    public SKColorF GlowColor { get; init; } = Dye.Ochre;
    public bool HasAnimatedEyes => DealerEyes.Length > 0;
}

public sealed record SpecialOfferAnimationSprites(Sprite DealerFinger, Sprite[] DealerEyes);

/// <summary>What is in an offer. Of some things there is a heap from a certain amount on.</summary>
public sealed record SpecialOfferIcons(Sprite ContentBackground, Sprite Mushrooms, Sprite Gold, Sprite LifePotion, Sprite Mount, Sprite LevelUp,
    Sprite WoodSmall, Sprite WoodLarge, Sprite StoneSmall, Sprite StoneLarge, Sprite HourglassesSmall, Sprite HourglassesLarge, Sprite SoulsSmall,
    Sprite SoulsLarge, Sprite MetalSmall, Sprite MetalLarge, Sprite ArcaneSmall, Sprite ArcaneLarge, Sprite LuckyCoinsSmall,
    Sprite LuckyCoinsLarge)
{
    public const int LargeWoodAmount = 100000, LargeStoneAmount = 50000, LargeHourglassesAmount = 1000, LargeSoulsAmount = 150000,
        LargeMetalAmount = 100000, LargeArcaneAmount = 75000, LargeLuckyCoinsAmount = 750;

    public Sprite GetIcon(OfferContentType type, int amount) => type switch
    {
        OfferContentType.Mushrooms => Mushrooms,
        OfferContentType.Gold => Gold,
        OfferContentType.Mount => Mount,
        OfferContentType.LifePotion => LifePotion,
        OfferContentType.LevelUp => LevelUp,
        OfferContentType.Wood => amount < LargeWoodAmount ? WoodSmall : WoodLarge,
        OfferContentType.Stone => amount < LargeStoneAmount ? StoneSmall : StoneLarge,
        OfferContentType.Hourglasses => amount < LargeHourglassesAmount ? HourglassesSmall : HourglassesLarge,
        OfferContentType.Souls => amount < LargeSoulsAmount ? SoulsSmall : SoulsLarge,
        OfferContentType.Metal => amount < LargeMetalAmount ? MetalSmall : MetalLarge,
        OfferContentType.Arcane => amount < LargeArcaneAmount ? ArcaneSmall : ArcaneLarge,
        OfferContentType.LuckyCoins => amount < LargeLuckyCoinsAmount ? LuckyCoinsSmall : LuckyCoinsLarge,
        _ => SpriteProvider.DefaultSprite
    };
}
