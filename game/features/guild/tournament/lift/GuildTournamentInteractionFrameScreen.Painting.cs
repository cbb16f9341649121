/*
 * Puts the loaded sprites on the cage, the doors, the rope and the place outside. TakePictures
 * runs when the screen opens and relies on the preloaded content, while ShowPlace loads the
 * painting of the current floor itself and runs again on updates.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

public sealed partial class GuildTournamentInteractionFrameScreen
{
    private void TakePictures()
    {
        var cage = ContentManager.GetContent<GTMonsterScreenBackground>(GTMonsterScreenBackground.GetContentIdentifier())!;
        (_elevator.Sprite, _needle.Sprite) = (cage.Elevator, cage.Needle);
        (_elevatorDoors.DoorLeft.Sprite, _elevatorDoors.DoorRight.Sprite) = (cage.ElevatorDoorLeft, cage.ElevatorDoorRight);
        _rope.RopeImage.Sprite = ContentManager.GetContent<GTInteractionFrameSprites>()!.SwitchRope;
        ShowPlace();
    }

    /// <summary>A hero who falls back while the lift is open may land in another area.</summary>
    private void ShowPlace() => ContentManager.LoadContent(GuildTournamentTools.GetBackground(Tournament.Level), () =>
    {
        // The level is read anew, as it may have changed during the load. If its painting is not
        // there, the old one stays.
        if (IsGone || ContentManager.GetContent<Sprite>(GuildTournamentTools.GetBackground(Tournament.Level)) is not { } place) return;
        _scene.Picture.Sprite = _background.Sprite = place;
        GuildTournamentTools.SetBackgroundPosition(_background, GuildTournamentTools.GetBackgroundIndex(Tournament.Level));
    });
}
