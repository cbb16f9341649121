namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Stands for a method of single sign-on: wax in its colour, with one of the game's own signs pressed into it.</summary>
internal sealed class SsoSeal : Component
{
    private const float EmblemShare = 0.52f, Milk = 0.12f;

    /// <summary>All that have a seal.</summary>
    public static readonly string[] MethodNames =
    [
        SsoManager.MethodNameFacebook, SsoManager.MethodNameGameCenter, SsoManager.MethodNameGooglePlayGames, SsoManager.MethodNameSteam,
        SsoManager.MethodSignInWithApple
    ];

    public SsoSeal(string methodName, float size)
    {
        var wax = new Image(Artwork.Get("icons", "wax")) { Color = (SKColor)SsoManager.GetSSOColor(methodName).Mix(SKColors.White, Milk) };
        var emblem = new Image(SsoManager.FindIconSprite(methodName, SsoIconSprites));
        this.With(wax.Fill(), emblem.Fill(size * (1 - EmblemShare) / 2)).Sized(size, size);
    }

    private static IEnumerable<Sprite> SsoIconSprites => MethodNames.Select(name => Artwork.Get("icons", $"sso_{name.Replace(' ', '_')}"));
}

/// <summary>A button with the seal of its method on its left end.</summary>
internal sealed class SsoButton : WordButton
{
    public const float Narrowest = 560;

    private const float SealSize = 108;

    public SsoButton(ASsoMethod method, string textID) : base("button", textID, sign: null, Sizes.Button, height: 100, Narrowest)
    {
        Face.AddChild(new SsoSeal(method.MethodName, SealSize).At(-6, -8));
        Text!.Fill(SealSize - 12, 0, 24, 0);
    }
}
