/*
 * Fills labels and gauges from the player's own copy of the camp's card and from the event's
 * limits for level and special training. The camp's main panel calls it while the event is open;
 * after the end another control reports on the card instead.
 */
using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>How far the camp's card has come.</summary>
public sealed class EventTopCampCtrlCardInfoOnOpen : MonoAutoHierarchy
{
    [Part("Label_LevelNum")] private EventTopLabelCurrentAndMax m_level = null!;
    [Part("Label_TrainingNum")] private EventTopLabelCurrentAndMax m_training = null!;
    [Part("CtrlGauge")] private CommonCardGauge m_levelGauge = null!;
    [Part("Ctrl_Gauge")] private CommonCardGauges m_trainingGauges = null!;
    [Part("Label_SkillNum")] private Label m_skill = null!;
    [Part("LabelS_Caution")] private Label m_caution = null!;
    [Part("Btn_Confirm")] private EventTopCampButtonConfirmRewardCard m_btn = null!;

    public void Init(int eventId)
    {
        // The card is read once for all the controls below. Its fields are used directly, so the
        // player must have the card by now.
        var (card, maxLevel) = (TrainingCard.Of(eventId).Own, SysMaster.GetEventCardMaxLevel(eventId));
        m_level.Init(card.card_level, maxLevel);
        m_levelGauge.SetGauge(SysUser.Get_TRA_Level_fillAmount(card.card_level, maxLevel, eventId, card));
        m_training.Init(card.specialtraining, SysMaster.GetEventCardMaxSpecialtraining(eventId));
        m_trainingGauges.SetTraining(card.specialtraining, SysUser.Get_TRA_SpecialTra_fillAmount(card));
        m_skill.Write($"{SysString.Level} {card.star_level}");
        // A get_flag of 1 picks Text05; other values, 0 among them, pick Text04.
        m_caution.Write(
            SysString.GetDialog(card.get_flag == 1 ? DialogId.Di_Dialog_Result_Text05 : DialogId.Di_Dialog_Result_Text04));
        m_btn.Init(eventId);
    }
}
