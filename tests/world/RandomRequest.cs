/*
 * Builds client requests by reflection, for a robot to throw at the world. Next picks a
 * constructor from the static list, and Invent makes up a value for each parameter, calling itself
 * for types that must be built first. The picks come from the given Random, so its seed and the
 * state of the model decide the sequence.
 */
using System.Reflection;

namespace VantorGames.World.Tests;

/// <summary>Any request that the client can send, with whatever comes to mind.</summary>
internal sealed class RandomRequest(Random chance, GameModel model)
{
    private static readonly string[] Texts =
        ["", "Anna", "Ida Onion", "The Lost Ravens", "The Geese of Anna", "100001", "10007", "en", "de", "anna@game.test", "a/b|c:d&e", "<b>bold",
            "#?1:2:3", "𝄞 ö\n€", new('x', 4000)];

    /// <summary>
    /// Reflection promises no order, and Next picks by index, so the sort by name is what lets one
    /// seed give the same requests again.
    /// </summary>
    private static readonly ConstructorInfo[] Requests =
    [
        .. typeof(ARequest).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(ARequest)) && !type.IsAbstract && !type.IsSubclassOf(typeof(AShopRequest))
                && !type.Name.StartsWith("Account", StringComparison.Ordinal))
            .Select(type => type.GetConstructors()[0]).OrderBy(constructor => constructor.DeclaringType!.Name),
    ];

    public ARequest Next()
    {
        var constructor = Requests[chance.Next(Requests.Length)];
        object?[] values = [.. constructor.GetParameters().Select(parameter => Invent(parameter.ParameterType))];
        // Half of the things that he moves are really there.
        if (constructor.DeclaringType == typeof(PlayerItemMoveRequest) && chance.Next(2) == 0)
        {
            // The lists count from 0 and the request from 1: for slot 2 it says 3 and carries
            // Items[2].
            int slot = chance.Next(5);
            bool isBuying = chance.Next(2) == 0;
            (values[0], values[1]) = (isBuying ? DragDropArea.WeaponShop : DragDropArea.Backpack, slot + 1);
            values[^1] = isBuying ? model.WeaponShop.Items[slot] : model.Players.Own.OwnInventory.BaseBackpack[slot];
        }
        var request = (ARequest)constructor.Invoke(values);
        if (request is PlayerItemMoveMultipleRequest move) move.AddItem(chance.Next(6), model.Players.Own.OwnInventory.BaseBackpack[chance.Next(5)]);
        return request;
    }

    private object? Invent(Type type)
    {
        if (type == typeof(bool)) return chance.Next(2) == 0;
        if (type == typeof(int)) return (int)InventNumber();
        if (type == typeof(long)) return InventNumber();
        if (type == typeof(string)) return Texts[chance.Next(Texts.Length)];
        if (type.IsEnum) return Enum.GetValues(type).GetValue(chance.Next(Enum.GetValues(type).Length));
        if (type.IsSubclassOf(typeof(Delegate))) return null;
        // A struct that declares no constructor gives an empty list here, so MinBy returns null
        // and Activator makes the zeroed value.
        var constructor = type.GetConstructors().MinBy(constructor => constructor.GetParameters().Length);
        return constructor == null
            ? Activator.CreateInstance(type)
            : constructor.Invoke([.. constructor.GetParameters().Select(parameter => Invent(parameter.ParameterType))]);
    }

    /// <summary>
    /// Sixteen of twenty numbers lie in 0 to 11. All results fit an int, so the cast in Invent
    /// loses nothing.
    /// </summary>
    private long InventNumber() => chance.Next(20) switch
    {
        0 => -1,
        1 => int.MaxValue,
        2 => chance.Next(1000),
        3 => 100_001,
        _ => chance.Next(12),
    };
}
