namespace K7.Game;

/// <summary>Shows one of three looks: running, cleared, or ended.</summary>
public sealed class EventTopCtrlOpenOrCloseOrClear : CommonAnimatorObject
{
    public void Init(bool isOpen, bool isClear) => Play(null, !isOpen ? "Mode03" : isClear ? "Mode02" : "Mode01", false, false);
}
