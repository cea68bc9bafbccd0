using System.Collections;
using TovarLib;

namespace K7.Game;

/// <summary>
/// Base of the rows that show a team: its name, and a portrait for each member, or in the ensemble for each of its teams.
/// </summary>
public abstract class StoryGroupRow : MonoAutoHierarchy
{
    [Part] private WidgetColorContainer m_titleColorContainer = null!;
    [Part] private Label m_labelTitle = null!;
    [Part] private CommonSpriteObject m_emblem = null!;
    [Part] private CommonTextureObject[] m_chrButton = [];

    protected static AppSceneStory Scene => AppSceneStory.Instance!;

    /// <param name="open">Opens the episodes behind a portrait.</param>
    /// <param name="episodesOf">The episodes of a member that count as unread ones.</param>
    protected void Fill(int groupId, Func<int, IEnumerator> open, Func<int, IEnumerable<AppSceneStory.Episode>> episodesOf)
    {
        var team = Scene.teamInfo.GetValueOrDefault(groupId);
        m_labelTitle.Write(team?.teamName);
        m_titleColorContainer.ApplyColorIndex = groupId - 1;
        m_emblem.SetSpriteInt(groupId);
        var ids = groupId < AppSceneStory.ensembleId ? team?.charaList ?? []
            : [.. Enumerable.Range(groupId, AppSceneStory.LastEnsembleId - groupId + 1)];
        foreach (var unused in m_chrButton.Skip(ids.Count))
            unused.SetActive(false);
        foreach (var (button, id) in m_chrButton.Zip(ids))
        {
            button.SetTexture(Scene.storyUtil.PortraitOf(groupId, id));
            button.Object.GetComponentInChildren<UnreadBadge>(includeInactive: true)!
                .Show(Scene.MembersOf(groupId, id).SelectMany(episodesOf));
            button.Object.OnTap(() => Run(open(id)));
        }
    }
}
