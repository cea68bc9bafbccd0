/*
 * Picks the dialogs that follow a successful act and chains them, each opening the next as it
 * closes. LP and SP have one result, which an option can skip. EXP may first show a rank-up or an
 * opened story, then event points, and ends with the experience gained. The branches read the last
 * EXP response, the current item and the event points noted before and after the request.
 */
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>What is shown after an act has worked.</summary>
public sealed partial class UIDialogRecoverManager
{
    private readonly KeptDialog<UIDialogLPResult> uiDialogLPResult;
    private readonly KeptDialog<UIDialogEXPResult> uiDialogEXPResult;
    private readonly ShopNotice m_dialogStoryOpen;
    private UIDialogRankUp? uiDialogRankUp;
    private UIDialogResult_Petit? m_dialogResult_Petit;

    private bool m_is_event => m_event_point_after > m_event_point_before;

    private UIDialogRankUp RankUp =>
        uiDialogRankUp = uiDialogRankUp.OrNone() ?? UIDialogManager.CreateRankUp(TagName ?? AppTag.Dynamic);

    private void inResultLPSP()
    {
        // With the option at 0 no dialog opens, so Finish is called here to let the refresh
        // callback still run.
        if (SysOption.GetOptionLpSp() != 0)
            uiDialogLPResult.Dialog.In(m_item);
        else
            Finish();
    }

    private void inResultEXP()
    {
        var body = Respose;
        // The first flag that matches wins. A rank-up takes the event points along and goes
        // straight on to the gain, while a story or a plain gain passes through ShowEventPoints.
        if (body is { rank_up_flag: 1 })
        {
            // A missing block becomes an empty one, so its flags keep their default values.
            var opened = body.rank_up_event_info ?? new();
            RankUp.In(
                ShowGain, LastRank, AppUser.Rank, opened.story_open_flag, opened.program_open_flag, opened.spot_open_flag,
                opened.friend_open_flag, body.rank_up?.item_event_info, body, m_event_point_before, m_event_point_after);
        }
        else if (body is { loop_rank_up_flag: 1 })
            RankUp.InLimit(ShowGain, body, m_event_point_before, m_event_point_after);
        else if (body is { rank_exp_story_open_flag: 1 })
        {
            m_dialogStoryOpen.Dialog.Celebrate(Win.Story);
            m_dialogStoryOpen.In(ShopText.Of(DialogId.Di_Dialog_RankUp_Title01), SysString.GetNeedEXPForAct2(), ShowEventPoints);
        }
        else
            ShowEventPoints();
    }

    private void ShowEventPoints()
    {
        // Event points that haven't grown, say 120 before and 120 after, skip the event dialog.
        if (!m_is_event)
        {
            ShowGain();
            return;
        }
        var result = m_dialogResult_Petit =
            m_dialogResult_Petit.OrNone() ?? UIDialogManagerEvent.CreateDialogResult_Petit(App.UI.Front, TagName);
        (result.m_infoRoot, result.m_syun_bonus) = (Respose?.event_point_achievement, null);
        (result.m_event_point_before, result.m_event_point_after) = (m_event_point_before, m_event_point_after);
        // Set before the result opens, for it carries the chain on to the gain.
        result.onAfterOut = ShowGain;
        result.in_result();
    }

    private void ShowGain() => uiDialogEXPResult.Dialog.In(m_item);
}
