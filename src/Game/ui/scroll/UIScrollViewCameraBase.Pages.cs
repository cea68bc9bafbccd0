using K7.Engine.Input;

namespace K7.Game;

// Pages: one item each, turned with the arrows or the wheel, or drawn to the middle when the player lets go.
public abstract partial class UIScrollViewCameraBase
{
    /// <summary>The momentum of a finger that crosses about a quarter of the screen in a second.</summary>
    private const float FlickMomentum = 8;

    private void LetGo()
    {
        var momentum = Along(DraggableCamera.currentMomentum);
        centeringPosition();
        if (!m_isFlickTurning || Math.Abs(momentum) < FlickMomentum || nearCameraItem(false) is not { } near)
            return;
        // A page that the flick has already brought more than half way in is the one that was meant.
        if ((Along(DraggableCamera.Position) - PlaceOf(near)) * momentum > 0)
            GoToPage(near.Index + (momentum > 0 == (IsSideScroll != IsReverse) ? 1 : -1));
    }

    /// <summary>Draws the item nearest to the middle of the window there.</summary>
    private void centeringPosition()
    {
        if (nearCameraItem(false) is { } near)
            SpringTo(near);
    }

    /// <summary>A notch of the wheel turns one page.</summary>
    private void TurnPage(float notches)
    {
        if (InputRouter.Current.State.WheelSteps != 0 && nearCameraItem(false) is { } near)
            GoToPage(near.Index + (notches > 0 == IsReverse ? 1 : -1));
    }

    private void GoToPage(int page)
    {
        if (page >= 1 && page <= m_itemList.Count)
            SpringTo(m_itemList[page - 1]);
    }

    protected void SpringTo(UIScrollViewItem item) =>
        DraggableCamera.BeginSpring(AtItem(item, default), SpringPower, m_onSpring, null);

    private void checkPageChange()
    {
        if (nearCameraItem(false) is not { } near || near == m_currentNearItem)
            return;
        var isFirstLook = m_currentNearItem is null;
        m_currentNearItem = near;
        if (isFirstLook)
            return;
        onPageChange(near);
        setArrow(m_pageNum_normal);
    }

    private void setArrow(int page)
    {
        m_arrowMin!.Enable(m_itemList.Count > 1 && page != 1);
        m_arrowMax!.Enable(m_itemList.Count > 1 && page != m_itemList.Count);
    }

    /// <summary>The first or the last item, when the camera stands beyond it.</summary>
    private UIScrollViewItem? isOutOfItems()
    {
        var (first, last) = (m_itemList[0], m_itemList[^1]);
        // Sideways the items follow each other to the right and else downwards, unless the list begins at its far end.
        var direction = IsSideScroll == IsReverse ? -1 : 1;
        var camera = Along(DraggableCamera.Position) * direction;
        return camera > PlaceOf(last) * direction ? last : camera < PlaceOf(first) * direction ? first : null;
    }

    /// <summary>The place with the item in the middle; what lies across the list stays.</summary>
    private Vector2 AtItem(UIScrollViewItem item, Vector2 place) =>
        IsSideScroll ? place with { X = PlaceOf(item) } : place with { Y = PlaceOf(item) };

    private float PlaceOf(UIScrollViewItem item) => Along(item.Object.LocalPosition.AsVector2());

    /// <summary>Where a place lies on the way that the list scrolls.</summary>
    private float Along(Vector2 place) => IsSideScroll ? place.X : place.Y;
}
