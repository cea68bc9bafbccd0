/*
 * Runs the screen of the tape exchange: it takes the event's id, downloads the pictures, builds
 * the page with its dialogs and sends the exchange request. Init creates the page and readies its
 * motions, and UpdateStart then plays them. The rules for whether an offer can still be taken are
 * static, so that the list and its rows share them. After an exchange, or when an offer turns out
 * to have ended, RefreshInfo brings the page up to date.
 */
using System.Collections;
using Category = K7.Game.FixedStringAppCategory.ID;

namespace K7.Game;

/// <summary>Where the anniversary's tapes are exchanged for the voices of members.</summary>
public sealed class AppSceneEventAnnivTapeExchange : MenuScene<AppSceneEventAnnivTapeExchange>
{
    public const string kTagName = "EventAnnivTapeExchange";
    public const string kImagePathZurod = Guide.PathNavigator;
    public const string kPathEventAnnivTapeExchangeItem = "Prefab/UI/Event/Event_Anniv_TapeExchange_Item.prefab";

    private const string PathMain = "Prefab/UI/Event/Event_Anniv_TapeExchange.prefab";
    private const string m_kArgsKeyName01 = "eventId";

    private EventAnnivTapeExchangeMain m_main = null!;

    public int eventId { get; private set; }

    /// <summary>
    /// Without an event there is nothing to exchange, and the player is sent to their own page.
    /// </summary>
    public override AppScreen.ScreenType? Detour => eventId == 0 ? AppScreen.ScreenType.Mypage_Top : null;

    protected override string Tag => kTagName;

    protected override Category[] Texts { get; } = [Category.D_VoiceText, Category.Exchange, Category.Event];

    public static void SceneNext(int eventId) => AppSceneManager.Next(
        AppScreen.ScreenType.Mypage_EventAnnivTapeExchange, new KeyValuePair<string, object?>(m_kArgsKeyName01, eventId));

    /// <summary>
    /// If the scene is gone, finish isn't called.
    /// </summary>
    public static void EndScreen(Action finish) => Instance?.m_main.EndAnimation(finish);

    /// <param name="finish">Told whether the voices went to the present box.</param>
    /// <param name="asking">Is closed if the offer has ended meanwhile.</param>
    public static void RequestExchange(int exchangeId, int count, Action<int> finish, UIDialog asking) =>
        SysRequestExchange.Exchange(exchangeId, count, status =>
        {
            // An offer that ended while the dialog was open isn't treated as a network error: the
            // dialog closes, a notice explains, and the list is renewed once that is closed. Other
            // statuses go to the common handler, with finish as its follow-up; a missing over_flag
            // counts as 0.
            if (status == enStatusCode.Closed)
                asking.Out(_ => EventAnnivTapeExchangeDialogManager.Instance?.InEndLimited(() => Instance?.RefreshInfo()));
            else
                DialogNetworkError.OrTop(
                    () => finish(SysRequest.Store.ExchangeChange?.body?.exchange_reward?.over_flag ?? 0))(status);
        });

    /// <summary>Whether the offer isn't used up.</summary>
    public static bool EnableExchange(MExchangeObject offer, UExchangeObject? done) =>
        offer.max_count == 0 || offer.max_count > (done?.get_count ?? 0);

    /// <summary>The same, and whether the player can pay for it.</summary>
    public static bool EnableExchangeByItem(ItemEventInfoObject cost, MExchangeObject offer, UExchangeObject? done) =>
        cost.num != 0 && SysUser.GetRewardItemCount(cost.type, cost.option_id) / cost.num >= 1 && EnableExchange(offer, done);

    public override void FromNext(AppScreen.ScreenType screen, Dictionary<string, object?>? args) =>
        eventId = EventScreen.Argument(args, m_kArgsKeyName01);

    public override void FromBack(int enumId) => eventId = enumId;

    public override IEnumerator DownloadResource()
    {
        SysDownload.Download([PathMain, kImagePathZurod, kPathEventAnnivTapeExchangeItem], kTagName);
        // The pictures of all offers are fetched here, whatever the filter, since the rows load
        // them by path under this tag when they are filled.
        SysDownload.Download(TapeOffer.All().SelectMany(offer => new[] { offer.PathOfFace, offer.PathOfCost }), kTagName);
        UIDialogVoiceSetScroll.Download(kTagName);
        yield break;
    }

    public override IEnumerator Init()
    {
        // The id stored here is what FromBack receives when the player returns.
        StaticMenu.Instance?.AddBack(eventId);
        yield return LoadTexts();
        m_main = CreateScreen<EventAnnivTapeExchangeMain>(PathMain);
        m_main.Object.AddComponent<EventAnnivTapeExchangeDialogManager>();
        m_main.Init(eventId);
        // Has to come before UpdateStart, which plays the motions collected here.
        m_main.SetAnimation();
    }

    public override void UpdateStart() => m_main.OnStart();

    public void RefreshInfo() => m_main.RefreshInfo();
}
