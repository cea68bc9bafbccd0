/*
 * Shows the chosen levels for confirmation and keeps them for the caller. StartLevelList is the
 * very array passed in, not a copy, while the labels change only when SetStartLevel runs again.
 */
using static K7.Api.Revival.Performancelevel.Request.PerformanceLevelList;

namespace K7.Game;

/// <summary>The four chosen levels, once more.</summary>
public sealed class EventTopRevivalCtrlLvConfirm : MonoAutoHierarchy
{
    [Part] private EventTopLabelLvNum[] m_labelLvInfoList = [];

    public PerformanceLevelListObject[] StartLevelList { get; private set; } = [];

    public void Init() => Array.ForEach(m_labelLvInfoList, label => label.Init());

    public void SetStartLevel(PerformanceLevelListObject[] startLevels)
    {
        StartLevelList = startLevels;
        foreach (var (label, act) in m_labelLvInfoList.Zip(startLevels))
            label.SetLevel(act.performance_level);
    }
}
