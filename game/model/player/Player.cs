namespace VantorGames.HarnockAndZindle.PlayerModel;

/// <summary>A player as the server last reported him.</summary>
public partial class Player(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>Shown for every player in place of his own flags, unless it is empty.</summary>
    public static PlayerSpecialFlags SpecialFlagsOverride { get; set; }

    /// <summary>When the server told it, in server time.</summary>
    public long TimeStamp { get; set; }
    public long ID { get; set; }
    public string Description { get; set; } = "";
    public string GuildName { get; set; } = "";
    public FriendStatus FriendStatus { get; set; }
    public Character Character { get; set; } = new();
    public string Name => Character.Name;

    public long HeroRank { get; set; }
    public long PetsRank { get; set; }
    public long FortressRank { get; set; }
    public long UnderworldRank { get; set; }
    public long Honor { get; set; }
    public long XP { get; set; }
    public long XPNext { get; set; }

    public virtual Inventory Inventory => field ??= new Inventory(Root);
    public Stats Stats { get; } = new(root, StatsType.Player);
    public Potion?[] Potions { get; private set; } = new Potion?[3];

    /// <summary>The number of the mount, or 0.</summary>
    public short Mount { get; set; }
    public long MountDurationTo { get; set; }
    /// <summary>10000 and the entries of the album, once the player owns it.</summary>
    public long Scrapbook { get; set; }
    /// <summary>The mirror is complete.</summary>
    public bool Mirror { get; set; }
    public MirrorTiles MirrorPieces { get; set; }
    public PlayerSpecialFlags SpecialFlags
    {
        get => SpecialFlagsOverride != PlayerSpecialFlags.None ? SpecialFlagsOverride : field;
        set;
    }
    public bool HideGoldFrame { get; set; }
    public bool NoGroupInvite { get; set; }

    // Bonuses of runes in percent; the secondary ones belong to the second weapon.
    public long RuneQuestGoldBonus { get; set; }
    public long RuneQuestXPBonus { get; set; }
    public long RuneFireDamageBonus { get; set; }
    public long RuneIceDamageBonus { get; set; }
    public long RuneLightningDamageBonus { get; set; }
    public long RuneFireDamageBonusSecondary { get; set; }
    public long RuneIceDamageBonusSecondary { get; set; }
    public long RuneLightningDamageBonusSecondary { get; set; }
    public long RuneFireDamageReductionBonus { get; set; }
    public long RuneIceDamageReductionBonus { get; set; }
    public long RuneLightningDamageReductionBonus { get; set; }
    public long RuneAllDamageReductionBonus { get; set; }

    /// <summary>Forgets who it was. What every report brings anew stays until then.</summary>
    public override void ResetModel()
    {
        ID = 0;
        GuildName = "";
        FriendStatus = FriendStatus.Neutral;
        Character = new Character();
        Potions = new Potion?[3];
        Mirror = HideGoldFrame = NoGroupInvite = false;
        MirrorPieces = MirrorTiles.None;
        SpecialFlags = PlayerSpecialFlags.None;
        HeroRank = PetsRank = FortressRank = UnderworldRank = 0;
        RuneQuestGoldBonus = RuneQuestXPBonus = 0;
        RuneFireDamageBonus = RuneIceDamageBonus = RuneLightningDamageBonus = 0;
        RuneFireDamageReductionBonus = RuneIceDamageReductionBonus = RuneLightningDamageReductionBonus = RuneAllDamageReductionBonus = 0;
        Inventory.ResetModel();
        Stats.ResetModel();
    }
}
