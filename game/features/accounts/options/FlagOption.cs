/*
 * Shows the country flag of a hero on a button and lets the player pick another. Ask fetches the
 * flag from the ranking, Refresh draws it, and a pick is drawn at once and then sent to the
 * server. All of them share _country, where an empty string means no flag.
 */
using VantorGames.Core.Content;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The flag beside the name of the hero in the hall of fame.</summary>
internal sealed class FlagOption : Component
{
    private readonly PickList _pick;
    private readonly FlagButton _button = new();
    private string _country = "";

    public FlagOption(PickList pick)
    {
        _pick = pick;
        this.With(_button.OnClick(OnFlagSelectionClicked).Fill());
    }

    private static GameModel Model => GameModelManager.CurrentGameModel;
    private static FlagSprites? Flags => ContentManager.GetContent<FlagSprites>();

    /// <summary>Only the hall of fame knows which flag a hero flies.</summary>
    public void Ask(string hero)
    {
        // The former hero's flag is forgotten at once, but the button is redrawn only by the
        // answer or by a Refresh from outside.
        _country = "";
        if (hero.Length == 0) return;
        Model.Ranking.Hero.UpdatePlayerRank(hero, rank =>
        {
            // The answer may come after the component is gone.
            if (IsGone) return;
            _country = rank?.Country ?? "";
            Refresh(isLoggedIn: true);
        });
    }

    public void Refresh(bool isLoggedIn)
    {
        _button.Interactable = isLoggedIn;
        _button.ShowChoice(FlagOf(_country), NameOf(_country));
    }

    private void OnFlagSelectionClicked()
    {
        // The empty code comes last and stands for no flag. The picked index is looked up in this
        // same array, so the order of the rows must match it.
        string[] countries = [.. FlagSprites.CountryFlagCodes, ""];
        _pick.Open(
            "options_flag", [.. countries.Select(code => (FlagOf(code), NameOf(code)))], Array.IndexOf(countries, _country),
            picked => OnConfirmSelectedFlag(countries[picked]));
    }

    private void OnConfirmSelectedFlag(string country)
    {
        // Kept so that a refused request can put the old flag back.
        string former = _country;
        _country = country;
        Refresh(isLoggedIn: true);
        new PlayerSetFlagRequest(country)
        {
            ResponseAction = response =>
            {
                // After a success the rank is asked for again, even if the component is gone; only
                // the way back touches the button and needs it alive.
                if (response.Success) Model.Ranking.Hero.UpdatePlayerRank(Model.Players.Own.Name, onReceivedData: null);
                else if (!IsGone)
                {
                    _country = former;
                    Refresh(isLoggedIn: true);
                }
            }
        }.Execute();
    }

    private static Sprite? FlagOf(string country) =>
        country.Length == 0 ? Flags?.GetNoCountrySprite() : Flags?.GetCountrySprite(country, noFallback: false);

    private static string NameOf(string country) =>
        LocaProvider.Localize(country.Length == 0 ? "options_no_flag" : WorldSelectLocaHelper.WorldCountryTextID(country));
}
