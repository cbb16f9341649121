namespace VantorGames.HarnockAndZindle.Models.GameActions;

/// <summary>Hands a reply to the game as if the server had sent it.</summary>
public sealed class HandleFakeResponseAction(string fakeResponse, string group, Action<Response>? onResponse = null) : AGameAction
{
    protected override void DoExecute() => new FakeRequest(group, onResponse).Answer(fakeResponse);

    private sealed class FakeRequest : ARequest
    {
        public FakeRequest(string group, Action<Response>? onResponse) : base("Fake") => (Group, ResponseAction) = (group, onResponse);

        public override string Group { get; }

        public void Answer(string text) => OnResponse(text);
    }
}
