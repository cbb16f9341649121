/*
 * Two fixed palettes of six text colours, picked from by role.
 */
namespace VantorGames.HarnockAndZindle.View;

/// <summary>The colours of texts on one ground.</summary>
public sealed record Roles(uint Text, uint Quiet, uint Good, uint Bad, uint Link, uint Disabled)
{
    public static readonly Roles OnWood = new(0xFBEBC6, 0xD9BE92, 0xB4DD7C, 0xFFAE99, 0xFFD37A, 0xC4B8A9);
    public static readonly Roles OnParchment = new(0x2B1A16, 0x68452F, 0x2F5E22, 0x9A2A22, 0x7A3A12, 0x5E5143);

    /// <summary>
    /// Entries carry no alpha, since Price writes Bad as six hex digits; it is added here, so
    /// 0xFBEBC6 gives 0xFFFBEBC6.
    /// </summary>
    public SKColor this[Role role] => new(0xFF000000u | role switch
    {
        Role.Quiet => Quiet,
        Role.Good => Good,
        Role.Bad => Bad,
        Role.Link => Link,
        Role.Disabled => Disabled,
        _ => Text
    });
}
