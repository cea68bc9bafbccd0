/*
 * Runs the rows of the chat: they open it, add a message, mark messages as read, scroll to one or
 * close it. Each kind of row sets a status of its own, view callbacks and Tick move it on, and the
 * IsWait methods report it to whoever polls them. LimeList holds the messages on show; those taken
 * out go back to the view, which hands their objects out again. RestoreLime brings the list to a
 * recorded state, reusing what is already there.
 */
namespace K7.Game;

/// <summary>The chat: its messages, and how far the row is that brought the last one.</summary>
public sealed class StoryLimeManager : StoryManager
{
    /// <summary>
    /// Offsets from the upper and the lower edge of the screen; -80 puts the list's top 80 below
    /// the upper one.
    /// </summary>
    public const int ANCHOR_TOP = -80, ANCHOR_BOTTOM = 10;
    /// <summary>
    /// Full moves both edges of the list to the constants above, Top and Bottom only the one they
    /// name. In LimeOn, Top names the edge that the message is brought to.
    /// </summary>
    public const string KEY_Full = "Full", KEY_Top = "Top", KEY_Bottom = "Bottom";

    private const float UsualStrength = 8, UsualReadSeconds = 0.5f;

    /// <summary>Set while Back shows a message again.</summary>
    public bool LimeBackFlag;

    private bool m_touchFlag;
    /// <summary>
    /// Seconds counted so far, shared by the Auto wait in Tick and the read wait in IsWaitLimeRead.
    /// Each puts it back to 0 when it is over.
    /// </summary>
    private float m_waitEndTime;
    private float m_waitReadTime;
    /// <summary>
    /// The edges that the view had at the first LimeStart. Later rows start from these, not from
    /// what the row before them set.
    /// </summary>
    private LimeAnchor? m_limeAnchor;
    private LimeStatus m_limeStatus;
    private LimeEffectStatus m_limeStartStatus, m_limeEndStatus, m_limeReadStatus;
    /// <summary>
    /// Set by the first LimeStart and not taken back when the chat closes.
    /// </summary>
    private bool m_isStarted;

    /// <summary>A scroll that was asked for before the chat was ever open.</summary>
    private Action? onLimeStart;

    private bool m_isSavedDelegate;

    public enum LimeType
    {
        /// <summary>
        /// The view has no template for this one, so a message needs one of the others before Take
        /// is called.
        /// </summary>
        None,
        MySelfMsg,
        MySelfImg,
        PartnerMsg,
        PartnerImg,
    }

    public enum LimeStatus
    {
        None,
        In,
        End,
        WaitInput,
        NextCommand,
    }

    public enum LimeEffectStatus
    {
        None,
        Play,
        End,
    }

    public readonly record struct LimeAnchor(int AnchorTop, int AnchorBottom);

    /// <summary>From top to bottom.</summary>
    public OrderedDictionary<string, StoryLimeItem> LimeList { get; } = [];

    private StoryLimeMain View => Hub.storyLimeMain;

    public void LimeStart(StoryScenarioData row)
    {
        (m_isStarted, m_limeStartStatus) = (true, LimeEffectStatus.Play);
        var authored = m_limeAnchor ??= View.Anchor;
        View.SetAnchor(row.mArg2 is KEY_Full or KEY_Bottom ? ANCHOR_BOTTOM : authored.AnchorBottom,
            row.mArg2 is KEY_Full or KEY_Top ? ANCHOR_TOP : authored.AnchorTop);
        // Play is set above, before this call, because a chat that is already open at that place
        // may call back at once.
        limeStart(row.mArg1, row.mArg4, () => m_limeStartStatus = LimeEffectStatus.End);
    }

