/*
 * A button for one event, which keeps the localized name and description so that its owner can
 * show them elsewhere. Setup fills it and may be called again for another event; the name and
 * description are empty before. The owner switches the ring through IsSelected, as a click changes
 * nothing here by itself.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The sign of an event that runs. The chosen one glints in a ring.</summary>
public sealed class IngameEventIcon : VantorButton
{
    private readonly Image _icon = new() { PreserveAspect = true, TakesHits = true }, _selectedGlow = Artwork.Frame("focus").Hidden();
    private readonly ToolTip _toolTip = new() { UseText = true };

    public IngameEventIcon()
    {
        Transition = Transition.None;
        Node.Add(_toolTip);
        // The picture stays 4 inside the edge, while the ring reaches 10 beyond it.
        this.With(_icon.Fill(4), _selectedGlow.Fill(-10));
    }

    public EventIconType IconType { get; private set; }
    public Sprite? Picture => _icon.Sprite;
    public string EventName { get; private set; } = "";
    public string EventDescription { get; private set; } = "";

    public bool IsSelected
    {
        set
        {
            _selectedGlow.Shown = value;
            _icon.SetGlint(value);
        }
    }

    public void Setup(EventIconType iconType, Sprite? eventSprite, SpecialEvent specialEventType)
    {
        (IconType, _icon.Sprite) = (iconType, eventSprite);
        EventName = LocaProvider.Localize(IngameEventLocaHelper.GetEventNameKey(iconType));
        // These four sale types take their text from the special event; for all others
        // specialEventType is not used.
        EventDescription = iconType is EventIconType.BlackFriday or EventIconType.SaleSeasonal or EventIconType.SaleChristmas
            or EventIconType.SaleNewYear
            ? IngameEventLocaHelper.GetSaleEventDescription(specialEventType)
            : LocaProvider.Localize(IngameEventLocaHelper.GetEventDescriptionKey(iconType), IngameEventLocaHelper.GetEventValues(iconType));
        // Reads EventName, so it must come after the name has been set.
        _toolTip.ToolTipTextID = $"{EventName.MakeWhite()}\n{LocaProvider.Localize("more_infos")}!";
    }
}
