global using System.Globalization;
global using System.Numerics;
global using SkiaSharp;
global using VantorGames.Core.Tools;
global using VantorGames.Engine.Drawing;
global using VantorGames.Engine.Scene;
