/*
 * Shows the prizes of the latest reply in the result dialog. The caller first hides all places
 * with startAllHideItem and then calls itemSetting for 0, 1, 2 and so on. The order matters,
 * because the last call decides the scale and the halo.
 */
namespace K7.Game;

/// <summary>What one draw has brought, up to ten prizes.</summary>
public sealed class EventGachaResultDialog : MonoAutoHierarchy
{
    /// <summary>A prize has the room to be large until a second one joins it.</summary>
    private const float ScaleAlone = 1.9f;

    [Part("Item_#")] private ResultItem[] m_items = [];
    [Authored] private SceneObject m_halo = null!;

    public void startAllHideItem()
    {
        foreach (var item in m_items)
            item.ctrlItem.SetActive(false);
    }

    public void itemSetting(int index, AppSceneEventGacha.PlayType playType)
    {
        // An index without a place, such as an eleventh prize for ten places, or without a prize
        // in the reply is passed over.
        if (selectItemCheck(index) is not { } item
            || AppSceneEventGacha.ScoutDudiduv?.dudiduv?.item_event_info?.ElementAtOrDefault(index) is not { } prize)
            return;
        item.ctrlItem.SetActive(true);
        item.newAnimation.SetActive(prize.new_flag == 1);
        item.imgItem.Texture = AppSceneEventGacha.PictureOf(prize);
        AppSceneEventGacha.ShowQuantity(item.labelNum, prize);
        var rows = item.ctrlItem.Parent!;
        // Follows the activation above, so that the new item is counted in the layout.
        rows.GetComponent<Table>()?.LayOut();
        // Index 0 enlarges the common parent to 1.9 and lights the halo; index 1 sets the scale
        // back to 1 and puts the halo out.
        rows.LocalScale = new(index == 0 ? ScaleAlone : 1);
        m_halo.SetActive(index == 0);
    }

    public ResultItem? selectItemCheck(int index) => m_items.ElementAtOrDefault(index);

    [Authored]
    public sealed class ResultItem
    {
        [Part] public SceneObject ctrlItem = null!;
        [Part("New")] public SceneObject newAnimation = null!;
        [Part("Img_Item")] public Picture imgItem = null!;
        [Part] public Label labelNum = null!;
    }
}
