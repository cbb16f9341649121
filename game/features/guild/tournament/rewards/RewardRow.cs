/*
 * Shows up to five rewards, each an icon over its amount. The constructor makes the five places
 * once; Show has GuildTournamentTools fill them and then hides those left over, or the whole row
 * if there are none.
 */
namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Rewards side by side, each a picture over its amount.</summary>
internal sealed class RewardRow : Line
{
    private const int Places = 5;
    private const float IconSize = 72, Height = 116;

    private readonly Image[] _icons = [.. Enumerable.Range(0, Places).Select(_ => new Image { PreserveAspect = true })];
    private readonly LocaText[] _texts = [.. Enumerable.Range(0, Places).Select(_ => new Label().Centered())];
    private readonly Column[] _places;

    /// <param name="placeWidth">Of one reward. Where there is too little room, they move together.</param>
    public RewardRow(float placeWidth)
    {
        _places = [.. _icons.Zip(_texts, (icon, text) => new Column(new SideBySide(icon.Sized(IconSize, IconSize)), text).Apart(0).Wide(placeWidth))];
        (Spacing, Along) = (0, Engine.Layout.Align.Center);
        this.High(Height).With([.. _places.Select(place => place.Node)]);
    }

    public void Show(IReadOnlyList<GuildTournamentReward>? rewards, Role role = Role.Text)
    {
        // The role comes first, because the colour of the first text is passed on to SetupRewards
        // in the next line. The cast holds as the constructor fills the array with Labels.
        foreach (var text in _texts) ((Label)text).Role = role;
        int count = GuildTournamentTools.SetupRewards(_icons, _texts, rewards, _texts[0].Color);
        // With two rewards, places 0 and 1 are shown and 2 to 4 hidden.
        for (int i = 0; i < Places; i++) _places[i].Shown = i < count;
        Shown = count > 0;
    }
}
