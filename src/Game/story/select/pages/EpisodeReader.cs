namespace K7.Game;

/// <summary>
/// One of the player's favorites, who would like to know, too, how the story goes on. They stand below a list of episodes that is
/// short enough to leave them room, in their everyday clothes: on other cards some reach out further than the board does.
/// </summary>
public sealed class EpisodeReader : MonoAutoHierarchy
{
    [Part("Ctrl_Reader")] private SceneObject m_reader = null!;
    [Part("Img_Reader")] private Picture m_picture = null!;

    /// <summary>The one that is on counts.</summary>
    [Authored] private UIScrollViewCameraBase[] m_lists = [];

    /// <summary>What they need below the last episode.</summary>
    [Authored] private float m_room;

    protected override void LateTick()
    {
        var list = Array.Find(m_lists, list => list.Object.ActiveInHierarchy);
        var hasRoom = list is { IsFilled: true, IsEmpty: false } && list.RoomBelow >= m_room;
        if (hasRoom != m_reader.ActiveSelf)
        {
            m_reader.SetActive(hasRoom);
            if (hasRoom && SysMaster.GetCardObject(Celebrant.NextOfTroupe()) is { } card)
                FetchedPicture.Show(m_picture, SysPath.GetCard20(card.chara_id, 1), AppSceneStory.TagName);
        }
        // Nobody speaks before they are there.
        m_reader.Alpha = FetchedPicture.IsAwaited(m_picture) ? 0 : 1;
    }
}
