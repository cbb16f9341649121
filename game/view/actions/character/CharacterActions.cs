/*
 * Opens the screens and panes that show a character: the own hero, another player, a friend or a
 * companion. The commands work out player, guild and mode, pack them into one
 * CharacterScreenProperties and hand that on; ShowFriendCommand does so by way of
 * ShowPlayerCommand, while the level-up of a companion only asks in a dialog. Upright,
 * ShowPlayerCommand opens one section as a screen; otherwise it puts panes at a ScreenPosition.
 * The static LastCompanion is shared: the constructor of the properties reads it in Own mode, so
 * it has to be set before they are built.
 */
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.UIActions;

/// <summary>The own character; pressed on his own screen it leads to his album.</summary>
public sealed class OpenCharacterCommand : AUIAction
{
    /// <summary>Does not lead to the album.</summary>
    public bool ForceCharacter { get; init; }
    /// <summary>Upright, the backpack is a page of its own.</summary>
    public bool OpenPortraitBackpack { get; init; }
    public HZSourceScreenInfo? SourceScreenInfo { get; init; }

    public static bool IsInCharacterScreen() => IsOpen(ScreenType.Character) || IsOpen(ScreenType.CharacterPortrait);

    protected override void DoExecute()
    {
        var own = GameModel.Players.Own;
        if (!ForceCharacter && own.HasAlbum && IsInCharacterScreen())
        {
            new OpenAlbumCommand().Execute();
            return;
        }
        // Must come before the properties are built: their constructor puts LastCompanion in place
        // of None, so the hero would otherwise give way to the companion shown last.
        CharacterScreenProperties.LastCompanion = CompanionType.None;
        var properties = new CharacterScreenProperties(own, GameModel.Guilds.Own, CharacterScreenMode.Own,
            CompanionType.None)
        { SourceScreenInfo = SourceScreenInfo };
        Open(ScreenManager.IsPortrait && !OpenPortraitBackpack ? ScreenType.CharacterPortrait : ScreenType.Character, properties);
    }
}

/// <summary>Any player, with his values beside his portrait.</summary>
/// <param name="openSubscreenAction">Opens something else in place of the values.</param>
public sealed class ShowPlayerCommand(
    string playerName, ScreenPosition position, CharacterScreenMode mode, AUIAction? openSubscreenAction = null,
    HZSourceScreenInfo? sourceScreenInfo = null)
    : AUIAction
{
    /// <summary>Upright there is room for one of the two.</summary>
    public CharacterScreenSection Section { get; init; }
    public DragDropArea UseItemFromArea { get; init; }
    public int UseItemFromSlot { get; init; }
    public InventoryButton[] InventoryButtons { get; init; } = [];

    protected override void DoExecute()
    {
        Player? player = null;
        // The modes None and HarnockAndZindle, or an empty name, need no player: the test below
        // then stops before TryGetPlayer, nothing is asked for and Show gets null.
        bool showsNobody = mode is CharacterScreenMode.None or CharacterScreenMode.HarnockAndZindle || playerName.Length == 0;
        var show = WhileChosen<Player?>(this, Show, position);
        // When TryGetPlayer returns true, the player is shown at once; otherwise that is left to
        // the callback handed over with the call. Show has to cope with null.
        if (showsNobody || GameModel.Players.TryGetPlayer(playerName, show, out player, invokeWithNullOnError: true, alwaysSend: true)) Show(player);
    }

    private void Show(Player? player)
    {
        // In Own mode the None given here can turn into LastCompanion, since this command does not
        // reset it.
        var properties = new CharacterScreenProperties(player, GetGuild(player), mode, CompanionType.None)
        {
            SourceScreenInfo = sourceScreenInfo,
            Section = Section,
            UseItemFromArea = UseItemFromArea,
            UseItemFromSlot = UseItemFromSlot,
            InventoryButtons = InventoryButtons,
        };
        if (ScreenManager.IsPortrait)
        {
            // A Section of None counts as Portrait. The method returns here, so
            // openSubscreenAction is not run upright.
            Open(Section == CharacterScreenSection.Stats ? ScreenType.CharacterStats : ScreenType.CharacterPortrait, properties);
            return;
        }
        OpenPane(ScreenType.CharacterPortrait, properties, position);
        if (openSubscreenAction != null) openSubscreenAction.Execute();
        else OpenPane(ScreenType.CharacterStats, properties, position);
    }

    /// <summary>
    /// Gives null for no player. The own guild comes straight from the model, any other is looked
    /// up by name; ShowPlayerPortraitCommand uses it too.
    /// </summary>
    internal static Guild? GetGuild(Player? player)
    {
        var model = GameModelManager.CurrentGameModel;
        if (player == null) return null;
        return player == model.Players.Own ? model.Guilds.Own : model.Guilds.GetGuild(player.GuildName);
    }
}

/// <summary>The portrait alone.</summary>
public sealed class ShowPlayerPortraitCommand(string playerName, ScreenPosition position) : AUIAction
{
    protected override void DoExecute()
    {
        var players = GameModel.Players;
        // The own name, in whatever case it is written, is answered without a lookup. An empty
        // name goes to Show with null, and only other names reach TryGetPlayer.
        Player? player = playerName.Equals(players.Own.Name, StringComparison.OrdinalIgnoreCase) ? players.Own : null;
        var show = WhileChosen<Player?>(this, Show, position);
        if (player != null || playerName.Length == 0 || players.TryGetPlayer(playerName, show, out player, alwaysSend: true)) Show(player);
    }

