/*
 * Feeds the scrolling list of places and refreshes the clocks of the rows on display.
 * CreateSpotList hooks the row callbacks to the scroll view, Change swaps the area or the pair,
 * and onUpdate, driven by ArbeitUnitSelMain, runs the clocks. Rows take area and pair from the
 * fields when they are shown, not when the list is made.
 */
namespace K7.Game;

/// <summary>The list of places, whose cool-downs run while one watches.</summary>
public sealed class ArbeitUnitSelItemManager : MonoSingleton<ArbeitUnitSelItemManager>
{
    /// <summary>Seconds between two looks at the clock.</summary>
    private const float checkTime = 1;

    /// <summary>
    /// Rows on display by index; the scroll view's callbacks add and remove them.
    /// </summary>
    private readonly Dictionary<int, ArbeitUnitSelItemMain> m_spotUpdate = [];
    private UIScrollViewCamera? m_list;
    private UIDialogContM_ItemInfo? m_dialog;
    private int[] m_charaIds = [];
    private float ctrlTime;

    public int CurrentAreaId { get; private set; }

    private static ArbeitUnitSelData Data => ArbeitUnitSelDataManager.Instance!.Data;

    public void CreateSpotList(int areaId, UIScrollViewCamera scroll, string tagName)
    {
        CurrentAreaId = areaId;
        // Without places the scroll view isn't started and m_list stays null, so Change then just
        // stores its values.
        if (Data.SpotCount(areaId) == 0)
            return;
        m_list = scroll;
        scroll.OnStart(ArbeitUnitSelData.PathSpot, Data.SpotCount(areaId), tagName, ShowRow, (index, _) =>
            m_spotUpdate.Remove(index));

        void ShowRow(int index, SceneObject row)
        {
            var item = m_spotUpdate[index] = row.GetComponent<ArbeitUnitSelItemMain>()!;
            item.Set(Data.GetSpotDataFromIdx(CurrentAreaId, index)!, m_charaIds, tagName, Explain);
        }
    }

    public void Change(int areaId, int[] charaIds)
    {
        (CurrentAreaId, m_charaIds) = (areaId, charaIds);
        // Comes after the fields are set, since ShowRow reads them.
        m_list?.OnFilter(Data.SpotCount(areaId), false);
    }

    public void onUpdate()
    {
        // Adds up frame times until a full second has passed.
        if ((ctrlTime += AppTime.deltaTime) < checkTime)
            return;
        ctrlTime = 0;
        foreach (var row in m_spotUpdate.Values)
            row.onUpdate();
    }

    private void Explain(ItemEventInfoObject drop)
    {
        m_dialog ??= UIDialogManager.CreateDialogContM_ItemInfo(null, App.UI.Front, AppSceneArbeitUnitSel.TagName);
        m_dialog.In(drop.type, drop.option_id);
    }
}
