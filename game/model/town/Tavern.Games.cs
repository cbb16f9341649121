namespace VantorGames.HarnockAndZindle.Models;

/// <summary>What the player tries his luck at. The screens listen for the outcome.</summary>
public sealed partial class Tavern
{
    /// <summary>The toilet gave an item; the backpack slot counts from 0, and -1 is none.</summary>
    public event Action<int>? FlushedEvent;

    public void FlushToilet() => new PlayerToiletFlushRequest
    {
        ResponseAction = response =>
        {
            if (response.Success) FlushedEvent?.Invoke((int)response.Messages.GetValueOrDefault("toilettspawnslot").AsLong() - 1);
        },
    }.Execute();
}