    private void Show(Player? player)
    {
        // Even the own player gets Other, not Own, so the constructor does not swap in
        // LastCompanion and the hero himself is shown.
        var mode = player == null ? CharacterScreenMode.None : CharacterScreenMode.Other;
        var properties = new CharacterScreenProperties(player, ShowPlayerCommand.GetGuild(player), mode, CompanionType.None);
        // Clears the position first, or stats put there by ShowPlayerCommand could stay with the
        // portrait.
        ScreenManager.CurrentScreen?.ClosePanesAt(position);
        new OpenSubscreenAction<CharacterScreenProperties>(ScreenType.CharacterPortrait, properties, position).Execute();
    }
}

/// <param name="index">In the list of friends, which goes on with those who are ignored.</param>
public sealed class ShowFriendCommand(int index) : AUIAction
{
    protected override void DoExecute()
    {
        if (GameModel.Friends.GetFriendByIndex(index) is { } friend)
            new ShowPlayerCommand(friend.Name, ScreenPosition.Right, CharacterScreenMode.Other).Execute();
    }
}

public sealed class ShowCompanionCommand(CompanionType companion) : AUIAction
{
    protected override void DoExecute()
    {
        // A companion other than None is kept as it is; None would be replaced by LastCompanion if
        // the player has companions.
        var properties = new CharacterScreenProperties(GameModel.Players.Own, GameModel.Guilds.Own, CharacterScreenMode.Own, companion);
        OpenPane(ScreenType.CharacterPortrait, properties, ScreenPosition.Left);
        if (!ScreenManager.IsPortrait) OpenPane(ScreenType.CharacterStats, properties, ScreenPosition.Left);
    }
}

/// <summary>Buys a companion his next level, once the player has agreed to the price.</summary>
public sealed class OpenCompanionLevelUpCommand(CompanionType type) : AUIAction
{
    protected override void DoExecute()
    {
        if (PlayerHelper.GetCompanion(GameModel, type) is not { } companion) return;
        // Names the level to be reached, not the present one: a companion at level 4 is offered
        // level 5. The finished text then fills the only value of the dialog, and the purchase
        // itself runs from OKAction.
        string offer = LocaProvider.Localize("card_popup_towerlevelup",
            (companion.Level + 1).ToNumberString(), ResourceLocaHelper.LocalizeCoinsIconFirst(companion.Price, showSilver: true),
            GameModel.Players.Own.Character.Level.ToNumberString());
        new OpenDialogAction(new DialogScreenProperties
        {
            TitelTextID = "tower_levelup_title",
            ContentTextID = "tower_levelup_text",
            ContentTextValues = [offer],
            OkTextID = "fort_train",
            Price = Price.Coins(companion.Price),
            ForceShowCancelButton = true,
            OKAction = () => new CompanionLevelUpCommand(companion).Execute(),
        }).Execute();
    }
}

/// <summary>
/// Own lets the constructor below fall back on LastCompanion; None and HarnockAndZindle make
/// ShowPlayerCommand show nobody.
/// </summary>
public enum CharacterScreenMode { None = 0, Own = 1, Other = 2, HarnockAndZindle = 3, Pets = 4, Guild = 5, Underworld = 6 }

public enum CharacterScreenSection { None = 0, Portrait = 1, Stats = 2 }

/// <summary>Whom the screens of a character show.</summary>
public sealed class CharacterScreenProperties : IScreenProperties
{
    /// <summary>The own screen comes back on the companion that it showed last.</summary>
    public CharacterScreenProperties(Player? player, Guild? guild, CharacterScreenMode mode, CompanionType companion)
    {
        (Player, Guild, Mode, Companion) = (player, guild, mode, companion);
        // Own with None takes over LastCompanion, which may be None itself; any other mode or a
        // named companion keeps what was passed.
        if (mode == CharacterScreenMode.Own && companion == CompanionType.None && Restrictions.HasCompanions(GameModelManager.CurrentGameModel))
            Companion = LastCompanion;
    }

    /// <summary>The own screen writes it; it outlives a logout.</summary>
    public static CompanionType LastCompanion { get; set; }

    public Player? Player { get; set; }
    public Guild? Guild { get; set; }
    public CharacterScreenMode Mode { get; set; }
    public CompanionType Companion { get; set; }
    public Pet? Pet { get; set; }
    public HZSourceScreenInfo? SourceScreenInfo { get; set; }
    public CharacterScreenSection Section { get; set; }
    /// <summary>An item that waits for somebody to use it on.</summary>
    public DragDropArea UseItemFromArea { get; set; }
    /// <summary>From 0.</summary>
    public int UseItemFromSlot { get; set; }
    /// <summary>The way back to the shop that he was opened from.</summary>
    public InventoryButton[] InventoryButtons { get; set; } = [];
    public bool ShowPetAttackOverlay { get; set; }
}

public sealed class CharacterCompareScreenProperties : IScreenProperties
{
    public Player? PlayerLeft { get; set; }
    public Player? PlayerRight { get; set; }
    public HZSourceScreenInfo? SourceScreenInfo { get; set; }
}

public sealed record RemovePotionDialogProperties(int Index, Potion Potion) : IScreenProperties;
