namespace K7.Game;

/// <summary>The list that screens and dialogs use, with a scroll bar and marks for its pages where its template has them.</summary>
public class UIScrollViewCamera : UIScrollViewCameraBase
{
    /// <summary>Told the new page, counted from 1, when the player has turned to it.</summary>
    public Action<int>? pageChangeCallBack;

    /// <summary>Spares measuring what the list shows while it moves.</summary>
    public void FastScrollView() => throw new NotImplementedException();

    /// <summary>Tells all items in view again that they came into it.</summary>
    public void ReCallBackInDisplay() => throw new NotImplementedException();
}
