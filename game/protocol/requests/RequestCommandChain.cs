namespace VantorGames.HarnockAndZindle.Network.Requests;

public static class RequestCommandChain
{
    /// <summary>Sends one request after the other, until one of them does not succeed.</summary>
    public static void ChainExecute(params ARequest[] requests)
    {
        for (int i = 0; i + 1 < requests.Length; i++)
        {
            var next = requests[i + 1];
            requests[i].ResponseAction += response =>
            {
                if (response.Success) next.Execute();
            };
        }
        if (requests.Length > 0) requests[0].Execute();
    }
}
