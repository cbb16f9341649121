namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A hollow in which things are dropped that the player wants to part with.</summary>
internal sealed class DropTray : DropPlace
{
    public DropTray(Sign sign, string textID, Action<DraggableItem> take) : base(take)
    {
        this.With(new Tray(new Icon(sign, 56).At(18, 22), new Label(textID).Fill(88, 0, 16, 0)).Fill()).Sized(368, 100);
        Light.Node.ToFront();
    }
}
