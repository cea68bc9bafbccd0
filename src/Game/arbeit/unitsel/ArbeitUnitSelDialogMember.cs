/*
 * Opens the card picker at its first page and passes the picked card number to ClickEvent. The
 * dialog is built at the first opening and reused afterwards.
 */
namespace K7.Game;

/// <summary>Picks the card for a slot.</summary>
public sealed class ArbeitUnitSelDialogMember(string tagName)
{
    public Action<long>? ClickEvent;

    private UIDialogSelectActorArbeit? m_dialog;

    public void In(long cardNo)
    {
        // ClickEvent is looked up at the moment of the pick, so it may be assigned after the
        // dialog exists.
        m_dialog ??= UIDialogManager.CreateSelectActorArbeit(picked => ClickEvent?.Invoke(picked), null, App.UI.Front, tagName);
        ToFirstPage();
        m_dialog.In(cardNo < 1 ? UIDialogMemberChange.SelectNone : cardNo, Sys.UnitType.Work, 0, _ => ToFirstPage());
    }

    private void ToFirstPage() => m_dialog?.ui?.GetComponent<UIDialogScrollView>()?.scrollViewCamera?.Refresh(true);
}
