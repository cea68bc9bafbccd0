namespace K7.Game;

/// <summary>Marks an object with the name of its owner, who releases it by that name.</summary>
public sealed class AppTag : Component
{
    /// <summary>Lives for the whole run.</summary>
    public const string Static = "TagStatic";

    /// <summary>The pieces that stand above all screens.</summary>
    public const string Singleton = "TagSingleton";

    /// <summary>Released at every change of screen.</summary>
    public const string Dynamic = "TagDynamic";

    public string Tag { get; set; } = Dynamic;

    public bool IsEqual(string tag) => Tag == tag;

    /// <summary>Tags an object without registering it.</summary>
    public static AppTag Attach(SceneObject go, string tagName)
    {
        var tag = go.AddComponent<AppTag>();
        tag.Tag = tagName;
        return tag;
    }

    /// <summary>The tag of the object or of the nearest parent that has one.</summary>
    public static string GetParentTagName(SceneObject go) => go.GetComponentInSelfOrParent<AppTag>()?.Tag ?? Dynamic;

    protected override void Wake() => Enabled = false;

    protected override void Destroyed()
    {
        if (Tag != Static)
            AppTagManager.Release(this);
    }
}
