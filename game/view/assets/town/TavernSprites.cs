using VantorGames.VantorSystem;

namespace VantorGames.HarnockAndZindle.View;

public sealed record BaseTavernSprites(Sprite BackgroundImageSprite, Sprite ShellGamerOverlaySprite, Sprite BarkeeperOverlaySprite,
    Sprite GuardOverlaySprite, Sprite ToiletOverlaySprite);

/// <summary>What moves in the tap-room, and on the way from it.</summary>
public sealed record TavernLifeSprites(Sprite[] Fire, Sprite[] Snail, Sprite Candle, Sprite CandleFire);

public sealed record TavernAssets(Sprite PillarSprite, Sprite[] QuestButtonSprites, Sprite[] QuestGiverPortraitSprites, Sprite DailyQuestSprite,
    Sprite DailyQuestPortraitSprite, Sprite AdentCalendar)
{
    public Sprite GetQuestTabButtonSprite(bool isActive) => QuestButtonSprites.At(isActive ? 0 : 1);
}

public sealed record TavernTabSprites(Sprite[] QuestTabSprites)
{
    public Sprite? GetQuestTabContainerSprite(int index) => QuestTabSprites.ElementAtOrDefault(index);
}

/// <summary>The event of a season hangs its things up in the tap-room.</summary>
public sealed record TavernEventSprites(Sprite BackSprite, Sprite FrontSprite, Sprite CandeholderSprite);

/// <summary>The wreath of Advent, with a burning candle more each time.</summary>
public sealed record TavernAdventCandleHolder(Sprite[] Wreath)
{
    public static int Advent => CountCandles(VantorDateTime.Now);

    /// <summary>How many candles burn, from the first Sunday of Advent to the day after Christmas.</summary>
    public static int CountCandles(DateTime now)
    {
        if (now.Month < 11 || now is { Month: 12, Day: > 26 }) return 0;
        var fourth = new DateTime(now.Year, 12, 24);
        fourth = fourth.AddDays(-(int)fourth.DayOfWeek);
        return Math.Clamp((int)Math.Floor((now - fourth).TotalDays / 7) + 4, 0, 4);
    }
}

/// <summary>One who has a job for the player.</summary>
/// <param name="HoverSprite">The same under the pointer.</param>
public sealed record QuestGiverSprite(Sprite BodySprite, Sprite HoverSprite, Sprite HeadSprite);

/// <summary>The hosts of the tavern's side rooms.</summary>
public sealed record TavernSubScreenSprites(Sprite CityguardPortraitSprite, Sprite BarkeeperPortraitSprite, Sprite[] Portraits, Sprite Cup,
    Sprite Ball)
{
    public Sprite ShellGamerSeriousFrown => Portraits.At(0);
    public Sprite ShellGamerFrown => Portraits.At(1);
    public Sprite ShellGamerHappy => Portraits.At(2);
    public Sprite ShellGamerEyeballsPopping => Portraits.At(3);

    /// <summary>His face follows what he says.</summary>
    public Sprite GetShellGamerPortrait(int index) => index switch
    {
        1 => ShellGamerSeriousFrown,
        2 => ShellGamerFrown,
        >= 6 and <= 10 => ShellGamerEyeballsPopping,
        _ => ShellGamerHappy
    };
}

public sealed record ToiletSprites(Sprite BackgroundSprite, Sprite TankLiquidSprite, Sprite TankOverlaySprite, Sprite TankCleanOverlaySprite,
    Sprite[] ChainSprites, Sprite[] FlashSprites, Sprite TopLightSprite);
