/*
 * Runs the choice of an item for a work of the smith. A subclass hands its choices to Offer, each
 * an item to show and a function that makes the request for it. Clicks and arrow keys lead to
 * Show, which keeps _current, the rings, the partner item and the OK button in step. OK sends the
 * request of the current choice and closes the dialog, and OnResponse deals with the answer
 * without it. _choices and _itemButtons are filled together and share their indices.
 */
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lets the player choose one of several items, shows it beside the one on the anvil, and asks for mushrooms.</summary>
public abstract partial class ASmithChoiceDialog : AHZScreen<BlackSmithActionDialogScreenProperties>
{
    private const int NoChoice = -1;

    private readonly string _name;
    private ItemButton[] _itemButtons = [];
    private Choice[] _choices = [];
    /// <summary>
    /// Either NoChoice or a valid index into _choices; Offer sets it back whenever the choices
    /// change.
    /// </summary>
    private int _current = NoChoice;

    private protected ASmithChoiceDialog(SmithWork work, Sign arrow)
    {
        (_name, Arrow, _scroller) = (work.Name, new Icon(arrow, ArrowSize), new Scroller(_choiceGrid));
        // Reads _name, which the assignment above must have set before.
        _okButton = new MainButton($"smith_{_name}_title") { Price = Price.Mushrooms(work.Mushrooms) };
    }

    protected override NavigationSection NavigationSection => NavigationSection.WeaponShop;

    /// <summary>Of the wearer, for the tooltips.</summary>
    protected virtual Class EquippedClass => Class.None;

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _originalItemView.SetItem(Properties.Item);
        _originalItemView.Describe(Properties.Item, EquippedClass);
        _originalText.Text = GetCaption(Properties.Item, isOriginal: true);
        // Clears what an earlier opening has left and shows the searching note until the subclass
        // offers its real choices. An override therefore calls this method first.
        Offer([], emptyTextID: "smith_searching");
    }

    protected override void HandleKeyInput()
    {
        // Without choices the steps below would divide by zero.
        if (_choices.Length == 0) return;
        if (Keys.WentUp(Key.Left)) PrevItem();
        else if (Keys.WentUp(Key.Right)) NextItem();
    }

    /// <summary>What stands below one of the two items; there is no second one before the player has chosen.</summary>
    protected abstract string GetCaption(Item? item, bool isOriginal);

    protected void Offer(IEnumerable<Choice> choices, string emptyTextID)
    {
        // Copied once, as the sequence may be lazy: buttons, preview and order then all work with
        // the same items.
        _choices = [.. choices];
        _choiceGrid.Node.DestroyChildren();
        _itemButtons = [.. _choices.Select((choice, i) => new ItemButton(choice.Item, EquippedClass).OnClick(() => OnItemClicked(i)))];
        foreach (var button in _itemButtons) _choiceGrid.With(button);
        (_nothing.Words.TextID, _nothing.Shown, _scroller.Shown) = (emptyTextID, _choices.Length == 0, _choices.Length > 0);
        _scroller.ScrollToTop();
        // Comes last, since an old index would point to a different item among the new choices.
        Show(NoChoice);
    }

    /// <summary>
    /// NoChoice is -1, so the first step to the right lands on 0. After the last choice comes the
    /// first.
    /// </summary>
    private void NextItem() => StepTo((_current + 1) % _choices.Length);
    /// <summary>
    /// Math.Max treats NoChoice like 0, so the first step to the left lands on the last choice.
    /// With five choices, 0 leads to (0 + 5 - 1) % 5 = 4, and 3 leads to 2.
    /// </summary>
    private void PrevItem() => StepTo((Math.Max(0, _current) + _choices.Length - 1) % _choices.Length);

    private void StepTo(int index)
    {
        // The keys can reach a button that is scrolled out of view, which a click cannot.
        _scroller.Reveal(_itemButtons[index]);
        OnItemClicked(index);
    }

    private void OnItemClicked(int index)
    {
        Show(index);
        SoundPlayer.LoadAndPlay(SoundPaths.Click, SoundType.Effect, VantorButton.UsualClickVolume);
    }

    private void Show(int index)
    {
        _current = index;
        foreach (var (i, button) in _itemButtons.Index()) button.IsChosen = i == index;
        // NoChoice is out of range and gives null here, which empties the partner view and
        // switches the OK button off.
        var item = _choices.ElementAtOrDefault(index)?.Item;
        _changedText.Text = GetCaption(item, isOriginal: false);
        _changedItemView.Frame.Picture.SetGlint(item != null);
        _okButton.Interactable = item != null;
        if (item == null)
        {
            _changedItemView.ResetItem();
            return;
        }
        _changedItemView.SetItem(item);
        _changedItemView.Describe(item, EquippedClass);
    }

    private void OnOkClicked()
    {
        // The index is valid, because Show enables the button only with an item chosen. Properties
        // are taken along for the answer, which arrives after the dialog has closed and may have
        // been opened for another item.
        var (request, job) = (_choices[_current].Order(), Properties);
        request.ResponseAction = response => OnResponse(response, job);
        request.Execute();
        Close();
    }

    private static void OnResponse(Response response, BlackSmithActionDialogScreenProperties job)
    {
        if (!response.Success) return;
        SoundPlayer.LoadAndPlay(SoundPaths.Blacksmith, SoundType.Effect);
        // A move onto its own slot makes the server send the changed item.
        new PlayerItemMoveRequest(job.SourceArea, job.SourceSlot, job.SourceArea, job.SourceSlot).Execute();
    }

    /// <param name="Order">Makes the request that carries the choice out.</param>
    protected sealed record Choice(Item Item, Func<ARequest> Order);
}
