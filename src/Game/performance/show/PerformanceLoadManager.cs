/*
 * Builds everything a show needs from the list of its assets. Setting is run once as a coroutine,
 * and its order matters: the main screen first, then the stage and the render room, then the
 * timeline's contents, which hang on that stage. Within the last step come figures, narration,
 * tables and scenery, and the directors only when all of those exist. The results stay in Main,
 * StageAll and RenderTex, and the rest is handed to the shared timeline manager.
 */
using System.Collections;
using K7.Engine.Graphics;
using Kind = K7.Game.kPerformanceDownloadType;

namespace K7.Game;

/// <summary>Sets a show up, a little in each frame: controls, stage, figures, tables, scenery, and last the directors.</summary>
public sealed class PerformanceLoadManager(PerformanceData data, SceneObject parent, string tagName)
{
    /// <summary>After so many cues a table of sounds lets a frame pass.</summary>
    private const int CuesInAFrame = 20;

    /// <summary>Where figures wait until the timeline brings them in.</summary>
    private static readonly Vector3 BelowTheStage = new(0, -2000, 0);

    /// <summary>What a timeline may hang elsewhere, and is put back afterwards.</summary>
    private static readonly Kind[] ResetType = [Kind.Link_SdChr, Kind.Link_Obj];

    public static SceneObject Root
    {
        // Climbs from the UI manager and stops one step below the top of the tree. For a chain
        // World, App, UI, Manager it goes to UI, then to App, and stops because World has no
        // parent.
        get
        {
            var top = AppUIManager.Instance!.Object;
            while (top.Parent is { Parent: not null } above)
                top = above;
            return top;
        }
    }

    public PerformanceMain Main { get; private set; } = null!;

    public PerformanceStageAllMain StageAll { get; private set; } = null!;

    public PerformanceRenderTexMain RenderTex { get; private set; } = null!;

    private static PerformanceTimelineManager Timeline => PerformanceTimelineManager.Instance!;

    /// <summary>
    /// Replaces what the constructor was given. It must come before Setting, which reads these
    /// values as it goes.
    /// </summary>
    public void init(PerformanceData newData, SceneObject newParent, string newTagName) =>
        (data, parent, tagName) = (newData, newParent, newTagName);

    public IEnumerator Setting()
    {
        yield return initMain();
        yield return initStage();
        yield return initTimeline();
    }

    private IEnumerator initMain()
    {
        Main = AppUIManager.CreateInstance(PerformanceData.PathMain, App.UI.Main, tagName).GetComponent<PerformanceMain>()!;
        // Called by hand here, so that the timeline knows the link for the balloons before its
        // tables are loaded.
        Main.onAwake();
        yield return null;
    }

    private IEnumerator initStage()
    {
        StageAll = AppUIManager.CreateInstance(PerformanceData.PathAll, App.UI.D3D, tagName)
            .GetComponent<PerformanceStageAllMain>()!;
        var room = AppUIManager.CreateInstance(PerformanceData.PathRenderTex, Root, tagName);
        // The room hangs under Root, outside the UI panels, so its children are given the layer
        // for render textures here.
        room.SetLayerChildren(AppUIManager.GetLayer(App.UI.RenderTex), false);
        RenderTex = room.GetComponent<PerformanceRenderTexMain>()!;
        yield return null;
    }

    private IEnumerator initTimeline()
    {
        Timeline.SetTagName(tagName);
        yield return createSdChr();
        // Takes the first entry and ignores further ones. With no entry the show has no narration
        // panel.
        if (data.Asset.Get(Kind.UIPanel_Main_Narration) is [var narration, ..])
            Timeline.SetNarrationObj(AppUIManager.CreateInstance(narration.resourcePath, App.UI.Main, tagName));
        // One table after another, in the order of the array, each finished before the next
        // begins.
        foreach (var tables in Tables())
            yield return tables.Setting();
        yield return createObjectAsset();

        // A director looks for what it moves when it is made.
        yield return new TimelineSetBase(data.Asset.Get(Kind.TimelineDirectorAll)?.Take(1).ToArray(),
            path => Timeline.SetPlayableDirectorHelper(Director(path))).Setting();
        // Makes a director for each path that it is given, with a frame between them, while the
        // step above takes one entry at most.
        yield return new TimelineSetBase(data.Asset.Get(Kind.TimelineDirectorList), AddToList).Setting();
    }

    private PlayableDirectorHelper Director(string path) => PlayableDirectorHelperManager.Create(path, parent, tagName);

    private IEnumerator AddToList(string path)
    {
        Timeline.AddPlayableDirectotHelper(Director(path));
        yield return null;
    }

