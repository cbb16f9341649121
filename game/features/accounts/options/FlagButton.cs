namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Shows what is chosen in a list of flags, and opens the list.</summary>
public sealed class FlagButton : WordButton
{
    private readonly Image _flag = new() { PreserveAspect = true };

    public FlagButton() : base("button", "", null, Sizes.Button, height: 100, narrowest: 200)
    {
        this.With(_flag.At(34, 18, 60, 46));
        Text!.Fill(100, 0, 36, 0);
    }

    public void ShowChoice(Sprite? flag, string name)
    {
        (_flag.Sprite, Text!.Text) = (flag, name);
        _flag.Tint = new(1, 1, 1, Interactable ? 1 : 0.5f);
    }
}
