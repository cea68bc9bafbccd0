namespace K7.Game;

/// <summary>Base of the parts in which one member stands, who can make way for another.</summary>
public abstract class EventTopCtrlChara : CommonAnimatorObject
{
    [Part("Img_Chr")] protected EventTopButtonCharaVoice m_BtnVoice = null!;
    [Part("Ctrl_Pos")] private CommonAnimatorObject m_ctrlPos = null!;
    [Part("Img_Chr")] private EventTopImgChr m_imgChr = null!;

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
