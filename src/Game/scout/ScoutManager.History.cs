using System.Collections;
using System.Globalization;
using Cmn = K7.Game.FixedStringAppStringCmn.ID;
using Period = K7.Game.Sys.kScoutlimitedPeriodType;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

// Who came, the letters, and how long a Director counts as new.
public sealed partial class ScoutManager
{
    private const int StartDashDays = 7;

    private UIDialog? _scoutHistoryDialog;
    private UIDialog? m_haveScoutLetterDialog;

    /// <summary>Nothing until it was fetched, which happens once in a visit.</summary>
    public UScoutHistoryObject[]? scoutHistoryObject { get; private set; }

    /// <summary>Year, month and day of the term's last day; empty when it is over.</summary>
    public static List<int> GetStarDashTermDate()
    {
        var first = DateTime.ParseExact(SysUser.Instance.in_date.AsSpan(0, 10), "yyyy-MM-dd", CultureInfo.InvariantCulture);
        var last = first.AddDays(StartDashDays);
        return (AppUser.Date - first).Days > StartDashDays ? [] : [last.Year, last.Month, last.Day];
    }

    public static bool CheckStartDashActive(int scoutId_) =>
        GetStarDashTermDate().Count > 0 && !ScoutLimits.IsUsed(scoutId_, Period.Trade);

    public IEnumerator ScoutHistory(UScoutHistoryObject[] scoutHistoryObject_)
    {
        if (scoutHistoryObject is null)
        {
            var rows = scoutHistoryObject = scoutHistoryObject_;
            yield return DownloadIcons(rows.Select(row => row.card_id));
            _scoutHistoryDialog = UIDialogManager.Create(
                UIDialog.Window.Large, UIDialog.Icon.Caution, ScoutTexts.Of(Sc.Sc_Dialog_Title06),
                "Prefab/UI/Dialog/DialogContL_Scroll_V", UIDialog.Button.S_Mi, SysString.Close, _ => _scoutHistoryDialog!.Out(),
                App.UI.Fore, Tag);
            var list = _scoutHistoryDialog.ui!.GetComponent<UIDialogScrollView>()!;
            list.SetBlankText(ScoutTexts.Of(Sc.Sc_NoHistory));
            list.EnableBlankText(rows.Length == 0);
            list.scrollViewCamera!.OnStart(AppSceneScout.Folder + "DialogContL_History_Item", rows.Length, Tag,
                (i, row) => row.GetComponent<DialogContLHistoryItem>()!.CardSetting(rows[i]), null);
        }
        _scoutHistoryDialog?.In();
    }

    /// <param name="action_">Leads to the exchange.</param>
    public void HaveScoutLetterDialog(Action? action_)
    {
        m_haveScoutLetterDialog = UIDialogManager.Create(
            UIDialog.Window.Middle, UIDialog.Icon.Caution, ScoutTexts.Of(Sc.Sc_Btn05),
            AppSceneScout.Folder + "DialogContM_ConfirmLetter", UIDialog.Button.S_Mi_Po,
            SysString.Close, _ => m_haveScoutLetterDialog!.Out(),
            ScoutTexts.Of(Cmn.ToExchange), _ => m_haveScoutLetterDialog!.Out(_ => action_?.Invoke()), App.UI.Fore, Tag);
        var content = m_haveScoutLetterDialog.ui!.GetComponent<DialogContMConfirmLetter>()!;
        content.letterSNum.Write(ScoutTexts.Of(Cmn.NumSheet, SysUser.ScoutLetterS_Count));
        content.letterNum.Write(ScoutTexts.Of(Cmn.NumSheet, SysUser.ScoutLetterCount));
        m_haveScoutLetterDialog.In();
    }
}
