namespace K7.Game;

/// <summary>
/// The theater behind the screens. Each area of the game has its room; where there is none, one stands on the stage. The rooms lie
/// over the stage in their order, so of two that change places the upper one fades, and nobody sees a gap.
/// </summary>
public sealed class Rooms : Component
{
    [Authored] private SceneObject m_stage = null!;
    private Room[] m_rooms = [];
    private Room? m_entered;

    /// <param name="isSeen">Whether the player sees how one room becomes the other.</param>
    public void Enter(AppSceneType.SceneType scene, bool isSeen)
    {
        var left = m_entered;
        var entered = m_entered = Array.Find(m_rooms, room => room.Holds(scene));
        if (!isSeen)
        {
            entered?.On(colliderOff: false, colliderOn: false);
            Settle(entered);
        }
        else if (Array.IndexOf(m_rooms, entered) > Array.IndexOf(m_rooms, left))
        {
            entered!.In(() => Settle(entered), colliderOff: false, colliderOn: false);
        }
        else if (left != entered)
        {
            m_stage.SetActive(entered is null);
            entered?.On(colliderOff: false, colliderOn: false);
            left!.Out(() => Settle(entered), colliderOff: false, colliderOn: false);
        }
    }

    protected override void Wake() => m_rooms = [.. Object.GetComponentsInChildren<Room>(includeInactive: true)];

    /// <summary>What is behind the room needn't be drawn any more, unless the player has gone on already.</summary>
    private void Settle(Room? entered)
    {
        if (entered != m_entered)
            return;
        foreach (var room in m_rooms)
            if (room != entered)
                room.Object.SetActive(false);
        m_stage.SetActive(entered is null);
    }
}
