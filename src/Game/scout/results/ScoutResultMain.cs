namespace K7.Game;

/// <summary>The cards of a draw side by side, with the letter that came along.</summary>
public sealed class ScoutResultMain : MonoAutoHierarchy
{
    [Authored] private ScoutResultIconMain[]? m_resultIcons;
    [Authored] private CommonLabelObject? m_labelScoutLetter;
    [Authored] private CommonLabelObject? m_labelOver;
    [Authored] private Grid? m_grid;
    [Authored] private SceneObject? m_halo;

    public override void Reset()
    {
        setHierarchyArray(ref m_resultIcons);
        setHierarchy(ref m_labelScoutLetter, "LabelS_Letter", true);
        setHierarchy(ref m_labelOver, "LabelS_Text", true);
        setHierarchy(ref m_grid);
        m_halo = Object.FindDeep("Halo");
    }

    /// <param name="isCardOver">Whether some of them had no room, and wait in the present box.</param>
    public void Setup(
        List<AppSceneScoutMain.ScoutResultCardInfo> scoutResultCardInfoList, bool isCardOver, ItemEventInfoObject? scoutBonusInfo)
    {
        foreach (var (i, icon) in m_resultIcons!.Index())
        {
            icon.SetActive(i < scoutResultCardInfoList.Count);
            if (i < scoutResultCardInfoList.Count)
                icon.Setup(scoutResultCardInfoList[i]);
        }
        // One alone stands in the middle, and larger.
        m_halo?.SetActive(scoutResultCardInfoList.Count == 1);
        if (scoutResultCardInfoList.Count == 1)
            (m_grid!.Object.LocalPosition, m_grid.Object.LocalScale) = (new Vector3(0, 26, 0), new Vector3(1.7f, 1.7f, 1));
        m_labelScoutLetter!.SetActive(scoutBonusInfo is { num: > 0 });
        if (scoutBonusInfo is { num: > 0 })
            m_labelScoutLetter.SetFixedString(ScoutMainManager.getRewardItem(scoutBonusInfo), scoutBonusInfo.num);
        m_labelOver!.SetActive(isCardOver);
    }
}
