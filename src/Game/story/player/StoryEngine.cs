/*
 * Builds the story player on a single object and is the meeting point of its parts. Init adds the
 * managers as components, takes in the views and the loader, loads the stage's templates, hands
 * the touch handlers to the UI and, as its last step, starts the scenario. Managers find their way
 * back through StoryManager.Hub, which looks the engine up on the same object. Until Init has run,
 * the manager and view properties are null in spite of their non-null types. Views are looked up
 * here by name, and resources are loaded under one scene tag.
 */
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>The hub of the story player: through it commands and managers reach each other, the panels and the stage.</summary>
public sealed partial class StoryEngine : MonoSingleton<StoryEngine>
{
    /// <summary>
    /// Goes with the loads and instances made here, so that they share the tag of the story screen.
    /// </summary>
    private const string Tag = AppSceneStoryMain.TagName;

    public StoryScenarioPlayer scenarioPlayer { get; private set; } = null!;

    public StorySoundManager soundManager { get; private set; } = null!;

    public StoryTextManager textManager { get; private set; } = null!;

    public StoryFadeManager fadeManager { get; private set; } = null!;

    public StoryAnimationManager animationManager { get; private set; } = null!;

    public StoryChoiceManager choiceManager { get; private set; } = null!;

    public StoryMonologueManager monologueManager { get; private set; } = null!;

    public StoryTweenManager tweenManager { get; private set; } = null!;

    public StoryHistoryManager historyManager { get; private set; } = null!;

    public StoryUIManager storyUIManager { get; private set; } = null!;

    public StoryInputManager inputManager { get; private set; } = null!;

    public StoryLimeManager limeManager { get; private set; } = null!;

    public StoryInsteManager insteManager { get; private set; } = null!;

    public StoryMain storyMain { get; private set; } = null!;

    public StoryMonologueMain storyMonologueMain { get; private set; } = null!;

    public StoryTapAreaMain storyTapAreaMain { get; private set; } = null!;

    /// <summary>
    /// May stay null, unlike the other views: Init stores whatever it is given, so a reader has to
    /// check first.
    /// </summary>
    public StoryFilterMain? storyFilterMain { get; private set; }

    public Story3DMain story3DMain { get; private set; } = null!;

    public StoryLimeMain storyLimeMain { get; private set; } = null!;

    public StoryInsteMain storyInsteMain { get; private set; } = null!;

    public StoryDataLoader dataLoader { get; private set; } = null!;

    /// <summary>
    /// Empty until Init has stored the id that it was given.
    /// </summary>
    public string fileId { get; private set; } = "";

    /// <summary>
    /// The list object stays the same for the engine's whole life and only its contents change.
    /// </summary>
    public List<StoryChoiceMain> choiceList { get; } = [];

    /// <summary>The sounds that the story started and that still play.</summary>
    public Dictionary<string, StorySoundPlayer> currentCueList { get; } = [];

    /// <summary>The screen, which knows what is played and for whom.</summary>
    public AppSceneStoryMain Scene => field ??= GetComponent<AppSceneStoryMain>()!;

    /// <summary>What the troupe calls the player.</summary>
    public string PlayerName =>
        !Scene.storyViewerFlag && SysUser.Instance.heroine_name is { Length: > 0 } name ? name : StorySetting.kPlayerame;

