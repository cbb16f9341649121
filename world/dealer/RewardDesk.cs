namespace VantorGames.World.Features;

/// <summary>Where advertisers report to the world. They name a hero by the text that the client has given them.</summary>
/// <param name="keep">Saves the world.</param>
internal sealed class RewardDesk(Realm realm, Action keep)
{
    public bool WouldRewardVideo(string userID, PlacementType placement) =>
        realm.FindCustomer(userID) is { } hero && VideoRules.WouldReward(hero, placement);

    public bool IsOffered(string userID, int film) => realm.FindCustomer(userID) is { } hero && VideoRules.IsOffered(hero, film, realm.Now);

    public void RewardVideo(string userID, PlacementType placement) => Change(userID, hero => VideoRules.Reward(hero, placement));

    public void RewardOffer(string userID, int film) => Change(userID, hero => VideoRules.RewardOffer(hero, film, realm.Now));

    private void Change(string userID, Action<Hero> change)
    {
        if (realm.FindCustomer(userID) is not { } hero) return;
        change(hero);
        keep();
    }
}
