namespace VantorGames.HarnockAndZindle.View.Panels;

/// <summary>A drawer of the bar at the foot, with a sign on it. The one that the player is in stands open.</summary>
internal sealed class BarDrawer : VantorButton
{
    public const float SignInset = 40;

    public BarDrawer(Sprite? sign, bool isOpen)
    {
        var front = Front(isOpen);
        Icon = new Image(sign ?? SpriteProvider.DefaultSprite) { PreserveAspect = true };
        (Target, Transition, NoChildDisabledState) = (front, Transition.SpriteSwap, true);
        Sprites = new StateSprites { Pressed = Artwork.Part("drawer_hover"), Disabled = front.Sprite };
        if (isOpen) front.With(NewRim());
        this.With(front.Fill(), Icon.Fill(SignInset));
    }

    public static Image Front(bool isOpen) => Artwork.Frame(isOpen ? "drawer_open" : "drawer");

    /// <summary>Shines round the place where the player is.</summary>
    public static Image NewRim() => Artwork.Frame("choice_on").Fill(4);
}
