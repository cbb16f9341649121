using VantorGames.Engine.Input;
using VantorGames.Engine.Layout;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Lets the player choose what a thing becomes, shows both side by side, and asks for mushrooms.</summary>
public abstract class ASmithChoiceDialog : AHZScreen<BlackSmithActionDialogScreenProperties>
{
    private const int Columns = 7;
    private const float ChoiceSize = 114, Gap = 16;

    private readonly string _titleID, _textID;
    private readonly int _mushrooms;
    private readonly Slot _before = new(150) { CanDrop = false }, _after = new(150, Sign.Help) { CanDrop = false };
    private readonly Grid _choices = new() { CellSize = new(ChoiceSize), Spacing = new(Gap), Columns = Columns, Padding = new(10, 10, 10, 10) };
    private readonly Paragraph _nothing = new();
    private readonly MainButton _go = new("smith_go", Sign.Hammer);
    private readonly List<Hotspot> _buttons = [];
    private int _chosen = -1;

    protected ASmithChoiceDialog(string titleID, string textID, int mushrooms) => (_titleID, _textID, _mushrooms) = (titleID, textID, mushrooms);

    protected override NavigationSection NavigationSection => NavigationSection.WeaponShop;

    protected override Node BuildLayout() => Dialog.Large(new Panel(
        new Ribbon(_titleID).At(540, -44, 640, 104), new Tool(Sign.Close).At(1646, -30).OnClick(OnCloseClicked),
        new Paragraph(_textID).At(70, 110, 560, 200),
        _before.At(110, 370), new Icon(Sign.Next, 80).At(304, 405), _after.At(430, 370),
        _go.At(110, 660, 470, 120).OnClick(Confirm),
        new Tray(new Scroller(_choices).Fill(16, 16, 50, 16), _nothing.Centered().Fill(80, 200, 80, 40)).At(690, 90, 960, 720))).OfScene();

    protected override void RegisterEvents() { }
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        _before.Setup(0, Properties.Item, DragDropArea.None, showPrice: false);
        _before.DragItem.CanDrag = false;
        _go.Price = Price.Mushrooms(_mushrooms);
        Show([]);
    }

    protected override void HandleKeyInput()
    {
        if (_buttons.Count == 0) return;
        if (Keys.WentUp(Key.Left)) Choose((Math.Max(0, _chosen) + _buttons.Count - 1) % _buttons.Count);
        else if (Keys.WentUp(Key.Right)) Choose((_chosen + 1) % _buttons.Count);
    }

    /// <summary>What the thing would look like with each choice.</summary>
    protected abstract Item GetResult(int choice);

    protected abstract ARequest Order(int choice);

    protected void Show(Item[] choices, string nothingID = "")
    {
        foreach (var old in _buttons) old.Node.Destroy();
        _buttons.Clear();
        for (int i = 0; i < choices.Length; i++)
        {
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
        _nothing.TextID = choices.Length == 0 ? nothingID : "";
        Choose(-1);
    }

    private void Choose(int choice)
    {
        _chosen = choice;
        _after.Setup(0, choice < 0 ? null : GetResult(choice), DragDropArea.None, showPrice: false);
        _after.DragItem.Image.SetGlint(choice >= 0);
        _after.DragItem.CanDrag = false;
        _go.Interactable = choice >= 0;
    }

    private void Confirm()
    {
        if (!_go.IsInteractable || _chosen < 0) return;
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
        OnCloseClicked();
    }
}
