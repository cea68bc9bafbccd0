/*
 * Runs the screen with one member's lines, and joins the data, the sort bar, the portrait and the
 * scroll view. Init comes first, then SetUp, which fetches the files and fills the rows, and then
 * In. A tap on an owned line fetches its costume and sheet, changes the portrait if needed and
 * plays it; a tap on another opens one of three dialogs. Rows take their state from the items in
 * m_data, so a flag changed here is followed by OnRefresh.
 */
using DialogType = K7.Game.MenuVoiceDialogBase.kDialogType;

namespace K7.Game;

/// <summary>
/// A member's lines. Those that the player owns play at a tap, and the others tell where they can be had. The server learns what
/// was heard for the first time when the view goes.
/// </summary>
public sealed class MenuVoiceMainList : MenuVoiceMainBase
{
    private readonly MenuVoiceDialogMoveExchange m_moveExchangeDialog = new();
    private readonly MenuVoiceDialogMoveEventTop m_moveEventTopDialog = new();
    private readonly MenuVoiceDialogCantEarn m_cantEarnDialog = new();
    /// <summary>
    /// Ids of lines that were new when they played; they stay here until the report in Out is done.
    /// </summary>
    private readonly List<int> m_playedList = [];

    [Authored] private UIScrollViewCamera m_camera = null!;
    [Authored] private Label m_blank = null!;
    [Authored] private MenuVoiceMainListSort m_sort = null!;
    [Authored] private MenuVoiceMainListCharactor m_chara = null!;
    private MenuVoiceDataList m_data = null!;
    private List<int> m_list = [];
    private bool m_isFirst = true;
    private int m_eventId;

    public int CharaId => m_data.CharaId;

    public override void Init(Component mono, string tagName)
    {
        base.Init(mono, tagName);
        m_sort.Active(false);
        m_chara.Active(false);
        m_data = new MenuVoiceDataList(mono, tagName) { menuVoiceData = MenuVoiceDataSet.Load(tagName) };
    }

    public override void SetUp(Action? finish, int charaId)
    {
        // Ids below 1 are ignored, and finish doesn't run for them.
        if (charaId >= 1)
            m_data.SetUp(charaId, () => setUp(finish), null);
    }

    public override void In(Action? finish)
    {
        base.In(null);
        // A filter that lets nothing through must stay within reach.
        if (m_list.Count > 0 || m_sort.IsFilter)
            m_sort.In(null);
        m_chara.In(finish);
    }

    public override void Out(Action? finish)
    {
        m_sort.Out(null);
        m_chara.Out(null);
        // The report waits for the base to go out, and finish waits for the report. The list is
        // emptied only then, as the report needs it.
        base.Out(() => MenuScreen.ReportSeen(m_playedList, SysRequestVoice.Read, () =>
        {
            m_playedList.Clear();
            finish?.Invoke();
        }));
    }

    public void RemoveData()
    {
        m_data.Remove();
        m_chara.RemoveSheets();
    }

    protected override void setTitle() => SetTitleBar(FixedStringAppStringVoice.ID.Vo_Title01_FlowText03);

    private void setUp(Action? finish)
    {
        m_chara.SetUp(m_data);
        m_sort.SetUp(m_data.Sort, changeSort);
        // Started once, with no rows; the count comes from changeSort, also when another member is
        // set up later.
        if (m_isFirst)
            m_camera.OnStart(MenuVoiceDataList.PathItem, 0, m_tagName, setItem, null);
        m_isFirst = false;
        changeSort();
        finish?.Invoke();
    }

    private void changeSort()
    {
        // Must be rebuilt before OnFilter, since setItem looks up its index in m_list.
        m_list = m_data.GetSortList();
        m_blank.Object.SetActive(m_list.Count == 0);
        m_camera.OnFilter(m_list.Count, true);
    }

    private void setItem(int index, SceneObject item) =>
        item.GetComponent<MenuVoiceListItemMain>()!.SetUp(m_data, m_data.VoiceList[m_list[index]], playClick, notGetClick);

    private void playClick(int voiceId) => AppUICollider.While(
        this, there => m_data.CastImgDownload(voiceId, () => m_data.VoiceDownload(voiceId, there)), () =>
        {
            // The portrait may still wear the costume of an earlier role, so a plain line after it
            // changes the portrait back first.
            if (m_data.PathImgOf(voiceId) == m_chara.charaImg)
                Play(voiceId);
            else
                m_chara.OutIn(voiceId, () => Play(voiceId));
        });

    private void Play(int voiceId)
    {
        // A line that didn't begin keeps its new mark and isn't reported.
        if (!m_chara.PlayVoice(voiceId, voicePlayEnd))
            return;
        var item = m_data.VoiceList[voiceId];
        if (item.newFlg)
            m_playedList.Add(voiceId);
        (item.newFlg, item.playFlg) = (false, true);
        m_camera.OnRefresh();
    }

    private void voicePlayEnd(int voiceId)
    {
        m_data.VoiceList[voiceId].playFlg = false;
        m_camera.OnRefresh();
    }

    /// <summary>Lines of the cast are prizes of the anniversary; all others are in the exchange.</summary>
    private void notGetClick(int voiceId)
    {
        // Stays null for other kinds, and for a cast line when there is no anniversary event; both
        // lead to the exchange.
        var anniversary = m_data.VoiceList[voiceId].IsCast
            ? Array.Find(SysMaster.Instance.m_event ?? [], row => row.Kind == EventKind.Anniversary)
            : null;
        if (anniversary is null)
        {
            m_moveExchangeDialog.MoveDelExChange(moveExChange).In(DialogType.MoveExChange);
        }
        else if (anniversary.event_ed_flag != 0)
        {
            m_cantEarnDialog.MoveDelCantEarn().In(DialogType.CantEarn);
        }
        else
        {
            // Kept in a field because moveEventTop runs only later, once the player has pressed
            // the dialog's button.
            m_eventId = anniversary.event_id;
            m_moveEventTopDialog.MoveDelEventTop(moveEventTop).In(DialogType.MoveEventTop);
        }
    }

    private void moveExChange() => moveScene(() => AppSceneExchange.Next(AppSceneExchange.TabType_Ex.Voice));

    private void moveEventTop() => moveScene(() => AppSceneEventTop.SceneNext(m_eventId));

    private void moveScene(Action next)
    {
        // Touches are blocked first, because the scene changes only when Out, with its report, has
        // finished.
        AppUICollider.UntilNextScreen(this);
        Out(next);
    }
}
