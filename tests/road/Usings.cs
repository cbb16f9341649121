global using VantorGames.HarnockAndZindle.View;
global using VantorGames.HarnockAndZindle.View.Panels;
global using VantorGames.HarnockAndZindle.View.Screens;
global using VantorGames.HarnockAndZindle.View.UIActions;
