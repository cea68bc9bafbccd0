namespace K7.Game;

/// <summary>Lets a few items go round and round in a scroll view: what leaves it on one side comes in again on the other.</summary>
public class UIWrapContent : Component
{
    /// <summary>From one item to the next.</summary>
    [Authored] public int itemSize = 100;

    [Authored] public bool cullContent = true;

    /// <summary>The first and the last place that an item may take; equal for a round without an end.</summary>
    [Authored] public int minIndex;

    /// <inheritdoc cref="minIndex"/>
    [Authored] public int maxIndex;

    [Authored] public bool hideInactive;

    /// <summary>Fills an item that took another place: the object, its number among the items, and its place.</summary>
    public Action<SceneObject, int, int>? onInitializeItem;

    /// <summary>Gives the scroll view a push.</summary>
    public void SetScrollMove(Vector2 move) => throw new NotImplementedException();

    /// <summary>Fills one item anew.</summary>
    public void ResetItem(SceneObject item, int index) => UpdateItem(item, index);

    public virtual void SortBasedOnScrollMovement() => throw new NotImplementedException();

    public virtual void SortAlphabetically() => throw new NotImplementedException();

    public virtual void WrapContent() => throw new NotImplementedException();

    protected virtual void UpdateItem(SceneObject item, int index) => throw new NotImplementedException();

    /// <summary>Whether the items keep the places that their template gave them.</summary>
    public void setInitPosDisable(bool active) => throw new NotImplementedException();
}
