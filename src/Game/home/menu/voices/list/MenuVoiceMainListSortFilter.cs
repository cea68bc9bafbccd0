/*
 * Lets the player choose years and types in a dialog, and writes the choice straight into the
 * filter data it was given. SetUp hands dialogEnd to the dialog as its way back, and only a real
 * change reaches the owner's callback.
 */
namespace K7.Game;

/// <summary>Opens the filter of the lines, and says whether one is set.</summary>
public sealed class MenuVoiceMainListSortFilter : Component
{
    private readonly MenuVoiceDialogFilter m_dialog = new();

    [Authored] private CommonButton m_btn = null!;
    private MenuVoiceDataListSort.Filter m_data = null!;
    private Action m_change = null!;

    public bool IsFilter => !m_data.IsYearAll() || !m_data.IsTypeAll();

    public void SetUp(MenuVoiceDataListSort.Filter data, Action change)
    {
        (m_data, m_change) = (data, change);
        m_dialog.SetUp(data, dialogEnd);
        m_btn.SetDelegate(_ => m_dialog.In(MenuVoiceDialogBase.kDialogType.MoveExChange));
        label();
    }

    private void dialogEnd(int years, int types)
    {
        // Confirming the same pair leaves both the label and the owner alone.
        if ((years, types) == (m_data.op_year, m_data.type))
            return;
        (m_data.op_year, m_data.type) = (years, types);
        // The label reads m_data, so the new pair must be stored first.
        label();
        m_change();
    }

    private void label() =>
        m_btn.SetLabel(SysString.GetCommon(IsFilter ? FixedStringAppStringCmn.ID.Mix : FixedStringAppStringCmn.ID.All));
}
