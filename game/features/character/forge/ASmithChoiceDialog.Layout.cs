/*
 * Lays out the dialog in which one of several items is chosen: the item and its partner side by
 * side with the arrow between them, and below them a tray with the choices. The tray holds both
 * the scroller and the empty note, of which Offer shows one at a time. The text IDs are built from
 * _name, so a work named x needs texts for smith_x_title, smith_x_text and smith_choose_x.
 */
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

public abstract partial class ASmithChoiceDialog
{
    private const float ItemSize = 210, ChoiceSize = 164, SideWidth = 340, ArrowSize = 88;

    private readonly ItemView _originalItemView = new(ItemSize), _changedItemView = new(ItemSize, Sign.Help);
    private readonly Paragraph _originalText = Below(), _changedText = Below();
    private readonly Grid _choiceGrid = new() { CellSize = new(ChoiceSize), Spacing = new(Gap.Row), Align = Align.Center, Padding = new(8, 8, 8, 8) };
    /// <summary>
    /// Made in the constructor, because a field initialiser cannot refer to _choiceGrid.
    /// </summary>
    private readonly Scroller _scroller;
    private readonly EmptyNote _nothing = new(Sign.Search);
    private readonly MainButton _okButton;

    /// <summary>Stands between the item and its partner.</summary>
    protected Icon Arrow { get; }

    protected override Node BuildLayout() => Dialog.Middle($"smith_{_name}_title",
        [
            new Paragraph($"smith_{_name}_text").Centered(),
            new SideBySide(
                Side(_originalItemView, _originalText),
                new Group().Sized(ArrowSize, ItemSize).With(Arrow),
                Side(_changedItemView, _changedText)) { Across = Align.Start, Spacing = Gap.Row },
            new Section($"smith_choose_{_name}", new Tray().Holding(new Edges(16, 12, 16, 12), _scroller, _nothing))
        ],
        _okButton.OnClick(OnOkClicked)).OfScene();

    /// <summary>Two lines high, so that a choice does not move what is below.</summary>
    private static Paragraph Below() => new Paragraph("", Sizes.Note) { Role = Role.Link }.Centered().High(78);

    /// <summary>
    /// Both sides have the same fixed width whatever their captions say, which keeps the arrow in
    /// the middle.
    /// </summary>
    private static Column Side(ItemView item, Paragraph text) => new Column(new SideBySide(item), text).Apart(Gap.Sign).Wide(SideWidth);

    /// <summary>An item to choose, with a ring round it while it is chosen.</summary>
    private sealed class ItemButton : VantorButton
    {
        private readonly Image _ring = Artwork.Frame("focus").Fill(-6).Hidden();

        public ItemButton(Item item, Class equippedClass)
        {
            var view = new ItemView(item, ChoiceSize);
            view.Describe(item, equippedClass);
            // The ring alone marks the button, so its usual transition is switched off.
            Transition = Transition.None;
            this.With(view.Fill(), _ring);
        }

        /// <summary>
        /// Show sets this on all buttons in turn, so that no more than one ring is visible.
        /// </summary>
        public bool IsChosen { set => _ring.Shown = value; }
    }
}
