namespace VantorGames.HarnockAndZindle.View;

/// <summary>The one thing to do here, 120 high.</summary>
public sealed class MainButton(string textID = "", Sign? sign = null)
    : WordButton("main", textID, sign, Sizes.MainButton, height: 120, narrowest: 340);
