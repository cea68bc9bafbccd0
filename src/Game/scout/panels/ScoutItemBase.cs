/*
 * Sets up one scout's panel and holds the helpers from which the derived panels build their boxes
 * and buttons. A derived OnStart runs the base one first, because that stores the scout id and
 * master row which ShowGems, Offer and the other helpers read later. Pressing a button leads to a
 * dialog of Dialogs or Manager, or to a request whose result Present shows. While the panel is up,
 * Tick turns the featured cards, and Shown writes the gem counts anew.
 */
using System.Collections;
using Consume = K7.Game.Sys.ScoutConsumeType;
using Period = K7.Game.Sys.kScoutlimitedPeriodType;
using Sc = K7.Game.FixedStringAppStringScout.ID;

namespace K7.Game;

/// <summary>Base of the panels: a scout's banner, name, page and featured cards, and what the kinds' buttons share.</summary>
public abstract class ScoutItemBase : BannerDownloadBase
{
    protected const int One = ScoutDialogManager.kSoutPlayNumOne, Ten = ScoutDialogManager.kSoutPlayNumTen;

    private const string Tag = AppSceneScout.TagName;
    /// <summary>
    /// The first is compared with summed delta times, whereas ScaleStep is applied once per tick,
    /// so scaling goes by the number of ticks and not by time.
    /// </summary>
    private const float m_autoScrollTime = 5, SideScale = 0.75f, ScaleStep = 0.02f;

    [Part] protected ScoutItemInfo[]? m_scoutItemInfo;
    [Part] protected ScoutItemButton[]? m_scoutItemButton;
    protected int m_scoutId;
    protected MScoutObject m_masterScoutData = null!;

    /// <summary>Writes the gem counts anew, on the panels that have some.</summary>
    protected Action? m_diamondRefresh;

    [Part("LabelS_Title")] private Label? m_title;
    [Part("Btn_Info")] private CommonButton? m_btnInfo;
    [Part("Img_Bnr")] private Picture? m_banner;
    [Part("Ctrl_Indicator")] private SceneObject? m_indicatior;
    [Authored] private Label? m_text;
    [Part("Wrap")] private UICenterOnChild? m_scrollViewWrap;
    [Part("Ctrl_Limit")] private SceneObject? m_ctrlLimit;
    [Part("Ctrl_Limit/Label_Limit")] private Label? m_labelLimit;

    private readonly List<ScoutFeaturedCard> m_cardList = [];
    /// <summary>
    /// Indices into m_cardList of the card that shrinks and the one that grows; both start at 0, so
    /// the first turn goes from card 0 to card 1.
    /// </summary>
    private int m_beforeScrollCount, m_afterScrollCount;
    private float m_autoScrollTimeCount;
    /// <summary>
    /// Last known scale of the shrinking card. It starts at 0, which is below SideScale, so nothing
    /// is scaled before the first turn.
    /// </summary>
    private float m_beforeScale;
    private UIDialogWebView? m_scoutDetailDialog;

    protected static ScoutManager Manager => ScoutManager.instance;

    protected static ScoutDialogManager Dialogs => ScoutDialogManager.Instance!;

    protected ScoutItemInfo[] Boxes => m_scoutItemInfo!;

    protected ScoutItemButton[] Buttons => m_scoutItemButton!;

    /// <summary>Nothing when the player has used up no draw at all.</summary>
    public static List<UScoutLimitedObject>? getScoutLimitedObjectList(int scoutId, Period period) =>
        SysUser.Instance.u_scout_limited is { Length: > 0 } ? ScoutLimits.Used(scoutId, period) : null;

    /// <param name="activeFreeButton">Is told how many free draws are left and of which kind, if any are.</param>
    public static void onStartFreePlay(int scoutId, Action<int, Consume>? activeFreeButton)
    {
        // Used draws are subtracted from the master's maximum, with a missing list counting as
        // none: 3 allowed and 1 used hand over 2. At zero or below, or without a free row, the
        // callback isn't run.
        if (SysMaster.GetScoutFreeObject(scoutId) is { } free
            && free.max_count - (getScoutLimitedObjectList(scoutId, Period.Free)?.Count ?? 0) is > 0 and var left)
            activeFreeButton?.Invoke(left, (Consume)free.consume_type);
    }

