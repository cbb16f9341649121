namespace VantorGames.World.Web;

/// <summary>A message with its content, or a family of them that travel together. Nothing while there is nothing to tell.</summary>
internal delegate string? Report(Realm realm, Hero hero);
