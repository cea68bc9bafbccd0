/*
 * Builds dialogs that frame a web page. The public createWebView looks up title, page and window
 * for a kind, createWebViewParameter builds an address with an id, and both hand over to the
 * private createWebView, which makes the dialog and gives it the address. News and legal pages
 * then get a strip of tabs from AddTabs. The page itself is loaded later, by the dialog's In, once
 * its opening has finished.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using Kind = K7.Game.AppWebViewManager.webViewType;
using Window = K7.Game.UIDialog.Window;

namespace K7.Game;

/// <summary>Dialogs around web pages.</summary>
public abstract partial class UIDialogManagerBase
{
    /// <param name="animeFinishDel">Runs once the player has closed the dialog.</param>
    /// <param name="url">The page, for the kinds that have none of their own.</param>
    public static UIDialogWebView createWebView(Action? animeFinishDel, Kind webViewType, string? tagName, string? url = null)
    {
        // Has to run before Instance is read, and the null case is still handled below.
        AppWebViewManager.WebViewInit();
        // Without an instance there are no addresses to look up, so the kind is ignored: an
        // untitled large dialog opens on the caller's url, without tabs.
        if (AppWebViewManager.Instance is not { } web)
            return createWebView("", Window.Large, url, animeFinishDel, tagName);
        (string? Title, string? Page, Window Window) of = webViewType switch
        {
            Kind.Mainte => ("※メンテナンスタイトル", web.mainteURL, Window.Wide),
            Kind.NewsAll => (News, web.newsAllURL, Window.Wide),
            Kind.NewsEvent => (News, web.newsEventURL, Window.Wide),
            Kind.NewsTrouble => (News, web.newsTroubleURL, Window.Wide),
            Kind.Specified => (SysString.GetDialog(DialogId.Di_Low_02), web.specifiedURL, Window.Wide),
            Kind.Settlement => (SysString.GetDialog(DialogId.Di_Low_01), web.settlementURL, Window.Wide),
            Kind.BeforeInquiry =>
                (SysString.GetSupport(FixedStringAppStringSupport.ID.Su_Btn01), web.beforeInquiryURL, Window.Wide),
            Kind.Terms => (null, web.termsURL, Window.Wide),
            Kind.Privacypolicy => (null, web.privacypolicyURL, Window.Wide),
            Kind.Right => (null, web.rightURL, Window.Wide),
            Kind.Help => (SysString.GetMenu(FixedStringAppStringMenu.ID.Mn_Btn_Help), web.helpURL, Window.Wide),
            Kind.TermsOnly => (SysString.GetCommon(CommonId.TermsOfService), web.termsURL, Window.Wide),
            Kind.PolicyOnly => ("Privacy Policy", web.privacypolicyURL, Window.Wide),
            Kind.InquiryWindow => ("Inquiry Window", web.inquirywindowURL, Window.Wide),
            Kind.TransferTwitter =>
                (SysString.GetTitle(FixedStringAppStringTitle.ID.Ti_Btn_Twitter), web.transferTwitterURL, Window.Wide),
            Kind.BackupTwitter =>
                (SysString.GetHandover(FixedStringAppStringHandover.ID.Ho_Dialog_Title02), web.backupTwitterURL, Window.Large),
            Kind.dailyLesson =>
                (SysString.GetActing(FixedStringAppStringActing.ID.Ac_LessonSchedule), web.dailyLessonURL, Window.Wide),
            Kind.CheerResult =>
                (SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Dialog_Title13), web.cheerResultURL, Window.Wide),
            Kind.CheerPointDescription =>
                (SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Vo_Btn02).ReplaceLineEndings(""),
                    web.cheerPointDescriptionURL, Window.Wide),
            Kind.AnnivPointDescription =>
                (SysString.GetEvent(FixedStringAppStringEvent.ID.Ev_Dialog_Title28), web.annivPointDescriptionURL, Window.Wide),
            Kind.MemberTopHelp =>
                (SysString.GetMember(FixedStringAppStringMember.ID.Mb_Dialog_Title24), web.memberTopHelpURL, Window.Wide),
            Kind.offerwallHistory => ("Gem Reward Log", web.offerwallHistoryURL, Window.Wide),
            Kind.offerwallHelp => ("Gem Reward Help", web.offerwallHelpURL, Window.Large),
            Kind.refund => ("Information", web.refundURL, Window.Wide),
            Kind.Other => (News, url, Window.Wide),
            _ => ("", url, Window.Large),
        };
        // The caller's url gets here only for Other and for kinds that the switch doesn't list;
        // the rest take their page from the manager.
        var dialog = createWebView(of.Title, of.Window, of.Page, animeFinishDel, tagName);
        // The range checks and the subtraction rely on the order of the enum's values, and the
        // tabs have to be listed in that same order. With NewsEvent right after NewsAll, the
        // difference of 1 plus 1 opens tab 2, as tabs count from 1.
        if (webViewType is >= Kind.NewsAll and <= Kind.NewsTrouble)
            AddTabs(dialog, tagName, webViewType - Kind.NewsAll + 1,
                (CommonId.UpdateInfo, web.newsAllURL), (CommonId.EventInfo, web.newsEventURL),
                (CommonId.BugInfo, web.newsTroubleURL));
        else if (webViewType is >= Kind.Terms and <= Kind.Right)
            AddTabs(dialog, tagName, webViewType - Kind.Terms + 1,
                (CommonId.TermsOfService, web.termsURL), (CommonId.PrivacyPolicy, web.privacypolicyURL),
                (CommonId.RightsExpression, web.rightURL));
        return dialog;
    }

    /// <summary>A page about one scout or event.</summary>
    public static UIDialogWebView createWebViewParameter(
        Action? animeFinishDel, UIDialog.ParameterType type, string? url, int id, string? tagName)
    {
        // The same preparation as in createWebView, though no instance is needed here, as the
        // address comes from the caller.
        AppWebViewManager.WebViewInit();
        // A url "page?a=1" with type Scout and id 7 becomes "page?a=1&scout_id=7"; without a
        // question mark, one is put in. A type that has no parameter name gives an empty address,
        // whatever the url. A null url is made empty first, as GetUrlParameter searches it.
        return createWebView("", Window.Wide, UIDialogWebView.GetUrlParameter(type, url ?? "", id), animeFinishDel, tagName);
    }

    private static string News => SysString.GetMypage(FixedStringAppStringMypage.ID.Mp_Dialog_Title03);

    private static UIDialogWebView createWebView(string? title, Window window, string? page, Action? finished, string? tagName)
    {
        // Any window other than Large gets the wide content, so a further size would need a case
        // here.
        var content = UI_DIALOG_PREFAB_PATH + (window == Window.Large ? "DialogContL_WebView" : "DialogContW_WebView");
        // Kept in a variable of its own because the button below is a changed copy that still
        // calls this one's action.
        var closing = Closing(UIDialog.ButtonLabel.Close, finished);
        var dialog = create<UIDialogWebView>(
            window, UIDialog.Icon.Info, title, content, UIDialog.Button.S_Mi, App.UI.WebView, tagName,
            center: closing with
            {
                Action = shown =>
                {
                    // The page is hidden before the wrapped action goes on with closing, so it
                    // doesn't stay in view meanwhile.
                    AppWebViewManager.WebViewHide();
                    // This is the action of the unchanged value, not of the copy, so it doesn't
                    // call itself. It has to be set, as a null would throw here.
                    closing.Action!(shown);
                },
            });
        // Only stores the address, with null as empty; In reads it when the opening has finished.
        dialog.Additional(page);
        return dialog;
    }

    /// <summary>
    /// Here first counts from 1, and SetTabs subtracts 1 to get the button's index.
    /// </summary>
    private static void AddTabs(UIDialogWebView dialog, string? tagName, int first, params (CommonId Label, string Url)[] tabs)
    {
        var strip = AppUIManager.CreateInstance(UI_DIALOG_PREFAB_PATH + "DialogContW_Tab_Tos", dialog.window.linkUI, tagName);
        // The strip has a title of its own, which is filled only if the dialog has none, as with
        // the legal pages, and is emptied otherwise. Inactive objects are searched too, so a
        // hidden title is also found.
        strip.GetComponentInChildren<UIDialogTitle>(includeInactive: true)?.SetText(
            dialog.title is null ? SysString.GetSupport(FixedStringAppStringSupport.ID.Su_Btn03) : "");
        // Besides labels and pages, SetTabs takes the strip's height off the page's area, so
        // calling it twice on one dialog would shrink the page twice.
        dialog.SetTabs(strip.GetOrAddComponent<CommonDialogTab>(),
            Array.ConvertAll(tabs, tab => (SysString.GetCommon(tab.Label), tab.Url)), first);
    }
}
