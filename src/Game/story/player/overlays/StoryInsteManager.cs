/*
 * Runs the rows of the photo feed: they open it, add a post, turn to a post or close it. SetInste
 * and SetCenter set m_insteStatus and give the view a callback; once the list rests, the status is
 * WaitInput, and Tick turns a tap or Auto into NextCommand and then None. Whoever runs the rows
 * polls IsWaitInsteCommand and IsWaitInsteMain to learn whether the story must still wait.
 * RestoreInste puts a recorded list back without any waiting.
 */
namespace K7.Game;

/// <summary>The photo feed: its posts, and how far the row is that turned to the last one.</summary>
public sealed class StoryInsteManager : StoryManager
{
    private const int UsualStrength = 8;

    /// <summary>Set while Back shows a post again.</summary>
    public bool InsteBackFlag;

    private bool m_touchFlag;
    private InsteStatus m_insteStatus;
    private InsteMainStatus m_insteMainStatus;

    /// <summary>
    /// The post of the row that runs. Those of rows that nobody waited for may finish later, and say nothing then.
    /// </summary>
    private StoryInsteItem? m_awaited;

    public enum InsteStatus
    {
        None,
        In,
        CenterOn,
        End,
        WaitInput,
        NextCommand,
    }

    public enum InsteMainStatus
    {
        None,
        Play,
        End,
    }

    /// <summary>From top to bottom.</summary>
    public OrderedDictionary<string, StoryInsteItem> InsteList { get; } = [];

    private StoryInsteMain View => Hub.storyInsteMain;

    public void InsteStart(StoryScenarioData row)
    {
        // Play must stand before the call: a feed already open at that place calls back at once,
        // and Play set afterwards would overwrite End and hold the row for good.
        m_insteMainStatus = InsteMainStatus.Play;
        View.InsteMainOn(row.mArg1, row.mArg4, () => m_insteMainStatus = InsteMainStatus.End);
    }

    public void SetInste(StoryScenarioData row)
    {
        Hub.storyMain.ClearMessageWindow();
        (m_touchFlag, m_insteStatus) = (false, InsteStatus.In);
        var chara = Hub.dataLoader.charaDatas.GetValueOrDefault(row.mArg1);
        // A closed feed has no position and so opens in the middle; an open one stays as it is.
        View.InsteMainOn(View.InstePosition, StorySetting.Off, null);
        // Kept for the callback, which may run after the flag has changed.
        var isBack = InsteBackFlag;
        var post = m_awaited = getItem(new InsteItemInfo
        {
            ScenarioLabel = Hub.scenarioPlayer.scenarioLabel,
            ScenarioLine = Hub.scenarioPlayer.scenarioLine,
            CharaName = Hub.WithPlayerName(chara?.mNameText ?? ""),
            IconPath = chara?.mFileName ?? "",
            ImgPath = Hub.dataLoader.textureDatas.GetValueOrDefault(row.mArg2) is { mType: "Inste" } texture
                ? texture.mFileName
                : "",
            Good = row.mArg3.AsInt() ?? 0,
            InsteKey = row.mArg6,
            HashTag = Hub.WithPlayerName(row.mArg7),
            Comment = Hub.WithPlayerName(row.mText),
            VoiceLabel = row.mVoice,
        }, isBack);
        View.Reposition();
        if (isBack)
            Hub.historyManager.SetHistorySkipFlag(false);
        post.Show(!isBack && row.mArg4 == StorySetting.On, () =>
        {
            if (m_awaited != post)
                return;
            View.Reposition();
            // The cell is the spring's strength: "12" pulls with 12, an empty one with 8, and "0"
            // jumps there at once. Off leaves the list where it is and goes on without a tap.
            if (row.mArg5 == StorySetting.Off)
                m_insteStatus = InsteStatus.NextCommand;
            else
                View.centerOn(post, isBack, AwaitTap, row.mArg5.AsInt() ?? UsualStrength);
        });
    }

