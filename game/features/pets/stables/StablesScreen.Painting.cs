/*
 * Puts the stable's pictures for the player's attitude into their images, and shows the night
 * picture only when the server's daytime is night.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of the stables, by day and by night.</summary>
public sealed partial class StablesScreen
{
    private void Paint()
    {
        _scene.Picture.Sprite = Get("background");
        for (int i = 0; i < MountCount; i++) Put(_animals[i], Get($"mount/{i}"));
        Put(_keeper, Get("stable_guy"));
        Put(_night, Get("dealer_night"));
        _night.Shown = GameModel.Server.GetDaytime(eventOverride: false) == Daytime.Night;

        Sprite? Get(string part) => ContentManager.GetContent<Sprite>(PartOf(part));
    }

    private static void Put(Image image, Sprite? sprite)
    {
        // The sprite goes in first, because AsPainted works on the image as it then stands.
        image.Sprite = sprite;
        image.AsPainted();
    }
}
