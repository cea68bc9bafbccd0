using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The faces of all candidates. A tap leads to the page of one.</summary>
public sealed class EventVoteChrSelectMainList : EventVoteChrSelectMainBase
{
    [Authored] private Label m_title = null!;
    [Authored] private UIScrollViewCamera m_camera = null!;

    /// <summary>Holds an item and nothing else. Every place of the list is a copy of it.</summary>
    [Authored] private SceneObject m_item = null!;

    private EventVoteChrSelectData m_data = null!;

    public delegate void IconClickDel(EventVoteChrSelectData.CharaData chara);

    /// <summary>Takes the screen away, and then runs what it is handed.</summary>
    public Action<Action>? m_moveDel { get; set; }

    public override void SetUp(EventVoteChrSelectData data)
    {
        m_data = data;
        m_title.Write(SysString.GetEvent(data.Section == Sys.VoteSection.End ? Ev_Vo_Heading02 : Ev_Vo_Heading01));
        AppUIManager.CreateInstance(EventVoteChrSelectData.PathListItem, m_item, data.TagName);
        m_camera.OnStart(m_item, data.Count, data.TagName, Fill, null);
    }

    private void Fill(int index, SceneObject row) =>
        row.Children[0].GetComponent<EventVoteChrSelectItemMain>()!.Set(m_data, index, row, Choose);

    private void Choose(EventVoteChrSelectData.CharaData chara) => m_moveDel?.Invoke(() => AppSceneManager.Next(
        AppScreen.ScreenType.Mypage_EventVoteChrMain, new("event_id", m_data.EventId), new("chara_id", chara.charaId)));
}
