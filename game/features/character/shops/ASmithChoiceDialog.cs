/*
 * Carries the common part of the smith's dialogs in which one of several results is picked and
 * paid for. A subclass opens it through OnOpenScreen, gathers its choices and hands them to Show,
 * which builds a button for each. A click or an arrow key leads to Choose, which asks the subclass
 * for the result through GetResult and previews it. Confirm then sends the request that Order
 * builds and closes the dialog. The index passed to GetResult and Order is the place in the array
 * last given to Show, so the subclass must keep its own list in that same order.
 */
using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lets the player choose what a thing becomes, shows both side by side, and asks for mushrooms.</summary>
public abstract class ASmithChoiceDialog : AHZScreen<BlackSmithActionDialogScreenProperties>
{
    private const float ChoiceSize = 164;

    private readonly string _titleID, _textID;
    private readonly Slot _before = new(150) { CanDrop = false }, _after = new(150, Sign.Help) { CanDrop = false };
    private readonly Grid _choices = new() { CellSize = new(ChoiceSize), Spacing = new(Gap.Sign), Align = Align.Center };
    private readonly Scroller _choiceView;
    private readonly EmptyNote _nothing = new(Sign.Search);
    private readonly MainButton _go;
    private readonly List<Hotspot> _buttons = [];
    /// <summary>
    /// Index into _buttons, or -1 while nothing is chosen.
    /// </summary>
    private int _chosen = -1;

    protected ASmithChoiceDialog(string titleID, string textID, int mushrooms)
    {
        (_titleID, _textID, _choiceView) = (titleID, textID, new Scroller(_choices));
        _go = new MainButton(titleID, Sign.Hammer) { Price = Price.Mushrooms(mushrooms) };
    }

    protected override NavigationSection NavigationSection => NavigationSection.WeaponShop;

    protected override Node BuildLayout() => Dialog.Middle(_titleID,
        [
            new Line(new Paragraph(_textID) { VerticalAlign = VerticalAlign.Middle }.Grows(), _before, new Icon(Sign.Next), _after),
            new Tray().Holding(_choiceView, _nothing)
        ],
        _go.OnClick(Confirm)).OfScene();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _before.Setup(0, Properties.Item, DragDropArea.None, showPrice: false);
        _before.DragItem.CanDrag = false;
        // Clears what an earlier opening left behind. The note has no words yet, because the
        // subclass may still be waiting for its choices.
        Show([]);
    }

    protected override void HandleKeyInput()
    {
        // The modulo below would divide by zero without this. With 5 choices and none chosen, left
        // gives (0 + 5 - 1) % 5 = 4, the last, and right gives (-1 + 1) % 5 = 0, the first.
        if (_buttons.Count == 0) return;
        if (Keys.WentUp(Key.Left)) Choose((Math.Max(0, _chosen) + _buttons.Count - 1) % _buttons.Count);
        else if (Keys.WentUp(Key.Right)) Choose((_chosen + 1) % _buttons.Count);
    }

    /// <summary>What the thing would look like with each choice.</summary>
    protected abstract Item GetResult(int choice);

    protected abstract ARequest Order(int choice);

    /// <summary>
    /// Can be called again while the dialog is open, as it removes the old buttons first. The
    /// subclass must have stored its list before the call, since the new buttons lead back to
    /// GetResult.
    /// </summary>
    protected void Show(Item[] choices, string nothingID = "")
    {
        foreach (var old in _buttons) old.Node.Destroy();
        _buttons.Clear();
        for (int i = 0; i < choices.Length; i++)
        {
            // Each click handler needs its own copy, because a for loop shares one i, which would
            // equal choices.Length by the time of the click.
            int choice = i;
            var frame = new SlotFrame(ChoiceSize) { Rarity = Rarity.Of(choices[i]) };
            frame.IsFilled = true;
            ItemSprites.LoadItem(frame.Picture, choices[i].Identifier);
            var tip = new ToolTip { DynamicMode = false, Offset = new(0, -ChoiceSize / 2 - 8) };
            ItemToolTipHelper.SetItemToolTip(tip, GameModel, choices[i], showPrice: false, compare: false);
            var button = new Hotspot().With(frame.Fill()).OnClick(() => Choose(choice));
            button.Node.Add(tip);
            _buttons.Add(button);
            _choices.With(button);
        }
        (_nothing.Words.TextID, _nothing.Shown, _choiceView.Shown) = (nothingID, choices.Length == 0, choices.Length > 0);
        // An index from the former list could point at another thing or past the end, so the
        // choice starts anew.
        Choose(-1);
    }

    private void Choose(int choice)
    {
        _chosen = choice;
        // Without a choice the slot gets no item, and the button below is switched off with it.
        _after.Setup(0, choice < 0 ? null : GetResult(choice), DragDropArea.None, showPrice: false);
        _after.DragItem.Image.SetGlint(choice >= 0);
        _after.DragItem.CanDrag = false;
        _go.Interactable = choice >= 0;
    }

    private void Confirm()
    {
        if (!_go.IsInteractable || _chosen < 0) return;
        // Read now, because the reply comes after the dialog has been closed and must still name
        // the place of this thing.
        var (area, slot) = (Properties.SourceArea, Properties.SourceSlot);
        var request = Order(_chosen);
        request.ResponseAction = response =>
        {
            if (!response.Success) return;
            SoundPlayer.LoadAndPlay(SoundPaths.Blacksmith, SoundType.Effect);
            // Who moves a thing to where it lies is told what it is by now.
            new PlayerItemMoveRequest(area, slot, area, slot).Execute();
        };
        request.Execute();
        // Closes without waiting for the reply. If the request fails, the handler above returns
        // before the sound and the move.
        OnCloseClicked();
    }
}
