/*
 * Shows one card for each world, sorts the cards by what can be entered now, and opens the chosen
 * world. OnOpenScreen creates the cards on first use and brings their states up to date;
 * OnAfterOpenedScreen then runs an unlocking, a celebration or a locked notice, or else picks the
 * first card. UpdateDungeonStates sorts OverviewCards and renumbers them, so a card's CardIndex
 * equals its place in the array, and selection, view and cursor rely on that. While _opening names
 * a world, its opening is playing and that update stands still.
 */
using VantorGames.Core.Content;
using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Where the ways into the worlds below begin, each on its card.</summary>
public sealed partial class DungeonsOverviewScreen : ADungeonsOverviewScreen<DungeonsOverviewProperties, DungeonsOverviewCard>
{
    private const int FirstLevel = 10, TowerKey = 15, PortalKey = 18;

    private static readonly UnlockType[] AllowedUnlockTypes = [UnlockType.Dungeon, UnlockType.ShadowDungeon, UnlockType.SinglePortal];

    /// <summary>
    /// Worlds whose opening has played but which have not been entered since. GetState reports them
    /// as open, and the set outlives a closing of the screen.
    /// </summary>
    private readonly HashSet<DungeonCardType> _newWorlds = [];
    /// <summary>
    /// _selected is the index of the highlighted card, or -1 for none. _cursor is where the keys
    /// count from, and it may rest on a shut card that cannot be selected.
    /// </summary>
    private int _selected = -1, _cursor;
    private DungeonCardType _opening = DungeonCardType.None;

