using System.Globalization;

namespace K7.Game;

/// <summary>Base of the members who say their line when they are tapped. A sheet has one cue for each member.</summary>
public abstract class EventTopButtonCharaVoice : CommonButton
{
    private AppCueSheet? m_cueSheet;
    private int m_charaId;

    public void SetCharaId(int cardId) => m_charaId = SysMaster.GetCardObject(cardId)?.chara_id ?? 0;

    public void PlayVoice()
    {
        StopVoice();
        m_cueSheet.OrNone()?.playVoice(m_charaId.ToString(CultureInfo.InvariantCulture));
        GameRun.Current.Figures.Nod(GetComponent<Picture>());
    }

    public void StopVoice() => m_cueSheet.OrNone()?.stop();

    public void Init(SysSound.CueSheetInfo sheet)
    {
        m_cueSheet = AppCueSheetManager.addCueSheetList(sheet);
        SetDelegate(_ => PlayVoice());
    }
}
