/*
 * Asks for agreement to the terms and branches on the answer when the dialog finishes. onOk and
 * onCancel store the answer in m_isOk, and onFinish reads it: a no leads to DialogPromotion, a yes
 * to TitleHandoverMain. The first yes also reports the launch, and a flag in the save data keeps
 * later ones from doing so again.
 */
using Pelora.Common;
using Page = K7.Game.AppWebViewManager.webViewType;
using TextId = K7.Game.FixedStringAppStringTitle.ID;

namespace K7.Game;

/// <summary>Asks a new player to agree to the terms, and leads on to the choice between a new account and an old one.</summary>
public sealed class TitleUserPolicyMain : TitleDialog
{
    /// <summary>
    /// Names the saved flag: "0" or missing until the launch has been reported, "1" from then on.
    /// </summary>
    private const string LaunchKey = "launchflag";

    [Authored] private CommonButton m_btnTermsOU = null!;
    [Authored] private CommonButton m_btnPolicyP = null!;
    private bool m_isOk;
    private UIDialog? m_dialogTermsOU;
    private UIDialog? m_dialogPolicy;
    private DialogPromotion? m_dialogPromotion;
    private TitleHandoverMain? m_dialogHandover;

    public static void CreateIn(Action<TitleUserPolicyMain> del) => AppSceneTitle.LoadingRequest(Build(
        () => CreateDialog(
            UIDialog.Window.Middle, UIDialog.Icon.None, UIDialog.Button.S_Ne_Po, SysString.GetTitle(TextId.Ti_Dialog_Title06),
            "Prefab/UI/Title/DialogContM_TosAgree.prefab", App.UI.Front),
        (terms, dialog) => terms.SetDialogDouble(
            dialog, terms.onFinish, SysString.GetTitle(TextId.Ti_Disagree), SysString.GetTitle(TextId.Ti_Agree)),
        del));

    protected override void Begin()
    {
        // The page is made at the first tap and kept, so later taps bring in the same dialog.
        m_btnTermsOU.SetDelegate(_ => (m_dialogTermsOU ??= CreatePage(Page.TermsOnly)).In());
        m_btnPolicyP.SetDelegate(_ => (m_dialogPolicy ??= CreatePage(Page.PolicyOnly)).In());
    }

    /// <summary>
    /// Returns the assigned true, as onCancel returns true, so both answers end the same way and
    /// differ only in m_isOk.
    /// </summary>
    protected override bool onOk() => m_isOk = true;

    protected override bool onCancel()
    {
        m_isOk = false;
        return true;
    }

    private static UIDialog CreatePage(Page page) => UIDialogManager.CreateWebView(null, page, AppSceneTitle.TagName);

    private void onFinish()
    {
        // A no returns before the launch is looked at, so only players who agree are counted.
        if (!m_isOk)
        {
            Show(m_dialogPromotion, DialogPromotion.CreateIn, dialog => m_dialogPromotion = dialog);
            return;
        }
        // The default makes a missing key read as "0", so a new player takes this branch without
        // any set-up.
        if (AppSaveDataManager.GetString(LaunchKey, "0") == "0")
        {
            AdUtility.TrackLaunch();
            // Without this the next yes would report the launch once more.
            AppSaveDataManager.SetString(LaunchKey, "1");
            AppSaveDataManager.Save();
        }
        Show(m_dialogHandover, del => TitleHandoverMain.CreateIn(del, null), dialog => m_dialogHandover = dialog);
    }

    /// <summary>Tells who disagreed that there is no playing without.</summary>
    public sealed class DialogPromotion : TitleDialog
    {
        public static void CreateIn(Action<DialogPromotion> del) => AppSceneTitle.LoadingRequest(Build(
            () => CreateDialogSimple(UIDialog.Window.Small, UIDialog.Icon.Caution, UIDialog.Button.S_Mi, "", App.UI.Fore),
            (promotion, dialog) =>
            {
                // Hides the title line, if the dialog has one, and leaves just the text.
                dialog.title?.Object.SetActive(false);
                Say(dialog, SysString.GetTitle(TextId.Ti_Dialog_Text02));
                promotion.SetDialogClose(dialog, null);
            },
            del));
    }
}