    public static string getFreeButtonText(int remainingCount, Consume consumeType) => consumeType switch
    {
        Consume.FreeContinuous => ScoutTexts.Of(remainingCount < 2 ? Sc.Sc_EvBtnFree01 : Sc.Sc_EvBtnFree03, remainingCount),
        Consume.FreeSingle => ScoutTexts.Of(remainingCount < 2 ? Sc.Sc_EvBtn01 : Sc.Sc_EvBtnFree04, remainingCount),
        _ => "",
    };

    /// <summary>The buttons have texts of the same name; the panel's own hangs right below it.</summary>
    public override void Reset()
    {
        base.Reset();
        m_text = Object.Find("Label_Text")?.GetComponent<Label>();
    }

    /// <param name="createIndex">The panel's place in the list.</param>
    public virtual void OnStart(int scoutId, int createIndex)
    {
        m_indicatior!.SetActive(true);
        m_scoutId = scoutId;
        // Must be set before what follows and before the derived panels' own steps, which read
        // prices and names from this row.
        m_masterScoutData = SysMaster.GetScoutObject(scoutId)!;
        // On the screen, since a panel beside the window is switched off and would rest.
        Manager.Run(BannerResorceDownload(m_banner!, m_indicatior, "scoutBanner" + ScoutTexts.Number(createIndex),
            AppSceneScout.PathBannerBlank, m_masterScoutData.banner_url, Tag));
        m_title!.Write(SysString.GetD_Scout(m_masterScoutData.scout_name_id));
        m_text?.Write(m_masterScoutData.scout_explanation_id is { } textId ? SysString.GetD_ScoutText(textId) : "");
        // Hidden until SetLimitDate switches it on, so a date set before this call would be hidden
        // again.
        m_ctrlLimit?.SetActive(false);
        m_btnInfo!.SetDelegate(_ => OpenInfo());
    }

    public Label DiamondPurchaseLabel() => Boxes[0].labelNum;

    public void SetLimitDate(string date)
    {
        m_ctrlLimit?.SetActive(true);
        m_labelLimit?.Write(ScoutTexts.Of(Sc.Sc_InfoSet01, date));
    }

    public void ScrollViewCardCreate()
    {
        // Panels without a card strip have no wrap and get no cards; m_cardList then stays empty
        // and Tick turns nothing.
        if (m_scrollViewWrap is null)
            return;
        // Ids that have no card in the master data are dropped here, so they leave no gap in the
        // row.
        foreach (var card in (m_masterScoutData.card_resources ?? []).Select(SysMaster.GetCardObject).OfType<MCardObject>())
        {
            var item = AppUIManager.CreateInstance(AppSceneScout.Folder + "Scout_NGUI_Item", m_scrollViewWrap.Object, Tag)
                .GetComponent<ScoutFeaturedCard>()!;
            // The count before adding is the new card's index: with an itemSize of 200 the cards
            // land at 0, 200 and 400.
            item.Object.LocalPosition =
                new Vector3(m_cardList.Count * m_scrollViewWrap.GetComponent<UIWrapContent>()!.itemSize, 0, 0);
            item.Scale = m_cardList.Count == 0 ? 1 : SideScale;
            item.Show(card);
            m_cardList.Add(item);
        }
        m_scrollViewWrap.SetSaveLastTarget(true);
    }

    /// <summary>The first box counts the paid gems, and the second, if wanted, the free ones.</summary>
    protected void ShowGems(bool withFree)
    {
        // Kept as a delegate because the counts are written now and again whenever the panel is
        // shown, and because AskForGems hands it on to the gem dialog.
        m_diamondRefresh = () =>
        {
            Boxes[0].SetInfo(ScoutTexts.Number(ScoutManager.DiamondPurchase));
            if (withFree)
                Boxes[1].SetInfo(ScoutTexts.Number(ScoutManager.DiamondFree));
        };
        m_diamondRefresh();
    }

    protected void Offer(int button, int? cost, Action press, string text = "")
    {
        Buttons[button].SetButton(ScoutTexts.Number(cost), text);
        Buttons[button].SetDelegate(_ => press());
    }

    protected void AskForGems(int playNum, Consume consumeType) =>
        Dialogs.InDialogScoutJewel(playNum, m_masterScoutData, consumeType, m_diamondRefresh);

