using DialogId = K7.Game.FixedStringAppStringDialog.ID;

namespace K7.Game;

/// <summary>How far the camp's card has come.</summary>
public sealed class EventTopCampCtrlCardInfoOnOpen : MonoAutoHierarchy
{
    [Authored] private EventTopLabelCurrentAndMax m_level = null!;
    [Authored] private EventTopLabelCurrentAndMax m_training = null!;
    [Authored] private CommonCardGauge m_levelGauge = null!;
    [Authored] private CommonCardGauges m_trainingGauges = null!;
    [Authored] private Label m_skill = null!;
    [Authored] private Label m_caution = null!;
    [Authored] private EventTopCampButtonConfirmRewardCard m_btn = null!;

    public override void Reset()
    {
        setHierarchy(ref m_level!, "Label_LevelNum", true);
        setHierarchy(ref m_training!, "Label_TrainingNum", true);
        setHierarchy(ref m_levelGauge!, "CtrlGauge", true);
        setHierarchy(ref m_trainingGauges!, "Ctrl_Gauge", true);
        setHierarchy(ref m_skill!, "Label_SkillNum", true);
        setHierarchy(ref m_caution!, "LabelS_Caution", true);
        setHierarchy(ref m_btn!, "Btn_Confirm", true);
    }

    public void Init(int eventId)
    {
        var (card, maxLevel) = (TrainingCard.Of(eventId).Own, SysMaster.GetEventCardMaxLevel(eventId));
        m_level.Init(card.card_level, maxLevel);
        m_levelGauge.SetGauge(SysUser.Get_TRA_Level_fillAmount(card.card_level, maxLevel, eventId, card));
        m_training.Init(card.specialtraining, SysMaster.GetEventCardMaxSpecialtraining(eventId));
        m_trainingGauges.SetTraining(card.specialtraining, SysUser.Get_TRA_SpecialTra_fillAmount(card));
        m_skill.Write($"{SysString.Level} {card.star_level}");
        m_caution.Write(
            SysString.GetDialog(card.get_flag == 1 ? DialogId.Di_Dialog_Result_Text05 : DialogId.Di_Dialog_Result_Text04));
        m_btn.Init(eventId);
    }
}
