global using System.Numerics;
global using K7.Engine.Animation;
global using K7.Engine.Diagnostics;
global using K7.Engine.Rendering;
global using K7.Engine.Scene;
global using K7.Engine.Templates;
global using K7.Engine.Ui;
global using static K7.Engine.Scene.Presence;
