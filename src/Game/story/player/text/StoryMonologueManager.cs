/*
 * Writes inner speech into a column of labels and holds the scenario until an entry has been read.
 * StartMonologue makes or reuses a label and either hands it to the text manager for typing or
 * fades it in. IsWaitMonologueCommand is then polled, with m_monologueStatus choosing the way and
 * m_fadeStatus the step of a faded entry. StoryInputTouch only sets a flag that the next poll
 * reads. EndMonologue clears the column after a pause, EndMonologueForcing at once, and
 * RestoreMonologue rebuilds it from recorded entries.
 */
using System.Collections;
using K7.Engine.Graphics;
using K7.Engine.Text;

namespace K7.Game;

/// <summary>
/// Inner speech: entries that are typed or fade in, one below the other. After ten lines the column begins anew.
/// </summary>
public sealed class StoryMonologueManager : StoryManager
{
    private const int ColumnLines = 10;
    private const float FadeSeconds = 2, EndSeconds = 1;

    /// <summary>Set while Back shows an entry again.</summary>
    public bool IsTextSkip;

    private StoryFadePlayer? m_fadePlayer;
    private List<StorySoundPlayer> m_soundPlayers = [];
    /// <summary>
    /// Lines used so far, not entries: an entry of two lines adds 2.
    /// </summary>
    private int m_monologueCount;
    private bool m_isTouch;
    private float waitEndTime;
    /// <summary>
    /// Keeps endFade from being started again by each poll while the status is _kFadeHistory.
    /// </summary>
    private bool m_endFadeFlag;
    private MonologueStatus m_monologueStatus;
    private FadeStatus m_fadeStatus;

    public enum MonologueStatus
    {
        _kNone,
        _kMonologueTyping,
        _kMonologueFade,
        _kMonologueEnd,
    }

    public enum FadeStatus
    {
        _kNone,
        _kFade,
        _kFadeEnd,
        _kFadeHistory,
        _kFadeNext,
    }

    /// <summary>An entry: where in the scenario it was made, and how many lines it takes.</summary>
    public sealed record MonologueInfo(string scenarioLabel, int scenarioLine, Label uILabel, int line, string objName);

    /// <summary>From top to bottom.</summary>
    public OrderedDictionary<string, MonologueInfo> UiLabelList { get; } = [];

    public bool IsWaitMonologueEnd => m_monologueStatus == MonologueStatus._kMonologueEnd;

    private StoryMonologueMain View => Hub.storyMonologueMain;

    public void StartMonologue(StoryScenarioData row)
    {
        View.Object.SetActive(true);
        (m_isTouch, m_soundPlayers) = (false, []);
        // Only the first row after None brings in the menu bar and starts an empty column; later
        // rows go on below.
        if (!IsTextSkip && m_monologueStatus == MonologueStatus._kNone)
        {
            Hub.storyUIManager.menuBarIn();
            Hub.storyUIManager.isMenuBarOn = true;
            resetUiLabel();
        }
        var isTyped = row.mArg1 == "typing";
        m_monologueStatus = isTyped ? MonologueStatus._kMonologueTyping : MonologueStatus._kMonologueFade;
        // Going back writes into the newest entry again, so the column doesn't grow and the voice
        // isn't started a second time.
        if (IsTextSkip && UiLabelList.Count > 0)
        {
            ShowAgain(UiLabelList.GetAt(UiLabelList.Count - 1).Value.uILabel, row, isTyped);
            return;
        }
        // The copied row carries kSoundWait, the same type that IsRead asks the sound manager
        // about in auto mode.
        if (row.mVoice != "")
            m_soundPlayers = Hub.soundManager.SoundPlay(row with { mPageCtrl = StorySetting.kSoundWait },
                StorySetting.kSoundVoice);

        var label = AddEntry(MakeRoom(row));
        label.Text = Hub.WithPlayerName(row.mText);
        label.Align = Enum.TryParse<TextAlign>(row.mArg2, ignoreCase: true, out var align) ? align : TextAlign.Left;
        label.TypeSize = row.mArg7.AsInt() ?? StorySetting.kDefaultMonologueFontSize;
        View.monologueTable.LayOut();
        // Set before the fade starts, because the fade's callback moves it on to _kFadeEnd.
        m_fadeStatus = isTyped ? FadeStatus._kNone : FadeStatus._kFade;
        if (isTyped)
        {
            Hub.textManager.SendTextMonologue(row, label);
            return;
        }
        // Goes to the player directly, without being listed in StoryFadeManager, whose waiting and
        // ForceStopAll work from that list.
        m_fadePlayer = StoryFadePlayer.Get(label.Object);
        m_fadePlayer.Fade(StorySetting.WaitType.Wait, StoryFadePlayer.FadeType.FadeIn, label, FadeSeconds,
            () => m_fadeStatus = FadeStatus._kFadeEnd);
    }

    public sbyte IsWaitMonologueCommand()
    {
        switch (m_monologueStatus)
        {
            case MonologueStatus._kMonologueTyping when Hub.textManager.IsWaitTextCommand() != StorySetting.kNoWait:
                // A tap during typing is dropped here, so it can't also count as having read the
                // entry.
                m_isTouch = false;
                return StorySetting.kWait;
            case MonologueStatus._kMonologueTyping:
                // While Back shows an entry, no tap is needed once it is typed.
                m_isTouch |= IsTextSkip;
                return WaitWhile(!IsRead());
            case MonologueStatus._kMonologueFade when !IsTextSkip:
                return WaitForFadedEntry();
            default:
                waitEndTime = 0;
                return StorySetting.kNoWait;
        }
    }

    public void StoryInputTouch() => m_isTouch = true;

    public void EndMonologue()
    {
        m_monologueStatus = MonologueStatus._kMonologueEnd;
        Run(endMonologue());
    }

