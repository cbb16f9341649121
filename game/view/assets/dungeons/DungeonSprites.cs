/*
 * Groups the pictures of the dungeon screens into records and picks among them by dungeon state,
 * class or element. The picking is done in switch expressions whose last arm covers values without
 * a picture of their own. ElementalSprites also writes to the images it is given:
 * SetElementalInfos first shows or hides the marks, then calls the icon and frame setters, which
 * both read PicturesOf.
 */
using System.Numerics;
using VantorGames.Engine.Content;

namespace VantorGames.HarnockAndZindle.View;

public sealed record DungeonSprites(Sprite ButtonSprite, Sprite ButtonHoverSprite, Sprite ButtonSelectedSprite, Sprite OpenSprite,
    Sprite DoneSprite, Sprite ClosedSprite, Sprite OpeningSprite, Sprite HellHand, Sprite ShipLight, Sprite ShipShadow,
    Sprite HarnockAndZindleAllClosed, Sprite HarnockAndZindleNewKey)
{
    public Sprite ButtonHoveredSprite => ButtonHoverSprite;

    public Sprite GetShip(bool isShadow) => isShadow ? ShipShadow : ShipLight;

    /// <summary>
    /// Open and ClosedForToday share OpenSprite, and a state not named here falls to ClosedSprite.
    /// The side belongs to the picture, so a caller should apply both: Done gives DoneSprite with
    /// (78, 78), Unavailable the icon with (110, 110).
    /// </summary>
    public Sprite GetDungeonStateSprite(DungeonState state, out Vector2 size)
    {
        (var sprite, float side) = state switch
        {
            DungeonState.Open or DungeonState.ClosedForToday => (OpenSprite, 96),
            DungeonState.Done => (DoneSprite, 78),
            DungeonState.Unavailable => (IconProvider.NotAvailable, 110),
            DungeonState.Opening => (OpeningSprite, 96),
            _ => (ClosedSprite, 96)
        };
        size = new(side);
        return sprite;
    }
}

/// <summary>The map of one world, strip by strip, and the landmarks of its dungeons in the order of their numbers.</summary>
[PaintedWhenSeen]
public sealed record DungeonWorldSprites(Sprite[] BackgroundSprites, Sprite[] Landmarks, Sprite SkyUnderlay, Sprite BottomOverlay)
{
    /// <summary>
    /// The selector names each picture field of the record and spreads the arrays. A picture added
    /// to the record must be added here too, or it isn't handed to NextPictures.
    /// </summary>
    public static void PaintAll(bool isShadow) => NextPictures.Paint<DungeonWorldSprites>(ContentIdentifierHelper.GetDungeonWorldIdentifier(isShadow),
        world => [.. world.BackgroundSprites, .. world.Landmarks, world.SkyUnderlay, world.BottomOverlay]);
}

/// <summary>The cards before the worlds, by their types, and the scribbles on the wall behind them.</summary>
[PaintedWhenSeen]
public sealed record DungeonsOverviewSprites(Sprite[] CardCovers, Sprite[] CardClosedOverlays, Sprite SinglePortalClosedForToday,
    Sprite FightWithCompanions, Sprite RunningSwordsMan, Sprite RunningMan, Sprite Dragon, Sprite Rabbit, Sprite Heart, Sprite IWasHere);

public sealed record TowerSprites(Sprite Background, Sprite TowerRoof, Sprite WindowOpen, Sprite WindowClosed);

public sealed record CompanionSprites(Sprite Warrior, Sprite Mage, Sprite Scout, Sprite Doll)
{
    public Sprite GetCompanion(Class companionClass) => companionClass switch
    {
        Class.Warrior => Warrior,
        Class.Mage => Mage,
        Class.Scout => Scout,
        _ => SpriteProvider.DefaultSprite
    };

    public Sprite GetDoll() => Doll;
    /// <summary>
    /// The doll is sorted out first, so GetClass is asked just about the other types.
    /// </summary>
    public Sprite Of(CompanionType type) => type == CompanionType.Doll ? GetDoll() : GetCompanion(type.GetClass());
}

/// <summary>Marks a monster that fights with an element: a sign, and a rim in two parts.</summary>
[PaintedWhenSeen]
public sealed record ElementalSprites(Sprite Fire, Sprite[] FireFrame, Sprite Ice, Sprite[] IceFrame, Sprite Lightning, Sprite[] LightningFrame)
{
    public static Core.Content.ContentIdentifier GetContentIdentifier() =>
        new(typeof(ElementalSprites), "elemental" + ContentIdentifierHelper.Suffix, "Elemental" + ContentIdentifierHelper.Suffix);

    /// <param name="frameElementalIcons">The lower and the upper part of the rim.</param>
    public void SetElementalInfos(ElementalType type, Image elementalIcon, Image[] frameElementalIcons, Node container)
    {
        container.SetActive(type != ElementalType.None);
        foreach (var part in frameElementalIcons) part.Shown = type != ElementalType.None;
        // The marks are hidden by now, so they may keep the sprites of the last element until
        // another one replaces them.
        if (type == ElementalType.None) return;
        SetElementalIcon(type, elementalIcon);
        SetElementalFrame(type, frameElementalIcons);
    }

    public void SetElementalIcon(ElementalType type, Image elementalIcon) => elementalIcon.Sprite = PicturesOf(type).Icon;

    /// <summary>A reduced picture is as large as the full one, so the parts keep their scale.</summary>
    public void SetElementalFrame(ElementalType type, Image[] frameElementalIcons)
    {
        // Parts and pictures pair up by position: part 0 takes entry 0 of the frame, so callers
        // must pass the lower part before the upper.
        foreach (var (i, part) in frameElementalIcons.Index())
        {
            part.Sprite = PicturesOf(type).Frame.At(i);
            // Has to follow the assignment, since the size comes from the sprite the part holds.
            part.SetNativeSize();
        }
    }

    private (Sprite Icon, Sprite[] Frame) PicturesOf(ElementalType type) => type switch
    {
        ElementalType.Fire => (Fire, FireFrame),
        ElementalType.Ice => (Ice, IceFrame),
        ElementalType.Lightning => (Lightning, LightningFrame),
        _ => (SpriteProvider.DefaultSprite, [])
    };
}
