using Source = K7.Game.AlbumSortFilterManager.GetCardData;

namespace K7.Game;

/// <summary>Which card stands where in the album. A 0 keeps the place of one that the player has never seen.</summary>
public sealed class MenuAlbumCardSet : Component
{
    [Authored] private SceneObject linkItem = null!;
    [Authored] private UIScrollViewCamera uIScrollViewCamera = null!;
    private List<int>? m_masterCardIdList;
    private List<int>? m_userCardAlbumIdList;
    private bool m_startFlag;

    /// <summary>0 for a card that isn't in the player's album.</summary>
    public static Sys.AlbumType StateOf(int cardId) => (Sys.AlbumType)(SysUser.GetCardAlbumObject(cardId)?.get_type ?? 0);

    /// <param name="del">Only for the first time: it runs once the grid is there.</param>
    public void CardSet(
        SortFilterCommon.SortType sortType, SortFilterCommon.OrderType orderType,
        AlbumSortFilterManager.PossessionOnlyType possessionOnly, Action? del)
    {
        m_masterCardIdList = AlbumSortFilterManager.MemberAlbumSortFilter(sortType, Source.Master, m_masterCardIdList);
        m_userCardAlbumIdList = AlbumSortFilterManager.MemberAlbumSortFilter(sortType, Source.User, m_userCardAlbumIdList);
        var known = m_userCardAlbumIdList.Where(id => StateOf(id) != 0).ToHashSet();
        var places = m_masterCardIdList.ConvertAll(id => known.Contains(id) ? id : 0);
        var owned = m_userCardAlbumIdList.FindAll(id => StateOf(id) == Sys.AlbumType.OwnCard);
        if (orderType != SortFilterCommon.OrderType.Ascending)
        {
            places.Reverse();
            owned.Reverse();
        }

        var grid = CardIconAlbamManager.Instance!;
        if (del is null)
        {
            grid.OnSort(possessionOnly == AlbumSortFilterManager.PossessionOnlyType.ON ? owned : places);
        }
        else if (!m_startFlag)
        {
            m_startFlag = true;
            grid.OnStart(
                linkItem, places, uIScrollViewCamera, MenuAlbumDialogManager.ProfileDialogOpen, [.. known.Except(owned)],
                AppSceneMenuAlbum.TagName, del, null, viewNew: true);
        }
    }
}
