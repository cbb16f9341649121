global using System.Numerics;
global using SkiaSharp;
global using VantorGames.Engine.Drawing;
global using VantorGames.Engine.Input;
global using VantorGames.Engine.Layout;
global using VantorGames.Engine.Scene;
global using VantorGames.Engine.Text;
global using VantorGames.Engine.Widgets;
