/*
 * Serves push messaging from the preferences alone: a token made on this computer and a list of
 * topics. Start raises the dynamic link before it returns and hands the token to game.Post, so
 * listeners belong on both events before Start is called.
 */
using VantorGames.Core.Tools;
using VantorGames.Engine.Storage;
using VantorGames.HarnockAndZindle.Network.Requests;
using VantorGames.HarnockAndZindle.Services;

namespace VantorGames.App.LocalServices;

/// <summary>Keeps a list of topics on which nobody ever writes. Its dynamic link is the start parameter "link".</summary>
internal sealed class LocalPush(GameLoop game, IPreferences memory, Func<bool> isAtHome) : IPushService
{
    private const string TokenKey = "push.token", TopicsKey = "push.topics", LinkParameter = "link";

    public event Action<string>? TokenReceived;
    public event Action<Uri?>? DynamicLinkReceived;

    public event Action<string>? MessageReceived
    {
        // Nothing here raises this event, so handlers are not kept.
        add { }
        remove { }
    }

    public bool ServesWorld => isAtHome();

    /// <summary>
    /// Stored as one text with spaces between the topics, so a topic must not contain a space
    /// itself.
    /// </summary>
    private string[] Topics
    {
        get => memory.Get(TopicsKey, "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        set
        {
            memory.Set(TopicsKey, string.Join(' ', value));
            memory.Save();
        }
    }

    public void Start(Action<string?> onChecked)
    {
        if (AppParameters.HasParam(LinkParameter))
        {
            string address = $"{WebConstants.ContentPath}?{LinkParameter}={AppParameters.GetString(LinkParameter, "")}";
            // Taken out before the event is raised, so that a second Start does not deliver the
            // same link again.
            AppParameters.Remove(LinkParameter);
            DynamicLinkReceived?.Invoke(Uri.TryCreate(address, UriKind.Absolute, out var link) ? link : null);
        }
        game.Post(() =>
        {
            onChecked(null);
            TokenReceived?.Invoke(memory.GetOrMakeSecret(TokenKey));
        });
    }

    /// <summary>
    /// Union leaves a topic that is already on the list there once.
    /// </summary>
    public void Subscribe(string topic) => Topics = [.. Topics.Union([topic])];

    public void Unsubscribe(string topic) => Topics = [.. Topics.Except([topic])];
}
