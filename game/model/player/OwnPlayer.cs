namespace VantorGames.HarnockAndZindle.Models;

/// <summary>The player who is logged in.</summary>
public sealed partial class OwnPlayer(GameModel root) : Player(root)
{
    public override Inventory Inventory => OwnInventory;
    public OwnInventory OwnInventory { get; } = new(root);
    /// <summary>Absent until the player has earned it.</summary>
    public Doll? Doll { get; set; }

    public Unlock[] FeatureUnlocks { get; set; } = [];
    /// <summary>Unlocks that no screen has shown yet.</summary>
    public List<Unlock> IncompleteSessionUnlocks { get; } = [];

    public string Sex { get; set; } = "";
    public string Age { get; set; } = "";
    public long StashCount { get; set; }
    /// <summary>The number before worlds were merged.</summary>
    public long OldID { get; set; }
    public long MushroomsGained { get; set; }
    public long MushroomsSpend { get; set; }
    /// <summary>Bought with real money.</summary>
    public long MushroomsPaid { get; set; }
    /// <summary>Points bought of strength, dexterity, intelligence, constitution and luck.</summary>
    public int[] AttributeBought { get; set; } = new int[5];

    public long GuildID { get; set; }
    public long GuildRank { get; set; }
    public long GuildJoinDate { get; set; }
    public string GuildLanguage { get => field.Length > 0 ? field : "int"; set; } = "";
    public long XPSkill { get; set; }
    public long GoldSkill { get; set; }
    public long InstructorSkillPriceCoins { get; set; }
    public long InstructorSkillPriceMushrooms { get; set; }
    public long TreasurySkillPriceCoins { get; set; }
    public long TreasurySkillPriceMushrooms { get; set; }
    public long GuildPetSkillPriceCoins { get; set; }
    public long GuildPetSkillPriceMushrooms { get; set; }
    public long FightStatus { get; set; }
    public long OwnFightTrigger { get; set; }
    /// <summary>The fight of the guild that he wanted to watch when the answer was lost. To the server he has seen it.</summary>
    public long? MissedFight { get; set; }
    public long LastFightXP { get; set; }

    /// <summary>The level of the guild's pet, which fights the hydra.</summary>
    public long OwnPetLevel { get; set; }
    public long GuildPetBattlesLeft { get; set; }
    public long NextFreePetBattle { get; set; }

    public long VoteForApp { get; set; }
    public bool CharTutorialDisplayed { get; set; }
    public WheelType WheelType { get; set; }
    /// <summary>The notice of a mount that has run out was given.</summary>
    public bool MountHadEnded { get; set; }
    /// <summary>Signs in to the support chat. It is never stored.</summary>
    public string SupportChatToken { get; set; } = "";

    public static OwnPlayer CreateDefault(GameModel root) =>
        new(root) { Character = { Class = Class.Mage, Gender = Gender.Male, Race = Race.Human } };

    /// <summary>Makes room for an imported character whose data will follow.</summary>
    public void ResetToEmptyPlayer(string name, long playerID)
    {
        Character = new Character { Name = name };
        ID = playerID;
        SpecialFlags = PlayerSpecialFlags.None;
    }

    public override void ResetModel()
    {
        MountHadEnded = CharTutorialDisplayed = false;
        AttributeBought = new int[5];
        FeatureUnlocks = [];
        IncompleteSessionUnlocks.Clear();
        Doll = null;
        WheelType = WheelType.Normal;
        MissedFight = null;
        Sex = Age = GuildLanguage = SupportChatToken = "";
        StashCount = OldID = MushroomsGained = MushroomsSpend = MushroomsPaid = 0;
        GuildID = GuildJoinDate = XPSkill = GoldSkill = FightStatus = OwnFightTrigger = LastFightXP = VoteForApp = 0;
        InstructorSkillPriceCoins = InstructorSkillPriceMushrooms = 0;
        TreasurySkillPriceCoins = TreasurySkillPriceMushrooms = 0;
        GuildPetSkillPriceCoins = GuildPetSkillPriceMushrooms = 0;
        OwnPetLevel = GuildPetBattlesLeft = NextFreePetBattle = 0;
        base.ResetModel();
    }
}