    public void SetLimeItem(StoryScenarioData row)
    {
        (m_touchFlag, m_limeStatus) = (false, LimeStatus.In);
        var chara = Hub.dataLoader.charaDatas.GetValueOrDefault(row.mArg1);
        var stamp = Hub.dataLoader.textureDatas.GetValueOrDefault(row.mArg3) is { mType: "Stamp" } texture
            ? texture.mFileName
            : "";
        // A filled mArg2 makes it the partner's message, and a stamp makes it an image: with both
        // it is PartnerImg, with neither MySelfMsg. A label without character data gives the
        // player's name and colour.
        var item = getItem(new LimeItemInfo
        {
            ScenarioLabel = Hub.scenarioPlayer.scenarioLabel,
            ScenarioLine = Hub.scenarioPlayer.scenarioLine,
            LimeType = row.mArg2 != ""
                ? stamp != "" ? LimeType.PartnerImg : LimeType.PartnerMsg
                : stamp != "" ? LimeType.MySelfImg : LimeType.MySelfMsg,
            NameLabel = Hub.WithPlayerName(chara?.mNameText ?? StorySetting.kPlayerame),
            Label = Hub.WithPlayerName(row.mText),
            StampPath = stamp,
            IconPath = chara?.mFileName ?? "",
            BaseColor = chara?.mNameBoxColor ?? StorySetting.kPlayerColor,
            Position = View.LimePosition,
            Read = row.mArg5 == StorySetting.On,
            Time = row.mArg6,
            MsgKey = row.mArg7,
            AnchorTop = View.Anchor.AnchorTop,
            AnchorBottom = View.Anchor.AnchorBottom,
        });
        if (row.mArg4 != StorySetting.Off && !LimeBackFlag)
        {
            // The list is laid out at each step, so that it follows the bubble while that comes
            // in.
            item.In(View.Reposition, () =>
            {
                m_limeStatus = LimeStatus.End;
                View.Reposition();
            });
            return;
        }
        item.On();
        View.Reposition();
        if (!LimeBackFlag)
            return;
        Hub.historyManager.SetHistorySkipFlag(false);
        m_limeStatus = LimeStatus.WaitInput;
    }

    public void SetRead(StoryScenarioData row)
    {
        (m_waitReadTime, m_waitEndTime, m_limeReadStatus) = (row.mArg6.AsFloat() ?? UsualReadSeconds, 0, LimeEffectStatus.Play);
        foreach (var item in LimeList.Values)
            if (row.mArg1 == "" || item.Info.MsgKey == row.mArg1)
                item.SetRead(true, row.mArg2);
    }

    /// <param name="isRestore">Back only sets the list as it stood; nobody waits for that.</param>
    public void LimeOn(StoryScenarioData row, bool isRestore, bool isBack)
    {
        if (!isRestore)
        {
            Hub.historyManager.SetHistorySkipFlag(false);
            (m_limeStatus, m_touchFlag) = (LimeStatus.WaitInput, false);
        }
        // The status is set before this search, so outside a restore the row waits for a tap even
        // when no message has the key.
        if (LimeList.Values.FirstOrDefault(item => item.Info.MsgKey == row.mArg1) is not { } message)
            return;
        // Before the first start the scroll is kept for LateTick; a second request replaces the
        // first.
        if (m_isStarted)
            Scroll();
        else
            onLimeStart = Scroll;

        void Scroll() => View.SpringStart(row.mArg2.AsFloat() ?? UsualStrength, message, row.mArg3 == KEY_Top,
            row.mArg4 == StorySetting.Off || isBack, isRestore);
    }

    public void LimeEnd(StoryScenarioData row)
    {
        m_limeEndStatus = LimeEffectStatus.Play;
        View.PlayOut(row.mArg4, () =>
        {
            EndLimeForcing();
            m_limeEndStatus = LimeEffectStatus.End;
        });
    }

    public sbyte IsWaitLime() =>
        m_limeStatus == LimeStatus.NextCommand ? StorySetting.kHistory : WaitWhile(m_limeStatus != LimeStatus.None);

    public sbyte IsWaitLimeStart() => WaitWhile(m_limeStartStatus == LimeEffectStatus.Play);

    public sbyte IsWaitLimeEnd() => WaitWhile(m_limeEndStatus == LimeEffectStatus.Play);

