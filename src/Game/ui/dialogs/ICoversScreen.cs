namespace K7.Game;

/// <summary>
/// Something that lies over a whole screen and asks for the player's attention. Meanwhile nothing else may open.
/// </summary>
public interface ICoversScreen
{
    bool IsShown { get; }

    /// <summary>Those on a layer that show now.</summary>
    static IEnumerable<ICoversScreen> On(App.UI layer) =>
        from child in AppUIManager.GetPanel(layer)!.Object.Children
        where child is { IsAlive: true, ActiveSelf: true }
        let cover = child.GetComponent<ICoversScreen>()
        where cover is { IsShown: true }
        select cover;
}
