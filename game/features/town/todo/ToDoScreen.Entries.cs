/*
 * Defines the rows of the to-do list: picture, visibility, completion, progress and the way to the
 * matching screen. The constructor calls CreateEntries once, and the rows are kept; their
 * conditions are functions, read anew when the list is set up on opening. GoTo is the base of
 * nearly all the ways: it closes the list and opens a screen unless it is open already. Longer
 * ways are joined to it with +, which runs the actions from left to right.
 */
using VantorGames.Core.Content;
using static VantorGames.HarnockAndZindle.View.Screens.TodoListHelper;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>All that a day offers, in the order in which it is told, and the ways there.</summary>
public sealed partial class ToDoScreen
{
    private const string Prefix = "todo_list_text_";

    /// <summary>
    /// Null while the portal sprites are not loaded or hold no frame.
    /// </summary>
    private static Sprite? PortalSprite => ContentManager.GetContent<AnimatedOverlaySprites>()?.BluePortalFrameSprites.FirstOrDefault();

    /// <summary>
    /// The shadow pet with the highest id. Without one, or before the pet pictures are loaded, it
    /// is null and Picture falls back to the sign.
    /// </summary>
    private Sprite? PetsPvPSprite => GameModel.Pets.Own.GetHighestPetId(PetType.Shadow) is > 0 and var id
        ? ContentManager.GetContent<PetMediumSprites>()?.GetPet(GameModel.Pets.Own.GetPet(id).MonsterID)
        : null;

    /// <summary>
    /// The level is part of the identifier. PreloadList and the row's icon both read this property,
    /// so the picture loaded is the picture shown.
    /// </summary>
    private ContentIdentifier TimeMachine => UnderworldContentHelper.GetBuildingIdentifier(
        GameModel.Underworld.GetBuildingLevel(UnderworldBuildingType.TimeMachine), UnderworldBuildingType.TimeMachine);

    /// <summary>
    /// Conditions are wrapped in functions because the rows outlive a single opening; a plain value
    /// would freeze at construction. The order matters: sorting by done or not is stable, so within
    /// each group the rows keep the order given here.
    /// </summary>
    private TodoScreenEntry[] CreateEntries() =>
    [
        CreateEntry("tavern_quests", Picture(Sign.Attack), () => ShowQuest, () => FinishedQuest,
            GoTo(ScreenType.QuestGiver, () => new OpenQuestGiverCommand())),
        CreateEntry("tavern_barkeeper", Picture(Sign.Tavern), () => ShowBarkeeper, () => FinishedBarkeeper,
            InTavern(() => new OpenBarkeeperCommand(new BarkeeperScreenProperties(ForceStandardView: false))), SetBeerProgress),
        CreateEntry("tavern_daily_quest", Picture(Sign.List, () => ContentManager.GetContent<TavernAssets>()?.DailyQuestSprite),
            () => ShowDailyQuest, () => FinishedDailyQuest, InTavern(() => new OpenDailyQuestCommand(userTriggered: true))),
        CreateEntry("tavern_dice", Picture(Sign.Dice), () => ShowDice, () => FinishedDice,
            InTavern(() => new OpenShellGameCommand()), SetDiceProgress),
        CreateEntry("tavern_toilet", Picture(Sign.Toilet), () => ShowToilet, () => FinishedToilet,
            GoTo(ScreenType.Toilet, () => new OpenToiletCommand())),
        CreateEntry("arena_pvp", Picture(Sign.Arena), () => ShowArena, () => FinishedArena,
            GoTo(ScreenType.Arena, () => new OpenArenaCommand(ScreenType.Arena)), SetArenaProgress),
        CreateEntry("arena_manager", Picture(Sign.Bard), () => ShowArenaManagerUpgrade, () => FinishedArenaManagerUpgrade, ToBand),
        CreateEntry("arena_merchant", Picture(Sign.Sell), () => ShowArenaManagerMerchant, () => FinishedArenaManagerMerchant,
            ToBand + (() => new OpenMerchantCommand().Execute())),
        CreateEntry("pets_feeding", Picture(Sign.Fruit), () => ShowFeedPets, () => FinishedFeedPets, ToPets),
        CreateEntry("pets_pvp", Picture(Sign.Pet, () => PetsPvPSprite), () => ShowPetsPvP, () => FinishedPetsPvP, ToPets, SetPetPVPProgress),
        CreateEntry("dungeon_demon_portal", ShowPortal, () => ShowDemonPortal, () => FinishedDemonPortal,
            OnGotoDemonPortalClicked),
        CreateEntry("underworld_lure_hero", Picture(Sign.Lure), () => ShowLureHero, () => FinishedLureHero,
            ToUnderworld + UnderworldViewHelper.OpenSaveFindHero, SetLureHeroProgress),
        CreateEntry("underworld_time_machine", Picture(Sign.Hourglass, () => ContentManager.GetContent<Sprite>(TimeMachine)),
            () => ShowTimeMachine, () => FinishedTimeMachine, ToUnderworld),
        CreateEntry("guild_pet", icon => MonsterSprites.Load(icon, GameModel.Guilds.Own!.HydraID), () => ShowGuildPet, () => FinishedGuildPet,
            GoTo(ScreenType.GuildInfo, () => new OpenOwnGuildCommand { Tab = GuildScreenTab.Hydra })),
        CreateEntry("guild_portal", ShowPortal, () => ShowGuildPortal, () => FinishedGuildPortal, ToGuild),
        CreateGuildFightEntry("guild_attack", Sign.Catapult, () => ShowGuildAttack, () => FinishedGuildAttack),
        CreateGuildFightEntry("guild_raid", Sign.Raid, () => ShowGuildRaid, () => FinishedGuildRaid),
        CreateEntry("guild_defend", Picture(Sign.Defend), () => ShowGuildDefend, () => FinishedGuildDefend, ToGuild),
        CreateEntry("wheel", Picture(Sign.Wheel), () => ShowWheel, () => FinishedWheel,
            GoTo(ScreenType.Wheel, () => new OpenWheelCommand(ScreenType.Wheel)), SetWheelProgress),
        CreateEntry("login_bonus", Picture(Sign.Calendar), () => ShowDailyLoginBonus, () => FinishedDailyLoginBonus,
            GoTo(ScreenType.Calendar, () => new OpenCalendarAction())),
        CreateEntry("blacksmith", Picture(Sign.Smithy), () => ShowBlackmsithDismantling, () => FinishedBlackmsithDismantling,
            GoTo(ScreenType.Blacksmith, () => new OpenBlacksmithCommand()), SetBlacksmithDismantleProgress),
        CreateEntry("witch", ShowScroll, () => ShowWitchEnchantment, () => FinishedWitchEnchantment,
            GoTo(ScreenType.Witch, () => new OpenWitchCommand()), SetWitchEnchantmentProgress)
    ];