    public void SetCenter(StoryScenarioData row)
    {
        // An empty key must find nothing, or it would match the first post that has none. Without
        // a post the status is None and the row does not wait. Clearing m_awaited keeps a post
        // that is still coming in from changing the status later.
        var post = row.mArg1 == ""
            ? null
            : InsteList.Values.FirstOrDefault(post => post.StoryInsteItemInfo.InsteKey == row.mArg1);
        (m_touchFlag, m_awaited, m_insteStatus) = (false, null, post is null ? InsteStatus.None : InsteStatus.CenterOn);
        if (post is not null)
            View.centerOn(post, row.mArg2 == StorySetting.Off, AwaitTap, row.mArg2.AsInt() ?? UsualStrength);
        if (InsteBackFlag)
            Hub.historyManager.SetHistorySkipFlag(false);
    }

    public void InsteEnd(StoryScenarioData row)
    {
        // One that isn't open plays nothing, and its end would never be told.
        if (!View.IsActive)
            return;
        m_insteMainStatus = InsteMainStatus.Play;
        View.PlayOut(row.mArg4, () =>
        {
            DeleteInsteItem();
            m_insteMainStatus = InsteMainStatus.End;
        });
    }

    public sbyte IsWaitInsteCommand() =>
        m_insteStatus == InsteStatus.NextCommand ? StorySetting.kHistory : WaitWhile(m_insteStatus != InsteStatus.None);

    public sbyte IsWaitInsteMain() => WaitWhile(m_insteMainStatus == InsteMainStatus.Play);

    /// <summary>
    /// A tap that comes before the list rests is dropped, not kept for later.
    /// </summary>
    public void StoryInputTouch() => m_touchFlag |= m_insteStatus == InsteStatus.WaitInput && !Hub.storyUIManager.isFullScreen;

    public void ForceStop()
    {
        (m_insteMainStatus, m_awaited) = (InsteMainStatus.None, null);
        View.Stop();
    }

    public void RestoreInste(HistoryInsteData recorded)
    {
        m_insteStatus = InsteStatus.None;
        Delete([.. InsteList.Keys.Except(recorded._historyInsteDataList.Keys)]);
        View.InsteMainOn(recorded._historyInstePosition, StorySetting.Off, null);
        foreach (var info in recorded._historyInsteDataList.Values)
            getItem(info, true).Show(false, null);
        View.Reposition();
        // The recorded name works as a key because getItem names each object after its key. A
        // missing name becomes "", since a lookup with null would throw.
        if (InsteList.TryGetValue(recorded._historyInsteNameCenterOn ?? "", out var post))
            View.centerOn(post, true, null, UsualStrength);
    }

    public void DeleteInsteItem()
    {
        Delete([.. InsteList.Keys]);
        View.SetActive(false);
    }

    protected override void Tick()
    {
        // One step a Tick: a tap gives NextCommand now and None only at the next Tick, so a poll
        // in between can see kHistory.
        if (m_insteStatus == InsteStatus.NextCommand)
            m_insteStatus = InsteStatus.None;
        else if (m_insteStatus == InsteStatus.WaitInput && (m_touchFlag || IsAuto))
            (m_touchFlag, m_insteStatus) = (false, InsteStatus.NextCommand);
    }

    private void AwaitTap() => m_insteStatus = InsteStatus.WaitInput;

    private StoryInsteItem getItem(InsteItemInfo info, bool isBack)
    {
        if (InsteList.TryGetValue(info.Key, out var post))
        {
            // Back brings the likes of the record. Otherwise the post keeps its own, so a row that
            // runs again does not reset them.
            var liked = isBack ? info : post.StoryInsteItemInfo;
            post.SetGood(liked.Good, liked.IsGood);
            return post;
        }
        InsteList.Add(info.Key, post = View.CreateItem());
        post.Object.Name = info.Key;
        post.Init(info);
        return post;
    }

    private void Delete(string[] keys)
    {
        foreach (var key in keys)
            if (InsteList.Remove(key, out var post))
                post.Object.Destroy();
    }
}
