using LimeType = K7.Game.StoryLimeManager.LimeType;

namespace K7.Game;

/// <summary>The chat's telephone. It shows the newest message at the bottom, unless it was scrolled to an older one.</summary>
public sealed class StoryLimeMain : StoryPhone
{
    /// <summary>Whether Back scrolls to the message in focus at once, or when the list is next laid out.</summary>
    [Authored] public bool isSpring;

    /// <summary>A message is in focus, and the list stays where it is.</summary>
    public bool isLimeOn;

    public Action? OnEndReposition;

    private const float HalfScreen = 320;

    private static readonly Dictionary<LimeType, (string Template, string Bin)> Kinds = new()
    {
        [LimeType.MySelfMsg] = (SysPath.Prefab.UI.StoryMain.Path_StoryMain_Lime_NGUI_Item_MsgR, "itemMsgR"),
        [LimeType.MySelfImg] = (SysPath.Prefab.UI.StoryMain.Path_StoryMain_Lime_NGUI_Item_ImgR, "itemImgR"),
        [LimeType.PartnerMsg] = (SysPath.Prefab.UI.StoryMain.Path_StoryMain_Lime_NGUI_Item_MsgL, "itemMsgL"),
        [LimeType.PartnerImg] = (SysPath.Prefab.UI.StoryMain.Path_StoryMain_Lime_NGUI_Item_ImgL, "itemImgL"),
    };

    [Authored] private Table m_table = null!;
    [Authored] private SceneObject m_filter = null!;

    /// <summary>What hangs from the list's upper edge, and those of its parts that reach down to the lower one.</summary>
    [Authored] private SceneObject m_case = null!;

    [Authored] private Widget[] m_stretched = [];

    /// <summary>The list's edges, from the upper and from the lower edge of the screen.</summary>
    [Authored] private int m_anchorTop, m_anchorBottom;

    private SceneObject? m_recycleField;
    private StoryLimeItem? m_lastTarget;

    public string? LimePosition => Position;

    public StoryLimeManager.LimeAnchor Anchor => new(m_anchorTop, m_anchorBottom);

    public void SetAnchor(int bottom, int top)
    {
        var growth = top - m_anchorTop - (bottom - m_anchorBottom);
        (m_anchorBottom, m_anchorTop) = (bottom, top);
        m_case.LocalPosition = m_case.LocalPosition with { Y = HalfScreen + top };
        foreach (var part in m_stretched)
            part.Height += growth;
        m_scrollView.Panel.ClipSize += new Vector2(0, growth);
        m_scrollView.Panel.ClipCenter -= new Vector2(0, growth / 2f);
    }

    public void SetActiveAnchor(bool isActive)
    {
        m_animatorLinkItem.Object.SetActive(isActive);
        m_filter.SetActive(isActive);
        if (!isActive)
            (Position, isLimeOn, m_lastTarget) = (null, false, null);
    }

    public void limeStart(string? position, string mode, Action? onFinish)
    {
        SetActiveAnchor(true);
        if (mode == StorySetting.Off || position != Position)
            PlayIn(position, mode, onFinish);
        else
            onFinish?.Invoke();
    }

    public override void Reposition()
    {
        if (isLimeOn)
            return;
        m_table.LayOut();
        var isFull = WidgetBounds.Of(m_linkItem, m_scrollView.Object).Size.Y > m_scrollView.Panel.ClipSize.Y;
        m_scrollView.contentPivot = new Vector2(0, isFull ? 0 : 1);
        m_scrollView.ResetPosition();
        OnEndReposition?.Invoke();
    }

    /// <summary>Brings a message to the upper or the lower edge.</summary>
    public void SpringStart(float strength, StoryLimeItem message, bool isTop, bool isImmediate, bool isRestore)
    {
        var isThere = !isRestore && message == m_lastTarget;
        m_lastTarget = message;
        var (panel, bounds) = (m_scrollView.Panel, WidgetBounds.Of(message.Object, m_scrollView.Object));
        var reach = panel.ClipSize.Y / 2 - panel.ClipSoftness.Y;
        var way = isTop ? panel.ClipCenter.Y + reach - bounds.Max.Y : panel.ClipCenter.Y - reach - bounds.Min.Y;
        m_scrollView.Spring(new Vector2(0, way), strength, isImmediate || isThere || strength <= 0);
    }

    public void StopLimeOn() => m_scrollView.Stop();

    /// <summary>A message object of the kind at the end of the list: one that was put away, or a new one.</summary>
    public StoryLimeItem Take(LimeType type)
    {
        var item = BinOf(type).Children is [var kept, ..]
            ? kept
            : AppUIManager.CreateInstance(Kinds[type].Template, m_linkItem, AppSceneStoryMain.TagName);
        item.SetParent(m_linkItem);
        return item.GetComponent<StoryLimeItem>()!;
    }

    public void PutAway(StoryLimeItem item)
    {
        item.IsDisplay = false;
        item.Object.SetParent(BinOf(item.Info.LimeType));
    }

    private SceneObject BinOf(LimeType type)
    {
        m_recycleField ??= new SceneObject("RecycleField", m_scrollView.Object);
        m_recycleField.SetActive(false);
        return m_recycleField.Find(Kinds[type].Bin) ?? new SceneObject(Kinds[type].Bin, m_recycleField);
    }
}
