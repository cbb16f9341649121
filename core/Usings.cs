global using System.Numerics;
global using VantorGames.Engine.Scene;
