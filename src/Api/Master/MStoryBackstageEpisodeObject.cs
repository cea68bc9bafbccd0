namespace K7.Api.Master;

/// <summary>An episode of a backstage story, tied to a card.</summary>
public sealed class MStoryBackstageEpisodeObject
{
    public int backstage_id; // key with backstage_episode_id
    public int backstage_episode_id;
    public int backstage_episode_name_id;
    public int card_id;
    public int backstage_open_intimacy; // intimacy that opens it
}
