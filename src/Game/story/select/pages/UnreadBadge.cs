using System.Globalization;

namespace K7.Game;

/// <summary>The number of unread episodes behind something; not seen when there are none.</summary>
public sealed class UnreadBadge : MonoAutoHierarchy
{
    private const int Most = 99;

    [Part] private Label m_label = null!;

    public void SetLabel(string text) => m_label.Write(text);

    public void Show(int count)
    {
        SetActive(count > 0);
        SetLabel(Math.Min(count, Most).ToString(CultureInfo.InvariantCulture));
    }

    public void Show(IEnumerable<AppSceneStory.Episode>? episodes) => Show(episodes?.Count(episode => episode.IsNew) ?? 0);
}