    /// <summary>
    /// To be called once per engine, since each call adds all the managers again and starts the
    /// scenario. The managers come first, then the views and the loader, then the steps that use
    /// both.
    /// </summary>
    public void Init(string fileId_, StoryMain _storyMain, StoryMonologueMain _storyMonologueMain,
        StoryTapAreaMain _storyTapAreaMain, StoryFilterMain? _storyFilterMain, Story3DMain _story3DMain,
        StoryDataLoader _dataLoader, StoryLimeMain _storyLimeMain, StoryInsteMain _storyInsteMain, bool isAuto)
    {
        // They take their turns in this order, every frame.
        scenarioPlayer = Object.AddComponent<StoryScenarioPlayer>();
        soundManager = Object.AddComponent<StorySoundManager>();
        // Runs while the managers below, the views and the loader are still null, so the sound
        // manager's Init must not reach for them through the engine.
        soundManager.Init(this);
        textManager = Object.AddComponent<StoryTextManager>();
        fadeManager = Object.AddComponent<StoryFadeManager>();
        animationManager = Object.AddComponent<StoryAnimationManager>();
        choiceManager = Object.AddComponent<StoryChoiceManager>();
        monologueManager = Object.AddComponent<StoryMonologueManager>();
        tweenManager = Object.AddComponent<StoryTweenManager>();
        historyManager = Object.AddComponent<StoryHistoryManager>();
        storyUIManager = Object.AddComponent<StoryUIManager>();
        inputManager = Object.AddComponent<StoryInputManager>();
        limeManager = Object.AddComponent<StoryLimeManager>();
        insteManager = Object.AddComponent<StoryInsteManager>();

        (storyMain, storyMonologueMain, storyTapAreaMain) = (_storyMain, _storyMonologueMain, _storyTapAreaMain);
        (storyFilterMain, story3DMain) = (_storyFilterMain, _story3DMain);
        (storyLimeMain, storyInsteMain) = (_storyLimeMain, _storyInsteMain);
        (fileId, dataLoader) = (fileId_, _dataLoader);
        // Needs storyMain from the assignments above, so it cannot move up among the components.
        storyMain.ClearWindowText();
        // The templates are loaded before the scenario starts, so the stage has them when the
        // first line asks for a view. A load that yields null is stored as null.
        story3DMain.storyBaseChr = Template(SysPath.Prefab._3D.StoryMain.Path_Story_Chr);
        story3DMain.storyBaseBg = Template(SysPath.Prefab._3D.StoryMain.Path_Story_Bg01);
        story3DMain.storyBaseBg02 = Template(SysPath.Prefab._3D.StoryMain.Path_Story_Bg02);
        story3DMain.storyBaseObj = Template(SysPath.Prefab._3D.StoryMain.Path_Story_Obj01);
        story3DMain.storyBaseObj02 = Template(SysPath.Prefab._3D.StoryMain.Path_Story_Obj02);
        story3DMain.storyBaseIllust = Template(SysPath.Prefab._3D.StoryMain.Path_Story_Illust);
        // There is no snapshot yet, so Back and the log start switched off. saveHistory switches
        // them on: Back with the first snapshot, the log once some text has been shown.
        storyUIManager.windowVoiceOff();
        storyUIManager.historyBackBackOff();
        storyUIManager.historyLogWindowOff();

        // The handlers are handed over before the scenario starts, so that a tap on the very first
        // line already reaches them.
        storyUIManager.SetOnTouch(textManager.StoryInputTouch);
        storyUIManager.SetOnTouch(animationManager.StoryInputTouch);
        storyUIManager.SetOnTouch(inputManager.StoryInputTouch);
        storyUIManager.SetOnTouch(insteManager.StoryInputTouch);
        storyUIManager.SetOnTouch(limeManager.StoryInputTouch);
        storyUIManager.SetOnTouch(monologueManager.StoryInputTouch);
        // Stays last, because the scenario may use any manager, view or template from its first
        // line on.
        startScenario(isAuto);
    }

    /// <summary>
    /// Passes the lookup on to the stage and promises a figure, whereas the lookups below return
    /// null for a name that is not in their list.
    /// </summary>
    public StoryChrMain GetCharactor(string name) => story3DMain.GetCharactor(name);

    public StoryBgMain? GetBgMain(string name) => StoryView.Named(story3DMain.storyBgMainList, name);

    public StoryObjMain? GetObjMain(string name) => StoryView.Named(story3DMain.storyObjMainList, name);

    public StoryEffectMain? GetEffectMain(string name) => StoryView.Named(story3DMain.storyEffectMainList, name);

    public StoryIllustMain? GetIllustMain(string name) => StoryView.Named(story3DMain.storyIllustMainList, name);

    /// <summary>A new instance of a template, among the effects.</summary>
    public SceneObject GetPrefab(string path) => AppUIManager.CreateInstance(path, story3DMain.storyContainerEffect, Tag);

    /// <summary>Has the effect's pictures there before it comes.</summary>
    public static void PreparePrefab(string path) => Drawable.FetchAll(AppResourceManager.Load<SceneObject>(path, Tag));

    /// <summary>Nothing for a blank path.</summary>
    public static Texture? GetTexture(string? path) =>
        string.IsNullOrWhiteSpace(path) ? null : AppResourceManager.Load<Texture>(path, Tag);

    public static void DestroyGameObject(SceneObject target) => target.Destroy();

    public static void DestroyImmediateGameObject(SceneObject target) => target.DestroyNow();

    /// <summary>The place for a trace while a fault is hunted; it writes nothing.</summary>
    public static void Log(string message, string color = "", string title = "")
    {
    }

    /// <summary>
    /// Replaces every occurrence of the placeholder; text without one comes back unchanged.
    /// </summary>
    public string WithPlayerName(string text) => text.Replace(StorySetting.kReplacePlayerName, PlayerName);

    /// <summary>
    /// Null when the load gives nothing, and the caller passes that on to the stage.
    /// </summary>
    private static SceneObject? Template(string path) => AppResourceManager.Load<SceneObject>(path, Tag);

    private void startScenario(bool isAuto)
    {
        // The cue sheets are handed over before StartScenario, so that the first line's sounds
        // find them registered.
        soundManager.AddCueSheet(dataLoader.soundDatas);
        storyUIManager.MakeButton();
        scenarioPlayer.StartScenario(OnScenarioEnd, isAuto);
        // The scenario player got the flag in the call above, and managers read it there through
        // IsAuto. This call only brings the UI in line with it.
        if (isAuto)
            storyUIManager.AutoOn(true);
    }
}
