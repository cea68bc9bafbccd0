namespace K7.Game;

/// <summary>
/// Something that lies over a whole screen and asks for the player's attention. Meanwhile nothing else may open.
/// </summary>
public interface ICoversScreen
{
    bool IsShown { get; }

    /// <summary>Whether one shows on a layer, other than those named. It is asked in every frame, so nothing is collected.</summary>
    static bool AnyOn(App.UI layer, List<ICoversScreen>? except = null)
    {
        foreach (var child in AppUIManager.GetPanel(layer)!.Object.Children)
        {
            if (ShownBy(child) is { } cover && except?.Contains(cover) != true)
                return true;
        }
        return false;
    }

    /// <summary>Adds those that show on a layer now.</summary>
    static void Collect(App.UI layer, List<ICoversScreen> into)
    {
        foreach (var child in AppUIManager.GetPanel(layer)!.Object.Children)
        {
            if (ShownBy(child) is { } cover)
                into.Add(cover);
        }
    }

    private static ICoversScreen? ShownBy(SceneObject child) =>
        child is { IsAlive: true, ActiveSelf: true } && child.GetComponent<ICoversScreen>() is { IsShown: true } cover ? cover : null;
}
