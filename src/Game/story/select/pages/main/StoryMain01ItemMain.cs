/*
 * Draws an act's row and decides at each tap whether to open the act's page or to explain what
 * unlocks it. SetMainItem01 stores the act id that everything else reads, so it comes first.
 * IsOpen asks the scene each time, so a tap follows the current state even if the badge was drawn
 * earlier.
 */
using static K7.Game.StorySelectUtil;

namespace K7.Game;

/// <summary>An act: its picture and its unread episodes. A tap opens it, or says what would.</summary>
public sealed class StoryMain01ItemMain : MonoAutoHierarchy
{
    [Part] private Picture m_texture = null!;
    [Part] private StoryLook m_look = null!;
    [Part] private UnreadBadge m_popNum = null!;
    private int m_actId;

    private static AppSceneStory Scene => AppSceneStory.Instance!;

    private bool IsOpen => Scene.UserMainStoryActIdList.Contains(m_actId);

    public void SetMainItem01(StorySelectMain.SetMain02Delegate setMain02, int actId)
    {
        m_actId = actId;
        m_texture.Texture = Scene.storyUtil.storyPanelTexture(actId);
        // An act without episode data keeps its picture but gets no tap. SayWhatOpensIt indexes
        // the same dictionary directly and relies on this.
        if (!Scene.mMainStoryInfo.ContainsKey(actId))
            return;
        RefreshPop();
        Object.OnTap(() =>
        {
            if (!IsOpen)
            {
                SayWhatOpensIt();
                return;
            }
            AppUICollider.While(Run(setMain02(actId, null)));
        });
    }

    /// <summary>A video that opens an act's last episode opens the next act, too.</summary>
    public void RefreshPop()
    {
        m_look.SetOpen(IsOpen);
        m_popNum.Show(Scene.mMainStoryInfo.GetValueOrDefault(m_actId));
    }

    private void SayWhatOpensIt()
    {
        if (Scene.mStoryActIdList.GetValueOrDefault(m_actId) is not { sectionid: >= 2 })
        {
            StorySelectDialogManager.InNeedRank(m_actId, Scene.mMainStoryInfo[m_actId][0].storyOpenRank);
            return;
        }
        // The act just before this one, in the dictionary's own order, supplies the chapter
        // heading. The first act has none before it, which leaves the heading empty.
        var before = Scene.mMainStoryInfo.TakeWhile(act => act.Key != m_actId).LastOrDefault().Value;
        var heading = before is null ? "" : Line(StoryMain02ItemMain.NameOf(before[0]), 0);
        StorySelectDialogManager.InNotOpen(Say(FixedStringAppStringStory.ID.St_Dialog_Text16, heading));
    }
}
