using System.Numerics;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What three dice of one side win, and how many times more of it an event gives.</summary>
internal sealed class DicePrize : Component, IGround, IFrameStep
{
    public const float Width = 184, Height = 96;

    private static readonly (Sign Sign, SpecialSubEvent Event)[] Prizes =
    [
        (Sign.Gold, SpecialSubEvent.Gold), (Sign.Stone, SpecialSubEvent.Fortress), (Sign.Wood, SpecialSubEvent.Fortress),
        (Sign.Soul, SpecialSubEvent.Underworld), (Sign.Splinter, SpecialSubEvent.Blacksmith), (Sign.Hourglass, SpecialSubEvent.Hourglass)
    ];

    private readonly int _side;
    private readonly Icon _icon;
    private readonly Image _light = Artwork.Frame("focus").Fill(-6).Hidden();
    private readonly Caption _factor = new("", 30);

    public DicePrize(int side)
    {
        _side = side;
        _icon = new Icon(Prizes[side - 1].Sign, 66);
        var die = new DiePicture { HasShadow = false, Pose = new(new(0, 0.5f, 0), DiePicture.FacingPlayer * DieRoll.Lying(side), 0.6f) };
        this.With(Artwork.Frame("tray").Fill(), die.At(16, 12, 72, 72), _icon.At(98, 15), _factor.At(118, 50, 66, 44), _light)
            .Tip($"dice_prize_{side}").Sized(Width, Height);
    }

    public Roles Roles => Roles.OnWood;
    public Sign Sign => _side == 1 && IsEpic ? Sign.Chest : Prizes[_side - 1].Sign;

    /// <summary>How many dice show it, from three on.</summary>
    public int Count
    {
        get;
        set
        {
            field = value;
            _light.Shown = value > 0;
            _icon.Rect.Scale = Vector2.One;
        }
    }

    private bool IsEpic { get; set; }

    public void ShowEvents(Tavern tavern)
    {
        IsEpic = tavern.IsEpicGambleEvent;
        _icon.Sign = Sign;
        var special = Prizes[_side - 1].Event;
        bool isMore = tavern.IsSubEventActive(special) && !(_side == 1 && IsEpic);
        _factor.Text = isMore ? $"{SpecialEventProvider.GetSubEventMultiplicator(special).ToNumberString()}x" : "";
    }

    public void Frame()
    {
        if (Count > 0) _icon.Rect.Scale = new(1 + Wave.Sine(5) * Count switch { 3 => 0.05f, 4 => 0.12f, _ => 0.2f });
    }
}
