/*
 * Sets up a button that is hidden once the vote has ended; the first press builds the page, with
 * line breaks in its title turned into spaces, and later presses reopen it.
 */
namespace K7.Game;

/// <summary>The button for the page on cheer points, while the vote runs.</summary>
public sealed class EventVoteChrSelectMainHelp : EventVoteChrSelectMainBase
{
    [Authored] private CommonButton m_btn = null!;
    private UIDialogWebView? m_dialogWebView;

    private static string Caption => SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Vo_Btn02).ReplaceLineEndings(" ");

    public override void SetUp(EventVoteChrSelectData data)
    {
        m_btn.SetActive(data.Section != Sys.VoteSection.End);
        m_btn.SetDelegate(_ => (m_dialogWebView ??= CreatePage(data, web => web.cheerPointDescriptionURL, Caption)).In());
        m_btn.Enable();
    }
}
