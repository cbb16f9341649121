/*
 * Wraps actions of the town, the dungeon and the pets as commands, nearly all of which hand
 * ARequestCommand a factory for their server request. Several only pass on what the caller gave
 * them. Those that override OnResponse first play a sound or sort out the result and then let the
 * base carry on, save for FeedPetAction, which ends there. HighlightUsedBuffsCommand sends nothing
 * and only raises an event.
 */
namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>
/// Delegates joined by + run from left to right, so what Then makes of the follow command comes
/// before onResponse; a null onResponse adds nothing.
/// </summary>
public sealed class TavernStartAdventureCommand(
    int adventureIndex, bool ignoreFullBackpack, ACommand? followCommand, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new PlayerAdventureStartRequest(adventureIndex, ignoreFullBackpack), Then(followCommand) + onResponse);
public sealed class TavernStopAdventureAction(ACommand? followCommand, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new PlayerAdventureStopRequest(), Then(followCommand) + onResponse);

public sealed class TavernBuyBeerCommand(string successSoundPath, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new PlayerBeerBuyRequest(), onResponse)
{
    protected override void OnResponse(Response response)
    {
        // Only a successful purchase is heard; the base still gets the response either way.
        if (response.Success) SoundPlayer.LoadAndPlay(successSoundPath, SoundType.Effect);
        base.OnResponse(response);
    }
}

public sealed class ToiletLoadCommand(int sourceArea, int sourceSlot, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new PlayerToiletLoadRequest(sourceArea, sourceSlot), onResponse);

public sealed class ShopGetNewWaresCommand(ShopType shopType, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new PlayerNewWaresRequest(shopType), onResponse);
public sealed class RewardTrackClaimCommand(Action<Response>? onResponse = null) : ARequestCommand(_ => new RewardTrackClaimRequest(), onResponse);
public sealed class SelectGemOfFateCommand(DungeonGemOfFate selectedGemOfFate, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new DungeonSelectGemOfFateRequest(selectedGemOfFate), onResponse);

/// <summary>Points out what the last step in the legendary dungeon has used up.</summary>
public sealed class HighlightUsedBuffsCommand : AGameAction
{
    /// <summary>
    /// Without an EventBus nothing happens, and the used buffs and debuffs are not even read from
    /// the model.
    /// </summary>
    protected override void DoExecute() => EventBus.Instance?.OnHighlightUsedBuffs(GameModel.Dungeons.UsedBuffs, GameModel.Dungeons.UsedDebuffs);
}

public sealed class GetBlacksmithInfoCommand(int sourceArea, int sourceSlot)
    : ARequestCommand(_ => new PlayerSmithInfoRequest(sourceArea, sourceSlot));

/// <summary>Enchants an item with a scroll of the witch. A refusal goes to the caller alone.</summary>
public sealed class WitchEnchantItemCommand(int itemIndex, DragDropArea area, Action onSuccess, Action<string> onError)
    : ARequestCommand(_ => new PlayerWitchEnchantItemRequest(itemIndex, area))
{
    protected override void OnResponse(Response response)
    {
        // Success and refusal each call just one of the two callbacks. A lost response calls
        // neither, so a caller cannot count on hearing back.
        if (response.Success) onSuccess();
        else if (!response.IsLost)
        {
            // Marked before the base gets the response, so that it already finds the error dealt
            // with. A refusal without a message reaches onError as an empty text.
            response.ErrorHandled = true;
            onError(response.ErrorMessage ?? "");
        }
        base.OnResponse(response);
    }
}

/// <summary>Throws an item into the witch's cauldron.</summary>
public sealed class WitchSpendItemCommand(int sourceArea, int sourceSlot, string dropSound, Action<Response>? onResponse = null)
    : ARequestCommand(_ => new PlayerWitchSpendItemRequest(sourceArea, sourceSlot), onResponse)
{
    protected override void OnResponse(Response response)
    {
        // The drop is heard only once the server has accepted the item, not when the player lets
        // go of it.
        if (response.Success) SoundPlayer.LoadAndPlay(dropSound, SoundType.Effect);
        base.OnResponse(response);
    }
}

public sealed class SelectPetCommand(int petID) : ARequestCommand(_ => new PetsSelectRequest(petID));

/// <summary>A pet eats until it is grown; once all habitats are finished it grows further.</summary>
public sealed class FeedPetAction(int petIndex, ACommand? failedFollowCommand = null)
    : ARequestCommand(model => new PlayerPetFeedRequest(petIndex, model.Ressources.TotalFruitCount))
{
    protected override void DoExecute()
    {
        var pets = GameModel.Pets.Own;
        // The level is checked in the model before anything is sent. A pet at its highest level
        // causes no request and runs the fallback command instead; a refusal by the server does
        // not run it.
        if (pets.GetPet(petIndex).Level < PetLevels.GetHighest(pets.FinishedAllHabitats)) base.DoExecute();
        else failedFollowCommand?.Execute();
    }

    /// <summary>
    /// Subtracting 1 turns petIndex, which counts from 1, into a place within its habitat that
    /// counts from 0. In the first habitat pet 14 gives 13 and sounds small, pet 15 gives 14 and
    /// sounds medium, and pet 19 gives 18 and sounds big.
    /// </summary>
    protected override void OnResponse(Response response)
    {
        if (!response.Success) return;
        // The strongest of a habitat come last.
        string sound = ((petIndex - 1) % Pets.OfElement) switch
        {
            < 14 => SoundPaths.FeedSmallPet,
            < 18 => SoundPaths.FeedMediumPet,
            _ => SoundPaths.FeedBigPet
        };
        SoundPlayer.LoadAndPlay(sound, SoundType.Effect, volume: 0.5f);
    }
}
