/*
 * Shows and hides the panels that the steps bring along, and is driven by the start and finish
 * actions that BuildSteps hangs on them. The turn banner is created once and kept, while the
 * ad-lib and verdict panels are created anew each time they are shown. What they say comes from
 * Inner, so OnInit has to have set it first.
 */
using K7.Engine.Graphics;
using static K7.Game.AppSceneEtudeMain;

namespace K7.Game;

// The panels that come and go with a step: whose turn it is, an ad-lib, the verdict.
public sealed partial class EtudeMainFlux
{
    private SceneObject? m_etudeMainStart;
    private EtudeTurn? m_etudeTurn;
    private EtudeAdlibSkill? m_adlibPanel;

    public void setEtudeTurn(int stringId, string teamName)
    {
        if (m_etudeTurn is null)
        {
            m_etudeTurn = Create<EtudeTurn>(Path_EtudeMain_Turn);
            // The mood is written only when the banner is created; later turns change just the
            // team's line.
            m_etudeTurn.SetLabelAct(Inner.m_emotionObject is { } mood ? SysString.GetD_Emotion((int)mood.emotion_name_id) : "");
        }
        m_etudeTurn.Object.SetActive(true);
        m_etudeTurn.SetLabelTeam(SysString.Format(SysString.GetEtudeMain(stringId), teamName));
    }

    private static Texture? Picture(string path) => AppResourceManager.Load<Texture>(path, TagName);

    private void HideTurn() => m_etudeTurn?.Object.SetActive(false);

    private void ShowAdlib()
    {
        var panel = m_adlibPanel = Create<EtudeAdlibSkill>($"{Templates}_AdlibSkill_{Inner.m_adlibSkill}.prefab");
        // A guest alone takes the main place. With Lead or Set the leader has it, and for Set the
        // guest follows in the second place below.
        var (skill, card, points) = Inner.m_adlibSkill == AdlibSkill.Guest
            ? (Inner.m_adlibSkillIdGuest, Inner.m_cardIdGuest, Inner.m_addPointGuest)
            : (Inner.m_AdlibSkillIdLead, Inner.m_cardIdLead, Inner.m_addPointLead);
        panel.SetMain(DigestUnitSelUtil.getAdlibName(skill), Picture(SysPath.GetCard20(card)));
        panel.SetNumPtMain(points);
        panel.HaveIdea(SysMaster.GetCardObject(card)?.chara_id ?? 0);
        if (Inner.m_adlibSkill != AdlibSkill.Set)
            return;
        panel.SetSub(
            DigestUnitSelUtil.getAdlibName(Inner.m_adlibSkillIdGuest), Inner.m_cardIdGuest, Inner.m_ultimateGuest, TagName);
        panel.SetNumPtSub(Inner.m_addPointGuest);
    }

    private void HideAdlib()
    {
        ShowAdlibIcons();
        m_adlibPanel?.Object.SetActive(false);
    }

    private void ShowAdlibIcons()
    {
        // Set is 3, which is Lead and Guest together, so both icons are switched on; Lead alone
        // gives true and false.
        if (Inner.m_adlibSkill != AdlibSkill.None)
            Inner.m_setActiveIcon?.Invoke(
                Inner.m_adlibSkill.HasFlag(AdlibSkill.Lead), Inner.m_adlibSkill.HasFlag(AdlibSkill.Guest));
    }

    private void ShowVerdict()
    {
        // Repeated here so that the icons are also right when the ad-lib step has not been played.
        ShowAdlibIcons();
        var isLost = Inner.m_resultType == ResultType.Lose;
        var panel = Create<EtudeWinLose>(isLost ? Path_EtudeMain_Lose : Path_EtudeMain_Win);
        panel.SetLabel(Inner.m_resultMessage);
        panel.SetTexture(
            Picture(isLost ? SysPath.GetEtudeRival20(Inner.m_rivalResource) : SysPath.GetCard20(Inner.m_cardIdLead)));
    }
}
