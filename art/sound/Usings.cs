global using VantorGames.Art.Sound.Effects;
global using VantorGames.Art.Sound.Instruments;
global using VantorGames.Art.Sound.Materials;
global using VantorGames.Art.Sound.Mixing;
global using VantorGames.Art.Sound.Music;
global using VantorGames.Art.Sound.Places;
global using VantorGames.Art.Sound.Synthesis;
