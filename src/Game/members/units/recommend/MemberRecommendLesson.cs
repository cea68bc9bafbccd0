using SelectSeason = K7.Game.MemberUnitLesson.SelectSeason;

namespace K7.Game;

/// <summary>Which team the recommendation of a lesson unit should favour.</summary>
public sealed class MemberRecommendLesson : MonoAutoHierarchy
{
    [Authored] private ChoiceRow m_seasons = null!;
    private SelectSeason m_holdingSelectSeason;

    /// <summary>Shows what the player last confirmed.</summary>
    public void OnStart() => m_seasons.Choose((int)m_holdingSelectSeason);

    public SelectSeason OnSet() => m_holdingSelectSeason = (SelectSeason)m_seasons.Chosen;
}
