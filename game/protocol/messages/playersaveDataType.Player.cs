/*
 * Writes the parts of the own player's message that concern the player, their guild membership and
 * the server account. Each of the three methods takes its target and keeps the current value
 * wherever a property is null. WritePlayer also passes the message to the WriteTo method for
 * values that players have in common. The guild name is the exception among these values, as
 * WriteGuild reads it from the response.
 */
namespace VantorGames.HarnockAndZindle.Network.Messages;

public sealed partial class playersaveDataType
{
    private void WritePlayer(OwnPlayer own, Response response)
    {
        own.ID = playerid ?? own.ID;
        own.OldID = oldplayerid ?? own.OldID;
        // The level goes through SetLevel rather than a plain assignment, and only when it was
        // sent. It is set before WriteTo fills in the rest.
        if (level is { } reached) own.SetLevel(reached);
        this.WriteTo(own, response);

        // The message says coins where the model says mushrooms; the same naming holds for the
        // coins of an item.
        own.MushroomsPaid = coinsrealbought ?? own.MushroomsPaid;
        own.MushroomsGained = coinsgained ?? own.MushroomsGained;
        own.MushroomsSpend = coinsspend ?? own.MushroomsSpend;
        own.AttributeBought = own.AttributeBought.AddDelta(attributbuyed);
        own.WheelType = (WheelType?)wheeltype ?? own.WheelType;
        own.StashCount = stashcount ?? own.StashCount;
        own.VoteForApp = voteforapp ?? own.VoteForApp;
        own.FortressRank = fortressrank ?? own.FortressRank;
        // Merged with the current backpack, so item values that were not sent are kept.
        own.OwnInventory.BaseBackpack = itemDataType.FromDataType(item_backpack, own.OwnInventory.BaseBackpack);

        own.RuneQuestGoldBonus = item_goldforquestbonus ?? own.RuneQuestGoldBonus;
        own.RuneQuestXPBonus = item_expforquestbonus ?? own.RuneQuestXPBonus;
        // Each element has two damage bonuses. Properties ending in 2 go to the Secondary values,
        // while the reductions have just one per element and one for all.
        own.RuneFireDamageBonus = item_damagebonusfire ?? own.RuneFireDamageBonus;
        own.RuneIceDamageBonus = item_damagebonusice ?? own.RuneIceDamageBonus;
        own.RuneLightningDamageBonus = item_damagebonuslightning ?? own.RuneLightningDamageBonus;
        own.RuneFireDamageBonusSecondary = item_damagebonusfire2 ?? own.RuneFireDamageBonusSecondary;
        own.RuneIceDamageBonusSecondary = item_damagebonusice2 ?? own.RuneIceDamageBonusSecondary;
        own.RuneLightningDamageBonusSecondary = item_damagebonuslightning2 ?? own.RuneLightningDamageBonusSecondary;
        own.RuneFireDamageReductionBonus = item_damagereductionfire ?? own.RuneFireDamageReductionBonus;
        own.RuneIceDamageReductionBonus = item_damagereductionice ?? own.RuneIceDamageReductionBonus;
        own.RuneLightningDamageReductionBonus = item_damagereductionlightning ?? own.RuneLightningDamageReductionBonus;
        own.RuneAllDamageReductionBonus = item_damagereductionall ?? own.RuneAllDamageReductionBonus;
    }

    private void WriteGuild(OwnPlayer own, Response response)
    {
        own.XPSkill = groupskillexp ?? own.XPSkill;
        own.GoldSkill = groupskillgold ?? own.GoldSkill;
        // The pet skill is stored as OwnPetLevel, though it arrives beside the two guild skills
        // above.
        own.OwnPetLevel = groupskillpet ?? own.OwnPetLevel;
        own.NextFreePetBattle = nextfreegrouppetbattledate ?? own.NextFreePetBattle;
        own.GuildPetBattlesLeft = grouppetbattlecount ?? own.GuildPetBattlesLeft;
        own.LastFightXP = lastgroupfightexp ?? own.LastFightXP;
        own.GuildJoinDate = groupjoindate ?? own.GuildJoinDate;
        own.FightStatus = guildfightstatus ?? own.FightStatus;
        own.OwnFightTrigger = eventtriggercount ?? own.OwnFightTrigger;
        own.GuildID = groupid ?? own.GuildID;
        // A sent ID of zero or less resets the name and ignores any name in the response. If no ID
        // was sent, the comparison with null is false, so a name in the response is still taken.
        // The guild message uses this stored name when it creates the own guild.
        if (groupid <= 0) own.GuildName = "";
        else if (response.TryGetMessage("owngroupname", out var name)) own.GuildName = name.AsString() ?? "";
    }

    private void WriteServer(Server server)
    {
        server.PaymentID = paymentid ?? server.PaymentID;
        // The address is kept as an array and merged, unlike the registration and email addresses
        // below, which are replaced whole.
        server.LastLoginIP = server.LastLoginIP.AddDelta(lastloginip);
        server.LoginCount = logincount ?? server.LoginCount;
        server.OldID = oldserverid ?? server.OldID;
        server.LastActionDate = lastactiondate ?? server.LastActionDate;
        server.RegistrationDate = registrationdate ?? server.RegistrationDate;
        server.RegistrationIP = registrationip ?? server.RegistrationIP;
        server.LockStatus = lockstatus ?? server.LockStatus;
        server.LockDuration = lockduration ?? server.LockDuration;
        server.LockDescription = lockdescription ?? server.LockDescription;
        // A string cannot be changed in place, so it is taken apart into letters, merged with the
        // sent bytes and put together again. Each byte is cast to the character of that number, so
        // 110 becomes n.
        server.LanguageSet = new string(server.LanguageSet.ToCharArray().AddDelta(language, static (byte letter) => (char)letter));
        // The cast to a nullable enum keeps null as null, so a state that was not sent falls back
        // to the current one.
        server.EmailValid = (EmailValidationState?)email_valid ?? server.EmailValid;
        server.EmailValidDate = email_validdate ?? server.EmailValidDate;
        server.EmailValidIP = email_validip ?? server.EmailValidIP;
        server.SSOValidated = (ValidationState?)ssovalidated ?? server.SSOValidated;
        server.SSOValidatedDate = ssovalidateddate ?? server.SSOValidatedDate;
    }
}
