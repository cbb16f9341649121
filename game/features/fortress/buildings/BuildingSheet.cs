using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>
/// The pattern of the dialogs of fortress and underworld. At the left their subject stands on its ground, with its own action under it.
/// At the right, from the top: what it is, what it does, what it costs, and the buttons. In an upright window the picture is above the words.
/// </summary>
internal sealed class BuildingSheet
{
    private const float Width = 1496, LowestPicture = 440, UprightPicture = 420, LowestUprightPicture = 150;

    private readonly Caption _billHeading = new Caption().ToLeft();
    private readonly Label _duration = new Label().ToRight();
    private readonly CostTrays _costs = new();
    private readonly Column _bill;

    public BuildingSheet() => _bill = new Column(new Line(_billHeading.Grows(), _duration), _costs).Apart(Gap.Sign);

    public Ribbon Title { get; } = new();
    public BuildingView Picture { get; } = new();
    public Paragraph Description { get; } = new();
    /// <summary>Stands where the main button would.</summary>
    public Hindrance Hindrance { get; } = new();

    /// <param name="middle">Between the description and the costs.</param>
    /// <param name="ownAction">Of the subject itself, such as the way to its counter.</param>
    /// <param name="buttons">The main one last. Those that are shown share the row.</param>
    public Dialog Build(Node middle, WordButton? ownAction, params ReadOnlySpan<WordButton> buttons)
    {
        var foot = new Line();
        foreach (var button in buttons)
        {
            if (button is MainButton) button.Node.Add(new LayoutSize { Flexible = new(1, 0) });
            foot.With(button);
        }
        var words = new Column(Description, middle, _bill).Apart(Gap.Group);
        Node[] own = ownAction == null ? [] : [ownAction];
        var dialog = Dialog.Large(Title, [ScreenManager.IsPortrait ? Stacked(words, own, foot) : SideBySide(words, own, foot)]).OfScene();
        dialog.Width = Width;
        return dialog;
    }

    /// <summary>A price of nothing hides the costs.</summary>
    /// <param name="duration">For a time that stands on no button.</param>
    public void ShowBill(string heading, Price price, string duration = "")
    {
        (_bill.Shown, _billHeading.Text, _costs.Price) = (!price.IsFree, heading, price);
        _duration.Text = duration.Length > 0 ? LocaProvider.Localize("duration_label", $"{Artwork.InText(Sign.Clock)} {duration}") : "";
    }

    private Node SideBySide(Column words, Node[] own, Line foot) => new Line(
        new Column([Picture.High(LowestPicture).Grows(), .. own]).Apart(Gap.Group).Wide(Dialog.LargePicture),
        new Column(words.Grows(), Hindrance, foot).Apart(Gap.Group).Grows())
    { Spacing = Gap.Section, Stretch = true };

    private Node Stacked(Column words, Node[] own, Line foot)
    {
        Picture.High(UprightPicture).Node.Get<LayoutSize>()!.Minimum = new(0, LowestUprightPicture);
        return new Column([Picture, words.Apart(Gap.Row), Hindrance, .. own, foot]);
    }
}
