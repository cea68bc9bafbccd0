using System.Collections;

namespace K7.Game;

/// <summary>The page with everybody who has short stories: the four teams.</summary>
public sealed class StoryCtrlMini01 : StoryPanel01Base
{
    /// <summary>Makes one row a frame.</summary>
    public IEnumerator OnAwake(StoryCtrlSortBtnEvent03 counter, StorySelectMain.SetMini02Delegate setMini02)
    {
        counter.SetTicketLabelAndSprite(0);
        for (var group = 1; group < AppSceneStory.ensembleId; group++)
        {
            CreateItem<StoryMini01ItemMain>(SysPath.Prefab.UI.Story.Path_Story_Mini01_Item, $"Mini{group}")
                .SetMiniItem01(setMini02, group);
            yield return false;
        }
        LayOut();
        yield return true;
    }
}
