namespace K7.Game;

/// <summary>The cards of a draw side by side, with the letter that came along.</summary>
public sealed class ScoutResultMain : MonoAutoHierarchy
{
    [Part] private ScoutResultIconMain[]? m_resultIcons;
    [Part("LabelS_Letter")] private CommonLabelObject? m_labelScoutLetter;
    [Part("LabelS_Text")] private CommonLabelObject? m_labelOver;
    [Part] private Grid? m_grid;
    [Part("Halo")] private SceneObject? m_halo;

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
