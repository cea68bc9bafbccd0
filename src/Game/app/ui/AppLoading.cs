namespace K7.Game;

/// <summary>Shows that something loads, and blocks touches meanwhile.</summary>
public sealed class AppLoading : BlockingIndicator<AppLoading>
{
    protected override string TemplatePath => "Prefab/UI/Dialog/Loading.prefab";

    /// <summary>Blocks touches without showing anything.</summary>
    public static void NOUI_On() => AppScreenCollider.On();

    public static void NOUI_Off() => AppScreenCollider.Off(1);
}
