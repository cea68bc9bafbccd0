/*
 * Keeps one table of label templates with their default sizes and one of texts, and lends labels
 * from a pool keyed by label id. Both are filled through the Add methods before labels are asked
 * for. GetObject leads to show, which takes a label, snaps it to its parent and writes text and
 * sizes; the caller keeps the label until it hands it to Remove.
 */
namespace K7.Game;

/// <summary>Hands out labels and pins them to things on the stage.</summary>
public abstract class ShowLabelManager : TableManager
{
    private readonly DisplayPool<int> m_labelPoolList;
    private Dictionary<int, ShowLabelInfoRecord>? m_labelInfo;
    private Dictionary<int, ShowLabelRecord>? m_textData;

    protected ShowLabelManager(string tagName) => (m_tagName, m_labelPoolList) = (tagName, new(this));

    public void AddInfoFromPath<T>(string path, string? tag) where T : class, IRecordList<ShowLabelInfoRecord> =>
        AddInfoFromScriptableObject(AppResourceManager.Load<T>(path, tag), tag);

    public void AddInfoFromScriptableObject(IRecordList<ShowLabelInfoRecord>? asset, string? tag = null) =>
        load(ref m_labelInfo, asset, record => record.id, tag);

    public void AddDataFromPath<T>(string path, string? tag) where T : class, IRecordList<ShowLabelRecord> =>
        AddDataFromScriptableObject(AppResourceManager.Load<T>(path, tag), tag);

    public void AddDataFromScriptableObject(IRecordList<ShowLabelRecord>? asset, string? tag = null) =>
        load(ref m_textData, asset, record => record.id, tag);

    public SceneObject? GetObject(CustomShowLabelBehaviour.Data record, SceneObject? parent) =>
        show(record.labelId, record.textId, record.fontSize, record.width, record.height, parent);

    public void Remove(SceneObject? label) => m_labelPoolList.Release(label);

    /// <summary>The labels are only forgotten: they go with what they hang on.</summary>
    public override void Dispose()
    {
        (m_labelInfo, m_textData) = (null, null);
        m_labelPoolList.Forget();
    }

    /// <summary>A size below 1 is the template's. An unknown label id shows nothing.</summary>
    protected SceneObject? show(int labelId, int textId, int fontSize, int width, int height, SceneObject? parent)
    {
        if (!Alive(parent) || m_labelInfo?.GetValueOrDefault(labelId) is not { } info)
            return null;
        // New labels are created under this manager's own object, so its layer is set before Take;
        // Snap then moves the label to its parent and that one's layer.
        Object.Layer = AppUIManager.GetLayer(App.UI.Main);
        var shown = m_labelPoolList.Take(labelId, parent, () => AppUIManager.CreateInstance(info.filePath, Object, m_tagName));
        ParentManager.Snap(shown, parent);
        var script = shown.GetComponent<ShowLabelScript>();
        // Written even when the text id is unknown, so that a reused label doesn't keep its last
        // words.
        script?.label?.Text = m_textData?.GetValueOrDefault(textId)?.text ?? "";
        script?.label?.TypeSize = fontSize >= 1 ? fontSize : info.fontSize;
        // Width and height fall back separately: a width of 200 and a height of 0, with 40 in the
        // table, give 200 by 40.
        script?.widget?.Size = new Vector2(width >= 1 ? width : info.width, height >= 1 ? height : info.height);
        return shown;
    }
}
