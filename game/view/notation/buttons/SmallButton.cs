namespace VantorGames.HarnockAndZindle.View;

/// <summary>An action inside a group, 72 high.</summary>
public sealed class SmallButton(string textID = "", Sign? sign = null)
    : WordButton("small", textID, sign, Sizes.SmallButton, height: 72, narrowest: 160);
