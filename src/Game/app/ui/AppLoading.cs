namespace K7.Game;

/// <summary>Shows that something loads, and blocks touches meanwhile.</summary>
public sealed class AppLoading : BlockingIndicator<AppLoading>
{
    private int m_unseenLevels;

    protected override string TemplatePath => "Prefab/UI/Dialog/Loading.prefab";

    /// <summary>Blocks touches without showing anything.</summary>
    public static void NOUI_On()
    {
        AppScreenCollider.On();
        if (Instance is { } loading)
            loading.m_unseenLevels++;
    }

    public static void NOUI_Off()
    {
        if (Instance is not { m_unseenLevels: > 0 } loading)
            return;
        loading.m_unseenLevels--;
        AppScreenCollider.Off(1);
    }

    /// <summary>Also what blocks unseen: a chain of requests that is sent back to the top never comes to its end.</summary>
    public static new void Clear()
    {
        BlockingIndicator<AppLoading>.Clear();
        while (Instance is { m_unseenLevels: > 0 })
            NOUI_Off();
    }
}
