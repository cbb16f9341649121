/*
 * Shows the offered gems and keeps track of which one is selected. Open takes the offer from the
 * dungeon and paints it, and clicks and Step both end in OnSelectGemOfFate, which updates
 * cushions, name and effects together. The owner reads Chosen when the confirm callback runs, sets
 * IsLocked while the request is out, and calls ForgetChoice once a gem is taken.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>Three gems on their cushions. The chosen one rises, and the panel below tells what it gives and what it takes.</summary>
internal sealed class DungeonGemOfFateSelection : Component
{
    private const float PanelTop = 968, UprightPanelTop = 880, UprightStep = 316, WideStep = 520, SceneMiddle = 1280;

    private readonly Backdrop _shrine;
    private readonly GemOffer[] _gemsOfFate;
    private readonly ActiveGemsOfFateDisplay _gemsOfFateDisplay;
    private readonly Ribbon _gemOfFateName = new();
    private readonly GemSides _sides = new();
    /// <summary>
    /// Its Interactable is the only place where the lock is kept, so setting it by another way
    /// would also lock or free the selection.
    /// </summary>
    private readonly MainButton _confirmButton = new("gof_take");
    private GemOfFateData[] _offer = [];
    /// <summary>
    /// Kept when the screen closes, so that reopening returns to the gem last looked at.
    /// ForgetChoice sets it back to 0.
    /// </summary>
    private int _selectedIndex;

    public DungeonGemOfFateSelection(Action confirm, Action showOverview, Action showTutorial)
    {
        bool isUpright = ScreenManager.IsPortrait;
        _gemsOfFate = [.. Enumerable.Range(0, 3).Select(index => new GemOffer(() => OnSelectGemOfFate(index)))];
        _gemsOfFateDisplay = new(showOverview);
        _shrine = new Backdrop(new OpenFire(420, 560), new OpenFire(2140, 560)) { Shade = 0.1f, KeepsSizeUpright = true };
        foreach (var (index, offer) in _gemsOfFate.Index())
        {
            // The middle gem stands at 1280 and the others one step to each side: 760 and 1800 in
            // landscape, 964 and 1596 in portrait.
            _shrine.Picture.With(offer.StandAt(SceneMiddle + (index - 1) * (isUpright ? UprightStep : WideStep), isUpright ? 670 : 660));
            offer.Rect.Scale = new(isUpright ? 0.7f : 1);
        }
        _confirmButton.Node.Add(Appearance);
        var panel = new Panel().Holding(new Edges(50, 92, 50, 44), _sides.Grows(), new SideBySide(_confirmButton.Wide(624).OnClick(confirm)))
            .With(_gemOfFateName.AtUpperEdge(28, 860, 104));
        this.Fill().With(new Veil { SparesCabinet = true }, _shrine, isUpright ? panel.AboveBar(UprightPanelTop) : panel.OnColumns(1, 10, PanelTop));
        if (isUpright) this.With(RunHead.Of(_gemsOfFateDisplay), new NarratorStrip(DotLocaConstants.GOF_SELECT_LOCA).OnPage(146, 226));
        else
            this.With(new Signboard(Sign.Gem, DotLocaConstants.GOF_SELECT_LOCA), new ExitButton(),
                RunHead.Of(_gemsOfFateDisplay, new Tool(Sign.Help).Tip("gof_tutorial_title").OnClick(showTutorial)));
    }

    public LateAppearance Appearance { get; } = new();
    /// <summary>
    /// If the offer has no gem at the index, as before the first Open, this is the type of a
    /// default gem.
    /// </summary>
    public DungeonGemOfFate Chosen => _offer.ElementAtOrDefault(_selectedIndex).Type;

    /// <summary>The choice is on its way to the server.</summary>
    public bool IsLocked { get => !_confirmButton.Interactable; set => _confirmButton.Interactable = !value; }

    /// <summary>With the gem that was looked at last, unless one has been taken since.</summary>
    public void Open(Dungeons dungeons)
    {
        var sprites = ContentManager.GetContent<DotUISprites>()!;
        (_offer, _shrine.Picture.Sprite, IsLocked) = (dungeons.OfferedGemsOfFate, sprites.GemOfFateSelectionBackground, false);
        _gemsOfFateDisplay.SetSprite(sprites.GetGemOfFateDisplay(dungeons.IsUltimate));
        _gemsOfFateDisplay.SetRoomCounter(dungeons.Room, dungeons.RoomsTotal);
        _gemsOfFateDisplay.UpdateGemsOfFate(dungeons.GemsOfFate);
        // Goes through the cushions and not the offer, so a shorter offer passes a default type to
        // those left over.
        foreach (var (index, offer) in _gemsOfFate.Index()) offer.Show(sprites, _offer.ElementAtOrDefault(index).Type);
        // Selects again to paint the new offer. The lock has to be off by now, which the
        // assignment above sees to, or the call would return at once and leave the old name and
        // effects.
        OnSelectGemOfFate(_selectedIndex);
        Shown = true;
        Appearance.Begin();
    }

    /// <summary>
    /// Goes through the button, so key and mouse take the same path.
    /// </summary>
    public void Confirm() => _confirmButton.Click();

    /// <summary>
    /// Stops at the ends and doesn't wrap: from index 2 a step of 1 stays at 2.
    /// </summary>
    public void Step(int way) => OnSelectGemOfFate(Math.Clamp(_selectedIndex + way, 0, _gemsOfFate.Length - 1));

    public void ForgetChoice() => _selectedIndex = 0;

    private void OnSelectGemOfFate(int index)
    {
        if (IsLocked) return;
        _selectedIndex = index;
        foreach (var (i, offer) in _gemsOfFate.Index()) offer.IsChosen = i == index;
        // Chosen depends on _selectedIndex, so the index has to be stored before the name is read.
        _gemOfFateName.Text.TextID = DotLocaHelper.GetGemOfFateNameKey(Chosen);
        _sides.Show(_offer.ElementAtOrDefault(index));
    }
}
