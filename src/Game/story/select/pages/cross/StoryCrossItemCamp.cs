namespace K7.Game;

/// <summary>What a row shows of a camp story: the card, who it is, the title, and while it is locked perhaps a trial.</summary>
public sealed class StoryCrossItemCamp : Component
{
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_labelTitle = null!;
    [Authored] private Picture m_textureChr01 = null!;
    [Authored] private SceneObject m_btnRead = null!;

    /// <param name="bindTrial">Says what a tap on the trial's button does.</param>
    public void SetCampItem02(StoryData.OtherStories row, Action<SceneObject> bindTrial)
    {
        var card = new StoryCard(row.cardId1);
        m_labelTitle.Write(row.Name);
        m_labelName.Write(card.FirstName);
        m_textureChr01.Texture = card.Icon;
        m_btnRead.SetActive(!row.openFlag && row.sampleFlag);
        if (m_btnRead.ActiveSelf)
            bindTrial(m_btnRead);
    }
}
