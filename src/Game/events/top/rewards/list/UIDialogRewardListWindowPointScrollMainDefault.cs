/*
 * Shows the usual list and, for an event with a map, a message above it one line at a time. The
 * base's setup splits the message and sets the animation's event; onWindow then starts at the
 * first line, and each such event moves on by one.
 */
using static K7.Game.FixedStringAppStringEvent.ID;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>The usual list of rewards for points. For an outing, the lines of a message take turns above it.</summary>
public sealed class UIDialogRewardListWindowPointScrollMainDefault : UIDialogRewardListWindowPointScrollMainBase
{
    [Part("Ctrl_Message")] private Animator m_anim = null!;
    [Part] private AnimationEventHelper m_animeEventHelper = null!;
    private string[] m_msgText = [];
    private int m_msgLineCount;

    public override void onWindow()
    {
        base.onWindow();
        ShowLine(0);
        if (m_msgText.Length > 1)
            m_anim.Play("Loop");
    }

    protected override void init()
    {
        // Takes the place of the unit that the base read from the event.
        if (Traits.CountsExperience)
            m_unitNameId = (int)CommonId.Exp;
    }

    protected override void setupMsgLabel()
    {
        if (!Traits.HasMap)
            return;
        // Blank lines are dropped, so none takes a turn.
        m_msgText = EventWords.Text(Ev_Dialog_Text19).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        // The remainder leads back to the start: three lines go 0, 1, 2, 0.
        m_animeEventHelper.Event = _ => ShowLine((m_msgLineCount + 1) % m_msgText.Length);
    }

    protected override void addLoopRewardList()
    {
        m_loopRewardItemList = new();
        m_loopRewardItemList.SetLoopRewardItem(m_eventId);
        // Measured by the event's total; with no spot given, the added rows get spot 0.
        m_eventRewardList =
            m_loopRewardItemList.AddLoopRewardItem(m_eventRewardList, m_eventId, SysUser.GetEventPoint(m_eventId), null);
    }

    protected override void sortRewardList()
    {
        if (Traits.HasMap)
            sortOutingRewardListClear();
        else
            sortRewardListClear();
    }

    private void ShowLine(int line)
    {
        m_msgLineCount = line;
        m_label?.TakeTurn(line < m_msgText.Length ? m_msgText[line] : "");
    }
}
