namespace K7.Game;

/// <summary>A team on the page of short stories, of which nobody notes whether they were read.</summary>
public sealed class StoryMini01ItemMain : StoryGroupRow
{
    public void SetMiniItem01(StorySelectMain.SetMini02Delegate setMini02, int groupId) =>
        Fill(groupId, id => setMini02(groupId, id, null), _ => []);
}
