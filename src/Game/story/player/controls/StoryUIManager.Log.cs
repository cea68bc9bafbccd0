/*
 * Shows the history as a scrolling list and replays voices from it. OpenLog copies the records
 * into m_logEntries, and the list has FillLogItem fill an item for an index. Replay, FillLogItem
 * and WatchReplay share the replayed index, its players and the item that now shows it, so that
 * the "On" look follows the entry and not the item. Dialog and list are made at the first opening
 * and kept.
 */
using System.Collections;

namespace K7.Game;

/// <summary>The log: all that was said so far, with its voices.</summary>
public sealed partial class StoryUIManager
{
    /// <summary>So many fit into the window; a longer log opens at its end.</summary>
    private const int EntriesInSight = 3;

    private readonly List<StoryHistoryManager.HistoryData> m_logEntries = [];
    private SceneObject? m_logItem;
    private UIDialog? m_logDialog;
    private UIScrollViewCamera m_logList = null!;
    private int _voicePlayIndex = -1;
    private string _voiceLabel = "";
    private List<StorySoundPlayer> m_replayed = [];
    private Routine? m_replayWatch;

    /// <summary>The item that shows the replayed entry now; items are used again while the list scrolls.</summary>
    private StoryLogItemMain? m_replayItem;

    private void OpenLog()
    {
        if (!chkPlayingScenario() || !isHistoryLog)
            return;
        autoOff(true);
        m_logEntries.Clear();
        // An entry equal in name and text to the one before it is left out, and the earlier one's
        // voice is kept. A "Hi", A "Hi", B "Hi" gives two entries.
        foreach (var record in Hub.historyManager.historyDataDictionary.Values)
            if (record._historyTextLog != "" && !(m_logEntries is [.., var last]
                && last._historyChrName == record._historyChrName && last._historyTextLog == record._historyTextLog))
                m_logEntries.Add(record);
        // Must come before the list is used: only CreateLog sets m_logList.
        m_logDialog ??= CreateLog();
        m_logList.IsReverse = m_logEntries.Count > EntriesInSight;
        m_logList.OnFilter(m_logEntries.Count, true);
        m_logDialog.In();
    }

    private UIDialog CreateLog()
    {
        var dialog = UIDialogManager.Create(UIDialog.Window.Large, UIDialog.Icon.None,
            SysString.GetStoryMain(FixedStringAppStringStoryMain.ID.Stm_Dialog_Title02), "Prefab/UI/Dialog/DialogContL_Scroll_V",
            UIDialog.Button.S_Mi, SysString.Close, _ => CloseLog(), App.UI.Front, Tag);
        dialog.Object.Name = "uiDialogHistory";
        var content = dialog.ui!.GetComponent<UIDialogScrollView>()!;
        content.linkItem!.GetComponent<Grid>()!.CellHeight += 24;
        m_logList = content.scrollViewCamera!;
        m_logList.OnStart(m_logItem!, m_logEntries.Count, Tag, FillLogItem, null);
        return dialog;
    }

    private void CloseLog()
    {
        if (_voiceLabel != "")
            Hub.soundManager.voiceOff(_voiceLabel);
        m_logDialog!.Out();
    }

    private void FillLogItem(int index, SceneObject target)
    {
        target.Name = $"history_{index}";
        var (item, entry) = (target.GetComponentInChildren<StoryLogItemMain>(includeInactive: true)!, m_logEntries[index]);
        var plate = entry._historyChrNameColor.WithAlpha(1).Premultiplied;
        item.nameUILabel.Text = $"[{plate.R:X2}{plate.G:X2}{plate.B:X2}]{entry._historyChrName}[-]";
        item.textUILabel.Text = entry._historyTextLog;
        item.btnVoice.SetActive(entry._historyVoiceLabel != "");
        var isReplaying = index == _voicePlayIndex && m_replayed.Exists(player => player.isPlaying);
        // An item reused for another entry gives up its claim here; otherwise WatchReplay would
        // later switch off a button that is not the replayed one's.
        m_replayItem = isReplaying ? item : m_replayItem == item ? null : m_replayItem;
        item.btnVoiceAnimator.Play(isReplaying ? "On" : "Off");
        item.btnVoice.OnTap(() => Replay(index, item));
    }

    private void Replay(int index, StoryLogItemMain item)
    {
        // The old watch reads the shared fields, so left running it would go on with the new
        // players.
        m_replayWatch?.Stop();
        m_replayItem.OrNone()?.btnVoiceAnimator.Play("Off");
        (_voicePlayIndex, _voiceLabel, m_replayItem) = (index, m_logEntries[index]._historyVoiceLabel, item);
        Hub.soundManager.voiceAllOff();
        item.btnVoiceAnimator.Play("On");
        // The sound manager takes a row, so one is made that holds only the voice label.
        m_replayed = Hub.soundManager.play(new StoryScenarioData { mVoice = _voiceLabel }, StorySetting.kSoundVoice, 0, false);
        m_replayWatch = Run(WatchReplay());
    }

    private IEnumerator WatchReplay()
    {
        while (m_replayed.Exists(static player => player.isPlaying))
            yield return null;
        // The field is read at the end, since scrolling may have given the entry another item or
        // none.
        m_replayItem.OrNone()?.btnVoiceAnimator.Play("Off");
    }
}
