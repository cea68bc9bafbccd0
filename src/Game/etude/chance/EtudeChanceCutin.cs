namespace K7.Game;

/// <summary>The band that announces the chance bonus.</summary>
public sealed class EtudeChanceCutin : EtudeCtrl
{
    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        m_animatorHelper.Play("Cutin_In", finishDel, updateDel);

    public override void Out(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null) =>
        m_animatorHelper.Play("Cutin_Out", finishDel, updateDel);
}