    public void EndMonologueForcing()
    {
        resetUiLabel();
        View.Object.SetActive(false);
        m_monologueStatus = MonologueStatus._kNone;
    }

    public void RestoreMonologue(OrderedDictionary<string, HistoryMonologueData>? recorded)
    {
        m_monologueCount = 0;
        if (recorded is null)
            return;
        // ToArray is needed because the loop removes from the dictionary whose keys it would
        // otherwise still be reading.
        foreach (var key in UiLabelList.Keys.Except(recorded.Keys).ToArray())
        {
            UiLabelList[key].uILabel.Object.Destroy();
            UiLabelList.Remove(key);
        }
        foreach (var entry in recorded.Values)
        {
            m_monologueCount += entry._historyMonologueLine;
            // Entry returns the label already listed under that name or makes it, so kept entries
            // are only written over; AddEntry would name it after the current scenario line
            // instead.
            var label = Entry(entry._historyMonologueObjName, entry._historyMonologueLine, entry._historyScenarioLael,
                entry._historyLine);
            (label.Text, label.Align) = (entry._historyMonologueLabel, entry._historyAlignment);
        }
    }

    public void resetUiLabel()
    {
        foreach (var entry in UiLabelList.Values)
            entry.uILabel.Object.Destroy();
        UiLabelList.Clear();
        resetMonologueCount();
    }

    public void resetMonologueCount() => m_monologueCount = 0;

    private void ShowAgain(Label label, StoryScenarioData row, bool isTyped)
    {
        label.Color = Color.White;
        m_fadeStatus = isTyped ? FadeStatus._kNone : FadeStatus._kFadeEnd;
        if (isTyped)
        {
            Hub.textManager.SendTextMonologue(row, label);
        }
        else
        {
            label.Text = Hub.WithPlayerName(row.mText);
            Hub.historyManager.SetHistorySkipFlag(false);
        }
        View.monologueTable.LayOut();
    }

    /// <summary>Clears the column or skips lines, as the row needs it, and tells how many lines its entry takes.</summary>
    private int MakeRoom(StoryScenarioData row)
    {
        var (lines, first) = (row.mArg5.AsInt() ?? 1, row.mArg4.AsInt());
        if (row.mArg3 == "reset" || m_monologueCount + lines > ColumnLines || m_monologueCount >= first)
            resetUiLabel();
        // Fills up with blank one-line entries: on an empty column a first of 4 adds three, so the
        // text begins on the fourth line.
        while (m_monologueCount < Math.Min(first ?? 0, ColumnLines) - 1)
            AddEntry(1);
        return lines;
    }

    private Label AddEntry(int lines)
    {
        // Counted before the key is built, so several entries of one row get different keys, such
        // as Monologue_1_intro_12 and Monologue_2_intro_12.
        m_monologueCount += lines;
        var (label, line) = (Hub.scenarioPlayer.scenarioLabel, Hub.scenarioPlayer.scenarioLine);
        return Entry($"Monologue_{m_monologueCount}_{label}_{line}", lines, label, line);
    }

    private Label Entry(string key, int lines, string scenarioLabel, int scenarioLine)
    {
        if (UiLabelList.TryGetValue(key, out var known))
            return known.uILabel;
        var sample = lines switch
        {
            2 => View.labelMonologueBase02,
            3 => View.labelMonologueBase03,
            _ => View.labelMonologueBase01,
        };
        var label = sample.Object.Copy(View.monologueTable.Object, active: false).GetComponent<Label>()!;
        (label.Object.Name, label.Text) = (key, "");
        label.Object.SetActive(true);
        UiLabelList.Add(key, new(scenarioLabel, scenarioLine, label, lines, key));
        return label;
    }

    private sbyte WaitForFadedEntry()
    {
        switch (m_fadeStatus)
        {
            case FadeStatus._kFade when m_isTouch:
                // The tap is used up by ending the fade; it doesn't also mark the entry as read.
                m_isTouch = false;
                m_fadePlayer?.SkipFade();
                break;
            case FadeStatus._kFadeEnd:
                m_endFadeFlag = false;
                if (IsRead())
                    m_fadeStatus = FadeStatus._kFadeHistory;
                break;
            case FadeStatus._kFadeHistory:
                if (!m_endFadeFlag)
                    Run(endFade());
                m_endFadeFlag = true;
                return StorySetting.kHistory;
            case FadeStatus._kFadeNext:
                m_fadeStatus = FadeStatus._kNone;
                return StorySetting.kNoWait;
        }
        return StorySetting.kWait;
    }

    /// <summary>After a tap, which cuts the voice off, or in auto mode a while after the voice.</summary>
    private bool IsRead()
    {
        if (m_isTouch)
        {
            m_soundPlayers.ForEach(player => player.soundStop());
        }
        else if (!IsAuto || Hub.soundManager.IsWaitSoundCommand(StorySetting.kSoundWait) != StorySetting.kNoWait)
        {
            return false;
        }
        else if (waitEndTime < StorySetting.kAutoWaitTime)
        {
            // Adds one frame's time per call, so the pause is right only when polled once a frame.
            waitEndTime += AppTime.deltaTime;
            return false;
        }
        waitEndTime = 0;
        return true;
    }

    private IEnumerator endFade()
    {
        // Waiting for the end of the frame lets kHistory be returned at least once before
        // _kFadeNext ends the wait.
        yield return Routine.EndOfFrame;
        // A new entry may have set another status by then, which must stand.
        if (m_fadeStatus == FadeStatus._kFadeHistory)
            m_fadeStatus = FadeStatus._kFadeNext;
    }

    private IEnumerator endMonologue()
    {
        yield return Wait.Seconds(EndSeconds);
        EndMonologueForcing();
    }
}
