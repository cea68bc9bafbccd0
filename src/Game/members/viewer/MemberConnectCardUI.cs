namespace K7.Game;

/// <summary>What lies over the line-up: the way back. It can be sent away, so that nothing hides the cards.</summary>
public sealed class MemberConnectCardUI : MonoAutoHierarchy
{
    [Authored] private SceneObject ctrlUi = null!;
    [Authored] private SceneObject btnBack = null!;
    private bool m_activeFlag;
    private bool m_buttonTouchFlag = true;

    /// <summary>Brings it or sends it away, unless it is on its way.</summary>
    public void OnStart()
    {
        if (!m_buttonTouchFlag)
            return;
        (m_buttonTouchFlag, m_activeFlag) = (false, !m_activeFlag);
        ctrlUi.Move(m_activeFlag ? "In" : "Out", () =>
        {
            if (m_activeFlag)
                AppUICollider.Off(this);
            m_buttonTouchFlag = true;
        });
    }

    protected override void Begin() => btnBack.OnTap(() =>
    {
        if (m_buttonTouchFlag)
            AppSceneMemberConnectCard.Leave();
    }, AppSound.BasicSeCue.Close);
}
