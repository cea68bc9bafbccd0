namespace TovarLib;

/// <summary>
/// Base of the framework's dialogs. A filter dims the screen, the window comes in, stays, goes out, and the filter with it. Of
/// several dialogs one filter shows: a new one takes it over from the one below, and gives it back.
/// </summary>
public abstract class AdvancedDialogBase : Component
{
    public const string WINDOW_ANIM_IN = "Window_Base_In";
    public const string WINDOW_ANIM_OUT = "Window_Base_Out";
    public const string WINDOW_ANIM_OFF = "Window_Base_Off";
    public const string WINDOW_ANIM_INOUT = "Window_Base_InOut";
    public const string FILTER_ANIM_IN = "Window_Filter_In";
    public const string FILTER_ANIM_OUT = "Window_Filter_Out";
    public const string FILTER_ANIM_ON = "Window_Filter_On";

    /// <summary>The dialogs that have started, the topmost last.</summary>
    private static readonly PerGame<List<AdvancedDialogBase>> OpenDialogs = new(() => []);

    [Authored] protected SceneObject FilterObj = null!;
    [Authored] protected Animator DialogAnimator = null!;
    [Authored] protected Animator FilterAnimator = null!;
    [Authored] protected WidgetColorContainer FilterColors = null!;
    [Authored] protected Sprite BaseSprite = null!;
    [Authored] protected SceneObject BodyParent = null!;

    private DialogBaseSettingParams? m_settingParams;
    private Action? m_closedEvent;
    private SceneObject? m_body;
    private enFilterColor m_filterColor;
    private bool m_isPrevFilterOff;
    private bool m_canSetupBody;

    public enum enDialogType
    {
        None,
        Box,
        Belt,
    }

    public enum enFilterColor
    {
        Dark,
        Thin,

        /// <summary>No filter at all.</summary>
        Clear,
    }

    public enum enStep
    {
        None,
        StartOpenFilterAnim,
        PlayingOpenFilterAnim,
        StartOpenDialogAnim,
        PlayingOpenDialogAnimFirst,
        PlayingOpenDialogAnim,
        Display,
        StartCloseDialogAnim,
        PlayingCloseDialogAnimFirst,
        PlayingCloseDialogAnim,
        StartCloseFilterAnim,
        PlayingCloseFilterAnim,
        Fin,
    }

    public class DialogBaseSettingParams
    {
        public enFilterColor FilterColor { get; init; }

        /// <summary>Called when the dialog has gone.</summary>
        public Action? ClosedEvent { get; init; }
    }

    public int Handle { get; private set; }

    public enStep Step { get; private set; }

    public bool IsUseFilter => m_filterColor != enFilterColor.Clear;

    /// <summary>How far this dialog's panels were raised to lie above the others, and the highest of them then.</summary>
    public int AddDepth { get; private set; }

    public int MaxDepth { get; private set; }

    internal int MaxDepthOtherDialog { get; set; }

    protected abstract enDialogType DialogType { get; }

    /// <summary>The open ones, the topmost last.</summary>
    private static List<AdvancedDialogBase> s_dialogList => OpenDialogs.Value;

    protected bool IsTopmost => s_dialogList.LastOrDefault() == this;

    public void SetSettingParams(DialogBaseSettingParams settingParams) => m_settingParams = settingParams;

    public void SetFilterColor(enFilterColor color)
    {
        m_filterColor = color;
        FilterColors.ApplyColorIndex = (int)color;
    }

    /// <summary>Takes over what the dialog was made with; each kind keeps what is its own.</summary>
    public virtual void ReflectSettingParams(DialogBaseSettingParams settingParams)
    {
        m_closedEvent = settingParams.ClosedEvent;
        SetFilterColor(settingParams.FilterColor);
    }

    public SceneObject? GetBody() => m_body.OrNone();

    /// <summary>Puts something into the window; before the dialog starts it waits.</summary>
    public virtual void SetBody(SceneObject body)
    {
        m_body = body;
        if (m_canSetupBody)
            SetupBody();
    }

    public virtual void SetupBody()
    {
        if (m_body.OrNone() is { } body && body.Parent != BodyParent)
            Place(body, BodyParent);
    }

    /// <summary>A dialog on its way out isn't disturbed.</summary>
    public virtual void Close()
    {
        if (Step <= enStep.Display)
            Step = enStep.StartCloseDialogAnim;
    }

    public void MakeHandle()
    {
        Handle = HashCode.Combine(Object.GetHashCode(), K7.Game.AppRandom.Shared.Next(999999));
        Object.Name = $"Dialog_{Handle}({DialogType})";
    }

    /// <summary>Gives the dialog the looks of its kind.</summary>
    public abstract void SetForm();

    protected virtual void OnAwake()
    {
    }

    protected virtual void OnStart()
    {
    }

    protected virtual void OnUpdate()
    {
    }

    protected virtual void OnExecOnOpenAnimStart()
    {
    }

    /// <summary>The window has been there for a frame.</summary>
    protected virtual void OnExecOnOpenAnimStartNextFrame()
    {
    }

    protected virtual void OnExecOnOpenAnimFinish()
    {
    }

    protected virtual void OnExecOnCloseAnimStart()
    {
    }

