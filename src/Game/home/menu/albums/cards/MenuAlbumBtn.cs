/*
 * Turns the three buttons into a sort, an order and an "owned only" filter for the card grid.
 * OnStart restores the kept settings and makes the first Show, which has the grid built; each
 * later press goes through Change to Show, which has it sorted again. Show also stores sort and
 * order and redraws the buttons, so settings, store and labels agree.
 */
using OrderType = K7.Game.SortFilterCommon.OrderType;
using Possession = K7.Game.AlbumSortFilterManager.PossessionOnlyType;
using SortType = K7.Game.SortFilterCommon.SortType;

namespace K7.Game;

/// <summary>The album's three buttons. Sort and order last until the game ends, "mine only" for one visit.</summary>
public sealed class MenuAlbumBtn : Component
{
    public const string SortKey = "MenuAlbum_SortIndex";
    public const string OrderKey = "MenuAlbum_OrderIndex";

    public static readonly SortType[] Sorts = [SortType.TeamType, SortType.Rarity, SortType.AttrType];

    [Authored] private MenuAlbumCardSet camScrollView = null!;
    [Authored] private CommonButton btnMain = null!;
    [Authored] private CommonButton btnSub = null!;
    [Authored] private CommonButton btnDisp = null!;
    private SortType m_currentSortType;
    private bool m_isAscending = true;
    private bool m_isOwnedOnly;

    /// <summary>
    /// A missing value, or one that isn't among the three sorts offered, falls back to the first.
    /// </summary>
    public static SortType KeptSort =>
        (SortType)AppGlobalManager.GetInt(SortKey, (int)Sorts[0]) is var kept && Sorts.Contains(kept) ? kept : Sorts[0];

    /// <param name="del">Runs once the grid is there.</param>
    public void OnStart(Action del)
    {
        btnMain.SetDelegate(_ => MenuAlbumDialogManager.Instance!.AlbumSortOpen(sort => Change(ref m_currentSortType, sort)));
        btnSub.SetDelegate(_ => Change(ref m_isAscending, !m_isAscending));
        btnDisp.SetDelegate(_ => Change(ref m_isOwnedOnly, !m_isOwnedOnly));
        m_currentSortType = KeptSort;
        // Anything but a stored Descending counts as ascending.
        m_isAscending = AppGlobalManager.GetInt(OrderKey, (int)OrderType.Ascending) != (int)OrderType.Descending;
        Show(del);
    }

    private void Change<T>(ref T setting, T value)
    {
        setting = value;
        // The null tells CardSet to sort the existing grid; an action would mean the first build.
        Show(null);
    }

    private void Show(Action? del)
    {
        var order = m_isAscending ? OrderType.Ascending : OrderType.Descending;
        // The sort dialog opens with KeptSort, which reads this value, so it must be stored on
        // every change.
        AppGlobalManager.SetInt(SortKey, (int)m_currentSortType);
        AppGlobalManager.SetInt(OrderKey, (int)order);
        btnMain.SetLabel(AlbumSortFilterManager.SortFilterLabel(m_currentSortType));
        btnSub.SetSprite(m_isAscending ? "SortBtn_Up" : "SortBtn_Dw");
        btnDisp.SetSprite(MenuScreen.OwnedOnlySprite(m_isOwnedOnly));
        camScrollView.CardSet(m_currentSortType, order, m_isOwnedOnly ? Possession.ON : Possession.OFF, del);
    }
}
