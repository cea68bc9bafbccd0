namespace K7.Game;

/// <summary>What one draw has brought, up to ten prizes.</summary>
public sealed class EventGachaResultDialog : MonoAutoHierarchy
{
    /// <summary>A prize has the room to be large until a second one joins it.</summary>
    private const float ScaleAlone = 1.6f;

    [Authored] private ResultItem[] m_items = [];
    [Authored] private SceneObject m_halo = null!;

    public override void Reset() => m_items = [.. Enumerable.Range(1, 10).Select(i => Object.FindDeep($"Item_{i}")!)
        .Select(item => new ResultItem
        {
            ctrlItem = item,
            newAnimation = item.FindDeep("New")!,
            imgItem = item.FindDeep("Img_Item")!.GetComponent<Picture>()!,
            labelNum = item.GetComponentInChildren<Label>(includeInactive: true)!,
        })];

    public void startAllHideItem()
    {
        foreach (var item in m_items)
            item.ctrlItem.SetActive(false);
    }

    public void itemSetting(int index, AppSceneEventGacha.PlayType playType)
    {
        if (selectItemCheck(index) is not { } item
            || AppSceneEventGacha.ScoutDudiduv?.dudiduv?.item_event_info?.ElementAtOrDefault(index) is not { } prize)
            return;
        item.ctrlItem.SetActive(true);
        item.newAnimation.SetActive(prize.new_flag == 1);
        item.imgItem.Texture = AppSceneEventGacha.PictureOf(prize);
        item.labelNum.Text = AppSceneEventGacha.QuantityOf(prize);
        var rows = item.ctrlItem.Parent!;
        rows.GetComponent<Table>()?.LayOut();
        rows.LocalScale = new(index == 0 ? ScaleAlone : 1);
        m_halo.SetActive(index == 0);
    }

    public ResultItem? selectItemCheck(int index) => m_items.ElementAtOrDefault(index);

    [Authored]
    public sealed class ResultItem
    {
        public SceneObject ctrlItem = null!;
        public SceneObject newAnimation = null!;
        public Picture imgItem = null!;
        public Label labelNum = null!;
    }
}
