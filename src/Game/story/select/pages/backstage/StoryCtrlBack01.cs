using System.Collections;

namespace K7.Game;

/// <summary>The page with everybody who has backstage stories: the four teams and the ensemble.</summary>
public sealed class StoryCtrlBack01 : StoryPanel01Base
{
    /// <summary>Makes one row a frame.</summary>
    public IEnumerator OnAwake(StorySelectMain.SetBack02Delegate setBack02)
    {
        for (var group = 1; group <= AppSceneStory.ensembleId; group++)
        {
            CreateItem<StoryBack01ItemMain>(SysPath.Prefab.UI.Story.Path_Story_Back01_Item, $"Back{group}")
                .SetBackItem01(setBack02, group);
            yield return false;
        }
        LayOut();
        yield return true;
    }
}
