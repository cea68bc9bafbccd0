/*
 * Loads the three sequences of a set with their props and hands them to the flux manager. Change
 * must run to its end before Ready or End, because both look up the props under the id that it
 * stored. Sets are kept by id, so a later job with the same id skips the loading. Props are made
 * hidden, shown by Ready and hidden again by End.
 */
using System.Collections;
using Path = K7.Game.AppSceneArbeit.Path;

namespace K7.Game;

/// <summary>
/// Makes a set of sequences when it is first drawn. Each set gets all props of the area for itself, and only those of the
/// current one are active: that is how its sequences tell them from others of the same names.
/// </summary>
public sealed class InGameDataFlux(SceneObject parent, SceneObject parentItem, string tagName)
{
    private readonly Dictionary<int, SceneObject?[]> m_sequences = [];
    private readonly Dictionary<int, List<SceneObject>> m_itemObjList = [];
    /// <summary>
    /// Holds the props of all sets, each with the parent to which Reset returns it.
    /// </summary>
    private readonly List<(SceneObject Prop, SceneObject Home)> m_itemResetList = [];
    private int m_sequenceId;

    public IEnumerator Change(SheetSpot sheetSpot)
    {
        var id = m_sequenceId = sheetSpot.SequenceId;
        if (!m_sequences.TryGetValue(id, out var set))
        {
            m_sequences[id] = set = new SceneObject?[3];
            foreach (var (i, path) in new[] { Path.GetSeqAct01(id), Path.GetSeqAct02(id), Path.GetSeqAct03(id) }.Index())
            {
                // A path without an asset leaves its slot null. The pause after each one spreads
                // the loading over several frames.
                set[i] = Create(path, parent);
                yield return null;
            }
            m_itemObjList[id] = PlaceProps(sheetSpot.ArbeitData);
        }
        var manager = ArbeitFluxManager.Instance!;
        // The slots go in the order start, show, end, with a frame between them.
        manager.SetCurrentSequenceId(id);
        manager.SetFSequenceStart(set[0], id);
        yield return null;
        manager.SetFSequenceShow(set[1], id);
        yield return null;
        manager.SetFSequenceEnd(set[2], id);
    }

    public void Ready() => m_itemObjList[m_sequenceId].ForEach(prop => prop.SetActive(true));

    public void End()
    {
        // Props go home before they are hidden, so none stays under an object of a sequence.
        Reset();
        foreach (var prop in m_itemObjList[m_sequenceId])
        {
            prop.SetActive(false);
            prop.GetComponent<Animator>()?.Enabled = false;
        }
    }

    /// <summary>Sequences may have hung props on other things.</summary>
    public void Reset()
    {
        foreach (var (prop, home) in m_itemResetList.Where(item => item.Prop.Parent != item.Home))
            prop.SetParent(home);
    }

    private SceneObject? Create(string path, SceneObject below) =>
        AppResourceManager.Load<SceneObject>(path, tagName) is { } template
        ? AppUIManager.CreateInstance(template, below, tagName)
        : null;

    private List<SceneObject> PlaceProps(ArbeitDataScriptableObject area)
    {
        var props = new List<SceneObject>();
        foreach (var data in area.fluxPathList.SelectMany(set => set.dataList))
        {
            // Link_Obj means the parent given to the constructor; other paths are searched for in
            // the scene. An entry without a home or a template is left out.
            if ((data.parentPath == "Link_Obj" ? parentItem : ScenePath.Find(data.parentPath)) is not { } home
                || (props.Find(made => made.Name == data.objectName) ?? Create(data.TemplatePath, home)) is not { } prop)
                continue;
            if (data.objectName != "")
                prop.Name = data.objectName;
            prop.SetActive(false);
            props.Add(prop);
            m_itemResetList.Add((prop, home));
        }
        return props;
    }
}
