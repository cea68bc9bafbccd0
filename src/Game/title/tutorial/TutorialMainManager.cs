using System.Globalization;
using Info = K7.Game.TutorialMainInfoScriptableObject;

namespace K7.Game;

/// <summary>
/// Guides the player: blocks of pages spoken by the guide, and a lit spot with a hand that points at it, over the dimmed
/// screen. Screens know their step and ask for what belongs to it. It lives across screens until it is unloaded.
/// </summary>
public sealed class TutorialMainManager : MonoSingleton<TutorialMainManager>
{
    public const string TagName = "TutorialMain";
    public const string PathMask = "Prefab/UI/Tutorial/Tutorial_Mask.prefab";
    public const string PathNavi = "Prefab/UI/Tutorial/Tutorial_Navi.prefab";
    public const string PathCursor = "Prefab/UI/Tutorial/Tutorial_Cursor.prefab";
    public const string PathSpot = "Prefab/UI/Tutorial/RenderTexUI/BaseSpot.prefab";
    public const string PathUIRoot = "Prefab/UI/Tutorial/RenderTexUI/UIRoot_RenderTexUI.prefab";

    /// <summary>How long a spot is looked at.</summary>
    public const float FixedSecond = 3;

    private readonly Procedure m_proc = new();
    private AppCueSheet? m_cueSheet;
    private TutorialUIRoot? m_root;
    private TutorialMask? m_mask;
    private TutorialNavi? m_navi;
    private Info m_info = new();
    private bool m_isInit;
    private int m_restoringNumber;
    private int m_index = 1;
    private float m_second;
    private Action? onEndSpot;

    public enum AnchorType
    {
        T,
        C,
        B,
    }

    /// <summary>
    /// Whether the tutorial dims the screen, so that dialogs needn't: from a block's start to <see cref="OffFilter"/>.
    /// </summary>
    public bool IsFilter { get; private set; }

    // For a screen's life cycle, in this order -----------------------------------------------------------------------

    public static void Create()
    {
        if (Instance is not null)
            return;
        var own = new SceneObject(TagName, AppSceneManager.Instance!.Object)
        {
            LocalPosition = Vector3.One,
            Layer = AppUIManager.GetLayer(App.UI.RenderTexFore),
        };
        own.AddComponent<TutorialMainManager>();
        AppTagManager.Attach(own, TagName);
    }

    public static void DownloadResource()
    {
        if (Instance is null)
            return;
        var voice = SysSound.GetPartVoiceZurod();
        SysDownload.Download([voice.cueSheetAcbDownloadPath, voice.cueSheetAwbDownloadPath], TagName);
        SysDownload.Download([PathNavi, PathMask, PathCursor, PathSpot, PathUIRoot, Info.AssetPath], TagName);
    }

    public static void Init() => Instance?.init();

    public static void UnloadResource()
    {
        AppCueSheetManager.removeCueSheet(SysSound.GetPartVoiceZurod().cueSheetName);
        AppTagManager.ReleaseTags(TagName);
    }

    /// <summary>Where the tutorial goes on at a step; 0 for a step without a screen.</summary>
    public static ulong GetScreenId(int main_tutorial_id) =>
        Instance?.m_info.scenes.Find(scene => scene.restoringNumber == main_tutorial_id)?.screenId ?? 0;

    public static void PlayVoice(int cueId)
    {
        if (Instance is not { } manager)
            return;
        // A screen on which the guide speaks as a member of the cast takes the sheet away when it is left.
        var sheet = manager.m_cueSheet = manager.m_cueSheet.OrNone() ?? AddVoice();
        sheet?.stop();
        sheet?.playVoice(cueId.ToString(CultureInfo.InvariantCulture));
    }

    // The guide ------------------------------------------------------------------------------------------------------

    /// <inheritdoc cref="InNavi(int, Action?, KeyValuePair{string, string}[])"/>
    public void InNavi(TutorialMainDef.ID id, Action? finishDel, params KeyValuePair<string, string>[] args) =>
        InNavi((int)id, finishDel, args);

