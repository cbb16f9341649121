/*
 * Carries out what a player does in a room and works out what it costs and brings. Act picks a
 * handler by the current step and the request; the handler changes health, keys or effects, then
 * completes the room through Leave or enters a further step. Most finds are only shown by that
 * step, and Collect hands them over on a later request. Meet bends an effect by the gems before
 * Receive stores it. Health, keys, loot and steps live in the run, which all handlers share.
 */
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonGemOfFateEffect;
using static VantorGames.HarnockAndZindle.DungeonModel.DungeonStep;
using static VantorGames.HarnockAndZindle.Common.Network.Requests.DungeonInteractionType;

namespace VantorGames.World.Legendary;

/// <summary>What can happen in one room.</summary>
internal sealed class LegendaryRoom(Call call)
{
    private const int ItemPercent = 8;
    private const int FloorCursePercent = 12;
    /// <summary>
    /// The second key is only rolled for when a magnet was used up in the fight.
    /// </summary>
    private const int KeyPercent = 35, SecondKeyPercent = 20, BoxKeyPercent = 15;
    private const int TripPercent = 35;

    // What the monsters of the second, third and fourth floor may leave behind, as the map says.
    private static readonly DungeonBuffType[] FloorCurses = [DungeonBuffType.Modesty, DungeonBuffType.Poisoned, DungeonBuffType.BrokenArmor];

    /// <summary>
    /// PassTime follows this order: healing comes before poison, so at full health the healing is
    /// lost to the cap and the poison still takes its part. Magnet is not listed because Fight
    /// spends it.
    /// </summary>
    private static readonly DungeonBuffType[] Lasting =
    [
        DungeonBuffType.Greed, DungeonBuffType.OneHitWonder, DungeonBuffType.Masquerade, DungeonBuffType.HealOverTime,
        DungeonBuffType.BrokenArmor, DungeonBuffType.Poisoned, DungeonBuffType.OpenShoelace, DungeonBuffType.Modesty, DungeonBuffType.TwoLeftHands,
    ];

    private readonly Hero _hero = call.Hero;
    private readonly LegendaryState _all = call.Hero.Legendary;
    private readonly LegendaryRun _run = call.Hero.Legendary.Run;

    /// <summary>What lasts some rooms works in each of them, and ends. The room in which he got it does not count.</summary>
    public IEnumerable<DungeonBuffType> PassTime()
    {
        // Only what healed or hurt is returned; the others are spent without being named.
        List<DungeonBuffType> used = [];
        foreach (var buff in Lasting)
        {
            // Receive marks an effect as fresh, and a fresh one neither works nor loses a room
            // here.
            if (!_run.Has(buff) || _all.IsFresh(buff)) continue;
            if (buff is DungeonBuffType.HealOverTime or DungeonBuffType.Poisoned)
            {
                // The power is a percentage of the whole life, and Bend has already put the gems
                // into it, so Restore is used and not Heal.
                Restore(buff == DungeonBuffType.Poisoned ? -_run.GetPower(buff) : _run.GetPower(buff));
                used.Add(buff);
            }
            _run.Spend(buff);
        }
        return used;
    }

    /// <param name="percent">Of his whole life, more or less.</param>
    /// <param name="protection">The gems that help against it.</param>
    /// <param name="worse">By how many percent of itself a curse makes it worse.</param>
    public void Hurt(int percent, DungeonGemOfFateEffect protection = default, long worse = 0)
    {
        // Luck makes it 0.6 to 1.4 times the stated harm. With 1000 life and 5 percent that is 30
        // to 70 points before gems, curses and the ultimate run.
        double factor = (0.6 + 0.8 * call.Chance.NextDouble()) * (100 + worse) / 100;
        // A gem value of 25 leaves three quarters of the harm, and one of -15 raises it to 1.15
        // times. At least a tenth always remains.
        if (protection != default) factor *= Math.Max(0.1, 1 - _all.Gems[protection] / 100.0);
        if (_run.IsUltimate) factor *= 1.5;
        // At least one point is lost. Health is not held at 0, so a check for death must use <= 0,
        // as Fight does.
        _run.PlayerHealth -= Math.Max(1, (long)(_run.PlayerHealthMax * percent / 100.0 * factor));
    }

    public void Curse()
    {
        var (type, duration, power, _) = LegendaryState.PickCurse(call.Chance);
        Meet(type, duration, power);
    }

