/*
 * Keeps the friends' sort key and direction in AppGlobalManager and offers the dialog that changes
 * the key. Lists call the static Sort, which reads both from there, so a change has to be stored
 * before sorting. In the dialog a tap only marks a key in m_currentTypeId; onOk stores it. Both
 * ways of creating the dialog end in open, which shows it, prepares its buttons and hands it to
 * the caller's setup.
 */
using System.Collections;
using CommonId = K7.Game.FixedStringAppStringCmn.ID;
using ItemType = K7.Game.AppSceneFriend.ItemType;

namespace K7.Game;

/// <summary>The order of the friends' lists, and the dialog in which it is chosen. It lasts until the game is closed.</summary>
public sealed class FriendDialogSort : FriendDialog
{
    public const string SortTypeKey = "FriendDialogSort_SortType";
    public const string ScendingTypeKey = "FriendDialogSort_ScendingType";

    private UIDialogSortBtn6Item m_ui = null!;
    private SortType m_currentTypeId;

    /// <summary>
    /// The numbers are stored and also index the dialog's buttons, so a new order would change what
    /// a stored number means.
    /// </summary>
    public enum SortType
    {
        LastLogin,
        Rank,
        Rarity,
        Lv,
        FriendTerm,
    }

    public enum ScendingType
    {
        Descending,
        Ascending,
    }

    public static string SortName => getSortName(GetSortType());

    /// <summary>
    /// The default of 0 means LastLogin; for the direction below it means Descending.
    /// </summary>
    public static SortType GetSortType() => (SortType)AppGlobalManager.GetInt(SortTypeKey, 0);

    public static ScendingType GetScendingType() => (ScendingType)AppGlobalManager.GetInt(ScendingTypeKey, 0);

    /// <summary>Keeps the order, if a list of this kind can have it.</summary>
    public static void SetSortType(ItemType itemType) => AppGlobalManager.SetInt(SortTypeKey, (int)TypeFor(itemType));

    public static void SetScendingType(ScendingType type) => AppGlobalManager.SetInt(ScendingTypeKey, (int)type);

    public static string getSortName(SortType type) => type switch
    {
        SortType.LastLogin => SysString.GetCommon(CommonId.LastLogin),
        SortType.Rank => SysString.GetCommon(CommonId.Rank),
        SortType.Rarity => SysString.GetCommon(CommonId.Rarity),
        SortType.Lv => SysString.GetCommon(CommonId.Level),
        SortType.FriendTerm => SysString.GetFriend(FixedStringAppStringFriend.ID.Friend_Term),
        _ => "",
    };

    /// <summary>
    /// By the chosen key, then by the others. The player's id comes last, so that the order is always the same.
    /// </summary>
    public static void Sort(List<FriendData> list)
    {
        // With 1 the larger keys come first, with -1 the whole comparison turns round, ties
        // included. For ranks 30 and 10, comparing 10 with 30 is negative and puts 30 first; times
        // -1 it puts 10 first.
        var (type, direction) = (GetSortType(), GetScendingType() == ScendingType.Descending ? 1 : -1);
        if (Enum.IsDefined(type))
            list.Sort((x, y) => Keys(y).CompareTo(Keys(x)) * direction);

        (long, DateTime, int, int, int, uint) Keys(FriendData entry)
        {
            // A player without a leader card counts as level 0, last when descending by level.
            var level = entry.favorite.CardLeader?.lv ?? 0;
            // LastLogin falls to 0 for everybody, so the next key, dateLogin, decides.
            var chosen = type switch
            {
                SortType.Rank => entry.rank,
                SortType.Rarity => entry.favorite.rarity,
                SortType.Lv => level,
                SortType.FriendTerm => entry.dateFriend.Ticks,
                _ => 0,
            };
            return (chosen, entry.dateLogin, entry.rank, entry.favorite.rarity, level, entry.playerId);
        }
    }

    /// <param name="finishDel">Runs after either button.</param>
    public static void CreateInSync(Action<FriendDialogSort> del, Action? finishDel) => open(create(), del, finishDel);

    /// <summary>The same a frame later, behind the loading indicator.</summary>
    public static LoadingRequest CreateIn(Action<FriendDialogSort> del, Action? finishDel)
    {
        return new LoadingRequest(Steps());

        IEnumerator Steps()
        {
            var dialog = create();
            // The dialog is made before this pause and shown after it.
            yield return null;
            open(dialog, del, finishDel);
        }
    }

    public void Setup(ItemType itemType)
    {
        // The fifth button is FriendTerm, which only the friends' list can use. The grid is laid
        // out afterwards, since the number of buttons may have changed.
        m_ui.EnableFilterBtn5(itemType == ItemType.Friend);
        m_ui.grid.grid.LayOut();
        setType(TypeFor(itemType));
    }

    protected override bool onOk()
    {
        // The only place where the dialog's choice is stored; on cancel the stored key stays, and
        // the next Setup marks that one again.
        AppGlobalManager.SetInt(SortTypeKey, (int)m_currentTypeId);
        return true;
    }

    /// <summary>
    /// Turns FriendTerm into LastLogin for lists other than friends and leaves other keys alone.
    /// SetSortType stores the result, so after a visit to the asks, the friends' list is by
    /// LastLogin, too.
    /// </summary>
    private static SortType TypeFor(ItemType itemType) =>
        GetSortType() == SortType.FriendTerm && itemType != ItemType.Friend ? SortType.LastLogin : GetSortType();

    private static UIDialog create() => CreateDialog(
        UIDialog.Window.Middle, UIDialog.Icon.None, UIDialog.Button.L_Ne_Po,
        SysString.GetFriend(FixedStringAppStringFriend.ID.Fr_Dialog_Sort_Title01), AppSceneFriend.DialogSortPath,
        App.UI.Front).Dialog;

    // The content's buttons get their own rule when it first shows, so it shows before they are given this one.
    private static void open(UIDialog dialog, Action<FriendDialogSort> del, Action? finishDel)
    {
        dialog.In();
        var sort = dialog.ui!.AddComponent<FriendDialogSort>();
        // Has to run before del, because Setup uses m_ui, which is fetched here.
        sort.init();
        sort.SetDialogOkCancel(dialog, finishDel);
        del(sort);
    }

    private void init()
    {
        m_ui = GetComponent<UIDialogSortBtn6Item>()!;
        m_ui.Label.Write(SysString.GetCommon(CommonId.DispPriority));
        // There are five sort types, so the sixth button is turned off.
        m_ui.EnableFilterBtn6(false);
        foreach (var type in Enum.GetValues<SortType>())
        {
            m_ui.grid.button[(int)type].Set(getSortName(type));
            m_ui.grid.button[(int)type].SetDelegate(() => setType(type));
        }
    }

    private void setType(SortType type)
    {
        m_currentTypeId = type;
        // Goes over all the buttons, so that the mark of the earlier choice goes out.
        foreach (var (i, button) in m_ui.grid.button.Index())
            button.SpriteOn(i == (int)type);
    }
}
