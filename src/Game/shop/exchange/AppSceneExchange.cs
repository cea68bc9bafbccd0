/*
 * Runs the exchange shop as a menu scene, from downloading its resources to trading an offer. Next
 * passes the wanted tab in the scene arguments, FromNext reads it, Init builds the screen with it
 * and UpdateStart animates it in. ExchangeMain does the visible work, while the static members let
 * dialogs and other screens reach the running scene through Instance. BoostList and
 * exchangeVoiceCategoryDataList are shared state that the lists and dialogs read from here.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;
using Screen = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>The exchange shop: cards, items and voices for what the player holds.</summary>
public sealed partial class AppSceneExchange : MenuScene<AppSceneExchange>
{
    public const string TagName = "MenuExchange";
    public const string NextKey = "Key_MenuExchange";
    public const string PathMain = "Prefab/UI/Menu/Menu_Exchange";
    public const string PathHeader = "Prefab/UI/Menu/Menu_Exchange_Header";
    public const string PathItem = "Prefab/UI/Menu/Menu_Exchange_Item";
    public const string PathVoiceSet = "Prefab/UI/Menu/DialogContW_VoiceSet_Item";
    public const string PathVoiceCategory = "Prefab/UI/Menu/Menu_Exchange_Item_Voice";
    public const string PathVoiceSets = "Prefab/UI/Menu/DialogContW_VoiceSet_Scroll";

    private ExchangeMain m_uiMain = null!;
    private TabType_Ex m_exchange_type = TabType_Ex.Card;

    public enum TabType_Ex
    {
        Card = 1,
        Item,
        Voice,
    }

    public enum LimitType_Ex
    {
        Normal = 1,
        Limited,
    }

    public List<MEventBoostCardObject> BoostList { get; } = [.. SysMaster.Instance.m_event_boost_card ?? []];

    public List<ExchangeVoiceCategoryData> exchangeVoiceCategoryDataList { get; } = [];

    protected override string Tag => TagName;

    protected override Category[] Texts { get; } = [Category.Exchange, Category.D_VoiceText];

    public static void Next(TabType_Ex tab) =>
        AppSceneManager.Next(Screen.Menu_Exchange, new KeyValuePair<string, object?>(NextKey, tab));

    /// <summary>
    /// Does nothing when no exchange scene is running, and then finish isn't called either.
    /// </summary>
    public static void EndScreen(Action finish) => Instance?.m_uiMain.EndScreen(finish);

    /// <param name="done">Told whether some of the goods found no room and went to the present box: 1 if so.</param>
    /// <param name="asking">Is closed if the offer turns out to have ended.</param>
    public static void RequestExchange(int exchangeId, int count, Action<int> done, UIDialog asking) =>
        SysRequestExchange.Exchange(exchangeId, count, status =>
        {
            // Closed means the offer ended while the player was deciding: the asking dialog goes
            // out first, then a notice names the offer's category, and closing that refreshes the
            // lists. A missing part of the reply counts as no overflow, 0.
            if (status == enStatusCode.OK)
                done(SysRequest.Store.ExchangeChange?.body?.exchange_reward?.over_flag ?? 0);
            else if (status == enStatusCode.Closed)
                asking.Out(_ => ExchangeDialogManager.Instance?.InEndLimited(exchangeId, () => Instance?.RefreshList()));
            else
                DialogNetworkError.OpenTop(status);
        });

    public void RefreshList()
    {
        // Every tab is rebuilt, not just the shown one.
        foreach (var tab in Enum.GetValues<TabType_Ex>())
            m_uiMain.RefreshList(tab);
    }

    public void RefreshHeader() => m_uiMain.Refresh_Header();

    public void SelectTab(TabType_Ex tab) => m_uiMain.SelectTab(tab);

    /// <summary>
    /// Falls back to the card tab when there are no arguments, the key is missing or its value is
    /// not a tab.
    /// </summary>
    public override void FromNext(Screen screen, Dictionary<string, object?>? args) =>
        m_exchange_type = args?.GetValueOrDefault(NextKey) as TabType_Ex? ?? TabType_Ex.Card;

    public override IEnumerator DownloadResource()
    {
        SysDownload.Download([PathMain, PathHeader, PathItem, PathVoiceSet, PathVoiceCategory, PathVoiceSets], TagName);
        foreach (var offer in SysMaster.Instance.m_exchange ?? [])
        {
            // Both sides of an offer are loaded, since what is paid is pictured as well as what is
            // received.
            ItemEventInfoObject[] goods = [.. offer.from?.item_event_info ?? [], .. offer.to?.item_event_info ?? []];
            SysDownload.DownloadItemEventInfoArray(goods, TagName);
            // Cards also need the resources of their detail dialog, which opens from the offer.
            foreach (var card in goods.Where(good => good.type == (int)Sys.ItemType.Card))
                SysDownload.DialogCardDetail(card.option_id ?? 0, TagName);
        }
        UIDialogVoiceSetScroll.Download(TagName);
        SysDownload.DownloadConfirmExchange(TagName);
        ExchangeVoiceDataSet.Download(TagName);
        yield break;
    }

    public override IEnumerator Init()
    {
        StaticMenu.Instance?.AddBack(0, Screen.Menu_Top);
        StaticMenu.Instance?.AddBack(0);
        yield return LoadTexts();
        m_uiMain = CreateScreen<ExchangeMain>(PathMain);
        // Has to come before m_uiMain.Init, which resets the filter dialog through
        // ExchangeDialogManager.Instance.
        m_uiMain.Object.AddComponent<ExchangeDialogManager>();
        m_uiMain.Init(m_exchange_type, AppUIManager.CreateInstancePanel(PathHeader, TagName).GetComponent<ExchangeHeader>()!);
    }

    public override void UpdateStart() => m_uiMain.StartAnimation(m_exchange_type);
}
