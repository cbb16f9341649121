global using VantorGames.Tests;