    private IEnumerator createSdChr()
    {
        var figures = new List<SceneObject>();
        // Without a cast the loop is empty, and the timeline is handed an empty set of figures.
        foreach (var sheet in data.Unit?.GetSdChrPaths() ?? [])
        {
            // The count is taken before the figure is added, so the first gets template 1, the
            // second template 2.
            var template = PerformanceData.GetPathSdChr(figures.Count + 1);
            var figure = AppUIManager.CreateInstance(template, StageAll.linkSdChrObj, tagName);
            figures.Add(figure);
            yield return null;
            figure.GetComponent<CharactorSdScript>()!.SetTexture(AppResourceManager.Load<Texture>(sheet, tagName));
            // Added to the figure's own position and not put in its place: a figure made at height
            // 50 waits at -1950.
            figure.LocalPosition += BelowTheStage;
            yield return null;
        }
        // The figures keep the order of the cast's paths.
        Timeline.SetSdChrObject([.. figures]);
    }

    /// <summary>
    /// Pairs each kind of table with the call that hands it to the timeline. Sounds and voices also
    /// get a player of their own and the limit of cues for a frame, and voices the ids of the cast,
    /// or none without a cast.
    /// </summary>
    private TimelineSetBase[] Tables() =>
    [
        new(data.Asset.Get(Kind.TimelineSoundFile), path =>
            Timeline.AddSoundData<TimelineSoundScriptableObject>(path, new PerformanceTimelineCriSound(), CuesInAFrame)),
        new(data.Asset.Get(Kind.TimelineVoiceFile), path => Timeline.AddVoiceData<TimelineVoiceScriptableObject>(
            data.Unit?.GetCharaIds() ?? [], path, new PerformanceTimelineCriVoice(), CuesInAFrame)),
        new(data.Asset.Get(Kind.TimelineMessageInfoFile), Timeline.AddMessageInfoData<TimelineMessageInfoScriptableObject>),
        new(data.Asset.Get(Kind.TimelineMessageDataFile), Timeline.AddMessageData<TimelineMessageDataScriptableObject>),
        new(data.Asset.Get(Kind.TimelineEmoIconFile), Timeline.AddEmoIconData<TimelineEmoIconScriptableObject>),
        new(data.Asset.Get(Kind.TimelineNarrationFile), path =>
            Timeline.AddNarrationData<TimelineNarrationScriptableObject>(path, tagName)),
        new(data.Asset.Get(Kind.TimelineShowLabelInfoFile), Timeline.AddShowLabelInfoData<TimelineShowLabelInfoScriptableObject>),
        new(data.Asset.Get(Kind.TimelineShowLabelDataFile), Timeline.AddShowLabelData<TimelineShowLabelDataScriptableObject>),
    ];

    private IEnumerator createObjectAsset()
    {
        // For each holder the objects placed for it, so that the timeline can put them back.
        var movable = new Dictionary<SceneObject, List<SceneObject>>();
        foreach (var (kind, entries) in data.Asset.All)
        {
            // Tables and directors are in the same list of assets, but have no holder and are
            // passed over here.
            if (HolderOf(kind) is not { } holder)
                continue;
            // Written out as a list, so that all objects of the kind are placed now and once. A
            // lazy sequence would place them when it is read, and again at each further reading.
            List<SceneObject> placed = [.. entries.Select(entry => Place(entry, holder))];
            if (ResetType.Contains(kind))
                movable[holder] = placed;
            // A frame passes after each kind, not after each object.
            yield return null;
        }
        Timeline.SetParentObjs(movable);
    }

    private SceneObject Place(PerformanceDownloadScriptableData entry, SceneObject holder)
    {
        // A path in the entry goes before the kind's holder. If nothing is found there, the object
        // hangs at the root of the world.
        if (entry.parentPath != "")
            holder = ScenePath.Find(entry.parentPath) ?? World.Current.Root;
        // No camera looks at the top of the tree: what hangs there stays on the layer that it was made for.
        var template = AppResourceManager.Load<SceneObject>(entry.resourcePath, tagName);
        var isOnTop = holder == Root || holder == World.Current.Root;
        // The third argument says whose layer the object takes: the holder's as a rule, the
        // template's own at the top of the tree, and the holder's again if no template was loaded.
        var placed = AppUIManager.createInstance(template, holder, isOnTop ? template ?? holder : holder, tagName);
        // Gives the object the name that the data asks for. An empty name leaves the one it was
        // made with.
        if (entry.objectName != "")
            placed.Name = entry.objectName;
        return placed;
    }

    /// <summary>Nothing for a kind that isn't placed.</summary>
    private SceneObject? HolderOf(Kind kind) => kind switch
    {
        Kind.None => World.Current.Root,
        Kind.App => Root,
        Kind.UIPanel_Main => AppUIManager.GetPanel(App.UI.Main)!.Object,
        Kind.UIPanel_RenderTex => RenderTex.panelRenderTexObj,
        Kind.UIPanel_3D => AppUIManager.GetPanel(App.UI.D3D)!.Object,
        Kind.All_CtrlScale => StageAll.ctrlScaleObj,
        Kind.Link_SdChr => StageAll.linkSdChrObj,
        Kind.Link_Obj => StageAll.linkObj,
        _ => null,
    };
}
