/*
 * Handles the smith's work on items, his price list, rune swaps and changes of look. Work serves
 * the places an item is dropped on, while the three requests run on their own. Both kinds follow
 * one pattern: Need and Pay put a refusal on the call when something is wrong, but the method runs
 * on, so a step that must not happen after a refusal has to look at call.Refusal first. Prices
 * come from PriceCalculations, which is asked about the item as it stands before the change. The
 * day's dismantles are kept in hero.Pets, filled by BeginDay and used up by Dismantle.
 */
namespace VantorGames.World.Features;

/// <summary>The blacksmith takes things apart and makes others better, at the prices that the client shows.</summary>
internal static class SmithRules
{
    public static RequestTable Requests { get; } = new()
    {
        ["PlayerSmithInfo"] = ShowPrices,
        ["PlayerSmithSwapRunes"] = SwapRunes,
        ["ItemChancePicture"] = ChangeLook,
    };

    /// <summary>
    /// A hero below the opening level gets null here instead of a line about the smithy.
    /// </summary>
    public static Report[] Reports { get; } =
    [
        (_, hero) => hero.Level < OpensAt.Blacksmith
            ? null
            : $"smith:{hero.Pets.DismantlesLeft}/{hero.Pets.LastDismantle}&maxupgradelevel:{Smithy.TopUpgrade}",
    ];

    /// <summary>
    /// This sets the number and does not add to it, so dismantles left from yesterday are lost.
    /// </summary>
    public static void BeginDay(Hero hero) => hero.Pets.DismantlesLeft =
        hero.Enjoys(SpecialSubEvent.Blacksmith) ? Blacksmith.MaxDailyDismantleEvent : Blacksmith.MaxDailyDismantle;

    /// <summary>What happens to an item in this place of the smithy.</summary>
    public static void Work(Call call, Slot item, DragDropArea place)
    {
        call.Need(call.Hero.Level >= OpensAt.Blacksmith && item.Type.IsEquippable());
        // Need only notes the refusal, so without this return the switch would still work on the
        // item.
        if (call.Refusal != null) return;
        switch (place)
        {
            case DragDropArea.BlacksmithDismantle:
                Dismantle(call, item);
                break;
            // Both places do the same work. The paid one hands Pay a mushroom price, which takes
            // the place of metal and arcane.
            case DragDropArea.BlacksmithAddSocket or DragDropArea.BlacksmithAddSocketPaid:
                // Sockel is 0 without a socket, 1 for an empty socket, and above 1 it is the
                // picture of the gem inside.
                call.Need(item.Sockel == 0 && item.Type != ItemType.Shield, "item cannot get a socket");
                Pay(call, PriceCalculations.GetBlacksmithAddingGemSocketPricing(item.ToItem()),
                    place == DragDropArea.BlacksmithAddSocketPaid ? Smithy.SocketMushrooms : 0);
                item.Sockel = 1;
                break;
            case DragDropArea.BlacksmithRemoveStone or DragDropArea.BlacksmithRemoveStonePaid:
                call.Need(item.Sockel > 1, "item has no gem");
                Pay(call, PriceCalculations.GetBlacksmithRemoveStonePricing(item.ToItem()),
                    place == DragDropArea.BlacksmithRemoveStonePaid ? Smithy.GemMushrooms : 0);
                // The gem is built from Sockel and SockelPower, so it must go to the backpack
                // before the next step sets them to an empty socket.
                call.Need(call.Hero.TryAddItem(new Slot { Type = ItemType.Gem, PicIndex = item.Sockel, SockelPower = item.SockelPower }),
                    Refusals.BackpackFull);
                (item.Sockel, item.SockelPower) = (1, 0);
                break;
            case DragDropArea.BlacksmithUpgradeItem:
                call.Need(item.UpgradeLevel < Smithy.TopUpgrade);
                // The price is asked for before Upgrade raises the level, so he pays for the step
                // from the old level.
                Pay(call, PriceCalculations.GetBlacksmitUpgradePricing(item.ToItem()));
                Upgrade(item);
                // Counts only on the step that reaches the top, and the check above lets no item
                // go beyond it.
                if (item.UpgradeLevel == Smithy.TopUpgrade) AchievementRules.Advance(call.Hero, AchievementType.SKYISTHELIMIT);
                break;
            default:
                call.Need(false);
                break;
        }
    }

