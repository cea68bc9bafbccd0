namespace K7.Game;

/// <summary>The rows of a recovery list, each as the way to fill it.</summary>
public sealed class RecoverRows : List<Action<UIDialogRecoverItem>>
{
    /// <summary>The video comes first while one is left today, else last. Without any on offer it has no row.</summary>
    public void AddVideo(bool isLP)
    {
        if (UIDialogRecoverManager.Videos(isLP) is ( > 0, var left))
            Insert(left > 0 ? 0 : Count, row => row.InitApplovin(isLP));
    }

    public void Fill(int index, SceneObject row)
    {
        if (index < Count)
            this[index](row.GetComponent<UIDialogRecoverItem>()!);
    }
}
