namespace K7.Game;

/// <summary>A team on the backstage page, with the unread episodes of each member.</summary>
public sealed class StoryBack01ItemMain : StoryGroupRow
{
    public void SetBackItem01(StorySelectMain.SetBack02Delegate setBack02, int groupId) =>
        Fill(groupId, id => setBack02(groupId, id, null), member => Scene.mBackStageEpisodeInfo.GetValueOrDefault(member) ?? []);
}