    /// <summary>With whatever the gems make of it.</summary>
    private void Meet(DungeonBuffType type, int duration, int power)
    {
        (duration, power) = _all.Gems.Bend(type, duration, power);
        // From here on the numbers are final; passing them through Meet again would count the gems
        // twice.
        Receive(type, duration, power);
    }

    /// <summary>
    /// Takes duration and power as given, so a caller whose numbers do not have the gems in them
    /// yet must go through Meet.
    /// </summary>
    public void Receive(DungeonBuffType type, int duration, int power)
    {
        // A potion works at once and is never stored as lasting. Restore is right here because
        // Bend has already raised its power: 20 becomes 26 with 30 percent HealingPower, and Heal
        // would make 33 of it.
        if (type == DungeonBuffType.Potion)
        {
            Restore(power);
            _run.LatestBuff = type;
            return;
        }
        _run.Receive(type, duration, power);
        _all.SetFresh(type);
    }

    /// <summary>
    /// Each arm needs both the right step and the right request; whatever fits none is refused at
    /// the end. The order counts where arms overlap, and the ranges rely on the numeric order of
    /// DungeonStep.
    /// </summary>
    public void Act(DungeonInteractionType act)
    {
        switch (_run.CurrentStep)
        {
            case Monster or MonsterWeak or MonsterStrong when act == MonsterFlee:
                Flee();
                break;
            case Monster or MonsterWeak or MonsterStrong or MiniBoss or Boss when act == MonsterFight:
                Fight();
                break;
            case Container when act == ContainerOpen:
                OpenContainer((ContainerType)_run.StepValue[_run.Step]);
                break;
            case Container when act == ContainerIgnore:
            case Empty or Stairs when act == Proceed:
                Leave();
                break;
            case Special_Merchant when act == MerchantReroll:
                call.Pay(Resource.Mushrooms, 1);
                _all.FillMerchant(Special_Merchant, call.Chance);
                break;
            // Must stand before the general SpecialIgnore arm, which would let him pass without
            // harm.
            case Special_Water when act == SpecialIgnore:
                Hurt(15);
                Leave();
                break;
            case Special_Rock_Paper_Scissors when act is >= RPSShowRock and <= RPSShowScissors:
                Play(act);
                break;
            case >= Special_Life_Fountain and <= Special_Karvossa when act == SpecialIgnore && !IsOnTheWay(_run.CurrentStep):
                Leave();
                break;
            case >= Special_Life_Fountain and <= Special_Karvossa when act == SpecialUse:
                Use(_run.CurrentStep);
                break;
            // Refused before the loot range is tried, so no ItemCollect or Proceed can close this
            // step without a gem being chosen.
            case LootGemOfFate:
                call.Need(false);
                break;
            case >= LootItem and <= LootHourglasses when act is ItemCollect or ItemIgnore or Proceed:
                // Proceed counts as taking; only ItemIgnore leaves the find behind.
                Collect(act != ItemIgnore);
                break;
            default:
                call.Need(false);
                break;
        }
    }

    /// <summary>Nobody passes these by.</summary>
    private static bool IsOnTheWay(DungeonStep room) =>
        room is Special_Hole or Special_Rocks or Special_Lava or Special_Wood or Special_Souls or Special_Arcane;

    private void Leave() => _run.Status = DungeonStatus.RoomCompleted;

    /// <summary>
    /// For healing whose percentage does not have the gems in it yet: 25 becomes 32 with 30 percent
    /// HealingPower, rounded down.
    /// </summary>
    private void Heal(int percent) => Restore(percent * (100 + _all.Gems[HealingPower]) / 100);

    /// <summary>Exactly as much as was said; below 0 it is taken.</summary>
    private void Restore(long percent) =>
        _run.PlayerHealth = Math.Min(_run.PlayerHealthMax, _run.PlayerHealth + _run.PlayerHealthMax * percent / 100);

