global using System.Globalization;
global using System.Numerics;
global using VantorGames.Engine.Scene;
global using VantorGames.Core.Tools;
global using VantorGames.Engine.Drawing;
