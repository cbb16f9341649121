namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>What the info dialog shows about one subject.</summary>
internal sealed record InfoScreenConfig(
    InfoType Type, string TitleID, string TextID, ImageDefinition HeaderImage, ImageDefinition HeaderBackground, params InfoTab[] Tabs);

internal sealed record InfoTab(string TabNameID, ImageDefinition Icon, params InfoTabContent[] Contents);

internal enum InfoElementType { Title, Text, TooltipText, Complex }

/// <param name="Image">Stands beside the section that a title begins, or before the words of a tooltip text.</param>
internal sealed record InfoTabContent(InfoElementType Type, string TextID, ImageDefinition? Image = null)
{
    public Func<AComplexInfoScreenContent>? ComplexContent { get; init; }
}

/// <summary>A picture of a bundle, or a sign.</summary>
internal sealed record ImageDefinition(string AssetBundlePath, string AssetName)
{
    public Sign? Sign { get; private init; }

    public static implicit operator ImageDefinition(Sign sign) => new("", "") { Sign = sign };
}

/// <summary>One place for a text. Tab -1 is the header with its title 0 and its text 1, and element -1 is the name of a tab.</summary>
internal readonly record struct InfoTabContentID(InfoType Type, int Tab, int Element);

/// <summary>A text with its values filled in.</summary>
internal sealed record InfoText(string Text, string? Tooltip = null);