    private void Fight()
    {
        bool isBoss = DotTools.HasBoss(_run.CurrentStep);
        // The harm as a percentage of the whole life. Special rooms with a monster get the 5 of an
        // ordinary one.
        int percent = _run.CurrentStep switch { Boss => 14, MiniBoss => 9, MonsterStrong => 7, MonsterWeak => 3, _ => 5 };
        bool isQuick = !isBoss && _run.Has(DungeonBuffType.OneHitWonder);
        if (isQuick) call.Say("usedbuffs(1)", $"{(int)DungeonBuffType.OneHitWonder}");
        // The power of Masquerade is the chance in percent to get away unhurt, and it works
        // against guards too. BrokenArmor makes only fights without a boss worse.
        if (!isQuick && !Happens((int)_run.GetPower(DungeonBuffType.Masquerade)))
            Hurt(percent, MonsterDamage, worse: isBoss ? 0 : _run.GetPower(DungeonBuffType.BrokenArmor));
        // Whoever falls wins nothing: the step stays, and the fight is not counted.
        if (_run.PlayerHealth <= 0) return;
        _all.Total[2]++;
        // The magnet is used up by a fight without a boss that he survives, even if no key comes
        // of it.
        int magnet = !isBoss && _run.GetPower(DungeonBuffType.Magnet) is > 0 and var power && _run.Spend(DungeonBuffType.Magnet) ? (int)power : 0;
        if (!isBoss)
        {
            // A magnet replaces the 35 percent only if it is stronger. Each later roll happens
            // only if those before it failed: on the first floor without gems or magnet that makes
            // 35 percent keys, 19.5 nothing and 45.5 loot. The floor curse needs Level above 0
            // because FloorCurses starts with the second floor.
            if (Happens(Math.Max(KeyPercent, magnet), KeyChance)) OfferKeys(magnet > 0 && Happens(SecondKeyPercent) ? 2 : 1);
            else if (_run.Level > 0 && Happens(FloorCursePercent))
                _run.EnterStep(_run.Step + 1, ReceiveBuffDebuff, (long)FloorCurses[_run.Level - 1]);
            else if (Happens(30)) Leave();
            else OfferLoot(0);
            return;
        }
        if (_run.CurrentStep == MiniBoss)
        {
            // Most guard gold; some only a flight of stairs.
            if (Happens(80)) _run.EnterStep(_run.Step + 1, LootGold, 4 * GetSilver());
            else _run.EnterStep(_run.Step + 1, Stairs, 0);
            return;
        }
        // What a guard leaves waits to be sorted through; this step only announces it.
        LegendaryRules.Reward(_hero, call.Chance);
        // With the loot empty, TakeItem has nothing to add, so collecting this step cannot fail
        // for lack of room. Collect then goes on to the gems.
        _run.Loot.Clear();
        _run.EnterStep(_run.Step + 1, LootItem, 0);
    }

    private void Flee()
    {
        // The power of OpenShoelace raises the chance by that share of itself: a power of 50 turns
        // 35 percent into 52. He gets away whether he trips or not.
        if (Happens(TripPercent * (100 + (int)_run.GetPower(DungeonBuffType.OpenShoelace)) / 100)) Hurt(4, FleeDamage);
        Leave();
    }

    /// <summary>
    /// A monster inside takes the place of the contents. ChestHP and ChestCurse do their harm first
    /// and still give an item. Containers without a fixed gift may hold a key, else loot; bronze
    /// and silver chests are never empty, the others are in 30 percent of those cases.
    /// </summary>
    private void OpenContainer(ContainerType type)
    {
        // A chest with teeth always bites, and the dead have the choice.
        if (DotMonsters.Of(type) is > 0 and var monster && (type == ContainerType.Mimic || Happens(40)))
        {
            // Below 0, as for monsters behind doors. The step is now Monster, so Act lets him
            // fight it or flee from it.
            _run.EnterStep(_run.Step + 1, Monster, -monster);
            return;
        }
        if (type == ContainerType.ChestHP) Hurt(8, HPChestDamage);
        if (type == ContainerType.ChestCurse) Curse();
        if (type == ContainerType.BuffBarrel)
        {
            var (buff, duration, power, _) = LegendaryState.PickBuff(call.Chance);
            Meet(buff, duration, power);
            Leave();
        }
        else if (type is ContainerType.ChestGold or ContainerType.ChestHP or ContainerType.ChestCurse)
            OfferItem(type == ContainerType.ChestGold ? Quality.Epic : Quality.Good);
        else if (Happens(BoxKeyPercent, KeyChance)) OfferKeys(1);
        else OfferLoot(type is ContainerType.ChestBronze or ContainerType.ChestSilver ? 0 : 30);
    }

