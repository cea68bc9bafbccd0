using K7.Engine.Input;

namespace K7.Game;

/// <summary>
/// An item with a small and a large look, each with an area to touch. Without all three parts it stays as it is.
/// </summary>
public sealed class UIScrollViewScalingItem : UIScrollViewItem
{
    [Authored] private BoxCollider? m_colSmall;
    [Authored] private BoxCollider? m_colLarge;
    [Authored] private SceneObject? m_goLarge;
    private Vector3? m_tempColSize;

    public bool IsLarge => m_colSmall is { Object.ActiveSelf: false };

    private bool isActItem2 => m_colSmall is not null && m_colLarge is not null && m_goLarge is not null;

    public override void Init()
    {
        if (isActItem2)
            m_tempColSize ??= m_colLarge!.Size;
        ChangeSmall();
    }

    public void ChangeSmall() => Change(false);

    public void ChangeLarge() => Change(true);

    /// <summary>What a tap on the small look does.</summary>
    public void OnSmallTap(Action tapped) => m_colSmall.OrNone()?.Object.OnTap(tapped);

    public void SetScale(float scale)
    {
        if (isActItem2)
            m_goLarge!.LocalScale = new Vector3(scale, scale, 1);
    }

    /// <summary>Moves the small look, and its area to touch, up or down within the item.</summary>
    public void ShiftSmall(float y)
    {
        if (!isActItem2)
            return;
        m_colSmall!.Object.LocalPosition = new Vector3(0, y, 0);
        m_colLarge!.Center = IsLarge ? default : new Vector3(0, y, 0);
    }

    private void Change(bool isLarge)
    {
        if (!isActItem2)
            return;
        m_goLarge!.SetActive(isLarge);
        m_goLarge.LocalScale = isLarge ? Vector3.One : default;
        m_colSmall!.Object.SetActive(!isLarge);
        m_colLarge!.Size = isLarge ? m_tempColSize ?? m_colLarge.Size : m_colSmall.Size;
    }
}
