namespace VantorGames.HarnockAndZindle.View;

/// <summary>Any other action, 100 high.</summary>
public sealed class WoodButton(string textID = "", Sign? sign = null) : WordButton("button", textID, sign, Sizes.Button, height: 100, narrowest: 200);
