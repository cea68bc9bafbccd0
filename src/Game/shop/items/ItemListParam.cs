namespace K7.Game;

/// <summary>The list of gems, coins and points. The anniversary's points are on it while it runs.</summary>
public sealed class ItemListParam : ItemListBase
{
    protected override void Fill()
    {
        var isAnniversary = Array.Exists(AppSceneItemList.Anniversaries, row => row.event_ed_flag != 1);
        var shown = Array.FindAll(AppSceneItemList.ParamCategorys, kind => isAnniversary || kind != Sys.ItemParamCategory.Track);
        m_scrollViewCam.OnStart(AppSceneItemList.PathParam, shown.Length, AppSceneItemList.TagName, (index, row) =>
            row.GetComponent<ItemListItem2>()!.Init(shown[index]), null);
    }
}
