using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>The overlay with the points that are left to give, or with a last word once the vote is over.</summary>
public sealed class EventVoteInfoPtManager : MonoAutoHierarchy
{
    [Part("Label_Num")] private Label m_label = null!;
    [Part("Ctrl_InfoPt")] private Animator m_ctrlInfoPt = null!;
    [Part("Ctrl_CloseMsg")] private Animator m_ctrlCloseMsg = null!;

    public enum AnimState
    {
        Off,
        On,
        In,
        Out,
    }

    public int EventId { get; private set; }

    private Animator? ActiveObj { get; set; }

    public void Init(int eventId)
    {
        EventId = eventId;
        var hasEnded = SysMaster.GetEventObjectPassEventId(eventId) is { event_ed_flag: 1 };
        ActiveObj = hasEnded ? m_ctrlCloseMsg : m_ctrlInfoPt;
        m_ctrlCloseMsg.Object.SetActive(hasEnded);
        m_ctrlInfoPt.Object.SetActive(!hasEnded);
    }

    /// <summary>Who has given all away has 0; who never had any, a hyphen.</summary>
    public void VoteEventPointUpdate()
    {
        var left = SysUser.GetVoteEventPoint(EventId);
        var number = left != 0 || SysUser.GetEventPoint(EventId) != 0 ? SysString.CreateSeparatedString(left) : "- ";
        m_label.Write(SysString.Format(SysString.GetCommon(CommonId.NumPt), number));
    }

    public void AnimCtrl(AnimState animState, Action? finishDel) =>
        AnimatorHelper.Get(ActiveObj)?.PlayInstead(animState.ToString(), _ => finishDel?.Invoke());
}
