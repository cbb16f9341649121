using VantorGames.Core.Tools;
using VantorGames.HarnockAndZindle.PlayerModel;
using VantorGames.HarnockAndZindle.TutorialModel;
using VantorGames.HarnockAndZindle.View.Panels;

namespace VantorGames.Road.Tests;

/// <summary>From an empty machine to the first reward and the first purchase, with the mouse or a finger, as anybody would play it.</summary>
public sealed class RoadTests : IDisposable
{
    private const string Name = "Hilda Kettlefist";

    private Road _road = null!;

    private static long Gold => Road.Model.Ressources.Coins;

    [Theory]
    [InlineData("desktop")]
    [InlineData("phone")]
    [InlineData("tablet")]
    [InlineData("web")]
    public void A_hero_is_made_goes_on_a_quest_is_paid_and_wears_what_he_buys(string device)
    {
        _road = new Road(device: device);
        Play();
        BuyAndWear();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]      // the server has done what was asked, and only its answer gets lost
    [InlineData(true, "We are busy.")]
    public void Whatever_gets_lost_on_the_way_the_game_says_so_and_goes_on(bool losesAnswers, string? page = null)
    {
        _road = new Road();
        (_road.Outage.LosesEachOnce, _road.Outage.LosesAnswers, _road.Outage.Page) = (!losesAnswers, losesAnswers, page);
        Play(() => _road.Outage.LosesEachOnce = true);
        Assert.Empty(((string[])["AccountLogin", "PlayerAdventureStart", "PlayerAdventureFinished"]).Except(_road.Outage.Lost));
    }

    public void Dispose() => _road.Dispose();

    private void Play(Action? inTown = null)
    {
        GoTo(ScreenType.RegisterSelectLookScreen, "Next");
        GoOn("Next");
        _road.Stage.Click("Hero's name");
        _road.Stage.Type(Name);
        _road.Stage.Advance(2);
        GoTo(ScreenType.Town, "Done", "Create hero");
        inTown?.Invoke();
        GoTo(ScreenType.Tavern, "Tavern");
        long gold = Gold;
        GoTo(ScreenType.Adventure, "Set out", "Quests", "Tavern");

        _road.Restart();
        GoTo(ScreenType.Adventure, Name, "Tavern");
        // Not every fight is won at once.
        for (int minutes = 0; minutes < 90 && Gold == gold; minutes++)
        {
            _road.Wait(60);
            GoOn(Road.Top == ScreenType.Fight ? "Skip" : "", "Continue", "Set out", "Quests", Road.Top == ScreenType.Adventure ? "" : "Tavern");
        }
        Assert.True(Gold > gold);

        _road.Restart();
        GoTo(ScreenType.Tavern, Name, "Continue", "Tavern");
        Assert.True(Gold > gold);
    }

    private void BuyAndWear()
    {
        if (DeviceInfo.IsMobile) OpenMenu();
        GoTo(ScreenType.Shop, "Weapon shop");
        var own = Road.Model.Players.Own;
        var ware = Slots(DragDropArea.WeaponShop).Where(slot => slot.Item is { Mushrooms: 0 } item && item.IsEquippableByClass(own.Character.Class))
            .MinBy(slot => slot.Item!.Coins)!;
        var (thing, left) = (ware.Item!.Identifier, Gold - ware.Item.Coins);
        Choose(ware, "Buy");
        Assert.Equal(left, Gold);

        var bought = Slots(DragDropArea.Backpack).First(slot => slot.Item?.Identifier == thing);
        Choose(bought, ScreenManager.IsPortrait ? ["Use...", "Wear"] : ["Wear"]);
        Assert.Contains(own.Inventory.ItemsEquipped, worn => worn.Identifier == thing);
    }

    private IEnumerable<Slot> Slots(DragDropArea area) => _road.Stage.Loop.Scene.Root.GetAllBelow<Slot>().Where(slot => slot.Area == area);

    /// <summary>Clicks on a thing, and then on the buttons that say this.</summary>
    private void Choose(Slot thing, params string[] buttons)
    {
        _road.Click(thing);
        foreach (string words in buttons)
        {
            _road.Stage.Advance(0.5);
            _road.Click(_road.Stage.Loop.Scene.Root.GetAllBelow<WordButton>()
                .Last(button => button.Text!.Text.Contains(words, StringComparison.Ordinal)));
        }
        // A tip may follow.
        GoOn();
    }

    /// <summary>Clicks on what leads there, and once more when nothing came of it.</summary>
    private void GoTo(ScreenType goal, params string[] ways)
    {
        for (int clicks = 0; clicks < 30; clicks++)
            if (!GoOn(Road.Top == goal ? [] : ways) && Road.Top == goal) return;
        throw new TimeoutException($"There is no way to {goal}, only {Road.Top}. There is: {string.Join(" | ", _road.Stage.Texts)}");
    }

    /// <summary>Answers first what is asked: a tip, or that the start gets no answer. Tells whether there was something to do.</summary>
    private bool GoOn(params string[] ways)
    {
        var texts = _road.Stage.Texts;
        // Whoever plays already has his name in the cabinet.
        string? next = Array.Find(["Try again", "OK", .. ways],
            way => texts.Contains(way) && (way != Name || Road.Top == ScreenType.PlayerSelect));
        if (next == null && ways.Contains("Tavern") && DeviceInfo.IsMobile && Road.Top == ScreenType.Town) return OpenMenu();
        // The connection may come back by itself, and the notice is gone before anybody can click on it.
        if (next == "Try again") _road.Stage.Press(Key.Return);
        else if (next != null) _road.Stage.Click(next);
        _road.Stage.Settle();
        _road.Stage.Advance(1);
        _road.Stage.Settle();
        return next != null;
    }

    /// <summary>A phone has a button for it; on a tablet the folded cabinet is pulled open.</summary>
    private bool OpenMenu()
    {
        var panels = PanelManager.Instance!;
        if (ScreenManager.IsPortrait) _road.Click(panels.FramePanel.NavigationButton);
        else _road.Stage.Drag(panels.ButtonPanel.GetButtonForSection(NavigationSection.Fortress)!, System.Numerics.Vector2.Zero);
        _road.Stage.Advance(0.5);
        return true;
    }
}