    private static void Dismantle(Call call, Slot item)
    {
        var (hero, known) = (call.Hero, item.ToItem());
        // The type and class decide how much of the day's number one item uses, so the check below
        // compares with work and not with zero.
        int work = Smithy.DismantlesFor(known.Type, known.Class);
        call.Need(hero.Pets.DismantlesLeft >= work, "no more dismantle today");
        // Cost and reward are both worked out while the item is still there, because Clear empties
        // its slot further down.
        var reward = PriceCalculations.GetBlacksmithDismantleReward(known, hero.GetFactor(SpecialSubEvent.Blacksmith));
        hero.Gain(Resource.Metal, reward.Metal);
        hero.Gain(Resource.Arcane, reward.Arcane);
        (hero.Pets.DismantlesLeft, hero.Pets.LastDismantle) = (hero.Pets.DismantlesLeft - work, call.Now);
        item.Clear();
        TaskRules.Count(hero, RewardTrackTaskType.Dismantles);
        AchievementRules.Advance(hero, AchievementType.SONGOFTHESMITH);
    }

    /// <summary>In metal and arcane, or in mushrooms alone.</summary>
    private static void Pay(Call call, BlacksmithPrice price, int mushrooms = 0)
    {
        call.Pay(Resource.Mushrooms, mushrooms);
        // A mushroom price above zero is the whole price. With the default of 0 he pays metal and
        // arcane instead.
        if (mushrooms > 0) return;
        call.Pay(Resource.Metal, price.Metal);
        call.Pay(Resource.Arcane, price.Arcane);
    }

    /// <summary>
    /// Raises the level by one and each attribute that is not a rune. Every upgrade starts from the
    /// value the last one left, so the gains build on each other.
    /// </summary>
    private static void Upgrade(Slot item)
    {
        item.UpgradeLevel++;
        for (int i = 0; i < item.AttributValue.Length; i++)
            if (!ModelEnumExtensions.IsRuneAttribute((int)item.AttributTyp[i]))
                item.AttributValue[i] = Smithy.Upgrade((int)item.AttributValue[i]);
    }

    /// <summary>
    /// Takes nothing and changes nothing. The answer holds four pairs of metal and arcane in fixed
    /// order: upgrade, gem removal, new socket, dismantling.
    /// </summary>
    private static void ShowPrices(Call call)
    {
        var item = ItemRules.FindOwned(call, 0).ToItem();
        var dismantle = PriceCalculations.GetBlacksmithDismantleReward(item, call.Hero.GetFactor(SpecialSubEvent.Blacksmith));
        var socket = PriceCalculations.GetBlacksmithAddingGemSocketPricing(item);
        var (upgrade, stone) = (PriceCalculations.GetBlacksmitUpgradePricing(item), PriceCalculations.GetBlacksmithRemoveStonePricing(item));
        call.Say("smithinfo",
            $"{upgrade.Metal}/{upgrade.Arcane}/{stone.Metal}/{stone.Arcane}/{socket.Metal}/{socket.Arcane}/{dismantle.Metal}/{dismantle.Arcane}");
    }

    private static void SwapRunes(Call call)
    {
        Slot first = ItemRules.FindOwned(call, 0), second = ItemRules.FindOwned(call, 2);
        // Either both are weapons or neither is. A ring and a helmet may swap, a weapon and a ring
        // may not.
        call.Need(first.ToItem().HasRune && second.ToItem().HasRune && first.Type == ItemType.Weapon == (second.Type == ItemType.Weapon));
        call.Pay(Resource.Mushrooms, Blacksmith.SwitchRunesMushroomPrice);
        // Runes stand behind the attributes.
        (first.AttributTyp[2], second.AttributTyp[2]) = (second.AttributTyp[2], first.AttributTyp[2]);
        (first.AttributValue[2], second.AttributValue[2]) = (second.AttributValue[2], first.AttributValue[2]);
    }

    /// <summary>Only looks that the hero has in his album.</summary>
    private static void ChangeLook(Call call)
    {
        var item = ItemRules.FindOwned(call, 0);
        // A trial slot gets the item with the wanted picture, so that ToItem can judge the new
        // look before the real item is touched.
        var look = new Slot();
        look.Put(item);
        look.PicIndex = call.Number(2, 1, 3 * ItemPictures.OfClass);
        var (known, wanted) = (item.ToItem(), look.ToItem());
        // Both looks must be epic or legendary and of one class, and the album must know at least
        // one entry that FindersOf names for the wanted one.
        call.Need((known.IsEpic || known.IsLegendary) && (wanted.IsEpic || wanted.IsLegendary) && known.Class == wanted.Class
            && Smithy.FindersOf(wanted.Identifier).Any(look => AlbumRules.Knows(call.Hero, look)));
        call.Pay(Resource.Mushrooms, Blacksmith.ChangeLookMushroomPrice);
        // Only the picture moves over, so the item keeps its attributes, gem and upgrades.
        item.PicIndex = look.PicIndex;
    }
}
