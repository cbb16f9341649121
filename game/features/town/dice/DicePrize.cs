using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A face of a die beside what three of it win. It lights up when they have.</summary>
internal sealed class DicePrize : Component, IGround
{
    public const float Narrowest = 124;

    private const float Height = 80;

    private readonly int _type;
    private readonly Icon _icon = new(Sign.Gold, ScreenManager.IsPortrait ? 50 : 60);
    private readonly Image _light = Artwork.Frame("focus").Fill(-6).Hidden();
    private readonly DiePicture _die = new();

    public DicePrize(int type)
    {
        _type = type;
        // In the middle of the view and turned to the eye, so that only this face is seen.
        var (face, toEye) = (DiceGameComponent.FaceDirs[type], Vector3.Normalize(DiceCamera.Eye));
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -MathF.Acos(toEye.Y)) * DiceGameDiceComponent.TurnBetween(face, Vector3.UnitY);
        _die.Pose = new(Vector3.Zero, turn, Size: 0.05f);
        this.With(new DyedWood("tray").Fill(), new SideBySide(_die.Sized(52, 52), _icon) { Spacing = Gap.Sign }.Fill(0, 10, 0, 10), _light)
            .Tip($"dice_prize_{type + 1}").Sized(Narrowest, Height);
    }

    public Roles Roles => Roles.OnWood;
    public bool IsWon { set => _light.Shown = value; }

    public void ShowEvents(SpecialSubEvent events) =>
        (_icon.Sign, _die.IsEpic) = (DiceRewards.SignOf(_type, events), events.HasFlag(SpecialSubEvent.EpicGamble));
}
