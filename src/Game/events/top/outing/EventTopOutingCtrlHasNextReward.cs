namespace K7.Game;

/// <summary>The next reward at the spot that the player is winning over.</summary>
public sealed class EventTopOutingCtrlHasNextReward : MonoAutoHierarchy
{
    [Authored] private EventTopLabelNextRewardPoint m_labelNum = null!;
    [Authored] private EventTopOutingLabelNextRewardPointTitle m_labelTitle = null!;
    [Authored] private EventTopOutingImgNextRewardPointTitle m_imgTitle = null!;
    [Authored] private EventTopOutingButtonNextReward m_btn = null!;
    [Authored] private SceneObject m_transform = null!;

    public override void Reset()
    {
        m_transform = Object.Find("Ctrl_01")!;
        setHierarchy(m_transform, ref m_labelNum!, "Label_Num", true);
        setHierarchy(m_transform, ref m_labelTitle!, "Label_Title", true);
        setHierarchy(m_transform, ref m_imgTitle!, "TitleBase", true);
        setHierarchy(m_transform, ref m_btn!, "Btn_Confirm", true);
    }

    public void Show(bool isShown) => m_transform.SetActive(isShown);

    public void Init(int eventId, int programId, Sys.OutingSpot spot)
    {
        var points = SysUser.GetEventOutingSpotObject(eventId, (int)spot)?.event_point ?? 0;
        var next = NextReward.Of(eventId, row => row.spot_id == (int)spot, points);
        m_labelNum.Init(next.Missing);
        next.Offer(m_btn, (missing, good) => m_btn.SetShowNextReward(missing, eventId, spot, good), _ => m_btn.SetActive(false));
        var team = EventWords.TeamOfSpot(programId, (int)spot);
        m_labelTitle.Init(spot, team);
        m_imgTitle.Init(team);
    }
}
