/*
 * Writes the pet messages of a reply into the model, bulk data through MessageTable.Complex and
 * single values directly.
 */
namespace VantorGames.HarnockAndZindle.Network.Responses;

internal static class PetsResponseHandler
{
    public static MessageTable Messages { get; } = new()
    {
        ["ownpets"] = MessageTable.Complex(isOwn: true),
        ["ownpetsstats"] = MessageTable.Complex(isOwn: true),
        ["otherplayerpetbonus"] = MessageTable.Complex(isOwn: false),
        ["petsdefensetype"] = (model, type, _) => model.Pets.Own.PetsDefenseType = ModelEnumExtensions.ToPetType(type.AsLong()),
        ["petsrank"] = (model, rank, _) => model.Players.Own.PetsRank = rank.AsLong(),
        ["petshatchindex"] = (model, pet, _) =>
        {
            // Stored before the request is built, because the request reads the index back from
            // the model.
            model.Pets.Own.LastHatchIndex = (int)pet.AsLong();
            new PetsGetStatsRequest(model.Pets.Own.LastHatchIndex).Execute();
        },
    };
}