    /// <summary>
    /// Shows the step's next block of pages. The filter stays on after it, for a cursor or until it is taken off.
    /// </summary>
    /// <param name="finishDel">Runs when the guide has left; at once when there is no such block.</param>
    /// <param name="args">What stands for each "{key}" in the texts.</param>
    public void InNavi(int restoringNumber, Action? finishDel, params KeyValuePair<string, string>[] args)
    {
        m_index = restoringNumber == m_restoringNumber ? m_index + 1 : 1;
        m_restoringNumber = restoringNumber;
        var block = m_info.navis.Find(data => data.restoringNumber == restoringNumber && data.indexId == m_index);
        if (block is not { navis: [_, ..] pages })
        {
            finishDel?.Invoke();
            return;
        }
        OnFilter();
        Show(0);

        void Show(int index)
        {
            var (page, isOut) = (pages[index], index == pages.Count - 1);
            var text = args.Aggregate(page.text, (filled, pair) => filled.Replace($"{{{pair.Key}}}", pair.Value));
            m_navi!.Setup(page.faceId, page.cueId, text, isOut ? finishDel : () => Show(index + 1), isOut);
        }
    }

    // Spot and cursor ------------------------------------------------------------------------------------------------

    /// <summary>Lights a place and points at it. Only there the screen takes taps.</summary>
    /// <param name="onEndSpot">If given, the spot pulses, and this runs after <see cref="FixedSecond"/>.</param>
    public void InCursor(TutorialMainDef.CursorType type, Action? onEndSpot = null) => Point(type, onEndSpot, isIn: true);

    /// <summary>The same for something that isn't always in the same place, such as a list's entry.</summary>
    public void InCursor(TutorialMainDef.CursorType type, SceneObject? target) => Point(type, null, isIn: true, target);

    /// <summary>The same with filter and spot there at once.</summary>
    public void OnCursor(TutorialMainDef.CursorType type, Action? onEndSpot = null) => Point(type, onEndSpot, isIn: false);

    /// <summary>Takes spot and hand away. The screen stays dim and takes no taps.</summary>
    public void OffCursor()
    {
        m_mask?.OffCursor(enableCol: true);
        m_root?.OffSpot();
    }

    public void OnFilter()
    {
        IsFilter = true;
        m_mask?.OnFilter();
        m_root?.Filter.On();
    }

    /// <summary>Gives the screen back to the player.</summary>
    public void OffFilter()
    {
        IsFilter = false;
        m_mask?.OffCursor(enableCol: false);
        m_root?.OffSpot();
        m_root?.Filter.Off();
    }

    protected override void Tick() => m_proc.Update();

    private static AppCueSheet? AddVoice()
    {
        var voice = SysSound.GetPartVoiceZurod();
        return AppCueSheetManager.addCueSheetList(voice.cueSheetName, false, voice.cueSheetPath, null);
    }

    private void init()
    {
        if (m_isInit)
            return;
        m_isInit = true;
        m_cueSheet = AddVoice();
        m_info = AppResourceManager.Load<Info>(Info.AssetPath, TagName) ?? m_info;
        m_root = AppUIManager.CreateInstance(PathUIRoot, Object, TagName).GetComponent<TutorialUIRoot>();
        m_mask = AppUIManager.CreateInstance(PathMask, App.UI.Fore, TagName).GetComponent<TutorialMask>();
        m_navi = AppUIManager.CreateInstance(PathNavi, App.UI.Fore, TagName).GetComponent<TutorialNavi>();
        m_root?.Setup();
        m_mask?.Setup();
        m_navi?.SetActive(false);
    }

    private void Point(TutorialMainDef.CursorType type, Action? onEndSpot, bool isIn, SceneObject? target = null)
    {
        if (onEndSpot is not null)
        {
            this.onEndSpot = onEndSpot;
            m_second = 0;
            m_proc.Func = waitSpot;
        }
        if (m_root is null || m_mask is null)
            return;
        var data = m_info.cursors[(int)type];
        if (target is not null)
            data = data.MovedTo(PlaceOf(target, m_mask.Object));
        if (!isIn)
            m_root.Filter.On();
        else if (!IsFilter)
            m_root.Filter.In();
        m_root.OnSpot(data, isIn, isLoop: onEndSpot is not null);
        m_mask.InCursor(data);
    }

    /// <summary>Where it is seen on the mask. Lists have a camera of their own.</summary>
    private static Vector2 PlaceOf(SceneObject target, SceneObject mask)
    {
        var seenAt = Stage.Current.CameraOf(target)!.WorldToScreen(target.WorldPosition).AsVector2();
        return mask.ToLocal(AppUIManager.GetCamera(App.UI.Fore)!.ScreenToWorld(new(seenAt, 0))).AsVector2();
    }

    private void waitSpot()
    {
        m_second += AppTime.deltaTime;
        if (m_second < FixedSecond)
            return;
        // The callback may begin the next wait.
        var end = onEndSpot;
        (onEndSpot, m_proc.Func) = (null, null);
        end?.Invoke();
    }
}
