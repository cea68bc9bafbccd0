namespace K7.Game;

/// <summary>The feed's telephone, which keeps one post in its middle.</summary>
public sealed class StoryInsteMain : StoryPhone
{
    [Authored] private Grid m_grid = null!;
    [Authored] private UICenterOnChild m_centerOnChild = null!;

    /// <summary>The name of the post that the story last turned to.</summary>
    public string? InsteNameCenterOn { get; private set; }

    public string? InstePosition => Position;

    public bool IsActive => Object.ActiveSelf;

    public void SetActive(bool isActive)
    {
        Object.SetActive(isActive);
        if (!isActive)
            (Position, InsteNameCenterOn) = (null, null);
    }

    public void InsteMainOn(string? position, string mode, Action? onFinish)
    {
        var isOpen = IsActive && position == Position;
        SetActive(true);
        if (isOpen)
            onFinish?.Invoke();
        else
            PlayIn(position, mode, onFinish);
    }

    public override void Reposition() => m_grid.LayOut();

    public StoryInsteItem CreateItem() => AppUIManager
        .CreateInstance(SysPath.Prefab.UI.StoryMain.Path_StoryMain_Inste_Item, m_linkItem, AppSceneStoryMain.TagName)
            .GetComponent<StoryInsteItem>()!;

    public void centerOn(StoryInsteItem post, bool isImmediate, Action? onFinish, int strength)
    {
        InsteNameCenterOn = post.Object.Name;
        // A finger would stop the list on its way, and the post would never be seen.
        Glass.Enabled = false;
        m_centerOnChild.springStrength = strength > 0 ? strength : m_centerOnChild.springStrength;
        m_centerOnChild.onFinished = () =>
        {
            (m_centerOnChild.onFinished, Glass.Enabled) = (null, true);
            onFinish?.Invoke();
        };
        m_centerOnChild.CenterOn(post.Object, isImmediate || strength <= 0);
    }
}
