using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>The pictures of news.</summary>
public static class SystemMessageImageHelper
{
    private const string Tag = "<link=image:";

    public static ContentIdentifier DefaultPicture => Pigeon("news_default");
    /// <summary>She takes a letter away.</summary>
    public static ContentIdentifier LeavingPigeon => Pigeon("pigeon_leaving");

    /// <summary>Where the picture is that the text names. Nothing when it names none, or one that could be read on its way.</summary>
    public static string? GetImagePath(GameModel gameModel, Message? message)
    {
        string text = PlainText.Original(message?.Text ?? "");
        int at = text.IndexOf(Tag, StringComparison.Ordinal);
        if (at < 0) return null;
        string name = text[(at + Tag.Length)..].CutOffAt(">").Trim().ToLowerInvariant();
        if (name.Length == 0) return null;
        if (!name.Contains("://")) return WebConstants.NewsPath + name;
        return name.StartsWith("https://", StringComparison.Ordinal) ? name : null;
    }

    /// <summary>Shows the usual picture until the right one has come.</summary>
    /// <param name="isStillWanted">The player may have gone on meanwhile.</param>
    public static void Show(Message? message, Image image, Func<bool> isStillWanted)
    {
        image.Sprite = ContentManager.GetContent<Sprite>(DefaultPicture);
        if (GetImagePath(GameModelManager.CurrentGameModel, message) is not { } address) return;
        new CustomRequestSprite("news image", address, picture =>
        {
            if (isStillWanted()) image.Sprite = picture;
        }).Send();
    }

    /// <summary>Headings are coloured for wood, and too pale for paper.</summary>
    public static string ForParchment(string text) => text.Replace($"#{HZRichTextHelper.InfoColor}", "#7E2B33");

    private static ContentIdentifier Pigeon(string picture) =>
        new(typeof(Sprite), "mail" + ContentIdentifierHelper.Suffix, picture + ContentIdentifierHelper.Suffix);
}
