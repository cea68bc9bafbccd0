namespace K7.Game;

/// <summary>The band that calls to a sudden act after a cleared one.</summary>
public sealed class OutingCtrlCutIn : Component
{
    [Authored] private OutingMainAnimatorObject m_cutIn = null!;

    public OutingMainAnimatorObject CutIn => m_cutIn;
}
