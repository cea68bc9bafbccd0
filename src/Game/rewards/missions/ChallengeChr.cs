using ChallengeType = K7.Game.AppSceneChallenge.ChallengeType;

namespace K7.Game;

/// <summary>
/// Who stands beside the missions: the navigator, or somebody of the limited time. Each speaks when they come on.
/// </summary>
public sealed class ChallengeChr : Guide
{
    public const int VoiceCueZurodId = 1;
    public const int VoiceCueCharaId = 0;

    /// <summary>How far a guest stands to the left of the navigator: what they hold up would be behind the list.</summary>
    private const float GuestX = -40;

    private AppCueSheet? m_cueSheet_zurod;
    private AppCueSheet? m_cueSheet_chara;
    private AppCueSheet? m_cueSheetCurrent;
    private ChallengeType m_currentType;

    /// <summary>Who speaks on a tab, unless that is the navigator.</summary>
    public static int? GuestOn(ChallengeType type) =>
        type == ChallengeType.Limited && AppSceneChallenge.Instance!.CharaID is { } id and not (int)Sys.CharaID.Wick ? id : null;

    public void OnAwake(ChallengeType type)
    {
        SetTexture(type);
        m_cueSheet_zurod = AppCueSheetManager.addCueSheetList(SysSound.GetNaviVoice());
        if (GuestOn(ChallengeType.Limited) is { } guest)
            m_cueSheet_chara = AppCueSheetManager.addCueSheetList(SysSound.GetChallengeVoice(guest));
    }

    public void SetTexture(ChallengeType type)
    {
        m_currentType = type;
        var own = type == ChallengeType.Limited ? AppSceneChallenge.Instance!.PathChara : null;
        ShowPicture(AppSceneChallenge.TagName, own ?? AppSceneChallenge.PathZurod);
        m_texture?.Object.LocalPosition = new(GuestOn(type) is null ? 0 : GuestX, 0, 0);
    }

    public void PlayVoice()
    {
        var isGuest = GuestOn(m_currentType) is not null;
        var sheet = isGuest ? m_cueSheet_chara : m_cueSheet_zurod;
        if (sheet == m_cueSheetCurrent)
            return;
        m_cueSheetCurrent = sheet;
        GameRun.Current.Figures.Nod(m_texture);
        if (!isGuest && !SysOption.IsOptionSystemVoice)
            return;
        stopVoice();
        sheet?.playVoice($"{(isGuest ? VoiceCueCharaId : VoiceCueZurodId)}");
    }

    public void RemoveCueSheet()
    {
        stopVoice();
        AppCueSheetManager.removeCueSheet(m_cueSheet_zurod?.cueSheetName);
        AppCueSheetManager.removeCueSheet(m_cueSheet_chara?.cueSheetName);
    }

    private void stopVoice()
    {
        m_cueSheet_zurod.OrNone()?.stop();
        m_cueSheet_chara.OrNone()?.stop();
    }
}
