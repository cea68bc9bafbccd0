/*
 * Keeps one row per act id in a dictionary and reuses it on later calls. OnAwake stores the
 * callback that SetList hands to every new row, so it has to run first. SetList creates the
 * missing rows and lays the page out, while RefreshPop only redraws rows that exist.
 */
namespace K7.Game;

/// <summary>The page with all acts of the main story, open or not.</summary>
public sealed class StoryCtrlMain01 : StoryPanel01Base
{
    private readonly Dictionary<int, StoryMain01ItemMain> m_mainScrollViewItemList = [];
    private StorySelectMain.SetMain02Delegate m_setMain02 = null!;

    public void OnAwake(StoryCtrlSortBtnMain01 bar, StorySelectMain.SetMain02Delegate setMain02)
    {
        m_setMain02 = setMain02;
        bar.main.SetDelegate(Scene.storyUtil.InCompany);
        bar.SetOnHintButton(Scene.InSubTutorial);
    }

    public void SetList()
    {
        foreach (var (i, actId) in Scene.mStoryActIdList.Keys.Index())
        {
            if (!m_mainScrollViewItemList.TryGetValue(actId, out var item))
            {
                item = CreateItem<StoryMain01ItemMain>(SysPath.Prefab.UI.Story.Path_Story_Main01_Item, $"Main{actId}");
                item.SetMainItem01(m_setMain02, actId);
                m_mainScrollViewItemList[actId] = item;
            }
            // Rows from an earlier call are placed again too, since their index follows the
            // current order of the act list.
            Place(item, i, isHidden: false);
        }
        LayOut();
    }

    public void RefreshPop()
    {
        foreach (var item in m_mainScrollViewItemList.Values)
            item.RefreshPop();
    }
}
