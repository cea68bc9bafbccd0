namespace K7.Game;

/// <summary>Base of the items of a <see cref="CommonCamScrollView"/>.</summary>
public abstract class CommonCamScrollViewItem : MonoAutoHierarchy
{
    /// <summary>What the list's owner gave to all its items.</summary>
    protected object? m_object;

    /// <summary>What the item shows now.</summary>
    internal int Id { get; set; }

    public void SetObject(object? obj) => m_object = obj;

    /// <summary>The item came into the window and shows what has this id from now on.</summary>
    public abstract void InsideCallBack(int id);

    /// <summary>The item left the window.</summary>
    public abstract void OutsideCallBack(int id);
}
