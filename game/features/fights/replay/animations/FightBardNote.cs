/*
 * Shows one note as three images, a coloured glow, a cream halo and the sprite, and blends them in
 * and out by tint alone. FightBardNoteAnimation owns the notes: it resets them for a song, fades
 * them in, and lets one glow and fade as it flies. A note is inactive until its owner shows it or
 * FadeIn is called.
 */
using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>One note of a song, with a glow behind it.</summary>
public sealed class FightBardNote : Component
{
    private readonly Image _image = new(SpriteProvider.DefaultSprite), _glowImage = new(Artwork.Particle("glow"));
    // A thin note is lost before a crowd without it.
    private readonly Image _halo = new(Artwork.Particle("glow")) { Color = Caption.Cream };

    public FightBardNote(float size)
    {
        this.With(_glowImage.Fill(-size * 0.7f), _halo.Fill(-size * 0.45f), _image.Fill()).Sized(size, size);
        Node.SetActive(false);
    }

    public Vector2 Position { get => Rect.Position; set => Rect.Position = value; }
    public Sprite Sprite { set => _image.Sprite = value; }

    public void ResetNote(bool flipped)
    {
        (_image.Color, _image.IsMirrored, Rect.Scale) = (SKColors.White, flipped, Vector2.One);
        Fade(SKColors.White, 0);
        _glowImage.FadeTint(Clear, 0);
    }

    public void FadeIn(float duration)
    {
        Node.SetActive(true);
        _glowImage.FadeTint(Clear, 0);
        // The fade of no length sets the starting point, so the next one begins at clear whatever
        // the note looked like before.
        Fade(Clear, 0);
        Fade(SKColors.White, duration);
    }

    public void FadeOut(float duration)
    {
        Fade(Clear, duration);
        _glowImage.FadeTint(Clear, duration);
    }

    public void Glow(SKColorF color, float fadeInDuration)
    {
        // The colour carries the hue and the tint only the opacity, so FadeOut can use the same
        // clear tint for every layer.
        _glowImage.Color = color;
        _glowImage.FadeTint(Clear, 0);
        _glowImage.FadeTint(SKColors.White, fadeInDuration);
    }

    private void Fade(SKColorF tint, float duration)
    {
        _image.FadeTint(tint, duration);
        _halo.FadeTint(tint, duration);
    }

    private static SKColorF Clear => new(1, 1, 1, 0);
}