    private void Use(DungeonStep room)
    {
        switch (room)
        {
            case Special_Life_Fountain or Special_Rainbow:
                Heal(25);
                Leave();
                break;
            // If this roll fails, the next Narrator arm hurts him instead. Spider, well and sewer
            // also fall through to a later arm.
            case Special_Narrator when Happens(50):
                Heal(15);
                Leave();
                break;
            case Special_Narrator or Special_Hole or Special_Lava:
                Hurt(8);
                Leave();
                break;
            // The value of the room is both risk and prize: 1, 2 or 3 gives 35, 50 or 65 percent
            // poison, and otherwise that many keys.
            case Special_Spider when Happens(20 + 15 * (int)_run.StepValue[0]):
                Meet(DungeonBuffType.Poisoned, 5, 3);
                Leave();
                break;
            case Special_Spider:
                OfferKeys((int)Math.Max(1, _run.StepValue[0]));
                break;
            case Special_Grave when _run.StepValue[0] == DungeonRuns.LockedGrave:
                call.Need(_run.Keys > 0);
                // Without a key the refusal must end it here, or Keys would fall below 0 and the
                // item be given for nothing.
                if (call.Refusal != null) return;
                _run.Keys--;
                OfferItem(Quality.Good);
                break;
            case Special_Water:
                Leave();
                break;
            case Special_Rocks or Special_Wood or Special_Souls or Special_Arcane:
                OfferResource(room);
                break;
            case Special_Lantern_Monster or Special_Balrog or Special_Beta or Special_TV or Special_Pigs or Special_Karvossa:
                Fight();
                break;
            case Special_Wishing_Well when Happens(25):
                // Only announced here; the health changes when Collect handles the step.
                _run.EnterStep(_run.Step + 1, ChangeHealth, 10);
                break;
            case Special_Sewer when Happens(25):
                _run.EnterStep(_run.Step + 1, ChangeHealth, -4);
                break;
            case Special_Wheel:
                Spin();
                break;
            // Finding nothing would look as if the click had failed.
            default:
                OfferLoot(0);
                break;
        }
    }

    /// <summary>The five fields of the wheel. Whoever has no key cannot lose one.</summary>
    private void Spin()
    {
        switch (call.Chance.Next(5))
        {
            case 0:
                // The step carries only the type. Collect looks up duration and power with GetWare
                // and bends them by the gems.
                _run.EnterStep(_run.Step + 1, ReceiveBuffDebuff, (long)LegendaryState.PickBuff(call.Chance).Type);
                break;
            case 1:
                _run.EnterStep(_run.Step + 1, ReceiveBuffDebuff, (long)LegendaryState.PickCurse(call.Chance).Type);
                break;
            case 2:
                OfferKeys(2);
                break;
            // Without a key this field falls to the default, so silver then comes up on two fields
            // of five.
            case 3 when _run.Keys > 0:
                OfferKeys(-1);
                break;
            default:
                _run.EnterStep(_run.Step + 1, LootGold, 2 * GetSilver());
                break;
        }
    }

    /// <summary>The client works out the other hand from what comes of it.</summary>
    private void Play(DungeonInteractionType hand)
    {
        _run.StepValue[0] = (long)hand;
        // The outcome is drawn without comparing hands: an item, harm or nothing, each one time in
        // three.
        switch (call.Chance.Next(3))
        {
            case 0:
                OfferItem(Quality.Good);
                break;
            case 1:
                Hurt(5);
                Leave();
                break;
            default:
                Leave();
                break;
        }
    }

    private void OfferLoot(int nothingPercent)
    {
        // With 0 percent this never happens, so callers who pass 0 always offer something.
        if (Happens(nothingPercent)) _run.EnterStep(_run.Step + 1, Empty, 0);
        else if (Happens(ItemPercent, ItemChance)) OfferItem(Wares.GetQuality(_hero, call.Chance));
        else
        {
            // Silver has five chances in eight, and six if the hero has no use for metal.
            // Hourglasses are the only amount that greed and modesty leave alone.
            var (loot, amount) = call.Chance.Next(8) switch
            {
                0 => (LootHourglasses, 1L),
                1 => (LootLuckyCoins, Share(2)),
                2 when _hero.HasUseFor(Resource.Metal) => (LootMetal, Share(_hero.Level / 2)),
                _ => (LootGold, GetSilver()),
            };
            _run.EnterStep(_run.Step + 1, loot, amount);
        }
    }

    private long GetSilver() => Share(Growth.SilverOfQuest(_hero.Level) / 3);

    /// <summary>The greedy find more, and the modest leave some of it.</summary>
    private long Share(long amount) =>
        Math.Max(1, amount * (100 + _run.GetPower(DungeonBuffType.Greed) - _run.GetPower(DungeonBuffType.Modesty)) / 100);

