/*
 * Opens the results page once the interim date has come, and before that a notice with the date.
 * Both are created on first use and kept.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>The button for the vote's results. Before there are any, it tells when there will be.</summary>
public sealed class EventVoteChrSelectMainAnnounce : EventVoteChrSelectMainBase
{
    [Authored] private CommonButton m_btn = null!;
    private EventVoteChrSelectData m_data = null!;
    private UIDialogWebView? m_dialogWebView;
    private EventVoteChrSelectDialogAnnounce? m_dialog;

    /// <summary>
    /// Between the interim and the final result the page opens under Ev_Vo_Btn01; Ev_Vo_Btn03 needs
    /// ResultFinal.
    /// </summary>
    private string Caption => SysString.GetEvent(m_data.ResultFinal ? Ev_Vo_Btn03 : Ev_Vo_Btn01);

    public override void SetUp(EventVoteChrSelectData data)
    {
        m_data = data;
        m_btn.SetDelegate(_ => Press());
        m_btn.Enable();
        m_btn.SetLabel(Caption);
    }

    private void Press()
    {
        if (m_data.ResultInterval)
        {
            (m_dialogWebView ??= CreatePage(m_data, web => web.cheerResultURL, Caption)).In();
            return;
        }
        m_dialog ??= new EventVoteChrSelectDialogAnnounce(m_data.TagName);
        // Set ahead of In, because the dialog's text is built from it.
        m_dialog.m_resultDate = m_data.MiddleResultDate;
        m_dialog.In();
    }
}
