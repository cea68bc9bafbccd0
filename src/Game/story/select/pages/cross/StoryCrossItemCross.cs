namespace K7.Game;

/// <summary>What a row shows of a crossing: the two cards, who they are, and the title.</summary>
public sealed class StoryCrossItemCross : Component
{
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_labelTitle = null!;
    [Authored] private Picture m_textureChr01 = null!;
    [Authored] private Picture m_textureChr02 = null!;

    public void SetCrossItem02(StoryData.OtherStories row)
    {
        var (first, second) = (new StoryCard(row.cardId1), new StoryCard(row.cardId2 ?? 0));
        m_labelTitle.Write(row.Name);
        m_labelName.Write(StorySelectUtil.Say(FixedStringAppStringStory.ID.St_Crossstory01, first.FirstName, second.FirstName));
        (m_textureChr01.Texture, m_textureChr02.Texture) = (first.Icon, second.Icon);
    }
}
