namespace VantorGames.HarnockAndZindle.View;

/// <summary>Who waits with the players until a world opens, and the banners of their shops.</summary>
public sealed record PrestartCommonAssets(Sprite Harnock, Sprite Zindle, Sprite FrameLeft, Sprite FrameRight);

public sealed record PrestartIngameAssets(Sprite Background, Sprite GateTimer, Sprite GateTimerPortrait);

/// <param name="Machine">The clockwork that holds the countdown.</param>
public sealed record PrestartOverlayAssets(Sprite Background, Sprite Machine, Sprite Lights);
