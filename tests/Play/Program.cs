using K7.Engine.Platform;
using K7.Game;
using var platform = GamePlatform.OpenWindow(new WindowOptions { Title = "K7" });
using var game = new GameRun(GameSettings.Load(args), platform);
game.Start();
for (var i = 0; i < 300; i++)
{
    game.Frame(1 / 30.0);
    if (i is 5 or 60 or 299)
        platform.SavePng($"/tmp/shot{i}.png");
}