    public override ScreenType Type => ScreenType.DungeonsOverview;
    protected override NavigationSection NavigationSection => NavigationSection.Dungeons;
    protected override string AmbientSound => "dot_base_02";
    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentManager.IdentifierHelper(typeof(DungeonsOverviewSprites)), ContentManager.IdentifierHelper(typeof(DungeonSprites)), Background];

    private ContentIdentifier Background => ContentIdentifierHelper.GetBackgroundIdentifier(GameModel, DungeonType.MinesOfGloria, isShadow: false);
    private bool IsTooEarly => GameModel.Players.Own.Character.Level < FirstLevel;

    public override int CurrentCardIndex
    {
        get => base.CurrentCardIndex;
        protected set
        {
            base.CurrentCardIndex = value;
            // OutOfScreen depends on the middle card, so it is worked out anew whenever the index
            // is set.
            ShowMiddle();
        }
    }

    protected override void RegisterEvents() => GameModel.Dungeons.Register(UpdateDungeonStates);
    protected override void UnregisterEvents() => GameModel.Dungeons.Unregister(UpdateDungeonStates);

    public override void OnOpenScreen()
    {
        (_selected, _opening, IsAnimatingCards) = (-1, DungeonCardType.None, false);
        _place.Sprite = ContentManager.GetContent<Sprite>(Background);
        // The cards and their handlers are kept for later visits; creating them again would add a
        // second set to the row.
        if (OverviewCards.Length == 0) CreateCards();
        if (ContentManager.GetContent<DungeonsOverviewSprites>() is { } sprites)
        {
            Decorate(sprites);
            foreach (var card in OverviewCards) card.SetAssets(sprites);
        }
        // This comes after the reset of _opening, since the update returns at once while a world
        // is opening.
        UpdateDungeonStates();
        // At level 9 the cards are hidden, at level 10 they show.
        _cards.Shown = !IsTooEarly;
    }

    /// <summary>
    /// The cases exclude each other in this order: a world to unlock, a feature to celebrate, a
    /// level that is too low, and only then an ordinary selection.
    /// </summary>
    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (Properties.IsUnlock && Find(Properties.WorldType) is { } unlocked)
        {
            UnlockNewDungeon(unlocked);
            return;
        }
        if (OpenFeatureUnlockedCommand.TryCreate(GameModel.Players.Own.FeatureUnlocks, GameModel, out var celebration, AllowedUnlockTypes))
        {
            celebration.Execute();
            return;
        }
        if (IsTooEarly)
        {
            new OpenFeatureLockedAction("dungeon_feature_locked_title", "dungeon_feature_locked_description").Execute();
            return;
        }
        // Whoever has a key wants to know where it fits.
        int first = (Array.Find(OverviewCards, card => card.AvailableKeys > 0) ?? Find(Properties.WorldType))?.CardIndex ?? 0;
        // Where three have room, there are three to see.
        ShowCard(ScreenManager.IsPortrait ? first : Math.Clamp(first, 1, OverviewCards.Length - 2), atOnce: true);
        // This fails if the card is shut, yet the cursor still starts there. In landscape, first =
        // 0 puts card 1 in the middle, and card 0 is selected beside it.
        Select(first);
        _cursor = first;
    }

    public override void OnCloseScreen()
    {
        // An opening that was cut short has happened all the same.
        if (_opening != DungeonCardType.None) _newWorlds.Add(_opening);
        (_opening, IsAnimatingCards, _place.Sprite) = (DungeonCardType.None, false, null);
    }

    /// <summary>
    /// The set belongs to one player and must not open worlds for the next.
    /// </summary>
    public override void OnPlayerLogout() => _newWorlds.Clear();

    protected override void HandleKeyInput()
    {
        if (IsTooEarly) return;
        base.HandleKeyInput();
        if (Keys.WentUp(Key.Up)) GoToOpenCard(1);
        else if (Keys.WentUp(Key.Down)) GoToOpenCard(-1);
    }

    protected override void NextCard()
    {
        base.NextCard();
        // The cursor moves even if the card it reaches is shut and the selection stays where it
        // was.
        MoveCursor(1);
    }

    protected override void PreviousCard()
    {
        base.PreviousCard();
        MoveCursor(-1);
    }

    protected override void EnterPressed()
    {
        if (_selected < 0) return;
        // If the selected card has been scrolled away, this press only brings it back; the next
        // one enters it.
        if (IsInView(_selected, CurrentCardIndex)) OverviewCards[_selected].OnCardClicked();
        else ShowCard(_selected, atOnce: false);
    }

    /// <summary>The selection never stays behind where nobody sees it.</summary>
    protected override void CleanupMoveToCardRoutine()
    {
        if (_selected >= 0 && IsInView(_selected, CurrentCardIndex)) return;
        // The middle card is tried first, then its left and right neighbours; Select turns down
        // indexes beyond the ends. If none of the three is open, the old selection remains.
        foreach (int card in (int[])[CurrentCardIndex, CurrentCardIndex - 1, CurrentCardIndex + 1])
            if (Select(card)) return;
    }

    /// <summary>
    /// With the middle at 2, landscape shows cards 1, 2 and 3, and portrait only card 2.
    /// </summary>
    private static bool IsInView(int card, int middle) => ScreenManager.IsPortrait ? card == middle : Math.Abs(card - middle) < 2;

    private DungeonsOverviewCard? Find(DungeonCardType type) => Array.Find(OverviewCards, card => card.Type == type);

    private void CreateCards()
    {
        OverviewCards =
        [
            .. Enum.GetValues<DungeonCardType>().Where(type => type != DungeonCardType.None).Order()
                .Select(type => new DungeonsOverviewCard(type, GameModel))
        ];
        foreach (var card in OverviewCards)
        {
            card.Clicked += Enter;
            card.Entered += entered =>
            {
                // Hovering counts only while no card animates, and the cursor follows only if the
                // card could be selected.
                if (!IsAnimatingCards && Select(entered.CardIndex)) _cursor = entered.CardIndex;
            };
            _row.AddChild(card);
        }
    }

    /// <summary>The open portal comes first, since it waits only today; then whatever is open, what opens tomorrow, and the rest.</summary>
    private void UpdateDungeonStates()
    {
        // Sorting now would move the card whose opening is playing. The end of the opening clears
        // _opening and calls this again.
        if (_opening != DungeonCardType.None) return;
        // The card itself is remembered, because its index may change in the sorting below.
        var selected = _selected >= 0 ? OverviewCards[_selected] : null;
        foreach (var card in OverviewCards)
        {
            // IsNew has to be set first, since GetState reads it.
            card.IsNew = _newWorlds.Contains(card.Type);
            card.UpdateCard(GetState(card), GetLevelText(card.Type), CountKeys(card.Type));
        }
        // False sorts before true, so each "is not" or "!=" puts its matches in front. This needs
        // the states set just above; cards that are otherwise equal keep the order of their types.
        OverviewCards = [.. OverviewCards
            .OrderBy(card => card is not { Type: DungeonCardType.SinglePortal, State: DungeonState.Open })
            .ThenBy(card => card.State != DungeonState.Open).ThenBy(card => card.State != DungeonState.ClosedForToday).ThenBy(card => card.Type)];
        for (int i = 0; i < OverviewCards.Length; i++)
        {
            // Place reads CardIndex, so the number is given before the card is moved.
            OverviewCards[i].CardIndex = i;
            Place(OverviewCards[i]);
        }
        if (selected != null) _selected = selected.CardIndex;
        ShowMiddle();
    }

    private void ShowMiddle()
    {
        foreach (var card in OverviewCards) card.OutOfScreen = !IsInView(card.CardIndex, CurrentCardIndex);
    }

    private DungeonState GetState(DungeonsOverviewCard card)
    {
        // This comes before the check for waiting, so a world whose opening has just played is
        // open although Properties still ask for its unlocking.
        if (card.IsNew) return DungeonState.Open;
        // The world to be unlocked stays shut until its opening has played.
        bool waits = Properties.IsUnlock && card.Type == Properties.WorldType;
        // A tower key still among the keys keeps the tower card shut, whatever GetWorldState would
        // say.
        bool hasTowerKey = card.Type == DungeonCardType.Tower && DungeonHelper.GetKeys(GameModel, isShadow: false).Any(key => key.ID == TowerKey);
        return waits || hasTowerKey ? DungeonState.Closed : DungeonHelper.GetWorldState(GameModel, card.Type);
    }

    private string GetLevelText(DungeonCardType type)
    {
        return type switch
        {
            DungeonCardType.SinglePortal => $"{GameModel.Dungeons.PlayerPortalAct}.{GameModel.Dungeons.PlayerPortalFloor}",
            DungeonCardType.Tower => Count(DungeonType.Tower, isShadow: false),
            DungeonCardType.Twister => Count(DungeonType.Twister, isShadow: true),
            DungeonCardType.YTDungeon => Count(DungeonType.YTDungeon, isShadow: true),
            _ => ""
        };

        string Count(DungeonType dungeon, bool isShadow)
        {
            int max = DungeonHelper.GetMaxLevel(dungeon, isShadow);
            // Shows the level to be played next, but no more than the last: level 4 of 10 gives
            // 5/10, and level 10 of 10 stays 10/10.
            return $"{Math.Min(DungeonHelper.GetDungeonLevel(GameModel, dungeon, isShadow) + 1, max).ToNumberString()}/{max.ToNumberString()}";
        }
    }

    /// <summary>
    /// Keys 15 and 18 are left out of the count, and cards other than Light and Shadow show none.
    /// </summary>
    private int CountKeys(DungeonCardType type) => type is DungeonCardType.Light or DungeonCardType.Shadow
        ? DungeonHelper.GetKeys(GameModel, type == DungeonCardType.Shadow).Count(key => key.ID is not (TowerKey or PortalKey)) : 0;

    /// <summary>Only what is open can be selected.</summary>
    private bool Select(int index)
    {
        // A refusal changes nothing, so the earlier selection and its highlight remain.
        if (index < 0 || index >= OverviewCards.Length || OverviewCards[index].State != DungeonState.Open) return false;
        _selected = index;
        foreach (var card in OverviewCards) card.Highlighted = card.CardIndex == index;
        return true;
    }

    private void MoveCursor(int step)
    {
        _cursor = Math.Clamp(_cursor + step, 0, OverviewCards.Length - 1);
        // The view is judged one step on from CurrentCardIndex. From cursor 1 and middle 1, a step
        // of 1 tests card 2 against middle 2.
        if (IsInView(_cursor, Math.Clamp(CurrentCardIndex + step, 0, OverviewCards.Length - 1))) Select(_cursor);
    }

    private void GoToOpenCard(int step)
    {
        int count = OverviewCards.Length;
        for (int i = 1; i < count; i++)
        {
            // Adding i * count keeps the remainder from turning negative: with 6 cards, cursor 0
            // and step -1, the first try is (0 - 1 + 6) % 6 = 5. Shut cards are passed over, and
            // if no other card is open, nothing moves.
            int next = (_cursor + i * step + i * count) % count;
            if (!Select(next)) continue;
            _cursor = next;
            ShowCard(next, atOnce: false);
            return;
        }
    }

    private void Enter(DungeonsOverviewCard card)
    {
        // Once entered, a world is no longer new, and its state comes from the game model again.
        _newWorlds.Remove(card.Type);
        ACommand way = card.Type switch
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

    private void UnlockNewDungeon(DungeonsOverviewCard card)
    {
        // A second request during an opening is dropped, so only one runs at a time.
        if (_opening != DungeonCardType.None) return;
        ShowCard(card.CardIndex, atOnce: true);
        (_opening, IsAnimatingCards) = (card.Type, true);
        card.Run(card.OpeningRoutine(() =>
        {
            // The world is marked as new and _opening cleared before the update, which would
            // otherwise return early or leave the card shut. The sorting may give the card another
            // index, so CardIndex is read again afterwards.
            _newWorlds.Add(card.Type);
            (_opening, IsAnimatingCards) = (DungeonCardType.None, false);
            UpdateDungeonStates();
            ShowCard(card.CardIndex, atOnce: false);
            Select(card.CardIndex);
            _cursor = card.CardIndex;
            // No list of unlock types is passed here, unlike in OnAfterOpenedScreen.
            if (OpenFeatureUnlockedCommand.TryCreate(GameModel.Players.Own.FeatureUnlocks, GameModel, out var celebration)) celebration.Execute();
        }));
    }
}
