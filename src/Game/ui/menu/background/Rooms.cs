namespace K7.Game;

/// <summary>
/// The theater behind the screens. Each area of the game has its room; where there is none, one stands on the stage. The rooms lie
/// over the stage in their order, so of two that change places the upper one fades, and nobody sees a gap. A room is entered as
/// soon as its pictures are there, and no frame waits for them.
/// </summary>
public sealed class Rooms : Component
{
    [Authored] private SceneObject m_stage = null!;
    private Room[] m_rooms = [];
    private Room? m_wanted;
    private Room? m_entered;

    /// <summary>Says that the scene's room will be entered soon.</summary>
    public void Fetch(AppSceneType.SceneType scene) => Drawable.FetchAll(PlaceOf(RoomOf(scene)));

    /// <param name="isSeen">Whether the player sees how one room becomes the other.</param>
    public void Enter(AppSceneType.SceneType scene, bool isSeen)
    {
        m_wanted = RoomOf(scene);
        Drawable.FetchAll(PlaceOf(m_wanted));
        if (isSeen)
            return;
        m_entered = m_wanted;
        m_entered?.On(colliderOff: false, colliderOn: false);
        Settle(m_entered);
    }

    protected override void Wake() => m_rooms = [.. Object.GetComponentsInChildren<Room>(includeInactive: true)];

    protected override void Tick()
    {
        if (m_wanted != m_entered && PlaceOf(m_wanted).GetComponentsInChildren<Drawable>(true).TrueForAll(part => part.IsReady))
            Change();
    }

    private Room? RoomOf(AppSceneType.SceneType scene) => Array.Find(m_rooms, room => room.Holds(scene));

    private SceneObject PlaceOf(Room? room) => room?.Object ?? m_stage;

    private void Change()
    {
        var left = m_entered;
        var entered = m_entered = m_wanted;
        if (Array.IndexOf(m_rooms, entered) > Array.IndexOf(m_rooms, left))
        {
            entered!.In(() => Settle(entered), colliderOff: false, colliderOn: false);
            return;
        }
        m_stage.SetActive(entered is null);
        entered?.On(colliderOff: false, colliderOn: false);
        left!.Out(() => Settle(entered), colliderOff: false, colliderOn: false);
    }

    /// <summary>What is behind the room is neither drawn nor kept any more, unless the player has gone on already.</summary>
    private void Settle(Room? entered)
    {
        if (entered != m_entered)
            return;
        foreach (var room in m_rooms)
        {
            if (room == entered || !room.Object.ActiveSelf)
                continue;
            room.Object.SetActive(false);
            foreach (var picture in room.Object.GetComponentsInChildren<Picture>(includeInactive: true))
                picture.Texture?.PutAway();
        }
        m_stage.SetActive(entered is null);
    }
}
