namespace K7.Game;

/// <summary>Shows that the game speaks with its server, and blocks touches meanwhile.</summary>
public sealed class AppConnecting : BlockingIndicator<AppConnecting>
{
    protected override string TemplatePath => "Prefab/UI/Dialog/Connecting.prefab";
}
