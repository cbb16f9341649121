namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The face gives up size, so that the arrows beside it can be hit with a finger.</summary>
public sealed partial class PortraitEditComponent
{
    private const float Inset = 46, Inner = Upright.Pane - 2 * Inset, FaceSize = 392, Between = 892;

    /// <summary>The panel of the face above that of the folk, on one page.</summary>
    public static void StandUpright(Panel face, PortraitEditComponent edit, Panel folk, RaceSelectionComponent races)
    {
        face.OnPage(StageGrid.Top, Between);
        folk.OnPage(Between + 8, StageGrid.Bottom + 12);
        edit.At(Inset, 44, Inner, 660).StandUpright();
        races.At(Inset, 50, Inner, 430).StandUpright();
    }

    private void StandUpright()
    {
        const float left = (Inner - FaceSize) / 2;
        _portrait.At(left, 30, FaceSize, FaceSize);
        _gender.At(left, 448, FaceSize, 88);
        _any.At(left, 552, FaceSize, 96);
        _nose.Node.Parent!.Rect.PlaceAt(Inner - FaceRow.Width, 0, FaceRow.Width, 5 * FaceRow.Height);
    }
}

public sealed partial class RaceSelectionComponent
{
    /// <summary>There is no room for the card; a long press tells about a folk.</summary>
    public void StandUpright()
    {
        float pitch = Rect.Width / InRow;
        for (int i = 0; i < Races; i++)
            _samples[i].At(i % InRow * pitch + (pitch - _samples[i].Rect.Width) / 2, i / InRow * 212).Tip($"folk_info_{(int)_samples[i].Race}");
        _name.Node.Parent!.SetActive(false);
    }
}
