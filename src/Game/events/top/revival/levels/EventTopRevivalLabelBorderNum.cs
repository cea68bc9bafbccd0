/*
 * Shows the points an act needs at a given level, worked out by ActPoints.Need. Init must come
 * before SetPoint, which reads the text pattern, base points and coefficient stored there.
 */
using CommonId = K7.Game.FixedStringAppStringCmn.ID;

namespace K7.Game;

/// <summary>The points that clear an act at a level.</summary>
public sealed class EventTopRevivalLabelBorderNum : CommonLabelObject
{
    private string m_placeHolder = "";
    private int m_satisfyPoint;
    private double m_levelCoefficient;

    public void Init(int satisfyPoint, double levelCoefficient)
    {
        m_placeHolder = SysString.GetCommon(CommonId.NumPoint);
        (m_satisfyPoint, m_levelCoefficient) = (satisfyPoint, levelCoefficient);
        SetPoint(1);
    }

    public void SetPoint(int level) =>
        SetLabel(SysString.Format(m_placeHolder, ActPoints.Need(m_satisfyPoint, m_levelCoefficient, level)));
}
