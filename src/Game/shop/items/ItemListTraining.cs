namespace K7.Game;

/// <summary>The items that actors train and bloom with.</summary>
public sealed class ItemListTraining : ItemListBase
{
    protected override void Fill() => setItem(AppSceneItemList.PathItem, null, Sys.ItemCategory.Training);
}