    public sbyte IsWaitLimeRead()
    {
        // The poll itself counts the time, so it must come once a frame. With 0.5 to wait and
        // frames of 0.25, the first two polls wait and the third finds 0.5 reached. A wait of 0
        // holds nothing.
        if (m_limeReadStatus == LimeEffectStatus.Play && m_waitEndTime < m_waitReadTime)
        {
            m_waitEndTime += AppTime.deltaTime;
            return StorySetting.kWait;
        }
        (m_limeReadStatus, m_waitEndTime) = (LimeEffectStatus.None, 0);
        return StorySetting.kNoWait;
    }

    /// <summary>
    /// A tap counts in any status: one made while a message comes in is kept, and lets the row go
    /// on as soon as WaitInput is reached. SetLimeItem and LimeOn drop older ones.
    /// </summary>
    public void StoryInputTouch() => m_touchFlag |= !Hub.storyUIManager.isFullScreen;

    public void ForceStop()
    {
        m_limeStartStatus = m_limeEndStatus = m_limeReadStatus = LimeEffectStatus.None;
        View.Stop();
    }

    public void StopLimeOn() => View.StopLimeOn();

    public void EndLimeForcing()
    {
        moveCache([.. LimeList.Keys]);
        View.SetActiveAnchor(false);
    }

    public void RestoreLime(OrderedDictionary<string, LimeItemInfo>? recorded)
    {
        m_limeStatus = LimeStatus.None;
        if (recorded is null)
            return;
        moveCache([.. LimeList.Keys.Except(recorded.Keys)]);
        // While a message is in focus, Reposition does nothing, and the restored list would not be
        // laid out.
        View.isLimeOn = false;
        foreach (var (i, info) in recorded.Values.Index())
        {
            View.SetAnchor(info.AnchorBottom, info.AnchorTop);
            var item = getItem(info);
            if (!item.IsDisplay)
                item.On();
            // Objects that were just taken hang behind those that stayed, so each is put at its
            // recorded place.
            item.Object.SiblingIndex = i;
        }
    }

    protected override void Tick()
    {
        // At most one step a Tick. The first case takes End whenever Auto is off, so the next two
        // run only under Auto: they count up to kAutoWaitTime and go on without a tap. NextCommand
        // lasts until the next Tick, which lets a poll see kHistory.
        switch (m_limeStatus)
        {
            case LimeStatus.End when !IsAuto:
                m_limeStatus = LimeStatus.WaitInput;
                break;
            case LimeStatus.End when m_waitEndTime < StorySetting.kAutoWaitTime:
                m_waitEndTime += AppTime.deltaTime;
                break;
            case LimeStatus.End:
                (m_waitEndTime, m_limeStatus) = (0, LimeStatus.NextCommand);
                break;
            case LimeStatus.WaitInput when m_touchFlag || IsAuto:
                (m_touchFlag, m_limeStatus) = (false, LimeStatus.NextCommand);
                break;
            case LimeStatus.NextCommand:
                m_limeStatus = LimeStatus.None;
                break;
        }
    }

    protected override void LateTick()
    {
        if (!m_isSavedDelegate)
            return;
        onLimeStart?.Invoke();
        (onLimeStart, m_isSavedDelegate) = (null, false);
    }

    private void limeStart(string? position, string mode, Action? onFinish)
    {
        View.limeStart(position, mode, onFinish);
        // Tells LateTick that a scroll is waiting, now that the chat is open.
        m_isSavedDelegate = onLimeStart is not null;
    }

    private StoryLimeItem getItem(LimeItemInfo info)
    {
        if (LimeList.TryGetValue(info.Key, out var item))
        {
            // A message that is already there changes only its read mark; its text and picture
            // stay.
            item.SetRead(info.Read, info.ReadNum);
        }
        else
        {
            LimeList.Add(info.Key, item = View.Take(info.LimeType));
            item.Object.Name = info.Key;
            item.Init(info);
        }
        // Off makes the view play in and lay out the list even when its position is the same, so a
        // closed chat opens here too.
        limeStart(info.Position, StorySetting.Off, null);
        return item;
    }

    private void moveCache(string[] keys)
    {
        foreach (var key in keys)
            if (LimeList.Remove(key, out var item))
                View.PutAway(item);
    }
}
