/*
 * Runs the screen of the present box: it connects list, tabs, filter, order and buttons, and sends
 * requests to take presents. onStart runs setUp, which prepares the parts, shows the box and plays
 * the entrance; begin then tells of presents that have expired. Each tab, filter or order change
 * ends in an update of the list. After a request, TakeAnswer brings the data and the list up to
 * date first, and then Tell shows the notices in turn. m_boxGet links the two halves: taking
 * presents sets it, and the history tab fetches again when it is set.
 */
using System.Collections;
using static K7.Game.PresentString.Reward;
using ScreenType = K7.Game.AppScreen.ScreenType;

namespace K7.Game;

/// <summary>
/// The present box's screen. The server decides what can be taken; notices tell of its answer one after another.
/// </summary>
public sealed class PresentMain : Component
{
    private const int MostAtOnce = 100;

    [Authored] private PresentMainList m_list = null!;
    [Authored] private PresentMainTab m_tab = null!;
    [Authored] private PresentMainFilter m_filter = null!;
    [Authored] private PresentMainSort m_sort = null!;
    [Authored] private PresentMainCharactor m_chara = null!;
    [Authored] private PresentMainBtn m_btnAll = null!;

    private PresentDialogManager m_dialog = null!;

    /// <summary>Whether the history has to be fetched before it is shown.</summary>
    private bool m_boxGet;

    public PresentMain() => IsResting = true;

    public static Api.Box.Get.Response.Root? BoxGet => SysRequest.Store.BoxGet;
    public static Api.Box.List.Response.Root? BoxList => SysRequest.Store.BoxList;
    public static PresentData Data => AppScenePresent.Instance!.Data;

    /// <summary>
    /// The list is left out because In and Out hand it the finish callback; the end of its movement
    /// alone is what they report.
    /// </summary>
    private CommonAnimatorObject[] Parts => [m_filter, m_sort, m_chara, m_tab, m_btnAll];

    public void onAwake() => m_dialog = new PresentDialogManager();

    public void onStart() => AppUICollider.While(this, opened => Run(setUp(opened)), begin);

    public void In(Action? finish)
    {
        Array.ForEach(Parts, part => part.In());
        m_list.In(finish);
    }

    public void Out(Action? finish)
    {
        AppUICollider.UntilNextScreen(this);
        Array.ForEach(Parts, part => part.Out());
        m_list.Out(finish);
    }

    /// <summary>
    /// The filter and the order are set up before the list and the button that receive them. init
    /// comes last, since it uses all the parts.
    /// </summary>
    private IEnumerator setUp(Action opened)
    {
        m_tab.SetUp(tabBox, tabHistory);
        m_filter.SetUp(Data, changeFilter);
        m_sort.SetUp(changeSort);
        yield return null;
        m_list.SetUp(Data, m_filter, m_sort);
        m_chara.SetUp();
        m_btnAll.SetUp(m_filter, btnGetAll);
        init();
        In(opened);
    }

    /// <summary>
    /// The filter has to be set to the box before the list and the button are updated: until
    /// ChangeBox has run it has no result, and its Count is 0.
    /// </summary>
    private void init()
    {
        m_boxGet = true;
        m_list.GetItemEvent(btnGet);
        m_tab.TabBox();
        m_sort.ChangeBox();
        m_filter.ChangeBox();
        m_list.UpdateBox(false);
        m_btnAll.Update();
    }

    private void begin()
    {
        AppScenePresent.Instance!.Navi.Play(null);
        // A missing reply, a null list and an empty one all mean that there is nothing to tell.
        if (BoxList?.body?.expired_list is { Length: > 0 } expired)
            Expired(expired).FinishDel(null).In();
    }

    // Tabs, filter and order -----------------------------------------------------------------------------------------

    private void tabBox()
    {
        m_filter.ChangeBox();
        m_sort.ChangeBox();
        m_list.UpdateBox(false);
        m_btnAll.Enable();
        m_list.On();
    }

    /// <summary>
    /// If the fetch fails, updateHistory isn't called and m_boxGet stays true, so the next press of
    /// the tab tries again.
    /// </summary>
    private void tabHistory()
    {
        if (m_boxGet)
            Data.connectHistory(updateHistory, null);
        else
            updateHistory();
    }

    /// <summary>
    /// ChangeHistory has to come before Execute, which runs whichever filter is current. The filter
    /// runs only after a fetch, because its places fit the list they were made from. m_boxGet is
    /// cleared last, since both the filter and the list depend on it here.
    /// </summary>
    private void updateHistory()
    {
        m_sort.ChangeHistory();
        m_filter.ChangeHistory();
        if (m_boxGet)
            m_filter.Execute();
        m_list.UpdateHistory(m_boxGet);
        m_btnAll.Disable();
        m_list.On();
        m_boxGet = false;
    }

    /// <summary>
    /// The filter has already applied the choice when this is called, so the list and the button
    /// only have to read its result.
    /// </summary>
    private void changeFilter(PresentMainFilterBase.Term.Type term, PresentMainFilterBase.Kind.Type kind)
    {
        m_list.Update(true);
        m_btnAll.Update();
    }

    /// <summary>
    /// Another order leaves the number of presents as it is, so the button needs no update.
    /// </summary>
    private void changeSort() => m_list.Update(true);

    // Taking ---------------------------------------------------------------------------------------------------------

    private void btnGet(long presentId) => PresentManager.ConnectBoxGet([presentId], boxGetSuccess, null);

