using System.Collections;

namespace K7.Game;

/// <summary>Base of a row in a camp's result: a level that rises, and then a line on how far the next one is.</summary>
public abstract class DigestMainCampResultCtrlModeItemBase : Component
{
    [Authored] protected Label m_labelLevelNum = null!;
    [Authored] protected Label m_ctrlText02 = null!;

    protected static AppSceneDigestMain.DigestCampStringData Words => AppSceneDigestMain.Instance!.StringData.DigestCamp;

    protected static CampGrowth Camp => new(AppSceneDigestMain.Instance!.Info);

    public abstract void Init();

    public abstract IEnumerator OnStart(Action finishDel_);

    public abstract void TapSkip();

    public virtual void Finish() => m_ctrlText02.Object.Move("In");
}
