namespace K7.Game;

/// <summary>The troupe's mascot as a small figure, which plays one act at a time and stands on something.</summary>
public sealed class DizoduzuzSdScript : CharactorSdScript
{
    [Part("Ctrl_Stage")] public SceneObject? ctrlStage;
    [Part("Link_Eff00")] public SceneObject? linkEff00Obj;

    public void Play(string animeName, GameObjectDelegate? finishDel = null)
    {
        Stop();
        AnimatorHelper.Get(ctrlActAnimator)?.Play(animeName, finishDel);
    }

    /// <param name="finishDel">Hears nothing: an act that is cut short has no end.</param>
    public void Stop(GameObjectDelegate? finishDel = null) => AnimatorHelper.Get(ctrlActAnimator)?.Stop();
}
