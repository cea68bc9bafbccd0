using TovarLib;

namespace K7.Game;

/// <summary>Shows an item as open or locked, by the first or second colour of all its parts, and marks it as new.</summary>
public sealed class StoryLook : MonoAutoHierarchy
{
    [Part] private ColorContainer[] m_colors = [];
    [Part("Ctrl_New")] private SceneObject? m_ctrlNew;

    public void SetOpen(bool isOpen)
    {
        foreach (var part in m_colors)
            part.ApplyColorIndex = isOpen ? 0 : 1;
    }

    public void SetNew(bool isNew) => m_ctrlNew?.SetActive(isNew);

    public void Show(AppSceneStory.Episode episode)
    {
        SetOpen(episode.openFlag);
        SetNew(episode.IsNew);
    }
}
