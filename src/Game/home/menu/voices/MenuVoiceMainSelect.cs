/*
 * Lets the player choose a member and steers the change between this view and the list of lines.
 * Create picks the first view; after that a tap on a panel leads to the list, and the back button
 * returns here. Each change blocks touches, plays the shown view out, sets up the next one, and
 * frees touches once that has come in. The pages are made at the first SetUp and reused later.
 */
namespace K7.Game;

/// <summary>The choice of a member, with a page for each team.</summary>
public sealed class MenuVoiceMainSelect : MenuVoiceMainBase
{
    private const int FirstMember = 1;

    private readonly Dictionary<int, MenuVoiceSelectItemMain> m_panelList = [];

    [Authored] private UIScrollViewCamera m_camera = null!;
    [Authored] private SceneObject m_link = null!;
    private MenuVoiceMainList m_detail = null!;
    private MenuVoiceDataSelect? m_data;
    /// <summary>
    /// Decides which view In brings up: the list's own In if a member was opened directly,
    /// otherwise this view's. It is null until Create has run.
    /// </summary>
    private Action<Action?> m_in = null!;

    /// <param name="charaId">Whose lines to open at once. With any number that isn't a member's, the player chooses.</param>
    public void Create(Action finish, int charaId, MenuVoiceMainList list)
    {
        m_detail = list;
        if (SysMaster.GetCharaObject(charaId) is null)
            SetUp(finish, FirstMember);
        else
            detail(finish, charaId);
    }

    public override void SetUp(Action? finish, int charaId)
    {
        var team = MenuVoiceDataBase.GetTeamType(charaId);
        if (m_data is null)
        {
            create();
        }
        else
        {
            // On a return, only the page of that member's team is drawn again, with its new
            // counts. A team without a page is skipped.
            m_data.Update(charaId);
            m_panelList.GetValueOrDefault(team)?.Change(team, m_data, panelClick);
        }
        m_camera.Refresh(team);
        finish?.Invoke();
    }

    public override void In(Action? finish) => m_in(finish);

    /// <summary>Takes out whichever view is shown. Touches stay blocked until the next one has come in.</summary>
    public override void Out(Action? finish)
    {
        AppUICollider.On(m_mono);
        if (isActive)
            base.Out(finish);
        else
            m_detail.Out(finish);
    }

    public void RemoveData() => m_data?.Remove();

    protected override void setTitle() => SetTitleBar(FixedStringAppStringVoice.ID.Vo_Title01_FlowText01);

    private void create()
    {
        // After a direct start with a member, this is first reached on the way back, and it turns
        // In from the list to this view.
        m_in = base.In;
        m_data = new MenuVoiceDataSelect(m_tagName);
        m_data.Create();
        foreach (var team in m_data.Select.Keys)
        {
            var page = AppUIManager.CreateInstance(MenuVoiceDataSelect.PathItem, m_link, m_tagName);
            m_panelList[team] = page.GetComponent<MenuVoiceSelectItemMain>()!;
            m_panelList[team].Change(team, m_data, panelClick);
        }
    }

    private void detail(Action finish, int charaId)
    {
        m_in = m_detail.In;
        m_detail.SetUp(finish, charaId);
        StaticMenu.Instance?.AddDelegate(backSelect);
    }

    /// <summary>
    /// The list is set up only when this view has gone, and assign brings it in once it reports
    /// ready.
    /// </summary>
    private void panelClick(MenuVoiceDataSelect.ItemData item) => Out(() => m_detail.SetUp(assign, item.charaId));

    private void assign()
    {
        StaticMenu.Instance?.AddDelegate(backSelect);
        m_detail.In(neutral);
    }

    private void backSelect() => Out(() => SetUp(() => In(neutral), m_detail.CharaId));

    private void neutral() => AppUICollider.Off(m_mono);
}
