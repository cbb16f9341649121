/*
 * Runs the screen on which the player picks a dungeon world: it makes a card per world, gives each
 * its state, sorts the row and keeps a selection for pointer and keys. OnOpenScreen prepares cards
 * and assets, then OnAfterOpenedScreen chooses between an opening animation, a celebration, a
 * notice that it is too early, and plain selection. Changes in the dungeon model arrive in
 * UpdateDungeonStates, which may reorder the row, so an index holds only until its next call.
 * While _openingCard is set, an opening is under way, and states and order stay as they are.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The overview of the dungeons: a card for each of the worlds below.</summary>
public sealed partial class DungeonsOverview : ADungeonsOverviewScreen<DungeonsOverviewProperties, DungeonsOverviewCard>
{
    private const int TowerKey = 15, PortalKey = 18;
    private const float RideSeconds = 0.2f;

    private static readonly UnlockType[] AllowedUnlockTypes = [UnlockType.Dungeon, UnlockType.ShadowDungeon, UnlockType.SinglePortal];

    /// <summary>
    /// Worlds whose opening was played or cut short and that have not been entered since. GetState
    /// shows them as open; the set outlasts the closing of the screen and is emptied on logout.
    /// </summary>
    private readonly HashSet<DungeonCardType> _newlyUnlockedWorlds = [];
    /// <summary>
    /// -1 means that nothing is selected. The keyboard index is the place the keys step from and
    /// may rest on a closed card, which ChangeSelectedCard would refuse.
    /// </summary>
    private int _selectedCardIndex = -1, _currentKeyboardIndex;
    private DungeonCardType _openingCard = DungeonCardType.None;

    public override ScreenType Type => ScreenType.DungeonsOverview;
    protected override NavigationSection NavigationSection => NavigationSection.Dungeons;
    protected override string AmbientSound => "dot_base_02";
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentManager.IdentifierHelper(typeof(DungeonsOverviewSprites)), ContentManager.IdentifierHelper(typeof(DungeonSprites)), Background];

    private ContentIdentifier Background => ContentIdentifierHelper.GetBackgroundIdentifier(GameModel, DungeonType.MinesOfGloria, isShadow: false);
    private OpenFeatureUnlockedCommand? NextUnlock => OpenFeatureUnlockedCommand.TryCreate(
        GameModel.Players.Own.FeatureUnlocks, GameModel, out var celebration, AllowedUnlockTypes) ? celebration : null;
    private bool IsTooEarly => GameModel.Players.Own.Character.Level < OpensAt.Dungeons;

    public override int CurrentCardIndex
    {
        get => base.CurrentCardIndex;
        protected set
        {
            bool isOther = value != base.CurrentCardIndex;
            base.CurrentCardIndex = value;
            ShowMiddle();
            if (isOther && ScreenManager.IsPortrait) UpdateNavigation();
        }
    }

    protected override void RegisterEvents() => Listen(GameModel.Dungeons, UpdateDungeonStates);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        (_selectedCardIndex, _openingCard, IsAnimatingCards) = (-1, DungeonCardType.None, false);
        _place.Sprite = ContentManager.GetContent<Sprite>(Background);
        if (OverviewCards.Length == 0) CreateCards();
        if (ContentManager.GetContent<DungeonsOverviewSprites>() is { } sprites)
        {
            Decorate(sprites);
            foreach (var card in OverviewCards) card.SetAssets(sprites);
        }
        foreach (var card in OverviewCards) card.End(aboveNote: IsTooEarly);
        UpdateDungeonStates();
        ShowCard(MiddleFor(0), atOnce: true);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        NextPictures.Behind(this, PaintNext);
        if (Properties.IsUnlock && Find(Properties.WorldType) is { } unlocked)
        {
            Run(UnlockNewDungeon(unlocked));
            return;
        }
        if (NextUnlock != null)
        {
            AfterDialogs(CelebrateUnlock);
            return;
        }
        if (IsTooEarly)
        {
            new OpenFeatureLockedAction("dungeon_feature_locked_title", "dungeon_feature_locked_description").Execute();
            return;
        }
        // Whoever has a key wants to know where it fits.
        int first = (Array.Find(OverviewCards, card => card.AvailableKeys > 0) ?? Find(Properties.WorldType))?.CardIndex ?? 0;
        // Does nothing if that card is closed; the cursor and the view go there all the same.
        ChangeSelectedCard(first);
        _currentKeyboardIndex = first;
        ShowCard(MiddleFor(first), atOnce: false);
    }

    public override void OnCloseScreen()
    {
        // An opening that was cut short has happened all the same.
        if (_openingCard != DungeonCardType.None) _newlyUnlockedWorlds.Add(_openingCard);
        (_openingCard, IsAnimatingCards, _place.Sprite) = (DungeonCardType.None, false, null);
    }

    public override void OnPlayerLogout() => _newlyUnlockedWorlds.Clear();

    /// <summary>A celebration that this one has waited for may have opened a world here. The next one follows when its chains are off.</summary>
    private void CelebrateUnlock()
    {
        if (!Properties.IsUnlock) NextUnlock?.Execute();
    }

    /// <summary>The cards out of sight, and the maps of the worlds that are open.</summary>
    private void PaintNext()
    {
        NextPictures.Paint<DungeonsOverviewSprites>(ContentManager.IdentifierHelper(typeof(DungeonsOverviewSprites)), cards => cards.CardCovers);
        foreach (var (type, isShadow) in ((DungeonCardType, bool)[])[(DungeonCardType.Light, false), (DungeonCardType.Shadow, true)])
            if (Find(type) is { State: DungeonState.Open }) DungeonWorldSprites.PaintAll(isShadow);
    }

    protected override void HandleKeyInput()
    {
        base.HandleKeyInput();
        if (Keys.WentUp(Key.Up)) GoToOpenCard(1);
        else if (Keys.WentUp(Key.Down)) GoToOpenCard(-1);
    }

    protected override void NextCard()
    {
        base.NextCard();
        MoveCursor(1);
    }

    protected override void PreviousCard()
    {
        base.PreviousCard();
        MoveCursor(-1);
    }

    /// <summary>
    /// A selected card out of view is first brought back; only a further press enters it.
    /// </summary>
    protected override void EnterPressed()
    {
        if (_selectedCardIndex < 0) return;
        if (IsCardAvailableOnScreen(_selectedCardIndex, CurrentCardIndex)) OverviewCards[_selectedCardIndex].OnCardClicked();
        else ShowCard(_selectedCardIndex, atOnce: false);
    }

    protected override void CleanupMoveToCardRoutine()
    {
        if (_openingCard == DungeonCardType.None) UpdateIndices();
    }

    /// <summary>Neither the selection nor the keys' cursor stays behind where nobody sees it.</summary>
    private void UpdateIndices()
    {
        int middle = CurrentCardIndex;
        if (ScreenManager.IsPortrait)
        {
            // Upright, the selection follows the middle card even if it is closed. Only the
            // highlight asks for an open one, and the card's OnCardClicked turns a closed one
            // away.
            _currentKeyboardIndex = _selectedCardIndex = middle;
            foreach (var card in OverviewCards) card.Highlighted = card.CardIndex == middle && card.State == DungeonState.Open;
            return;
        }
        // The direction in which the row has moved past the cursor. With the cursor at 0 and the
        // middle now 2 it is 1, and the cursor goes to 3.
        int way = middle >= _currentKeyboardIndex ? 1 : -1;
        if (!IsCardAvailableOnScreen(_currentKeyboardIndex, middle)) _currentKeyboardIndex = Math.Clamp(middle + way, 0, OverviewCards.Length - 1);
        if (_selectedCardIndex >= 0 && IsCardAvailableOnScreen(_selectedCardIndex, middle)) return;
        // Tries the side the row came from first: with middle 2 and way 1 the order is 1, 2, 3. If
        // none is open, an earlier selection keeps its index, and EnterPressed can bring it back
        // into view.
        foreach (int card in (int[])[middle - way, middle, middle + way])
        {
            if (!ChangeSelectedCard(card)) continue;
            _currentKeyboardIndex = card;
            return;
        }
    }

    /// <summary>Where three have room, there are three to see.</summary>
    private int MiddleFor(int card) => ScreenManager.IsPortrait ? card : Math.Clamp(card, 1, OverviewCards.Length - 2);

    private static bool IsCardAvailableOnScreen(int card, int middle) => ScreenManager.IsPortrait ? card == middle : Math.Abs(card - middle) < 2;

    private DungeonsOverviewCard? Find(DungeonCardType type) => Array.Find(OverviewCards, card => card.Type == type);

    /// <summary>
    /// CardIndex is not set here: UpdateDungeonStates has to follow, which sorts, numbers and
    /// places the cards.
    /// </summary>
    private void CreateCards()
    {
        OverviewCards =
        [
            .. Enum.GetValues<DungeonCardType>().Where(type => type != DungeonCardType.None).Order()
                .Select(type => new DungeonsOverviewCard(type, GameModel) { CardClickedAction = OnCardClicked })
        ];
        foreach (var card in OverviewCards)
        {
            card.EnterHoverState += index =>
            {
                // Hovering is ignored while the row moves or a card opens, or cards sliding under
                // a resting pointer would take the selection.
                if (!IsAnimatingCards && ChangeSelectedCard(index)) _currentKeyboardIndex = index;
            };
            _row.AddChild(card);
        }
    }

    /// <summary>The open portal comes first, since it waits only today; then whatever is open, what opens tomorrow, and the rest.</summary>
    private void UpdateDungeonStates()
    {
        if (_openingCard != DungeonCardType.None) return;
        // Held as a card rather than an index, because the sort below changes the indices.
        var selected = _selectedCardIndex >= 0 ? OverviewCards[_selectedCardIndex] : null;
        foreach (var card in OverviewCards)
        {
            // Has to precede GetState, which reads IsNew; the states in turn have to be set before
            // the sort.
            card.IsNew = _newlyUnlockedWorlds.Contains(card.Type);
            card.UpdateCard(GetState(card), GetLevelText(card.Type), CountKeys(card.Type));
        }
        // False sorts before true, so each key puts its matching cards in front. An open Light, a
        // portal closed for today and a closed Tower come out in that order; ties fall back on the
        // type's own order.
        OverviewCards = [.. OverviewCards
            .OrderBy(card => card is not { Type: DungeonCardType.SinglePortal, State: DungeonState.Open })
            .ThenBy(card => card.State != DungeonState.Open).ThenBy(card => card.State != DungeonState.ClosedForToday).ThenBy(card => card.Type)];
        for (int i = 0; i < OverviewCards.Length; i++)
        {
            OverviewCards[i].CardIndex = i;
            Place(OverviewCards[i]);
        }
        if (selected != null) _selectedCardIndex = selected.CardIndex;
        ShowMiddle();
    }

    private void ShowMiddle()
    {
        foreach (var card in OverviewCards) card.OutOfScreen = !IsCardAvailableOnScreen(card.CardIndex, CurrentCardIndex);
    }

    /// <summary>
    /// Bends the model's state for show. A world in _newlyUnlockedWorlds counts as open unless it
    /// is done or closed for today; a world still waiting for its opening, and the Tower while its
    /// key is held, count as closed.
    /// </summary>
    private DungeonState GetState(DungeonsOverviewCard card)
    {
        var state = DungeonHelper.GetWorldState(GameModel, card.Type);
        if (card.IsNew) return state is DungeonState.ClosedForToday or DungeonState.Done ? state : DungeonState.Open;
        bool waits = Properties.IsUnlock && card.Type == Properties.WorldType;
        bool hasTowerKey = card.Type == DungeonCardType.Tower && DungeonHelper.GetKeys(GameModel, isShadow: false).Any(key => key.ID == TowerKey);
        return waits || hasTowerKey ? DungeonState.Closed : state;
    }

    private string GetLevelText(DungeonCardType type)
    {
        return type switch
        {
            DungeonCardType.SinglePortal =>
                LocaProvider.Localize("dungeon_act_and_floor", $"{GameModel.Dungeons.PlayerPortalAct}", $"{GameModel.Dungeons.PlayerPortalFloor}"),
            DungeonCardType.Tower => Count(DungeonType.Tower, isShadow: false),
            DungeonCardType.Twister => Count(DungeonType.Twister, isShadow: true),
            DungeonCardType.YTDungeon => Count(DungeonType.YTDungeon, isShadow: true),
            _ => ""
        };

        string Count(DungeonType dungeon, bool isShadow)
        {
            int max = DungeonHelper.GetMaxLevel(dungeon, isShadow);
            // Shows the level ahead, capped at the last: with a maximum of 10, a level of 4 gives
            // 5 and a level of 10 stays 10.
            int level = Math.Min(DungeonHelper.GetDungeonLevel(GameModel, dungeon, isShadow) + 1, max);
            return LocaProvider.Localize(isShadow ? "dungeon_level_hint_regular" : "dungeon_floor_of", level.ToNumberString(), max.ToNumberString());
        }
    }

    /// <summary>
    /// Keys with the two special IDs are left out, and cards other than Light and Shadow get 0, so
    /// only these two can draw the first selection by their keys.
    /// </summary>
    private int CountKeys(DungeonCardType type) => type is DungeonCardType.Light or DungeonCardType.Shadow
        ? DungeonHelper.GetKeys(GameModel, type == DungeonCardType.Shadow).Count(key => key.ID is not (TowerKey or PortalKey)) : 0;

    /// <summary>Only what is open can be selected.</summary>
    private bool ChangeSelectedCard(int index)
    {
        // Indices out of range are refused as well, so UpdateIndices may offer -1 or one past the
        // end.
        if (index < 0 || index >= OverviewCards.Length || OverviewCards[index].State != DungeonState.Open) return false;
        _selectedCardIndex = index;
        foreach (var card in OverviewCards) card.Highlighted = card.CardIndex == index;
        return true;
    }

    /// <summary>
    /// The cursor may land on a closed card, but the selection does not follow it there. Visibility
    /// is judged one step on: cursor 2 and middle 1 with step 1 give cursor 3, tested against
    /// middle 2.
    /// </summary>
    private void MoveCursor(int step)
    {
        _currentKeyboardIndex = Math.Clamp(_currentKeyboardIndex + step, 0, OverviewCards.Length - 1);
        if (IsCardAvailableOnScreen(_currentKeyboardIndex, Math.Clamp(CurrentCardIndex + step, 0, OverviewCards.Length - 1)))
            ChangeSelectedCard(_currentKeyboardIndex);
    }

    private void GoToOpenCard(int step)
    {
        int count = OverviewCards.Length;
        for (int i = 1; i < count; i++)
        {
            // Adding i * count keeps the sum from going negative: from 0 with step -1 and six
            // cards, the first try is (0 - 1 + 6) % 6 = 5. The loop ends before the cursor's own
            // card comes round, so nothing happens if no other is open.
            int next = (_currentKeyboardIndex + i * step + i * count) % count;
            if (!ChangeSelectedCard(next)) continue;
            _currentKeyboardIndex = next;
            ShowCard(next, atOnce: false);
            return;
        }
    }

    private void OnCardClicked(DungeonCardType type)
    {
        // Once entered, a world is no longer new, and from the next update on GetState stops
        // forcing it open.
        _newlyUnlockedWorlds.Remove(type);
        ACommand way = type switch
        {
            DungeonCardType.Light => new OpenDungeonsCommand(shadow: false, DungeonType.None, DungeonScreenMode.Default),
            DungeonCardType.Shadow => new OpenDungeonsCommand(shadow: true, DungeonType.None, DungeonScreenMode.Default),
            DungeonCardType.SinglePortal => new OpenPreDungeonScreenCommand(DungeonType.SinglePortal, isShadow: false, DungeonScreenMode.Default),
            DungeonCardType.Tower => new OpenPreDungeonScreenCommand(DungeonType.Tower, isShadow: false, DungeonScreenMode.Default),
            DungeonCardType.Twister => new OpenPreDungeonScreenCommand(DungeonType.Twister, isShadow: true, DungeonScreenMode.Default),
            _ => new OpenPreDungeonScreenCommand(DungeonType.YTDungeon, isShadow: true, DungeonScreenMode.Default)
        };
        way.Execute();
    }

    private IEnumerator<Wait> UnlockNewDungeon(DungeonsOverviewCard card)
    {
        if (_openingCard != DungeonCardType.None) yield break;
        // Set before the ride, because CleanupMoveToCardRoutine would otherwise move the selection
        // when it ends.
        _openingCard = card.Type;
        ShowCard(card.CardIndex, atOnce: false, RideSeconds);
        while (IsAnimatingCards) yield return Wait.Frame;
        // The flag is down once the ride is over; raising it again keeps hovering from selecting
        // while the chains burn.
        IsAnimatingCards = true;
        // The callback depends on its order: the world joins the set so that GetState answers
        // open, _openingCard is cleared so that UpdateDungeonStates does not return at once, and
        // only after that call is CardIndex the card's new place.
        card.Run(card.OpeningRoutine(() =>
        {
            _newlyUnlockedWorlds.Add(card.Type);
            (_openingCard, IsAnimatingCards) = (DungeonCardType.None, false);
            UpdateDungeonStates();
            ChangeSelectedCard(card.CardIndex);
            _currentKeyboardIndex = card.CardIndex;
            // It has another place in the row now, and stays before the eyes.
            ShowCard(MiddleFor(card.CardIndex), atOnce: true);
            if (OpenFeatureUnlockedCommand.TryCreate(GameModel.Players.Own.FeatureUnlocks, GameModel, out var celebration)) celebration.Execute();
        }));
    }
}
