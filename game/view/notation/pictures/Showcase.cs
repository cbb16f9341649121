/*
 * Stacks a coloured cloth, a glow, the thing and a rim; callers set the picture through Thing, or
 * through Sign for a sign painted at 208.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>A thing in a frame, before a warm light: what a dialog is about.</summary>
public sealed class Showcase : Component, IGround
{
    private const float Rim = 12, AroundThing = 26;
    private const int SignSize = 208;

    /// <summary>
    /// Thing is made by its initializer before this body runs, so it can be placed here.
    /// </summary>
    public Showcase(SKColor? cloth = null) => this.With(
        new Image { Color = cloth ?? Dye.Fir }.Fill(Rim),
        new Image(Artwork.Part("portrait_glow")) { Color = Caption.Cream.WithAlpha(170) }.Fill(Rim),
        Thing.Fill(AroundThing), Artwork.Frame("rim").Fill());

    public Showcase(Sign sign) : this() => Sign = sign;

    public Image Thing { get; } = new() { PreserveAspect = true };
    public Sign Sign { set => Thing.Sprite = Artwork.Of(value, SignSize); }
    public Roles Roles => Roles.OnWood;
}
