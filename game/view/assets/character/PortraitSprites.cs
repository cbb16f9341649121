namespace VantorGames.HarnockAndZindle.View;

/// <summary>One picture for each colour of hair.</summary>
public sealed record HairColorSprites(Sprite[] Sprites);

/// <summary>The parts of a face, by the numbers of a portrait.</summary>
public sealed record PortraitSprites(ClassSprites Body, Sprite[] MouthSprites, Sprite[] NoseSprites, Sprite[] EarsSprites, Sprite[] EyesSprites,
    HairColorSprites[] BrowsSprites, HairColorSprites[] HairSprites, HairColorSprites[] BeardSprites, Sprite[] SpecialSprites,
    Sprite[] Special2Sprites);

public sealed record ProgressbarAssets(Sprite TavernBar, Sprite AdventureBar, Sprite WorkBar);

public sealed record ProgressbarOverlayAssets(Sprite Worm, Sprite Embers, Sprite Candle, Sprite LeatherStraps);
