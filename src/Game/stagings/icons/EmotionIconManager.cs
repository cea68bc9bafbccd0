/*
 * Maps icon kinds to template paths and lends icons from a pool keyed by kind. Records are loaded
 * and Init is given the figures' scripts before GetScript is of use; it turns a record into an
 * anchor, takes an icon through GetObject, shifts it and returns its EmoIconScript. GetObject
 * itself works without Init, since only getIcon reads the scripts. Remove gives an icon back to
 * the pool, and Dispose drops the table and destroys the pool's icons.
 */
namespace K7.Game;

/// <summary>Hands out the icons of feelings. An icon hangs on its figure's anchor and moves with it.</summary>
public abstract class EmotionIconManager : TableManager
{
    private readonly DisplayPool<string> m_iconObjectPoolList;
    private Dictionary<string, EmoIconRecord>? m_emoIconDic;
    private CharactorSdScript?[]? m_charaScripts;

    protected EmotionIconManager() => m_iconObjectPoolList = new(this);

    public void AddFromPath<T>(string path, string? tag) where T : class, IRecordList<EmoIconRecord> =>
        AddFromScriptableObject(AppResourceManager.Load<T>(path, tag), tag);

    public void AddFromScriptableObject(IRecordList<EmoIconRecord>? asset, string? tag = null) =>
        load(ref m_emoIconDic, asset, record => record.iconType, tag);

    public void Init(CharactorSdScript?[]? scripts, string? tag) => (m_charaScripts, m_tagName) = (scripts, tag);

    /// <param name="owner">Who feels it when the record means another object and names none.</param>
    public EmoIconScript? GetScript(CustomEmotionIconBehaviour.Data record, SceneObject? owner = null) => getIcon(
        (int)record.target, otherOf(record.otherObj, record.otherPath, owner), record.type.ToString(),
        record.reverse, record.localPos);

    public SceneObject? GetObject(SceneObject anchor, string kind, bool isMirrored) =>
        getObject(anchor, kind, isMirrored, null, null);

    public SceneObject? GetObject(SceneObject anchor, string kind, SceneObject? template, bool isMirrored) =>
        getObject(anchor, kind, isMirrored, null, template);

    public SceneObject? GetObject(SceneObject anchor, string kind, string? templatePath, bool isMirrored) =>
        getObject(anchor, kind, isMirrored, templatePath, null);

    public void Remove(SceneObject? icon) => m_iconObjectPoolList.Release(icon);

    public override void Dispose()
    {
        m_emoIconDic = null;
        m_iconObjectPoolList.DestroyAll();
    }

    /// <summary>
    /// A named object wins. With an empty path the owner's linkEmoObj is taken, or the owner itself
    /// if it has none. A path that led to no object gives null, so the icon doesn't fall back to
    /// the owner.
    /// </summary>
    protected static SceneObject? otherOf(SceneObject? other, string path, SceneObject? owner) =>
        other ?? (path == "" ? owner?.GetComponent<CharactorSdScript>()?.linkEmoObj ?? owner : null);

    protected EmoIconScript? getIcon(int slot, SceneObject? other, string kind, bool isMirrored, Vector2 offset)
    {
        // Init is needed even for the target Other, which doesn't read the scripts.
        if (m_charaScripts is null)
            return null;
        // Apart from Other, the slot is an index into the scripts; one out of range gives null and
        // so no icon.
        var anchor = slot == (int)FEmotionIconOwner.Other ? other : m_charaScripts.ElementAtOrDefault(slot)?.linkEmoObj;
        if (!Alive(anchor) || GetObject(anchor, kind, isMirrored) is not { } icon)
            return null;
        icon.LocalPosition = new Vector3(offset, icon.LocalPosition.Z);
        return icon.GetOrAddComponent<EmoIconScript>();
    }

    private string getPath(string kind) => m_emoIconDic?.GetValueOrDefault(kind)?.filePath ?? "";

    private SceneObject? getObject(SceneObject anchor, string kind, bool isMirrored, string? path, SceneObject? template)
    {
        if (string.IsNullOrEmpty(path) && (path = getPath(kind)) == "")
            return null;
        var icon = m_iconObjectPoolList.Take(kind, anchor, () => template is null
            ? AppUIManager.CreateInstance(path, anchor, m_tagName)
            : AppUIManager.CreateInstance(template, anchor, m_tagName));
        icon.LocalPosition = default;
        // The size comes from the anchor and the sign of X from isMirrored alone: an anchor with X
        // = -2 gives 2 unmirrored and -2 mirrored.
        icon.LocalScale = anchor.LocalScale with { X = MathF.CopySign(anchor.LocalScale.X, isMirrored ? -1 : 1) };
        return icon;
    }
}
