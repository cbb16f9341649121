/*
 * Draws the row of a hero: first the class sign and the flag, then the texts, with the guild or,
 * in the list of all worlds, the world as detail. ShowSigns has to run before the texts are
 * written, because Write lays out the columns again and PlaceSigns then looks at the flag's sprite
 * to find the width of the name.
 */
using System.Globalization;
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A hero with his class before the name and his flag behind it.</summary>
public sealed class HeroRankView : ARankView<HeroRank>
{
    private const float SignSize = 46, SignRoom = SignSize + 12, FlagHeight = 34;

    private readonly Icon _class = new(Sign.Warrior, SignSize);
    private readonly Image _country = new() { PreserveAspect = true };

    public HeroRankView() => this.With(_class, _country);

    /// <summary>In the list of all worlds an entry has its world in place of the guild.</summary>
    public bool IsGlobal { get; set; }

    public override void SetData(HeroRank entry)
    {
        // An empty country leaves flags null, so no sprite is looked up and ShowSigns hides the
        // flag.
        var flags = entry.Country.Length > 0 ? ContentManager.GetContent<FlagSprites>() : null;
        ShowSigns(entry.PlayerClass, flags?.GetCountrySprite(entry.Country, noFallback: true));
        string level = entry.Level.ToString(CultureInfo.InvariantCulture);
        bool hasAttacked = Ranking.Hero.HasAttacked(entry.PlayerName);
        if (IsGlobal)
        {
            string world = WorldSelectLocaHelper.GetLocalizedWorldName(entry.GuildName);
            Write(entry.PlayerName, world, level, entry.Honor.ToNumberString(), GetGlobalColor(entry, hasAttacked));
        }
        else WritePlayer(entry.PlayerName, entry.GuildName, level, entry.Honor, hasAttacked);
    }

    public override void SetLoading()
    {
        // The row may still carry the signs of another entry. They go first, so that the layout in
        // the base call gives their flag no room.
        ShowSigns(Class.None, flag: null);
        base.SetLoading();
    }

    protected override (float Left, float Width) PlaceSigns(float left, float width)
    {
        _class.At(left, (InnerHeight - SignSize) / 2);
        _country.At(left + width - SignSize, (InnerHeight - FlagHeight) / 2, SignSize, FlagHeight);
        // SignRoom is 46 + 12 = 58. The name loses 58 without a flag and 116 with one. The room of
        // the class sign stays even while it is hidden, so names begin at the same place.
        return (left + SignRoom, width - SignRoom - (_country.Sprite == null ? 0 : SignRoom));
    }

    /// <summary>Somebody in another world may bear the player's name.</summary>
    private static SKColorF GetGlobalColor(HeroRank entry, bool hasAttacked)
    {
        // The name is tested first, so a namesake in another world gets the default colour even
        // when hasAttacked is true.
        if (entry.PlayerName == GameModel.Players.Own.Name) return IsThisWorld(entry.GuildName) ? OwnColor : DefaultColor;
        return hasAttacked ? HasAttackedColor : DefaultColor;
    }

    private void ShowSigns(Class playerClass, Sprite? flag)
    {
        _class.Shown = playerClass != Class.None;
        if (playerClass != Class.None) _class.Sign = Signs.Of(playerClass);
        (_country.Sprite, _country.Shown) = (flag, flag != null);
    }
}
