/*
 * Fills the header of a tab from the missions, the videos' data and the scene's guest. Setup is
 * the way in: it writes the main text, then the balloon and the count, and last lights the claim
 * button if something on the tab is unclaimed. It reads everything anew, so calling it again after
 * a claim brings the header up to date.
 */
using K7.Engine.Graphics;
using static K7.Game.FixedStringAppStringChallenge.ID;
using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;

namespace K7.Game;

/// <summary>
/// What is said about a tab: the balloon, when it begins anew, how many are cleared, and the button that claims all.
/// </summary>
public sealed class ChallengeInfo : CommonAnimatorObject
{
    [Authored] private Label m_labelMain = null!;
    [Authored] private Label m_labelListNum = null!;
    [Authored] private Speech m_balloon = null!;
    [Authored] private Sprite m_namePlate = null!;

    /// <summary>For the navigator, and for anybody else.</summary>
    [Authored] private Color[] m_plateColors = [];
    [Authored] private CommonButton m_button = null!;

    /// <param name="onClick">What the button does; without one it goes on doing what it did.</param>
    public void Setup(ChallengeType type, Action? onClick)
    {
        m_labelMain.Text = type switch
        {
            ChallengeType.Daily => SysString.Format(
                SysString.GetChallenge(Ch_Text01_1), Comm.Utils.ToLocalString(Renewals.NextDay(AppUser.Date), "HH:mm")),
            ChallengeType.Weekly => SysString.Format(
                SysString.GetChallenge(Ch_Text01_2), Comm.Utils.ToLocalString(Renewals.NextWeek(AppUser.Date), "MM/dd HH:mm")),
            ChallengeType.Limited => SysString.GetChallenge(Ch_Text01_4),
            _ => ChallengeUtil.VideosReset,
        };
        setBalloonText(type);
        setListLabel(type);
        if (onClick is not null)
            m_button.SetDelegate(_ => onClick());
        m_button.SetActive(type != ChallengeType.Videos);
        // A null list counts as nothing to claim, like an empty one.
        EnableButton(ChallengeUtil.GetNonReceiveIdList(type) is { Count: > 0 });
    }

    public void EnableButton(bool enable)
    {
        // Grey changes the look and the collider the touch, so both have to follow the same value.
        m_button.SetGreyedOut(!enable);
        m_button.EnableCollider(enable);
    }

    private void setBalloonText(ChallengeType type)
    {
        var scene = AppSceneChallenge.Instance!;
        var guest = ChallengeChr.GuestOn(type);
        // The limited time's own line needs a character and a text. It doesn't depend on guest:
        // when the character is the one GuestOn leaves out, that line is said under the manager's
        // name and plate.
        var line = type == ChallengeType.Limited && scene is { CharaID: not null, StringID: { } own } ? own : (int)Ch_ManagerText;
        m_namePlate.Color = m_plateColors[guest is null ? 0 : 1];
        m_balloon.Say(
            SysString.GetChallenge(line),
            guest is { } chara ? SysString.GetCharaFirstName(chara) : SysString.GetCommon(FixedStringAppStringCmn.ID.Manager));
    }

    private void setListLabel(ChallengeType type)
    {
        var missions = ChallengeMission.All(type);
        // Videos count what has been used up: with max_cnt 5 and leave 2 it reads 3/5. Without
        // their data it falls back to counting missions with clear_flag 1.
        m_labelListNum.Text = type == ChallengeType.Videos && ChallengeUtil.Videos is { } videos
            ? $"{videos.max_cnt - videos.leave}/{videos.max_cnt}"
            : $"{missions.Count(mission => mission.Row is { clear_flag: 1 })}/{missions.Count}";
    }
}
