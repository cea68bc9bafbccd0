namespace K7.Game;

/// <summary>Tickets, medals, letters and keepsakes.</summary>
public sealed class ItemListOther : ItemListBase
{
    protected override void Fill() => setItem(AppSceneItemList.PathItem, null, Sys.ItemCategory.Others);
}
