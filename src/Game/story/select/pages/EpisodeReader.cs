using TextId = K7.Game.FixedStringAppStringStory.ID;

namespace K7.Game;

/// <summary>
/// One of the player's favorites, who would like to know, too, how the story goes on. They stand below a list of episodes that is
/// short enough to leave them room, in their everyday clothes: on other cards some reach out further than the board does.
/// </summary>
public sealed class EpisodeReader : MonoAutoHierarchy
{
    private static readonly TextId[] s_words = [TextId.St_Reader, TextId.St_Reader02, TextId.St_Reader03, TextId.St_Reader04];
    private static readonly PerGame<int> s_turn = new();

    [Part("Ctrl_Reader")] private SceneObject m_reader = null!;
    [Part("Img_Reader")] private Picture m_picture = null!;
    [Part("Label_Reader")] private Label m_words = null!;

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
            {
                FetchedPicture.Show(m_picture, SysPath.GetCard20(card.chara_id, 1), AppSceneStory.TagName);
                m_words.Write(SysString.GetStory(s_words[s_turn.Value++ % s_words.Length]));
            }
        }
        // Nobody speaks before they are there.
        m_reader.Alpha = FetchedPicture.IsAwaited(m_picture) ? 0 : 1;
    }
}
