namespace K7.Game;

/// <summary>
/// The line-up and the camera that looks at it. The wheel zooms from the whole row to cards as tall as the screen; once some are
/// out of view, dragging moves along the row.
/// </summary>
public sealed class MemberConnectCardMain : MonoAutoHierarchy
{
    private const float ScreenWidth = 1136, ScreenHeight = 640;

    /// <summary>What one notch of the wheel adds to the zoom.</summary>
    private const float ZoomANotch = 0.15f;

    [Authored] private SceneObject m_linkItem = null!;
    [Authored] private UIDraggableCamera m_uiDraggableCamera = null!;
    [Authored] private Camera m_uiCamera = null!;
    [Authored] private SceneObject m_col = null!;
    private float m_cardWidth;
    private float m_cardHeight;

    // The zoom, between how many screens a card is tall and how many the row is wide. The larger it is, the less is seen.
    private float m_cameraSize;
    private float m_cameraSizeMin;
    private float m_cameraSizeMax;

    public MemberConnectCardMain() => IsResting = true;

    public void OnStart()
    {
        tapSetting();
        cardSet();
        initCamera();
    }

    public void tapSetting() => AppClickSoundEventClick.Get(m_col).DoubleClicked +=
        _ => AppSceneMemberConnectCard.Instance!.MemberZoomUI.GetComponent<MemberConnectCardUI>()!.OnStart();

    private void cardSet()
    {
        foreach (var (order, cardNum) in AppSceneMemberConnectCard.Favorites.Index())
        {
            var item = AppUIManager
                .CreateInstance(AppSceneMemberConnectCard.PathItem, m_linkItem, AppSceneMemberConnectCard.TagName)
                .GetComponent<MemberConnectCardItem>()!;
            item.SetTexture(cardNum, AppSceneMemberConnectCard.TagName);
            item.SetPositionX(order);
            (m_cardWidth, m_cardHeight) = (item.WidgetWidse, item.WidgetHeight);
        }
        m_linkItem.SetLayerChildren(AppUIManager.GetLayer(App.UI.MainScrollView), false);
    }

    private void initCamera()
    {
        var (row, safe) = ((int)Sys.DeckLength.Favorite * m_cardWidth, AppView.LocalSafeArea);
        (m_cameraSizeMax, m_cameraSizeMin) = AppView.IsAspectOver
            ? (row / (ScreenHeight / AppView.height * AppView.widthFull), m_cardHeight / (safe.t + ScreenHeight + safe.b))
            : (row / (safe.l + ScreenWidth + safe.r), m_cardHeight / (ScreenWidth / AppView.widthFull * AppView.heightFull));
        m_uiCamera.Only = m_linkItem;
        m_uiDraggableCamera.ConnectCardScene = true;
        m_uiDraggableCamera.OnWheel = notches => Zoom(m_cameraSize + notches * ZoomANotch);
        Zoom(m_cameraSizeMin);
    }

    private void Zoom(float size)
    {
        m_cameraSize = Math.Max(m_cameraSizeMin, Math.Min(size, m_cameraSizeMax));
        var seen = m_cameraSizeMax + m_cameraSizeMin - m_cameraSize;
        m_uiCamera.OrthographicSize = seen * ScreenHeight / 2;
        // The cards follow the pointer, but not while all of them are seen.
        m_uiDraggableCamera.scale = new Vector2(m_cameraSize > m_cameraSizeMin ? seen : 0);
        m_uiDraggableCamera.StopCamera();
        m_uiDraggableCamera.SetBounds();
        m_uiDraggableCamera.ConstrainToBounds(immediate: true);
    }
}
