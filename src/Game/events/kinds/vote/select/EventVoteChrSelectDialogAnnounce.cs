/*
 * Builds the notice from m_resultDate at the moment Create runs, so the date has to be set before
 * the dialog is opened.
 */
using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Tells when the interim result will be out.</summary>
public sealed class EventVoteChrSelectDialogAnnounce(string tagName) : EventVoteChrSelectDialogBase
{
    public string m_resultDate { get; set; } = "";

    protected override UIDialog Create(GameObjectDelegate callback) => UIDialogManager.CreateSimple_Close(
        UIDialog.Icon.Info, SysString.GetEvent(Ev_Vo_Btn01), SysString.Format(SysString.GetEvent(Ev_Dialog_Text12), m_resultDate),
        callback, App.UI.Front, tagName);
}
