namespace K7.Game;

/// <summary>Asks for the years and kinds of lines to show. Only OK tells the answer.</summary>
public sealed class MenuVoiceDialogFilter : MenuVoiceDialogBase
{
    private MenuVoiceDataListSort.Filter m_data = null!;
    private Action<int, int> m_change = null!;
    private DialogMenuVoiceFilterMain m_main = null!;

    /// <param name="change">Receives the bits of the years and of the kinds.</param>
    public void SetUp(MenuVoiceDataListSort.Filter data, Action<int, int> change) => (m_data, m_change) = (data, change);

    protected override UIDialog Create(GameObjectDelegate finish) => UIDialogManager.Create(
        UIDialog.Window.Large, UIDialog.Icon.None, SysString.GetVoice(FixedStringAppStringVoice.ID.Vo_Dialog_Title01),
        MenuVoiceDataListSort.PathFilter, UIDialog.Button.S_Ne_Po, SysString.Cancel, _ => Out(null),
        SysString.OK, finish, App.UI.Front, AppSceneMenuVoice.TagName);

    protected override void Init(UIDialog dialog)
    {
        m_main = dialog.ui!.GetComponent<DialogMenuVoiceFilterMain>()!;
        FinishDel(() => m_change(m_main.gridFilter1.Bits, m_main.gridFilter2.Bits));
    }

    protected override void Set(UIDialog dialog) =>
        (m_main.gridFilter1.Bits, m_main.gridFilter2.Bits) = (m_data.op_year, m_data.type);
}
