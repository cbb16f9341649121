namespace VantorGames.World.Players;

/// <summary>The hero in the tavern.</summary>
internal sealed partial class Hero
{
    /// <summary>Seconds of adventure that are left today.</summary>
    public long Thirst { get => Get("abenteuerzeit"); set => Set(value, "abenteuerzeit"); }
    public long Beers { get => Get("bierbuyed"); set => Set(value, "bierbuyed"); }

    /// <summary>By so many seconds the present quest is longer than the thirst that he had for it.</summary>
    public ref long ThirstMissing => ref Row("thirstmissing", 1)[0];

    /// <summary>Of the city guard, for each hour of the present shift.</summary>
    public ref long AgreedWages => ref Row("wages", 1)[0];

    public Span<long> QuestLevel => All("questoffer_level");
    public Span<long> QuestTyp => All("questoffer_typ");
    public Span<long> QuestEnemy => All("questoffer_enemy");
    public Span<long> QuestLocation => All("questoffer_location");
    public Span<long> QuestDuration => All("questoffer_duration");
    public Span<long> QuestExp => All("questoffer_exp");
    public Span<long> QuestSilver => All("questoffer_gold");
    /// <summary>The bonuses that are in these numbers, also when their day is over.</summary>
    public SpecialSubEvent GetQuestBonuses(int quest) => (SpecialSubEvent)QuestBonuses[quest];
    /// <inheritdoc cref="GetQuestBonuses"/>
    public Span<long> QuestBonuses
    {
        get
        {
            bool isKnown = _all.Rows.ContainsKey("questbonuses");
            var bonuses = Row("questbonuses", QuestScenes.Offers).AsSpan();
            // In older worlds they were those of the day.
            if (!isKnown) bonuses.Fill((long)Bonuses);
            return bonuses;
        }
    }
    /// <summary>What the guild adds to them, in percent.</summary>
    public long QuestExpOfGuild { get => Get("added_exp_group"); set => Set(value, "added_exp_group"); }
    /// <inheritdoc cref="QuestExpOfGuild"/>
    public long QuestSilverOfGuild { get => Get("added_gold_group"); set => Set(value, "added_gold_group"); }
    public Slot QuestReward(int quest) => Inner(quest, NewSlot, "questoffer_reward");

    /// <summary>What a full backpack had no room for. It lies there until a quest has nothing else to find.</summary>
    public Slot LeftBehind => new(Row("leftbehind", Slot.Size), 0);

    /// <summary>Seconds, experience and silver of an offer for somebody on foot whom nothing helps. All 0 for offers of older worlds.</summary>
    public Span<long> PlainQuest(int quest) => Row("plainquests", 3 * QuestScenes.Offers).AsSpan(3 * quest, 3);

    /// <summary>What was told of the quests that were offered before the present ones, the latest last.</summary>
    public string[] QuestTexts
    {
        get => GetText("questtexts").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        set => SetText("questtexts", string.Join(' ', value));
    }
}
