namespace K7.Game;

/// <summary>Shows how tense the troupe is, or while it is on a high, for how many turns that lasts.</summary>
public sealed class TensionController : Component
{
    [Authored] private Animator? m_spriteAnime;
    [Authored] private OthersController? m_tensionMain;
    [Authored] private SceneObject? m_actorsHighMain;
    [Authored] private Sprite? m_actorsHighNum;

    public void OnUpdate()
    {
        if (SysUser.Instance.u_status is not { } status)
            return;
        var isHigh = status.remaining_actorshigh >= 1;
        m_tensionMain?.SetActive(!isHigh);
        m_actorsHighMain?.SetActive(isHigh);
        if (isHigh)
            NumberFace.Gauge.WriteDigit(m_actorsHighNum, Math.Min(status.remaining_actorshigh, 9));
        else
            m_tensionMain?.OnUpdate();
        var state = isHigh ? "Color_Loop" : "Color_Base";
        if (m_spriteAnime is not null && m_spriteAnime.CurrentName != state)
            m_spriteAnime.Play(state);
    }
}