    private void btnGetAll()
    {
        if (m_list.GetBoxAll(MostAtOnce) is { Length: > 0 } ids)
            PresentManager.ConnectBoxGet(ids, boxGetAllSuccess, null);
    }

    /// <summary>
    /// Only the first present taken is named. One that was taken in part and refused in part is
    /// told as taken; the refusal is told only when nothing was taken.
    /// </summary>
    private void boxGetSuccess()
    {
        var (taken, refused, expired) = TakeAnswer();
        Tell(
            taken is [var one, ..]
                ? m_dialog.RewardGet.Showing(one).Set(GetRewardName(one.type, one.option_id, one.num, AcceptType.One))
                : null,
            expired.Length > 0 ? Expired(expired) : null,
            taken.Length == 0 && refused.Length > 0 ? RefusalOf(refused[0]) : null);
    }

    /// <summary>
    /// With 98 taken and 2 refused, RewardAll comes first and LimitAll after it. LimitAll is also
    /// shown when nothing at all was taken.
    /// </summary>
    private void boxGetAllSuccess()
    {
        var (taken, refused, expired) = TakeAnswer();
        Tell(
            taken.Length > 0 ? m_dialog.RewardAll.Showing(taken).Set(GetRewardAll(taken)) : null,
            refused.Length > 0 || taken.Length == 0 ? m_dialog.LimitAll : null,
            expired.Length > 0 ? Expired(expired) : null);
    }

    /// <summary>What was taken or has expired leaves the list; what was refused stays.</summary>
    private (BoxItemListObject[] Taken, BoxItemListObject[] Refused, BoxItemListObject[] Expired) TakeAnswer()
    {
        // A missing answer counts as three empty lists. Each refused box_no must be a key of
        // Data.Box, as the indexer throws otherwise.
        var answer = BoxGet?.body;
        BoxItemListObject[] taken = answer?.get_list ?? [], expired = answer?.expired_list ?? [];
        // Of several actors in one present, some may have found room.
        foreach (var present in answer?.failure_list ?? [])
            Data.Box[present.box_no].num = present.num;
        // What was just taken belongs in the history, so a history fetched earlier is out of date.
        m_boxGet = true;
        // Done before the button is updated, because the button depends on how many presents the
        // filter shows.
        m_list.RemoveBox([.. expired.Concat(taken).Select(present => present.box_no)]);
        m_btnAll.Update();
        return (taken, answer?.failure_list ?? [], expired);
    }

    /// <summary>
    /// Nulls are dropped, so callers can write each notice as a condition. Each notice gets the
    /// next step as its finish callback, which keeps them from opening on top of each other.
    /// </summary>
    private static void Tell(params PresentDialogBase?[] notices)
    {
        var task = new ActTask();
        foreach (var notice in notices.OfType<PresentDialogBase>())
            task.Add(next => notice.FinishDel(next).In());
        task.Exec(null);
    }

    private PresentDialogBase Expired(BoxItemListObject[] presents) => m_dialog.Expired.Set(GetRewardTimeOver(presents));

    /// <summary>
    /// Each type leads to a place where room can be made. For a training card, option_id is the key
    /// of an event object, and the card's own id is read from that.
    /// </summary>
    private PresentDialogBase RefusalOf(BoxItemListObject present) => (Sys.ItemType)present.type switch
    {
        Sys.ItemType.FreeDiamond => m_dialog.LimitDiamond.MoveDel(moveScout),
        Sys.ItemType.FriendPoint => m_dialog.LimitFriendPoint.MoveDel(moveScoutFrend),
        Sys.ItemType.Card => RefusalOfCard(present.option_id),
        Sys.ItemType.TrainingCard => RefusalOfCard(SysUser.GetEventTrainingCardObject(present.option_id ?? 0)?.card_id),
        _ => m_dialog.LimitAll,
    };

    /// <summary>
    /// A missing id is looked up as 0. If no card or character is found, the ordinary card notice
    /// is used.
    /// </summary>
    private PresentDialogBaseMove RefusalOfCard(int? cardId) =>
        SysMaster.GetCardObject(cardId ?? 0) is { } card
        && (Sys.CharaType?)SysMaster.GetCharaObject(card)?.chara_type is Sys.CharaType.ExpOthers or Sys.CharaType.SkillOthers
            ? m_dialog.LimitCardStock.MoveDel(moveMemberTop)
            : m_dialog.LimitCard.MoveDel(moveMemberTop).MoveDel2(moveShopTop);

    private void moveScout() => moveScene(ScreenType.Scout_Top);

    private void moveScoutFrend() => moveScene(ScreenType.Scout_Friend);

    private void moveMemberTop() => moveScene(ScreenType.Member_Top);

    private void moveShopTop() => moveScene(ScreenType.Menu_Shop_Top);

    /// <summary>
    /// The next scene is asked for only when the list has finished leaving.
    /// </summary>
    private void moveScene(ScreenType screen) => Out(() => AppSceneManager.Next(screen));

    /// <summary>The notices after one answer of the server.</summary>
    public sealed class ActTask
    {
        private readonly DialogChain m_list = new();

        /// <summary>
        /// A null step is left out, so the null-forgiving mark hides no null that would be run.
        /// </summary>
        public void Add(Action<Action>? step) => m_list.AddIf(step is not null, step!);

        public void Exec(Action? finish) => m_list.Start(finish);
    }
}
