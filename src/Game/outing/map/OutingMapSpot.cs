/*
 * Shows one spot and passes its taps on. Create makes it from the template and fills it through
 * Init, which sets the pictures, the buttons and the crowd marker. While a marker is shown, Tick
 * runs WatchLimit through m_proc until the act's time is over. The map then drives the arrow and
 * the release effect from outside.
 */
namespace K7.Game;

/// <summary>A spot on the map: its picture, dim while locked, its rewards, and a marker while a crowd waits.</summary>
public sealed class OutingMapSpot : Component
{
    private const string Tag = AppSceneOutingMap.TagName;

    private readonly Procedure m_proc = new();

    [Authored] private CommonButton m_btnSpot = null!, m_btnReward = null!;
    [Authored] private Picture m_btnSpotBaseSpriteTexture = null!, m_btnSpotShadowSpriteTexture = null!;
    [Authored] private Picture m_btnSpotFilterSpriteTexture = null!;
    [Authored] private SceneObject m_ctrlArrow = null!, m_ctrlPop = null!;
    [Authored] private CommonAnimatorObject m_btnAnim = null!;

    public OutingMapSpotData OutingMapSpotData { get; private set; } = null!;

    public static OutingMapSpot Create(SceneObject parent, OutingMapSpotData data, int index, Action<OutingMapSpot> onSelectedDel)
    {
        var path = OutingMapResourceManager.Instance.PrefabPathData.Path_OutingSpotSel_Spot;
        var spot = AppUIManager.CreateInstance(path, parent, Tag).GetComponent<OutingMapSpot>()!;
        spot.Init(data, index, onSelectedDel);
        return spot;
    }

    public void SetArrow() => m_ctrlArrow.SetActive(true);

    public void RemoveArrow() => m_ctrlArrow.SetActive(false);

    public void PlayReleaseEffect()
    {
        // The data still says new after the server has opened the spot, and that is what selects
        // the opening animation here.
        if (OutingMapSpotData.IsNew)
            m_btnAnim.Play(null, "Open");
        else if (OutingMapSpotData.IsUnlessoned)
            m_btnAnim.On();
        else
            m_btnAnim.Off();
    }

    protected override void Tick() => m_proc.Update();

    private void Init(OutingMapSpotData data, int index, Action<OutingMapSpot> onSelectedDel)
    {
        OutingMapSpotData = data;
        m_btnReward.Object.GetComponentInChildren<Label>()!.Fill((int)data.OutingSpot);
        m_btnReward.SetDelegate(_ => OutingMapDialogManager.Instance.InRewardListDialog(data.OutingSpot, Tag));
        m_btnSpot.SetDelegate(_ => onSelectedDel(this));
        // The three layers share one picture. The index counts from 0 and must match the order of
        // the enum's values, so spot 2 comes with index 1.
        foreach (var picture in new[] { m_btnSpotBaseSpriteTexture, m_btnSpotShadowSpriteTexture, m_btnSpotFilterSpriteTexture })
            picture.Show(OutingMapResourceManager.Instance.ImgPathData.Path_OutingSpot_OutingSpot[index], Tag);
        // A new spot still lies under the filter, because it is only about to be opened.
        m_btnSpotFilterSpriteTexture.Object.SetActive(!data.IsOpenWithoutNew);

        // After the event's end every spot carries the same act, which lasts until the event can
        // no longer be visited. Without the first test each of them could show a crowd.
        var hasCrowd = !AppSceneOutingMap.Instance!.IsEventEnd && data.IsAct;
        m_ctrlPop.SetActive(hasCrowd);
        m_proc.Func = hasCrowd ? WatchLimit : null;
    }

    private void WatchLimit()
    {
        // Same boundary as IsOccured: the act is over at the very moment of its limit. Clearing
        // the procedure below ends the check.
        if (OutingMapSpotData.OutingMapActData!.LimitDate > AppUser.Date)
            return;
        m_ctrlPop.SetActive(false);
        m_proc.Func = null;
    }
}