    private void OfferItem(Quality quality)
    {
        _run.Loot.Put(Wares.Find(_hero, quality, call.Chance));
        _run.EnterStep(_run.Step + 1, LootItem, 0);
        // Counted when offered, so an item he leaves behind is counted as well.
        _all.Found[0]++;
        if (quality != Quality.Epic) return;
        _all.Found[1]++;
        _all.Total[3]++;
    }

    private void OfferResource(DungeonStep room)
    {
        // These numbers must match the order of the kinds in TakeItem, which reads them back from
        // PicIndex. At level 50 the amount is 500.
        int kind = room switch { Special_Wood => 0, Special_Rocks => 1, Special_Souls => 2, _ => 3 };
        _run.Loot.Clear();
        (_run.Loot.Type, _run.Loot.PicIndex, _run.Loot.AttributValue[0]) = (ItemType.Potion, ItemPictures.Wood + kind, 10 * _hero.Level);
        _run.EnterStep(_run.Step + 1, LootItem, 0);
    }

    /// <param name="keys">Below 0 for keys that are taken from him.</param>
    private void OfferKeys(int keys)
    {
        _run.Loot.Clear();
        (_run.Loot.Type, _run.Loot.PicIndex, _run.Loot.AttributValue[0]) = (ItemType.Key, ItemPictures.RunKey, keys);
        // Collect takes the number from the step value, so it must match the one written into the
        // loot.
        _run.EnterStep(_run.Step + 1, LootItem, keys);
    }

    private void Collect(bool takes)
    {
        var (step, value) = (_run.CurrentStep, _run.StepValue[_run.Step]);
        // The "is var" always matches and only names the ware. This branch and those for health
        // and keys do not look at takes, so ignoring a curse, harm or the loss of a key does not
        // avoid it.
        if (step == ReceiveBuffDebuff && LegendaryState.GetWare((DungeonBuffType)value) is var ware) Meet(ware.Type, ware.Duration, ware.Power);
        else if (step == ChangeHealth && value > 0) Heal((int)value);
        else if (step == ChangeHealth) Hurt((int)-value);
        else if (step == LootItem && _run.Loot.Type == ItemType.Key) FindKeys((int)value);
        else if (takes && step == LootItem) TakeItem();
        else if (takes && GetResource(step) is { } resource) _hero.Gain(resource, value);
        // After a refusal, such as for a full bag, the step stays open and he can try again or
        // ignore the item.
        if (call.Refusal != null) return;
        if (step == LootGold)
        {
            _all.Found[3] += value;
            _all.Total[4] += value;
        }
        // Only the room of a guard goes on to the gems, and not the last one, after which no floor
        // is left to use a gem on.
        if (_run.StepType[0] != (long)Boss || _run.Room == DungeonRuns.Rooms)
        {
            Leave();
            return;
        }
        // The offer must be written before the step that shows it is entered.
        _all.Gems.Offer(call.Chance);
        _run.EnterStep(_run.Step + 1, LootGemOfFate, 0);
    }

    private void TakeItem()
    {
        var loot = _run.Loot;
        // A potion with a picture from Wood on is a resource from OfferResource; it goes to the
        // hero's resources and needs no room in the bag.
        if (loot.Type == ItemType.Potion && loot.PicIndex >= ItemPictures.Wood)
        {
            Resource[] kinds = [Resource.Wood, Resource.Stone, Resource.Souls, Resource.Arcane];
            _hero.Gain(kinds[loot.PicIndex - ItemPictures.Wood], loot.AttributValue[0]);
        }
        else if (!loot.IsEmpty) call.Need(_hero.TryAddItem(loot), Refusals.NoRoom);
    }

    /// <summary>
    /// Null for steps that carry no resource, so that Collect gains nothing for them.
    /// </summary>
    private static Resource? GetResource(DungeonStep loot) => loot switch
    {
        LootGold => Resource.Silver,
        LootLuckyCoins => Resource.LuckyCoins,
        LootSouls => Resource.Souls,
        LootMetal => Resource.Metal,
        LootArcane => Resource.Arcane,
        LootHourglasses => Resource.HourGlasses,
        _ => null,
    };

    private void FindKeys(int keys)
    {
        _run.Keys += keys;
        // A lost key lowers Keys but not the number found: with 3 keys, -1 leaves 2 and Found
        // stays as it was.
        _all.Found[2] += Math.Max(0, keys);
    }

    /// <param name="gems">Those that make it happen more often, or less.</param>
    private bool Happens(int percent, DungeonGemOfFateEffect gems = default) =>
        call.Chance.Next(10_000) < percent * (100 + (gems == default ? 0 : _all.Gems[gems]));
}
