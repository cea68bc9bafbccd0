/*
 * Lends balloons from a pool kept by type name and moves them with their figures. The tables of
 * types and lines are loaded and SetCharaObjes names the figures; then GetScript turns a record
 * into a BalloonOrder, and dress picks the figure, gets a balloon through GetObject and sets its
 * place, mirroring, text and size. m_monitorList pairs each balloon handed out with its figure,
 * and LateTick repositions those pairs until Remove takes the balloon back.
 */
namespace K7.Game;

/// <summary>
/// Hands out speech balloons and keeps them over their figures: a balloon lies flat on the screen, where the camera of the
/// stage sees the figure.
/// </summary>
public abstract class MessageManager : TableManager
{
    private const int LargeFont = 32;

    private readonly DisplayPool<string> m_messageObjectPoolList;
    private readonly List<(SceneObject charactorObj, SceneObject messageObj)> m_monitorList = [];
    private Dictionary<string, MessageInfoRecord>? m_messageInfo;
    private Dictionary<int, MessageRecord>? m_messageData;
    private SceneObject? m_linkBaloonObj;
    private SceneObject?[]? m_charaObjs;
    private Camera? m_camera3D;
    private Camera? m_camera2D;

    protected MessageManager(string tagName) => (m_tagName, m_messageObjectPoolList) = (tagName, new(this));

    public void AddInfoFromPath<T>(string path, string? tag) where T : class, IRecordList<MessageInfoRecord> =>
        AddInfoFromScriptableObject(AppResourceManager.Load<T>(path, tag), tag);

    public void AddInfoFromScriptableObject(IRecordList<MessageInfoRecord>? asset, string? tag = null) =>
        load(ref m_messageInfo, asset, record => record.messageType, tag);

    public void AddDataFromPath<T>(string path, string? tag) where T : class, IRecordList<MessageRecord> =>
        AddDataFromScriptableObject(AppResourceManager.Load<T>(path, tag), tag);

    public void AddDataFromScriptableObject(IRecordList<MessageRecord>? asset, string? tag = null) =>
        load(ref m_messageData, asset, record => record.messageId, tag);

    public void SetCharaObjes(SceneObject?[]? objects) => m_charaObjs = objects;

    public void SetLinkBalloon(SceneObject? target) => m_linkBaloonObj = target;

    /// <param name="owner">Who speaks when the record means another object and names none.</param>
    public BalloonScript? GetScript(CustomMessageCommentBehaviour.Data record, SceneObject? owner = null) =>
        dress(record.Order(owner));

    /// <summary>A balloon of the type over the figure, from the template or else from the table.</summary>
    public SceneObject? GetObject(SceneObject character, string typeName, SceneObject? template = null)
    {
        // A template wins over the table's path; with neither there is nothing to build, so the
        // result is null.
        var path = getFrameResourcePath(typeName);
        if (template is null && path == "")
            return null;
        if (!Alive(m_linkBaloonObj))
            m_linkBaloonObj = Object;
        m_camera3D ??= Stage.Current.CameraOf(AppUIManager.GetLayer(App.UI.D3D));
        m_camera2D ??= Stage.Current.CameraOf(AppUIManager.GetLayer(App.UI.Main));
        var balloon = m_messageObjectPoolList.Take(typeName, m_linkBaloonObj, () => template is null
            ? AppUIManager.CreateInstance(path, Object, m_tagName)
            : AppUIManager.CreateInstance(template, Object, m_tagName));
        // The hub's own layer is drawn by nobody.
        if (m_linkBaloonObj == Object)
            balloon.SetLayerChildren(AppUIManager.GetLayer(App.UI.Main), true);
        m_monitorList.Add((character, balloon));
        // Placed right away, since it would otherwise stay at its old spot until the next
        // LateTick.
        follow(character, balloon);
        balloon.LocalScale = character.LocalScale;
        return balloon;
    }

    public void Remove(SceneObject? balloon)
    {
        // Taken off the list so that LateTick no longer moves a balloon that waits in the pool.
        m_monitorList.RemoveAll(entry => entry.messageObj == balloon);
        m_messageObjectPoolList.Release(balloon);
    }

    public override void Dispose()
    {
        (m_messageInfo, m_messageData) = (null, null);
        m_messageObjectPoolList.DestroyAll();
        m_monitorList.Clear();
    }

    protected override void LateTick()
    {
        // Either object may be destroyed while its pair is still listed; such a pair is passed
        // over, not removed.
        foreach (var (character, balloon) in m_monitorList)
            if (character.IsAlive && balloon.IsAlive)
                follow(character, balloon);
    }

    /// <summary>
    /// Returns null before SetCharaObjes has given any figures, for an empty slot or a dead figure,
    /// for a type missing from the table, and for a balloon without a BalloonScript.
    /// </summary>
    protected BalloonScript? dress(in BalloonOrder order)
    {
        if (m_charaObjs is null)
            return null;
        var character = order.Slot == (int)FMessageOwner.Other ? order.Other : m_charaObjs.ElementAtOrDefault(order.Slot);
        if (!Alive(character) || GetObject(character, order.Type) is not { } balloon)
            return null;
        if (balloon.GetComponent<BalloonScript>() is not { } script)
        {
            // The balloon is already listed and out of the pool by now, so it must go back before
            // giving up.
            Remove(balloon);
            return null;
        }
        if (script.ctrlPosObj is { } body)
        {
            body.LocalPosition = new Vector3(order.Offset, balloon.LocalPosition.Z);
            body.WorldRotation = Euler.ToRotation(new Vector3(0, 0, order.Angle));
            mirror(body, order.ReverseAll);
        }
        if (script.ctrlBalloonLabelObj is { } text)
            mirror(text, order.ReverseText);
        if (script.ctrlBalloonUILabel is { } label)
            (label.Text, label.TypeSize) = (getSerif(order.MessageId), order.FontSize >= 1 ? order.FontSize : LargeFont);
        // Comes after the text and the type size, since Fit measures the printed line.
        script.Fit();
        return script;
    }

    /// <summary>
    /// Sets the sign instead of flipping it, so a reused balloon comes out right: a Y of -1.5
    /// becomes 1.5 when not mirrored and stays -1.5 when mirrored.
    /// </summary>
    private static void mirror(SceneObject part, bool isMirrored) =>
        part.LocalScale = part.LocalScale with { Y = MathF.CopySign(part.LocalScale.Y, isMirrored ? -1 : 1) };

    private string getSerif(int messageId) => m_messageData?.GetValueOrDefault(messageId)?.message ?? "";

    private string getFrameResourcePath(string typeName) => m_messageInfo?.GetValueOrDefault(typeName)?.filePath ?? "";

    /// <summary>
    /// The viewport position links the two cameras: a figure at (0.5, 0.5), the centre of the 3D
    /// view, puts its balloon at the centre of the 2D view. Without both cameras the balloon stays
    /// where it is.
    /// </summary>
    private void follow(SceneObject character, SceneObject balloon)
    {
        if (m_camera3D is not null && m_camera2D is not null)
            balloon.WorldPosition =
                m_camera2D.ViewportToWorld(m_camera3D.WorldToViewport(character.WorldPosition) with { Z = 0 });
    }
}
