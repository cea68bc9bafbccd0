using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Base of the pages that list stories: beside them the picture of their group, and a text for when there are none.
/// </summary>
public abstract class StoryPanel02Base : StoryPanel01Base
{
    [Part] protected Picture? m_texture;
    [Part("Ctrl_Empty")] protected SceneObject? m_blankText;

    public void SetActiveBlankText(bool enable) => m_blankText?.SetActive(enable);

    public void SetTexture(Texture? texture) => m_texture?.Texture = texture;
}
