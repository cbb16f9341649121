/*
 * Prepares the opening pictures of dungeon and guild tournament events. The Add methods list the
 * content an event needs, and the Setup methods put it on the image, so that content should be
 * loaded in between. Both sides build the identifier through Dot or Tournament, which keeps them
 * in step.
 */
using VantorGames.Core.Content;

namespace VantorGames.HarnockAndZindle.View;

/// <summary>The pictures with which events open.</summary>
public static class EventIntroBackground
{
    private const float PortalSpeed = 0.5f;
    private static readonly SKColorF Pale = new(1, 1, 1, 0.7f), Violet = new(0.6f, 0, 1);

    public static void AddDotBackgroundIdentifiers(List<ContentIdentifier> idList, IADungeonType dungeonType)
    {
        idList.Add(Dot(dungeonType));
        // Gloria does without the shared dungeon sprites.
        if (dungeonType != IADungeonType.Gloria) idList.Add(ContentIdentifierHelper.GetIdentifier(typeof(DungeonSprites)));
    }

    public static void SetupDotBackground(IADungeonType dungeonType, Image background) => Show(Dot(dungeonType), background);

    public static void AddGtBackgroundIdentifiers(List<ContentIdentifier> idList, GuildTournamentType tournamentType)
    {
        idList.Add(Tournament(tournamentType));
        idList.Add(ContentIdentifierHelper.GetIdentifier(typeof(DungeonSprites)));
    }

    public static void SetupGtBackground(GuildTournamentType tournamentType, Image background)
    {
        Show(Tournament(tournamentType), background);
        SetupPortal(background);
    }

    /// <summary>A portal that glows in turns.</summary>
    public static void SetupPortal(Image background)
    {
        // The overlay comes first, because the animation searched for below the background belongs
        // to it.
        BgOverlayProvider.SetupOverlay(ContentIdentifierHelper.GetIdentifier(BackgroundType.Portal, 0), background);
        if (background.Node.GetBelow<SpriteFrameAnimation>(hidden: true) is not { } portal) return;
        var glow = new UIImageColorChanger { Speed = PortalSpeed };
        // Pale stands at both ends, so the gradient closes on the colour it began with.
        glow.SetGradient(Pale, Violet, Pale);
        portal.Node.Add(glow);
    }

    private static void Show(ContentIdentifier identifier, Image background)
    {
        // If the set is not there, the image keeps the sprite it had.
        if (ContentManager.GetContent<EventIntroSprites>(identifier) is { } intro) background.Sprite = intro.Background;
    }

    private static ContentIdentifier Dot(IADungeonType type) => Intro("dot", DotTools.GetName(type));
    private static ContentIdentifier Tournament(GuildTournamentType type) => Intro("gt", GuildTournamentTools.GetName(type));

    /// <summary>
    /// The kind is used twice: "gt" gives a bundle under gt/ and an asset that starts with
    /// gtintrosprites.
    /// </summary>
    private static ContentIdentifier Intro(string kind, string name) => new(typeof(EventIntroSprites),
        $"{kind}/{name}_introsprites{ContentIdentifierHelper.Suffix}", $"{kind}introsprites{ContentIdentifierHelper.Suffix}");
}
