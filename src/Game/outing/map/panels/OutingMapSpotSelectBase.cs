namespace K7.Game;

/// <summary>Shows what can be done at the chosen spot, or that it is locked.</summary>
public abstract class OutingMapSpotSelectBase : Component
{
    [Authored] protected SceneObject m_ctrlOnOpen = null!, m_ctrlOnClose = null!;
    [Authored] protected CommonButton m_btnActPrep = null!;

    public OutingMapSpotData CurrentSpotData { get; private set; } = null!;

    protected static AppSceneOutingMap Scene => AppSceneOutingMap.Instance!;

    /// <param name="outingSpotPrefabPath">The template of a lesson's row.</param>
    public abstract void Init(string outingSpotPrefabPath);

    public abstract void SetSpotData(OutingMapSpotData spot);

    public void SetActive(bool isActive) => Object.SetActive(isActive);

    protected void Show(OutingMapSpotData spot)
    {
        CurrentSpotData = spot;
        m_ctrlOnOpen.SetActive(spot.IsOpen);
        m_ctrlOnClose.SetActive(!spot.IsOpen);
    }

    protected void GoTo(OutingMapActData act) =>
        Scene.NextDigestTop(act.ProgramId, act.OutingId, (int)CurrentSpotData.OutingSpot);
}
