namespace K7.Game;

/// <summary>Also gives the page its look for before or after the end.</summary>
public sealed class EventTopPetitCtrlOpenOrClose : EventTopCtrlOpenOrClose
{
    [Authored] private CommonAnimatorObject m_ctrlMode = null!;

    public override void Init(bool isOpen)
    {
        base.Init(isOpen);
        m_ctrlMode.Play(null, isOpen ? "Mode01" : "Mode02", false, false);
    }
}
