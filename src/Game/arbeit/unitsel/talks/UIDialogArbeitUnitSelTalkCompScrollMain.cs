namespace K7.Game;

/// <summary>One member with all partners, and where they have been heard. Member and order are kept for the run.</summary>
public sealed class UIDialogArbeitUnitSelTalkCompScrollMain : Component
{
    public const int NonChangeCharaId = ArbeitUnitSelDialogTalkComp.NonChangeCharaId;

    private const string KeyFilter = "arbeitUnitSelTalkComp_filter";
    private const string KeySort = "arbeitUnitSelTalkComp_sort";

    private readonly ArbeitUnitSelTalkCompItemManager m_manager = new();
    [Authored] private CommonButton btnSort = null!;
    [Authored] private CommonButton btnFilter = null!;
    [Authored] private Label m_compAll = null!;
    [Authored] private Label m_compChara = null!;
    [Authored] private Label charaName = null!;
    [Authored] private UIScrollViewCamera scrollView = null!;
    private int m_areaId;
    private int m_charaId;
    private bool m_sort;
    private int currentFirstCharaId = -1;

    public void onAwake(int areaId, string tagName)
    {
        (m_areaId, m_charaId, m_sort) = (areaId, AppGlobalManager.GetInt(KeyFilter, 1), AppGlobalManager.GetInt(KeySort, 1) > 0);
        m_manager.Create(areaId, scrollView, tagName);
        var filter = new DialogFilter(tagName) { CallBack = changeChara };
        btnFilter.SetDelegate(_ => filter.In(m_charaId));
        btnSort.SetDelegate(_ =>
        {
            m_sort = !m_sort;
            AppGlobalManager.SetInt(KeySort, m_sort ? 1 : 0);
            change();
        });
    }

    /// <param name="charaId">Who stands in the first slot. The list follows when that is somebody new.</param>
    public void Change(int areaId, int charaId)
    {
        m_areaId = areaId;
        if (charaId > 0 && charaId != currentFirstCharaId)
            changeChara(currentFirstCharaId = charaId);
        else
            change();
    }

    private void changeChara(int charaId)
    {
        AppGlobalManager.SetInt(KeyFilter, m_charaId = charaId);
        change();
    }

    private void change()
    {
        m_manager.Change(m_areaId, m_charaId, m_sort);
        (m_compAll.Text, m_compChara.Text) = (m_manager.CompAllNum, m_manager.CompCharaNum);
        charaName.Text = m_manager.CharaFullName(false);
        btnFilter.SetLabel(m_manager.CharaFullName(true));
        btnSort.SetSprite(m_sort ? "SortBtn_Up" : "SortBtn_Dw");
    }

    /// <summary>Asks whose partners to list.</summary>
    public sealed class DialogFilter(string tagName)
    {
        public Action<int>? CallBack;

        private UIDialog? m_dialog;
        private UIDialogArbeitUnitSelFilterBtnChrName m_script = null!;

        public void In(int charaId)
        {
            if (m_dialog is null)
            {
                m_dialog = UIDialogManager.Create(
                    UIDialog.Window.Wide, UIDialog.Icon.Info,
                    SysString.GetArbeitUnitSel(FixedStringAppStringArbeitUnitSel.ID.Ar_Dialog_Title03),
                    ArbeitUnitSelData.PathNames,
                    UIDialog.Button.S_Mi, SysString.Close, _ => m_dialog!.Out(), App.UI.Fore, tagName);
                m_script = m_dialog.ui!.GetComponent<UIDialogArbeitUnitSelFilterBtnChrName>()!;
                m_script.initBtnSet(chosen =>
                {
                    CallBack?.Invoke(chosen);
                    m_dialog.Out();
                });
            }
            m_script.btnFocus(charaId);
            m_dialog.In();
        }
    }
}
