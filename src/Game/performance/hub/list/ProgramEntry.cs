namespace K7.Game;

/// <summary>Base of the two kinds of entries in the list of programs.</summary>
public abstract class ProgramEntry : MonoAutoHierarchy
{
    public int ProgramID { get; protected set; }

    /// <summary>The entry as its list sees it.</summary>
    public UIScrollViewScalingItem Place => GetComponent<UIScrollViewScalingItem>()!;

    public abstract void Init(int program_id, Action<int>? onClick);
}
