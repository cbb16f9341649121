using VantorGames.Engine.Input;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A row of cards that is pulled, wheeled or stepped through and always comes to rest with one card in the middle.</summary>
public abstract class ADungeonsOverviewScreen<S, C> : AHZScreen<S> where S : IScreenProperties where C : ADungeonsOverviewCard
{
    private const float StepSeconds = 0.3f, Centred = 0.02f;
    private const double WheelRest = 0.12;

    private Routine? _move;
    // Whatever the row has moved since then was the player.
    private float _leftAt;

    /// <summary>In the order of the row.</summary>
    protected C[] OverviewCards { get; set; } = [];
    protected abstract VantorScrollRect CardScroll { get; }
    protected abstract VantorButton LeftArrow { get; }
    protected abstract VantorButton RightArrow { get; }
    protected virtual int AmountOfCards => OverviewCards.Length;
    protected virtual float SnappingDuration => 0.3f;
    /// <summary>A shorter pull goes on to the next card in its direction, a longer one to the nearest.</summary>
    protected virtual float ShortPull => 100;
    /// <summary>A screen clears it to take no further click on a card before the row has moved.</summary>
    protected bool CardsClickable { get; set; } = true;
    /// <summary>While it lasts nothing else moves the row.</summary>
    protected bool IsAnimatingCards { get; set; }

    public virtual int CurrentCardIndex
    {
        get;
        protected set
        {
            field = value;
            UpdateCardsAlpha();
            UpdateButtons();
        }
    }

    /// <summary>Counted in cards.</summary>
    protected float RowPosition => Math.Clamp(CardScroll.HorizontalNormalizedPosition, 0, 1) * Last;

    private int Last => Math.Max(0, AmountOfCards - 1);

    public override void Frame()
    {
        base.Frame();
        UpdateSnapping();
    }

    /// <summary>The arrows at the sides do what the keys do.</summary>
    protected void BindRow()
    {
        CardScroll.Changed.Bind(_ => FollowRow());
        LeftArrow.OnClick(PreviousCard);
        RightArrow.OnClick(NextCard);
    }

    protected virtual void ShowCard(int index, bool atOnce, float seconds = StepSeconds)
    {
        _move?.Stop();
        index = Math.Clamp(index, 0, Last);
        if (atOnce || seconds <= 0)
        {
            IsAnimatingCards = false;
            MoveRow(index);
            CurrentCardIndex = index;
        }
        else _move = Run(MoveToCard(index, seconds));
    }

    protected virtual void CleanupMoveToCardRoutine() { }

    protected virtual void UpdateCardAlpha(int card, int selected)
    {
        float away = Math.Min(1, Last == 0 ? 0 : MathF.Abs(RowPosition - card) / Last), smooth = Ease.Smooth(away);
        OverviewCards[card].Alpha = Math.Abs(card - selected) <= 1 ? 1 : float.Lerp(0.5f, 0.1f, smooth);
    }

    protected virtual void UpdateButtons() =>
        (CardsClickable, LeftArrow.Interactable, RightArrow.Interactable) = (true, CurrentCardIndex > 0, CurrentCardIndex < Last);

    protected virtual void NextCard()
    {
        if (CurrentCardIndex < Last) ShowCard(CurrentCardIndex + 1, atOnce: false);
    }

    protected virtual void PreviousCard()
    {
        if (CurrentCardIndex > 0) ShowCard(CurrentCardIndex - 1, atOnce: false);
    }

    protected virtual void EnterPressed()
    {
        if (CurrentCardIndex < OverviewCards.Length) OverviewCards[CurrentCardIndex].OnCardClicked();
    }

    protected override void HandleKeyInput()
    {
        if (Keys.WentUp(Key.Left)) PreviousCard();
        else if (Keys.WentUp(Key.Right)) NextCard();
        else if (IsConfirmed) EnterPressed();
    }

    private void FollowRow()
    {
        int nearest = (int)MathF.Round(RowPosition);
        if (nearest != CurrentCardIndex) CurrentCardIndex = nearest;
        else UpdateCardsAlpha();
    }

    private void UpdateCardsAlpha()
    {
        for (int i = 0; i < Math.Min(AmountOfCards, OverviewCards.Length); i++) UpdateCardAlpha(i, CurrentCardIndex);
    }

    private void MoveRow(float card)
    {
        _leftAt = card;
        CardScroll.HorizontalNormalizedPosition = Last == 0 ? 0 : card / Last;
    }

    private IEnumerator<Wait> MoveToCard(int index, float seconds)
    {
        IsAnimatingCards = true;
        float from = RowPosition;
        for (double start = Clock.GameTime, passed = 0; passed < seconds; passed = Clock.GameTime - start)
        {
            if (CardScroll.HasUserInput) break;
            MoveRow(float.Lerp(from, index, Ease.OutCubic((float)passed / seconds)));
            yield return Wait.Frame;
        }
        if (!CardScroll.HasUserInput) MoveRow(index);
        IsAnimatingCards = false;
        CurrentCardIndex = (int)MathF.Round(RowPosition);
        CleanupMoveToCardRoutine();
    }

    private void UpdateSnapping()
    {
        if (!CardScroll.Horizontal || IsAnimatingCards || CardScroll.IsDragging || CardScroll.TimeSinceLastScroll < WheelRest) return;
        float position = RowPosition, nearest = MathF.Round(position);
        if (MathF.Abs(position - nearest) < Centred)
        {
            _leftAt = nearest;
            return;
        }
        // Whoever has moved the row by more than a card means the one that he sees.
        bool isShort = MathF.Abs(CardScroll.Delta.X) < ShortPull && MathF.Abs(position - _leftAt) < 1;
        float goal = !isShort ? nearest : position > _leftAt ? MathF.Ceiling(position) : MathF.Floor(position);
        ShowCard((int)goal, atOnce: false, SnappingDuration);
    }
}