    /// <summary>The first two buttons draw one and ten for gems.</summary>
    protected void OfferOneAndTen()
    {
        Offer(0, m_masterScoutData.consume_once, () => AskForGems(One, Consume.DiamondSingle));
        Offer(1, m_masterScoutData.consume_continuously, () => AskForGems(Ten, Consume.DiamondContinuous));
    }

    /// <summary>The first button draws ten for paid gems, once.</summary>
    protected void OfferPaidTen(string text = "")
    {
        ShowGems(withFree: false);
        Offer(0, m_masterScoutData.purchase_consume, () => AskForGems(Ten, Consume.DiamondPurchase), text);
        Buttons[0].SetGreyedOut(ScoutLimits.IsUsed(m_scoutId, Period.PurchaseContinuous));
    }

    /// <summary>While free draws are left, the last button takes the place of all others.</summary>
    protected void OfferFreeDraws() => onStartFreePlay(m_scoutId, (left, consumeType) =>
    {
        // This has to come after the other offers, since it overwrites the last button's text and
        // press and switches the rest off. Without free draws left the callback doesn't run and
        // the buttons stay as they were.
        foreach (var button in Buttons)
            button.SetActive(button == Buttons[^1]);
        var playNum = consumeType switch
        {
            Consume.FreeContinuous => Ten,
            Consume.FreeSingle => One,
            _ => 0,
        };
        Offer(Buttons.Length - 1, null, () => Dialogs.ScoutFreeDialog(m_masterScoutData, consumeType, playNum),
            getFreeButtonText(left, consumeType));
    });

    /// <summary>Goes on with the cards that can be chosen: those that are known, or else the server's.</summary>
    protected void WithChoices(int[]? known, Func<int[], IEnumerator> open)
    {
        // An empty list counts as known; only null asks the server, and an answer without a list
        // opens the dialog with no cards.
        if (known is not null)
            Manager.Run(open(known));
        else
            SysRequestScout.ChangeList(m_scoutId, DialogNetworkError.OrTop(() =>
                Manager.Run(open(SysRequest.Store.ScoutChangelist?.body?.scout_card_id_list ?? []))));
    }

    protected void Present(Consume consumeType) =>
        AppSceneScoutMain.SceneNext(m_scoutId, consumeType, AppSceneScoutMain.kSceneNextType.ScoutPlay);

    protected override void Shown()
    {
        // Starts the wait afresh, so a panel coming back into view doesn't turn its cards at once.
        m_autoScrollTimeCount = 0;
        m_diamondRefresh?.Invoke();
    }

    protected override void Tick()
    {
        base.Tick();
        if (m_cardList.Count > 1)
            TurnCards();
    }

    private void TurnCards()
    {
        m_autoScrollTimeCount += AppTime.deltaTime;
        // The indices move on by one and wrap around: with 3 cards, 2 is followed by 0.
        if (m_autoScrollTimeCount >= m_autoScrollTime)
        {
            (m_beforeScrollCount, m_afterScrollCount) = (m_afterScrollCount, (m_afterScrollCount + 1) % m_cardList.Count);
            m_scrollViewWrap!.CenterOn(m_cardList[m_afterScrollCount].Object);
            (m_beforeScale, m_autoScrollTimeCount) = (m_cardList[m_beforeScrollCount].Scale, 0);
        }
        if (m_beforeScale <= SideScale)
            return;
        // The old card gives up what the new one gains. From 1 and 0.75, thirteen ticks bring them
        // to about 0.74 and 1.01, where the check above ends the scaling.
        m_beforeScale = m_cardList[m_beforeScrollCount].Scale -= ScaleStep;
        m_cardList[m_afterScrollCount].Scale += ScaleStep;
    }

    private void OpenInfo()
    {
        var url = SysRequest.Store.configData?.url_scout ?? "";
        // The dialog is made at the first press and kept; its title and address parameter are set
        // again at each opening.
        m_scoutDetailDialog ??= UIDialogManager.CreateWebViewParameter(null, UIDialog.ParameterType.Scout, url, m_scoutId, Tag);
        m_scoutDetailDialog.SetTitleText(ScoutTexts.Of(Sc.Sc_Btn02));
        m_scoutDetailDialog.Additional(UIDialogWebView.GetUrlParameter(UIDialog.ParameterType.Scout, url, m_scoutId));
        m_scoutDetailDialog.In();
    }
}
