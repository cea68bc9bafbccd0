/*
 * Opens the voice tab's dialogs, each created when first needed and then kept, so what differs
 * between openings is set anew before In. The result dialog leads on in two ways: closing it runs
 * the action handed in, and its other button goes to the voice gallery. After an exchange
 * outResultAction brings the lists up to date and closes the sets dialog once nothing in it is
 * left.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using ExchangeId = K7.Game.FixedStringAppStringExchange.ID;

namespace K7.Game;

/// <summary>The voice tab's dialogs: its filter, the sets of a category, and the result with the way to the gallery.</summary>
public sealed partial class ExchangeDialogManager
{
    private UIDialogFilterScroll? m_dialogFilter;
    private UIDialog? m_dialogVoicePackage;
    private UIDialogSimple? m_dialogExchangeVoice;
    /// <summary>
    /// Held in a field because the result dialog's buttons are bound only once, while what follows
    /// differs from result to result.
    /// </summary>
    private Action? exchangeVoiceDialogOutDel;

    /// <summary>
    /// Null until the sets dialog has been created.
    /// </summary>
    private ExchangeDialogVoicePackageMain? m_dialogVoicePackageMain =>
        m_dialogVoicePackage?.ui?.GetComponent<ExchangeDialogVoicePackageMain>();

    public void InFilterDialog(List<Enum>? selection, Action<List<Enum>> finishDel)
    {
        m_dialogFilter ??= UIDialogManager.CreateFilterScroll(
            UIDialog.Window.Wide, ShopText.Of(ExchangeId.Ec_Dialog_Title07), ExchangeVoiceFilter.Choices(), finishDel,
            App.UI.Front, Tag);
        // The kept dialog is given the selection at each opening. Null stands for a filter that
        // lets everything through.
        m_dialogFilter.SetEnumList(selection ?? ExchangeVoiceFilter.Everything);
        m_dialogFilter.In();
    }

    public void ResetFilterDialog() => m_dialogFilter?.SetEnumList(ExchangeVoiceFilter.Everything);

    public void InVoicePackageDialog(ExchangeVoiceCategoryData category)
    {
        m_dialogVoicePackage ??= UIDialogManager.Create(
            UIDialog.Window.Wide, UIDialog.Icon.None, ShopText.Of(ExchangeId.Ec_Dialog_Title08), AppSceneExchange.PathVoiceSets,
            UIDialog.Button.S_Mi, UIDialog.ButtonLabel.Close, _ => m_dialogVoicePackage!.Out(), App.UI.Front, Tag);
        m_dialogVoicePackageMain!.Init(category);
        m_dialogVoicePackage.In();
    }

    public void InResultExchangeVoice(string title, string text, Action? after)
    {
        m_dialogExchangeVoice ??= UIDialogManager.CreateSimple_LMi_LPo(
            UIDialog.Icon.Reward, "", "", SysString.GetCommon(CommonId.Btn_Close),
            _ => m_dialogExchangeVoice!.Out(_ => exchangeVoiceDialogOutDel?.Invoke()), ShopText.Of(ExchangeId.Ec_ToVoice),
            _ => m_dialogExchangeVoice!.Out(_ => ToGallery()), App.UI.Overlay, Tag);
        exchangeVoiceDialogOutDel = after;
        m_dialogExchangeVoice.SetTitleText(title);
        m_dialogExchangeVoice.Text = text;
        m_dialogExchangeVoice.In();
    }

    public void outResultAction()
    {
        RefreshLists();
        // The offers are sorted again, as one that has just been used up moves to the end.
        m_dialogVoicePackageMain?.ResetList();
        // The count is a stored one, so the category must have been counted again before this line
        // for the dialog to close on time.
        if (m_dialogVoicePackageMain is { countGettable: 0 })
            m_dialogVoicePackage!.Out();
    }

    /// <summary>
    /// Closes the sets dialog first if it is open, and comes back here when it is out; only then
    /// does the screen end.
    /// </summary>
    private void ToGallery()
    {
        if (m_dialogVoicePackage is { IsActive: true })
            m_dialogVoicePackage.Out(_ => ToGallery());
        else
            AppSceneExchange.EndScreen(() => AppSceneMenuVoice.Next(-1));
    }
}
