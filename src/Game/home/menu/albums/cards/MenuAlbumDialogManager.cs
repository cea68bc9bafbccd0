namespace K7.Game;

/// <summary>The album's two dialogs: how to sort, and all about a card.</summary>
public sealed class MenuAlbumDialogManager : MonoSingleton<MenuAlbumDialogManager>
{
    private ThreeChoices<SortFilterCommon.SortType>? m_albumSortDialog;

    public static void ProfileDialogOpen(int cardId)
    {
        if (cardId > 0)
            StaticDialog.CardDetail_InAlbumCard(cardId);
    }

    /// <param name="del">Receives the sort, if the player confirms one.</param>
    public void AlbumSortOpen(Action<SortFilterCommon.SortType> del) => dialogInit().In(MenuAlbumBtn.KeptSort, del);

    public ThreeChoices<SortFilterCommon.SortType> dialogInit() => m_albumSortDialog ??= new(
        SysString.GetAlbum(FixedStringAppStringAlbum.ID.Al_Dialog_Title01), FixedStringAppStringCmn.ID.DispPriority,
        MenuAlbumBtn.Sorts, AlbumSortFilterManager.SortFilterLabel, AppSceneMenuAlbum.TagName);
}
