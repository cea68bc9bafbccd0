/*
 * Fills the next-reward panel for one spot of an outing. Init reads the player's points there,
 * asks NextReward which reward comes next, and hands the result to the number, the button and the
 * title. Show only switches the panel on or off, so the owner calls both.
 */
namespace K7.Game;

/// <summary>The next reward at the spot that the player is winning over.</summary>
public sealed class EventTopOutingCtrlHasNextReward : MonoAutoHierarchy
{
    [Part("Ctrl_01/Label_Num")] private EventTopLabelNextRewardPoint m_labelNum = null!;
    [Part("Ctrl_01/Label_Title")] private EventTopOutingLabelNextRewardPointTitle m_labelTitle = null!;
    [Part("Ctrl_01/TitleBase")] private EventTopOutingImgNextRewardPointTitle m_imgTitle = null!;
    [Part("Ctrl_01/Btn_Confirm")] private EventTopOutingButtonNextReward m_btn = null!;
    [Part("Ctrl_01")] private SceneObject m_transform = null!;

    public void Show(bool isShown) => m_transform.SetActive(isShown);

    public void Init(int eventId, int programId, Sys.OutingSpot spot)
    {
        // A spot with no saved row, or with no points in it, counts as 0 points.
        var points = SysUser.GetEventOutingSpotObject(eventId, (int)spot)?.event_point ?? 0;
        var next = NextReward.Of(eventId, row => row.spot_id == (int)spot, points);
        m_labelNum.Init(next.Missing);
        // The second callback hides the button, since there is then no reward whose dialog it
        // could open.
        next.Offer(m_btn, (missing, good) => m_btn.SetShowNextReward(missing, eventId, spot, good), _ => m_btn.SetActive(false));
        var team = EventWords.TeamOfSpot(programId, (int)spot);
        m_labelTitle.Init(spot, team);
        m_imgTitle.Init(team);
    }
}
