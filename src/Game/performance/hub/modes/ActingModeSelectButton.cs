using PopType = K7.Game.ActingUtil.PopType;

namespace K7.Game;

/// <summary>The button of an act or etude, with a badge that says whether one is on, or how to bring one about.</summary>
public sealed class ActingModeSelectButton : CommonButton
{
    /// <summary>Holds the badges, each named after the state that shows it.</summary>
    [Part("Pops")] private SceneObject m_pops = null!;

    public void SetPop(PopType popType)
    {
        if (Collider is null)
            return;
        allPopHide();
        m_pops.Find(popType.ToString())?.SetActive(true);
    }

    public void allPopHide()
    {
        foreach (var pop in m_pops.Children)
            pop.SetActive(false);
    }
}
