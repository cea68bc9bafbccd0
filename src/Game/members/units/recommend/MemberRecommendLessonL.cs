using SelectBoost = K7.Game.MemberUnitLesson.SelectBoost;
using SelectSeason = K7.Game.MemberUnitLesson.SelectSeason;

namespace K7.Game;

/// <summary>Which team the recommendation of a lesson unit should favour, and whether an event's favourites come first.</summary>
public sealed class MemberRecommendLessonL : MonoAutoHierarchy
{
    [Authored] private ChoiceRow m_eventBoostButtonGroup = null!;
    [Authored] private ChoiceRow m_seasonButtonGroup = null!;
    private SelectBoost m_initEventBoostButton = SelectBoost.All;
    private SelectSeason m_initSeasonButton = SelectSeason.All;

    public SelectBoost CurrentEventBoostButton => SelectBoost.All + m_eventBoostButtonGroup.Chosen;

    public SelectSeason CurrentSeasonButton => (SelectSeason)m_seasonButtonGroup.Chosen;

    /// <summary>Shows what the player last confirmed.</summary>
    public void Init()
    {
        m_eventBoostButtonGroup.Choose(m_initEventBoostButton - SelectBoost.All);
        m_seasonButtonGroup.Choose((int)m_initSeasonButton);
    }

    public void SelectButtonCommit() =>
        (m_initEventBoostButton, m_initSeasonButton) = (CurrentEventBoostButton, CurrentSeasonButton);
}