    protected virtual void OnExecOnCloseAnimStartNextFrame()
    {
    }

    /// <summary>The dialog has gone, and its filter with it.</summary>
    protected virtual void OnExecOnCloseAnimFinish() => m_closedEvent?.Invoke();

    protected override void Wake()
    {
        OnAwake();
        MakeHandle();
    }

    protected override void Begin()
    {
        s_dialogList.Add(this);
        // A dialog that nobody described never opens.
        if (m_settingParams is not null)
            Open(m_settingParams);
        OnStart();
    }

    private void Open(DialogBaseSettingParams settingParams)
    {
        ReflectSettingParams(settingParams);
        m_settingParams = null;
        SetForm();
        m_canSetupBody = true;
        SetupBody();
        SetDrawPriority();
        if (Step != enStep.None)
            return; // somebody has closed it already
        if (!IsUseFilter)
        {
            Step = enStep.StartOpenDialogAnim;
        }
        else if (s_dialogList.Exists(other => other != this && other.FilterObj.ActiveSelf))
        {
            m_isPrevFilterOff = true;
            ShowFilter();
            Step = enStep.StartOpenDialogAnim;
        }
        else
        {
            Step = enStep.StartOpenFilterAnim;
        }
    }

    protected override void Tick()
    {
        switch (Step)
        {
            case enStep.StartOpenFilterAnim:
                FilterObj.SetActive(true);
                FilterAnimator.Play(FILTER_ANIM_IN);
                Step++;
                break;
            case enStep.StartOpenDialogAnim:
                DialogAnimator.Play(WINDOW_ANIM_IN);
                OnExecOnOpenAnimStart();
                TakeFilterOver();
                Step++;
                break;
            case enStep.PlayingOpenDialogAnimFirst:
                OnExecOnOpenAnimStartNextFrame();
                Step++;
                break;
            case enStep.StartCloseDialogAnim:
                DialogAnimator.Play(WINDOW_ANIM_OUT);
                OnExecOnCloseAnimStart();
                Step++;
                break;
            case enStep.PlayingCloseDialogAnimFirst:
                OnExecOnCloseAnimStartNextFrame();
                Step++;
                break;
            case enStep.PlayingCloseDialogAnim when DialogAnimator.NormalizedTime >= 1:
                GiveFilterBack();
                break;
            case enStep.StartCloseFilterAnim:
                FilterAnimator.Play(FILTER_ANIM_OUT);
                Step++;
                break;
            case enStep.PlayingCloseFilterAnim when FilterAnimator.NormalizedTime >= 1:
                Leave();
                Step = enStep.Fin;
                break;
            case enStep.PlayingOpenFilterAnim when FilterAnimator.NormalizedTime >= 1:
                Step++;
                break;
            case enStep.PlayingOpenDialogAnim when DialogAnimator.NormalizedTime >= 1:
                OnExecOnOpenAnimFinish();
                Step++;
                break;
            case enStep.Fin:
                Object.Destroy();
                Step = enStep.None;
                break;
        }
        OnUpdate();
    }

    protected override void Destroyed() => s_dialogList.Remove(this);

    /// <summary>Hangs something below a part of the dialog, right where that is.</summary>
    internal static void Place(SceneObject part, SceneObject parent)
    {
        part.SetActive(true);
        part.SetParent(parent);
        (part.LocalPosition, part.LocalRotation, part.LocalScale) = (default, Quaternion.Identity, Vector3.One);
    }

    /// <summary>Raises the dialog's panels above those of the other dialogs.</summary>
    public void SetDrawPriority()
    {
        var depth = FilterObj.GetComponent<Panel>()?.Depth ?? 0;
        AddDepth = depth < MaxDepthOtherDialog ? MaxDepthOtherDialog - depth + 2 : 0;
        foreach (var panel in Object.GetComponentsInChildren<Panel>(includeInactive: true))
        {
            panel.Depth += AddDepth;
            MaxDepth = Math.Max(MaxDepth, panel.Depth);
        }
    }

    private void ShowFilter()
    {
        FilterObj.SetActive(true);
        FilterAnimator.Play(FILTER_ANIM_ON);
    }

    /// <summary>The dialog below loses its filter, but for the very first, which keeps it under all others.</summary>
    private void TakeFilterOver()
    {
        var place = s_dialogList.IndexOf(this);
        if (m_isPrevFilterOff && place >= 2)
            s_dialogList[place - 1].FilterObj.SetActive(false);
        m_isPrevFilterOff = false;
    }

    private void GiveFilterBack()
    {
        var below =
            s_dialogList.FindLastIndex(Math.Max(s_dialogList.Count - 2, 0), dialog => dialog != this && dialog.IsUseFilter);
        if (IsUseFilter && below < 0)
        {
            Step = enStep.StartCloseFilterAnim;
            return;
        }
        if (IsUseFilter)
            s_dialogList[below].ShowFilter();
        Leave();
        if (!IsUseFilter)
        {
            Step = enStep.Fin;
            return;
        }
        Object.Destroy();
        Step = enStep.None;
    }

    private void Leave()
    {
        s_dialogList.Remove(this);
        AdvancedDialogManager.GetInstance()?.RemoveDialogInDictionaryDialog(Handle);
        OnExecOnCloseAnimFinish();
    }
}
