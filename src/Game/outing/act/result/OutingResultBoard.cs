using System.Collections;

namespace K7.Game;

/// <summary>
/// What a cleared act has brought: after a second a number counts up, then the drops open. A tap shows the end of it all.
/// </summary>
public abstract class OutingResultBoard : Component
{
    [Authored] protected CommonAnimatorObject m_ctrlResult = null!;
    [Authored] protected DropRow m_resultDropList = null!;
    private Routine? m_telling;
    private Action? m_finishDel;

    protected static AppSceneOutingMain Scene => AppSceneOutingMain.Instance!;

    public void In(Action finishDel)
    {
        m_finishDel = finishDel;
        m_ctrlResult.In(() =>
        {
            Scene.ArmTapArea(Finish);
            m_telling = Run(Tell());
        });
    }

    protected void setTresure() => Scene.Spoils.Fill(m_resultDropList, Scene.TresureCount, AppSceneOutingMain.TagName);

    protected abstract IEnumerator Count();

    protected abstract void ShowCounted();

    private IEnumerator Tell()
    {
        yield return Wait.Seconds(1);
        yield return Count();
        yield return Wait.Seconds(0.2);
        m_resultDropList.Open(Finish);
    }

    private void Finish()
    {
        if (m_finishDel is not { } finishDel)
            return;
        m_finishDel = null;
        m_telling?.Stop();
        Scene.ArmTapArea(null);
        ShowCounted();
        m_resultDropList.Finish();
        finishDel();
    }
}
