using VantorGames.Core.Content;
using VantorGames.Engine.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The blessings and curses of the legendary dungeon. The name of each picture ends in its number.</summary>
public sealed record DotBuffSprites(Sprite EmptyBuffSlot, Sprite EmptyDebuffSlot, Sprite[] Sprites, Sprite Fallback)
{
    private const int FirstDebuff = 100;

    public Sprite GetBuffSprite(DungeonBuffType type) => Array.FindLast(Sprites, sprite => type != 0 && TypeOf(sprite.Name) == (int)type) ?? Fallback;

    private static int TypeOf(string name) => int.TryParse(name.Replace("_sd", "").Split('_')[^1], out int number)
        ? number + (name.Contains("debuff") ? FirstDebuff : 0) : 0;
}

public sealed record DotGemOfFateSprites(Sprite[] GemsOfFate)
{
    public static ContentIdentifier GemOfFateIdentifier => ContentIdentifierHelper.GetIdentifier(typeof(DotGemOfFateSprites));

    public Sprite GetGemOfFateSprites(DungeonGemOfFate type) => GemsOfFate.ElementAtOrDefault((int)type - 1) ?? SpriteProvider.DefaultSprite;
}

/// <summary>What lies over the rooms, and the shrine in which a gem of fate is chosen.</summary>
public sealed record DotUISprites(Sprite GemOfFateDisplay, Sprite GemOfFateDisplayUltimate,
    [field: PaintedWhenSeen] Sprite GemOfFateSelectionBackground, [field: PaintedWhenSeen] Sprite GemOfFateSelectionGlow,
    Sprite GemOfFateSocket, Sprite GemOfFateSelectionMarker, Sprite Pedestal, Sprite TutorialArrow, Sprite DamageBorder, Sprite[] Flame)
{
    public Sprite GetGemOfFateDisplay(bool isUltimate) => isUltimate ? GemOfFateDisplayUltimate : GemOfFateDisplay;
}

/// <summary>The hall at the end of a run.</summary>
public sealed record DotWinSprites(Sprite Background, Sprite Foreground, Sprite ChestClosed, Sprite ChestOpened, Sprite Confetti1, Sprite Confetti2);

/// <summary>The gates of the two modes, as parts of the painting that they stand in.</summary>
public sealed record DotModeSelectSprites(Sprite StandardModeBG, Sprite UltimateModeBG, Sprite Eyelids, Sprite Pupils);

/// <summary>The skull above the banner of each mode.</summary>
public sealed record DotModeSprites(Sprite BannerDecoration, Sprite BannerDecorationUltimate)
{
    public Sprite GetBannerDecoration(bool ultimate) => ultimate ? BannerDecorationUltimate : BannerDecoration;
}

/// <summary>What becomes of a hero who has died, and what helps.</summary>
public sealed record DotDeathSprites(Sprite Grave, Sprite Soul, Sprite Cart, Sprite Sip, Sprite Draught);

/// <summary>What the floor map is built from.</summary>
public sealed record DotOverviewAssets(Sprite GemOfFateSocket, Sprite ClosedDoor, Sprite Skull, Sprite VictorySkull, Sprite Chain, Sprite ShopIcon,
    Sprite SecondFloorDebuff, Sprite ThirdFloorDebuff, Sprite FourthFloorDebuff);

/// <summary>The ground that a theme's floor map hangs in, and what the boss of each floor stands before.</summary>
public sealed record DotMapSprites(Sprite Ground, Sprite[] Niches)
{
    public static ContentIdentifier GetIdentifier(IADungeonType dungeonType)
    {
        string name = $"{DotTools.GetName(dungeonType)}_map_base{ContentIdentifierHelper.Suffix}";
        return new(typeof(DotMapSprites), "dot/" + name, name);
    }
}
