using System.Globalization;

namespace VantorGames.HarnockAndZindle.View;

public sealed record IdleGameShopSprites(Sprite MerchantItemBackground, Sprite MerchantItemBackgroundHover, Sprite PackageGlow, Sprite PriceTag);

public sealed record IdleGameCompletedSprites(Sprite TopRune, Sprite TopRuneBackgroundGlow, Sprite BannerBackgroundGlow, Sprite BannerOpened,
    Sprite MovingBannerBottom, Sprite Harnock, Sprite Zindle, Sprite BottomRunesBackground);

/// <summary>What a player of the band wears. The merchant sells the better two.</summary>
public enum Jacket { Own, Gold, Platinum }

/// <summary>The pictures of the band. They are painted beside the game, from the moment they are asked for.</summary>
public static class BandSprites
{
    public const int Poses = 8;

    public static Sprite Notes => Artwork.Get("icons", "symbol_notes");

    public static Sprite Rune => Artwork.Get("icons", "symbol_rune");

    /// <param name="index">From 0.</param>
    /// <param name="pose">Without one he waits.</param>
    public static Sprite Player(int index, Jacket jacket, int? pose = null)
    {
        string cloth = jacket switch { Jacket.Gold => "#E9B93E", Jacket.Platinum => "#DCE8EE", _ => "" };
        return Artwork.Get("idlegame/idlegameicons",
            string.Create(CultureInfo.InvariantCulture, $"hz_icon_idlegame_{index + 1}{(pose == null ? "" : "/")}{pose}{cloth}"));
    }
}