    /// <summary>
    /// Each read builds a new action. The merchant's row adds a second step to it, which runs even
    /// when the band's screen was open already.
    /// </summary>
    private Action ToBand => GoTo(ScreenType.IdleGame, () => new OpenArenaCommand(ScreenType.IdleGame));
    private Action ToPets => GoTo(ScreenType.Pets, () => new OpenPetsCommand());
    private Action ToUnderworld => GoTo(ScreenType.Underworld, () => new OpenUnderworldCommand(forceUnderworld: true));
    private Action ToGuild => GoTo(ScreenType.GuildInfo, () => new OpenOwnGuildCommand());

    /// <summary>
    /// Rows without a counter pass no setProgress, and their update then does nothing. The others
    /// write their count into the row's description.
    /// </summary>
    private static TodoScreenEntry CreateEntry(
        string name, Action<Image> setIcon, Func<bool> isVisible, Func<bool> isDone, Action gotoAction, Action<LocaText>? setProgress = null) =>
        new(Prefix + name, setIcon, isVisible, isDone, gotoAction) { UpdateAction = entry => setProgress?.Invoke(entry.Description) };

    private TodoScreenEntry CreateGuildFightEntry(string name, Sign sign, Func<bool> isVisible, Func<bool> isDone) =>
        new(null, Picture(sign), isVisible, isDone, ToGuild)
        {
            UpdateAction = entry => entry.SetTextID(Prefix + name + (IsGuildAttackStart ? "_start" : ""))
        };

    /// <param name="own">Takes the place of the sign, where there is one.</param>
    private static Action<Image> Picture(Sign sign, Func<Sprite?>? own = null) => icon => icon.Sprite = own?.Invoke() ?? Artwork.Of(sign);

    /// <summary>Its swirl is thin and without a colour, so it lies on blue water.</summary>
    private static void ShowPortal(Image icon)
    {
        icon.Sprite = Artwork.Part("eddy");
        // The swirl is added as a child, so an earlier one has to go first or they would pile up.
        icon.Node.DestroyChildren();
        icon.With(new Image { Sprite = PortalSprite, PreserveAspect = true }.Fill(20));
    }

    /// <summary>It comes with the whole of the witch's room, so the list does not wait for it.</summary>
    private static void ShowScroll(Image icon)
    {
        // The witch's sign stands in until loading is done. If there is still no scroll then, the
        // icon keeps the sprite it has.
        icon.Sprite = Artwork.Of(Sign.Witch);
        ContentManager.LoadContent(ContentIdentifierHelper.GetIdentifier(typeof(WitchSprites)),
            () => icon.Sprite = ContentManager.GetContent<WitchSprites>()?.Scrolls.FirstOrDefault() ?? icon.Sprite);
    }

    /// <summary>The list closes. What is open beneath it already is not opened again.</summary>
    private Action GoTo(ScreenType screen, Func<ACommand> open) => () =>
    {
        // The list closes first, so the check below looks at the screens that remain. The command
        // is created only if it is needed.
        Close();
        if (!ScreenManager.IsOpen(screen)) open().Execute();
    };

    /// <summary>
    /// Only the step into the tavern is skipped when the tavern is open; the second command runs
    /// either way. From an open tavern the barkeeper's row thus closes the list and leads straight
    /// to him.
    /// </summary>
    private Action InTavern(Func<ACommand> open) =>
        GoTo(ScreenType.Tavern, () => new OpenTavernCommand(forceOpenTavern: true)) + (() => open().Execute());

    /// <summary>
    /// Does not use GoTo: it opens the portal without asking what is open, and the way depends on
    /// the screen's orientation. Portrait goes directly to the dungeon, landscape to the screen
    /// before it.
    /// </summary>
    private void OnGotoDemonPortalClicked()
    {
        Close();
        if (ScreenManager.IsPortrait) new OpenDungeonCommand(DungeonType.SinglePortal, isShadow: false, DungeonScreenMode.Default).Execute();
        else new OpenPreDungeonScreenCommand(DungeonType.SinglePortal, isShadow: false, DungeonScreenMode.Default).Execute();
    }
}
