using System.Collections;

namespace K7.Game;

/// <summary>Base of the menu's scenes: each has a tag for all that it makes, texts of its own, and one template.</summary>
public abstract class MenuScene<T> : AppScene<T> where T : MenuScene<T>
{
    protected abstract string Tag { get; }

    protected abstract FixedStringAppCategory.ID[] Texts { get; }

    public override void UnloadResource()
    {
        AppTagManager.ReleaseTags(Tag);
        SysString.UnloadCategory(Texts);
    }

    protected IEnumerator LoadTexts() => SysString.LoadCategory(Texts);

    /// <summary>Puts the screen's template on the stage and gives the component that runs it.</summary>
    protected TMain CreateScreen<TMain>(string path) where TMain : class =>
        AppUIManager.CreateInstance(path, App.UI.Main, Tag).GetComponent<TMain>()!;
}
