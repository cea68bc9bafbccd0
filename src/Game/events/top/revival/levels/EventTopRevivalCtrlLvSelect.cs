/*
 * Lets the player set a start level for each act, with buttons and drums as two views of one list.
 * Both views report through setStartLevel, which records the level, updates the act's points label
 * and refreshes the view in use. changeInputType swaps the views and carries the levels over. Init
 * must run first, as it builds the list.
 */
using System.Globalization;
using static K7.Api.Revival.Performancelevel.Request.PerformanceLevelList;

namespace K7.Game;

/// <summary>The choice of the levels at which a revival's four acts begin, by buttons or on drums.</summary>
public sealed class EventTopRevivalCtrlLvSelect : MonoAutoHierarchy
{
    private const int defaultSelectedLevel = 1;
    private const int performanceCount = 4;

    [Part("Ctrl_Panel")] private CommonAnimatorObject m_ctrlInputType = null!;
    [Part("Btn_Change")] private EventTopRevivalButtonChangeInputType m_btnInputType = null!;
    [Part("Ctrl_Panel")] private EventTopRevivalCtrlLvSelectButton m_ctrlLvSelectButton = null!;
    [Part("Ctrl_Panel")] private EventTopRevivalCtrlLvSelectDrum m_ctrlLvSelectDrum = null!;
    [Part] private EventTopRevivalLabelBorderNum[] m_label = [];
    /// <summary>
    /// Begins as Button, the enum's zero value, which is also what the switch button's Init
    /// assumes.
    /// </summary>
    private InputType m_currentInputType;
    private PerformanceLevelListObject[] m_startLevels = [];

    public enum InputType
    {
        Button,
        Drum,
    }

    public PerformanceLevelListObject[] StartLevelList => m_startLevels;

    private string RestingState => m_currentInputType == InputType.Button ? "On_1" : "On_2";

    /// <summary>
    /// For event 12, acts 120 to 129 qualify and the four lowest are kept.
    /// </summary>
    public void Init(int eventId, int programId)
    {
        // Revivals share their program. An act's number is its event's with one more digit.
        var acts = SysMaster.GetProgramPerformanceObjectList(programId).Where(act => act.performance_id / 10 == eventId)
            .OrderBy(act => act.performance_id).Take(performanceCount).ToArray();
        m_startLevels = Array.ConvertAll(
            acts, act => new PerformanceLevelListObject { performance_id = act.performance_id, performance_level = 1 });
        // A coefficient that can't be parsed counts as 0. The invariant culture keeps the decimal
        // point independent of the device's language.
        foreach (var (act, label) in acts.Zip(m_label))
            label.Init(
                act.satisfy_point,
                double.TryParse(act.level_coefficient, CultureInfo.InvariantCulture, out var factor) ? factor : 0);
        // One entry per act found; both views hide their rows beyond this length.
        var maxLevels = Array.ConvertAll(acts, act => act.max_performance_level);
        m_ctrlLvSelectButton.Init(defaultSelectedLevel, maxLevels, setStartLevel);
        m_ctrlLvSelectDrum.Init(defaultSelectedLevel, maxLevels, setStartLevel);
        m_btnInputType.Init(changeInputType);
    }

    protected override void Shown() => m_ctrlInputType.Play(null, RestingState, false, false);

    private void setStartLevel(int index, int level)
    {
        // Recorded before the view is told, because a button group may answer with a nested call
        // for level 1, and that value must be the one that stays.
        m_startLevels[index].performance_level = level;
        m_label[index].SetPoint(level);
        if (m_currentInputType == InputType.Drum)
            m_ctrlLvSelectDrum.SetCurrentLevel(index, level);
        else
            m_ctrlLvSelectButton.SetCurrentLevel(index, level);
    }

    private InputType changeInputType()
    {
        var isToDrum = m_currentInputType == InputType.Button;
        // Flipped first, since setStartLevel below refreshes the view of the current type. Going
        // back to buttons, level 20 of 30 matches none of 1, 15 and 30 and becomes 1.
        m_currentInputType = isToDrum ? InputType.Drum : InputType.Button;
        // The drums must know their levels before they are shown.
        for (var i = 0; i < m_startLevels.Length; i++)
            setStartLevel(i, m_startLevels[i].performance_level);
        // RestingState is read in the callback, after the flip: from buttons to drums, Chg_1to2
        // leads to On_2.
        m_ctrlInputType.Play(() => m_ctrlInputType.Play(null, RestingState), isToDrum ? "Chg_1to2" : "Chg_2to1");
        return m_currentInputType;
    }
}
