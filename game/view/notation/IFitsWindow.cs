namespace VantorGames.HarnockAndZindle.View;

/// <summary>Something whose size depends on the window, such as a scene.</summary>
public interface IFitsWindow
{
    void Fit(WindowFit window);
}
