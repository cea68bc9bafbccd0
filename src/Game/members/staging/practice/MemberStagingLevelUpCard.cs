namespace K7.Game;

/// <summary>A row of up to five partners, which the runner takes in one by one.</summary>
public sealed class MemberStagingLevelUpCard : Component
{
    public const int Places = 5;

    [Authored] public SceneObject ctrlCard = null!;
    [Authored] private SceneObject ctrlCardSheet = null!;
    [Authored] private Animator m_hit = null!;
    [Authored] private Particles m_sparks = null!;
    private int m_selectCardCount;

    public void CardCheck(int selectCardCount)
    {
        m_selectCardCount = selectCardCount;
        ctrlCard.GetComponent<AnimationEventHelper>()!.Event = cardInSe;
        if (selectCardCount > 0)
            AnimatorHelper.Get(ctrlCardSheet)!.Play($"Card_Sheet_{Math.Min(selectCardCount, Places):00}");
    }

    /// <summary>The motion tells of all five places, taken or not.</summary>
    private void cardInSe(int index)
    {
        if (index >= m_selectCardCount)
            return;
        AppCueSheetManager.addCueSheetList(SysSound.GetCardSe())?.playSe(AppSound.GetCueNameCardSe(AppSound.CardSeCue.CardGet));
        m_hit.Play("Hit");
        m_sparks.Emit(10);
    }
}
