/*
 * Fills the plates with the skills of the unit's lead and the current guest. ShowKindOfSkills
 * turns on one pair and hides the other, and ShowSkills fills that pair, so both go by
 * IsEventEtude. Ad-lib rates and points come from Act.Etude.DeckPoint, which the estimate writes,
 * so it has to run before ShowSkills for its numbers to be seen. The points depend on the boost
 * and are set again through the two SetPtLabel methods when it changes.
 */
using static K7.Game.DigestUnitSelUtil;

namespace K7.Game;

// The two plates below the cards: the lead skills of lead and guest, or in an etude their ad-libs.
public sealed partial class DigestUnitSelUnitItemMain
{
    [Authored] private Skill m_skillLead = new();
    [Authored] private Skill m_skillguest = new();
    [Authored] private AdlibSkill m_adlibLead = new();
    [Authored] private AdlibSkill m_adlibguest = new();

    /// <summary>Nothing while the unit isn't full.</summary>
    private DigestData.Etude.DeckPointEtude? Adlibs =>
        Unit.deckInfo.IsFull() ? Act.Etude.DeckPoint.GetValueOrDefault(m_unitNo) : null;

    /// <summary>
    /// Shows 0 while the unit isn't full or has no estimate yet.
    /// </summary>
    public void SetPtLabelAdlibLead(int boost) => m_adlibLead.m_ptNum.Fill(Adlibs?.addPointLead[boost] ?? 0);

    public void SetPtLabelAdlibGuest(int boost) => m_adlibguest.m_ptNum.Fill(Adlibs?.addPointGuest[boost] ?? 0);

    private void ShowKindOfSkills()
    {
        m_skillLead.SetActive(!IsEventEtude);
        m_skillguest.SetActive(!IsEventEtude);
        m_adlibLead.SetActive(IsEventEtude);
        m_adlibguest.SetActive(IsEventEtude);
    }

    private void ShowSkills()
    {
        var (lead, guest) = (CardAt(LeadPosition), Guest);
        var (leadKind, guestKind) = (SysMaster.GetCardObject(lead?.card_id ?? 0), SysMaster.GetCardObject(guest?.cardId ?? 0));
        if (!IsEventEtude)
        {
            m_skillLead.Show(getSkillName(leadKind?.skill_star_id), lead?.star_level);
            m_skillguest.Show(getSkillName(guestKind?.skill_star_id), guest?.starSkillLevel, Act.PlayInfo.IsCampMember());
            return;
        }
        // Ad-lib levels count from 1, trainings from 0. Without a card, null + 1 stays null, and
        // the plate shows no level.
        m_adlibLead.Show(getAdlibName(leadKind?.skill_adlib_id), lead?.specialtraining + 1);
        m_adlibguest.Show(getAdlibName(guestKind?.skill_adlib_id), guest?.specialtraining + 1);
        m_adlibLead.m_percentNum.Fill(Adlibs?.adlibRateLead ?? 0);
        m_adlibguest.m_percentNum.Fill(Adlibs?.adlibRateGuest ?? 0);
        SetPtLabelAdlibLead(Act.PlayInfo.SelectedBoostNo);
        SetPtLabelAdlibGuest(Act.PlayInfo.SelectedBoostNo);
    }

    [Authored]
    private class Skill
    {
        public SceneObject m_ctrl = null!, m_lv = null!;
        public Label m_labelLv = null!, m_labelSkill = null!;
        /// <summary>
        /// May be absent on a plate; Show then skips it.
        /// </summary>
        public Label? m_labelSkillCamp;

        public void SetActive(bool enable) => m_ctrl.SetActive(enable);

        /// <param name="level">Nothing where the place is empty.</param>
        public void Show(string name, int? level, bool isCampMember = false)
        {
            // Comes before the camp branch, which hides the common label again; the other way
            // round both names would show.
            LabelSetActive(level is not null);
            (m_labelSkill.Text, m_labelLv.Text) = (name, $"{level}");
            m_labelSkillCamp?.Object.SetActive(isCampMember);
            if (!isCampMember)
                return;
            m_labelSkill.Object.SetActive(false);
            m_labelSkillCamp?.Fill(name);
        }

        private void LabelSetActive(bool enable)
        {
            m_lv.SetActive(enable);
            m_labelSkill.Object.SetActive(enable);
        }
    }

    [Authored]
    private sealed class AdlibSkill : Skill
    {
        public Label m_percentNum = null!, m_ptNum = null!;
    }
}
