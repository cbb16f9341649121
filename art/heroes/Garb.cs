namespace VantorGames.Art.Heroes;

/// <summary>What is worn over the shirt.</summary>
internal enum Cut { Apron, Waistcoat, Tailcoat, Dungarees, Tabard, Shawl }

/// <summary>The clothes of somebody who has a trade and no calling.</summary>
internal sealed record Garb(Cut Cut, Tone Shirt, Tone Over, Tone Accent);
