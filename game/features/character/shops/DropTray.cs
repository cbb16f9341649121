namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A hollow for items that the player wants to part with.</summary>
internal sealed class DropTray : DropPlace
{
    private readonly Action<DraggableItem> _take;

    public DropTray(Sign sign, string textID, Action<DraggableItem> take)
    {
        _take = take;
        var words = new Label(textID, 30) { Wraps = true };
        this.With(new Tray(new Icon(sign, 56).At(18, 22), words.Fill(88, 0, 16, 0)).Fill()).Sized(368, 100);
        Light.Node.ToFront();
    }

    protected override void Take(DraggableItem source) => _take(source);
}
