namespace K7.Game;

/// <summary>Base of the parts in which one member stands, who can make way for another.</summary>
public abstract class EventTopCtrlChara : CommonAnimatorObject
{
    [Authored] protected EventTopButtonCharaVoice m_BtnVoice = null!;
    [Authored] private CommonAnimatorObject m_ctrlPos = null!;
    [Authored] private EventTopImgChr m_imgChr = null!;

    public override void Reset()
    {
        base.Reset();
        setHierarchy(ref m_ctrlPos!, "Ctrl_Pos", true);
        setHierarchy(ref m_imgChr!, "Img_Chr", true);
        setHierarchy(ref m_BtnVoice!, "Img_Chr", true);
    }

    protected void Enter(int cardId, Action? finishDel = null)
    {
        m_BtnVoice.SetCharaId(cardId);
        m_imgChr.Init(cardId);
        m_ctrlPos.In(finishDel);
    }

    /// <summary>One leaves, the other comes and says their line.</summary>
    protected void ChangeTo(int cardId, Action? finishDel)
    {
        m_BtnVoice.StopVoice();
        m_ctrlPos.Out(() =>
        {
            m_imgChr.ReleaseTexture();
            Enter(cardId, () =>
            {
                m_BtnVoice.PlayVoice();
                finishDel?.Invoke();
            });
        });
    }
}
