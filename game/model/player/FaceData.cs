using System.Globalization;

namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>The parts of a portrait, by the numbers of their pictures. Hair, brows and beard share one colour.</summary>
public sealed class FaceData
{
    public int Mouth { get; set; } = 1;
    public int Hair { get; set; } = 1;
    public int Brows { get; set; } = 1;
    public int Eyes { get; set; } = 1;
    public int Beard { get; set; } = 1;
    public int Nose { get; set; } = 1;
    public int Ears { get; set; } = 1;
    public int Special { get; set; } = 1;
    public int Special2 { get; set; } = 1;
    /// <summary>Replaces the whole face, unless it is 0.</summary>
    public int SpecialPortrait { get; set; }
    public int HairColor { get; set; } = 1;

    /// <summary>The face as the server reads it. Whatever has the colour of the hair carries it in its hundreds.</summary>
    public override string ToString()
    {
        int color = 100 * HairColor;
        string face = string.Create(
            CultureInfo.InvariantCulture,
            $"{Mouth},{Hair + color},{Brows + color},{Eyes},{Beard + color},{Nose},{Ears},{Special},{Special2}");
        return SpecialPortrait == 0 ? face : string.Create(CultureInfo.InvariantCulture, $"{face},{SpecialPortrait}");
    }
}
