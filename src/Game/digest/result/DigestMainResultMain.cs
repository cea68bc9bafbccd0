/*
 * Shows an act's result with one counter and a row of boxes. ResultDialogIn fills them only for a
 * cleared act, plays the entrance, then arms the tap and starts Stage. Stage runs to its end, or a
 * tap cuts it short through Skip. Both ways meet in Finish, which empties m_finishDel so that the
 * caller hears of it once.
 */
using System.Collections;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>What a cleared act has brought: coins or an event's points run up, and then the boxes open.</summary>
public sealed class DigestMainResultMain : Component
{
    [Authored] private Animator m_resultAnimator = null!;
    [Authored] private DropRow m_resultDropList = null!;
    [Authored] private CountUp m_count = null!;
    [Authored] private Label m_labelCoin = null!;
    [Authored] private Sprite m_icon = null!;
    [Authored] private Picture m_imgEvItem = null!;

    /// <summary>The notes: of a campaign, and two of an event's bonuses.</summary>
    [Authored] private CommonLabelObject m_info = null!, m_info2 = null!, m_info3 = null!;

    private bool m_coinOverFlag;
    private Action? m_finishDel;
    private Routine? m_routine;

    private static AppSceneDigestMain Scene => AppSceneDigestMain.Instance!;

    private static DigestData.EventInfo Event => Scene.Info.EventInfo;

    /// <param name="finishDel_">Runs once, after the last box or at a tap.</param>
    public void ResultDialogIn(Action finishDel_)
    {
        m_finishDel = finishDel_;
        if (Scene.clearFlag)
            Fill();
        m_resultAnimator.Object.Move("In", () =>
        {
            Scene.dialogTouchScreen.Arm(Skip);
            m_routine = Run(Stage());
        });
    }

    private static IEnumerable<string> Bonuses()
    {
        var (set, unit) = (Event.boostSetPoint ?? 0, SysString.GetEventUnitName(Event.unit_name_id));
        // Both bonuses are summed into one note, null counting as 0, and the set bonus picks the
        // wording: set 0 and season 20 give ResultBoost with 20, set 10 and season 20 give
        // ResultBoost_3 with 30. A sum of 0 yields no note.
        if (set + (Event.seasonCharBonus ?? 0) is > 0 and var boost)
            yield return SysString.Format(
                SysString.GetCommon(set < 1 ? CommonId.ResultBoost : CommonId.ResultBoost_3), boost, unit);
        if (Event.eventLinkSkillPoint is > 0 and var link)
            yield return SysString.Format(SysString.GetCommon(CommonId.ResultBoost_5), link, unit);
    }

    private static void Note(CommonLabelObject note, string? text)
    {
        // A null text hides the note, so callers pass null when there is nothing to tell.
        note.SetActive(text is not null);
        note.SetLabel(text);
    }

    private void Fill()
    {
        if (Scene.IsEvent)
            ShowPoints();
        else
            ShowCoins();
        // The gain stays hidden through the entrance; Stage or Skip shows it.
        m_count.Gain.SetActive(false);
        Scene.Spoils.Fill(m_resultDropList, Scene.tresureCount, AppSceneDigestMain.TagName);
    }

    private void ShowCoins()
    {
        m_icon.SpriteName = "IconCoin";
        m_labelCoin.Text = SysString.Coin;
        Note(m_info, SysMaster.GetCampaignInfoDigest() is [var campaign, ..]
            ? SysString.Format(SysString.GetCommon(CommonId.Campaign012), campaign.campaign_effect)
            : null);
        // What didn't fit into the purse went to the present box.
        long before = Scene.Info.ResultInfo.CurrentCoin;
        // The end is the purse's present figure, held between before and before plus gain. From
        // 900 with a gain of 200, a purse of 1,000 ends the count at 1,000, and one of 5,000 ends
        // it at 1,100.
        SetCounter(before, Scene.getCoin, Math.Clamp(SysUser.Instance.u_status!.coin, before, before + Scene.getCoin));
    }

    private void ShowPoints()
    {
        m_icon.SpriteName = Scene.IsEventCamp ? "IconPt2" : "IconPt";
        // An event with an item icon shows that picture in place of the sprite.
        m_icon.Object.SetActive(Event.item_icon_id is null);
        if (Event.item_icon_id is { } item)
        {
            m_imgEvItem.Object.SetActive(true);
            m_imgEvItem.Texture = DigestRows.Picture(SysPath.GetEventItem(item));
        }
        m_labelCoin.Text = Scene.IsEventCamp ? SysString.GetCommon(CommonId.CampPt)
            : Scene.IsEventRevivalEtude ? SysString.GetCommon(CommonId.TipPt)
            : Scene.HasKeepsakes ? SysString.GetCommon(CommonId.GetNum)
            : SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_EventPt);
        // There are at most two notes, and they move up: with only a link bonus, it lands in
        // m_info2, and m_info3 gets null and is hidden.
        string[] notes = [.. Bonuses()];
        Note(m_info2, notes.ElementAtOrDefault(0));
        Note(m_info3, notes.ElementAtOrDefault(1));
        SetCounter(Event.eventPointBefore, Event.eventPointGet, Event.eventPointAfter);
    }

    private void SetCounter(long before, long gain, long after)
    {
        // Equal ends leave nothing to run up even when the gain is above 0, as with a full purse,
        // so Stage then jumps straight to the final figure.
        m_coinOverFlag = before == after;
        m_count.Set(before, gain, after);
    }

    private IEnumerator Stage()
    {
        yield return Wait.Seconds(1);
        m_count.Gain.SetActive(true);
        if (m_coinOverFlag)
            m_count.Finish();
        else
            yield return m_count.Play();
        yield return Wait.Seconds(0.2);
        // Stage is over once the row starts to open; Finish is called back by the row.
        m_resultDropList.Open(Finish);
    }

    private void Skip()
    {
        m_routine?.Stop();
        // A tap can come within the first second, before Stage has shown the gain.
        m_count.Gain.SetActive(true);
        m_count.Finish();
        m_resultDropList.Finish();
        Finish();
    }

    private void Finish()
    {
        if (m_finishDel is not { } finished)
            return;
        // Emptied and disarmed before the call, so that a callback which sets up the next step
        // doesn't have its own work undone here.
        m_finishDel = null;
        Scene.dialogTouchScreen.Disarm();
        finished();
    }
}
