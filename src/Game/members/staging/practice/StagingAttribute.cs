/*
 * Shows three values and their rise since the practice. Init keeps the values at the old level,
 * CardDataGroup hands AttributeCallBack to the level count, and Fina jumps to the final level.
 */
namespace K7.Game;

/// <summary>The three kinds of acting in the result of a practice. They rise with each level that is counted.</summary>
public sealed class StagingAttribute : MonoAutoHierarchy
{
    /// <summary>
    /// {0} is the value now, {1} the colour, {2} the rise: from 120 to 150 it reads 150+30.
    /// </summary>
    public const string AttributeBaseStr = "[323232FF]{1}({0}+{2}[323232FF])";

    [Part("Label_Co")] private Label m_labelCoNum = null!;
    [Part("Label_Ac")] private Label m_labelAcNum = null!;
    [Part("Label_Sr")] private Label m_labelSrNum = null!;
    private SysMaster.CardParamator m_beforCardParam;
    private AfterCardData m_afterCardData = null!;

    public void Init(BeforCardData before, AfterCardData after)
    {
        (m_beforCardParam, m_afterCardData) = (SysMaster.GetCardParamator(after.CardId, before.CardLevel, after.Special), after);
        // Needs both fields set above; at the old level each rise is 0.
        AttributeCallBack(before.CardLevel);
    }

    public void AttributeCallBack(int level)
    {
        // Special is the same as in Init, so the difference comes from the level alone.
        var now = SysMaster.GetCardParamator(m_afterCardData.CardId, level, m_afterCardData.Special);
        Show(m_labelCoNum, m_beforCardParam.comedy, now.comedy);
        Show(m_labelAcNum, m_beforCardParam.action, now.action);
        Show(m_labelSrNum, m_beforCardParam.serious, now.serious);
    }

    public void Fina() => AttributeCallBack(m_afterCardData.CardLevel);

    private static void Show(Label label, int before, int now) =>
        label.Write(SysString.Format(AttributeBaseStr, GrowthTexts.Pink(now != before), now, now - before));
}
