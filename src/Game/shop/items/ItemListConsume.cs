namespace K7.Game;

/// <summary>The items that bring LP, SP or experience.</summary>
public sealed class ItemListConsume : ItemListBase
{
    protected override void Fill() => setItem(AppSceneItemList.PathItem, refresh, Sys.ItemCategory.Consume);
}
