/*
 * Adds to the dialog base a reason to close by itself. The base calls ReflectSettingParams and
 * then SetForm when the belt opens, and OnUpdate at the end of each tick, where time and touch are
 * checked. Close only starts the way out; the base plays it.
 */
using K7.Engine.Input;
using K7.Engine.Platform;
using K7.Game;

namespace TovarLib;

/// <summary>A strip across the screen that goes by itself, after a time or at a touch. Under another dialog it waits.</summary>
public sealed class AdvancedDialogBelt : AdvancedDialogBase
{
    [Authored] private DialogBeltType[] DialogBeltKindAry = [];

    private DialogBeltSettingParams m_dialogBeltSettingParam = new();
    private float m_beginTime;

    protected override enDialogType DialogType => enDialogType.Belt;

    [Authored]
    public sealed class DialogBeltType
    {
        public Vector2 BaseSpriteSize;
        public Vector2 PanelCenter;
        public Vector2 PanelSize;
    }

    public sealed class DialogBeltSettingParams : DialogBaseSettingParams
    {
        public int DialogBeltTypeIndex { get; init; }

        public bool IsAutoClose { get; init; } = true;

        public bool IsTouchClose { get; init; } = true;

        /// <summary>In seconds.</summary>
        public float DisplayTime { get; init; } = 2;
    }

    public override void ReflectSettingParams(DialogBaseSettingParams settingParams)
    {
        base.ReflectSettingParams(settingParams);
        // Settings of another kind give the defaults: form 0, closing by time and by touch, 2
        // seconds.
        m_dialogBeltSettingParam = settingParams as DialogBeltSettingParams ?? new();
    }

    public override void SetForm()
    {
        // Without a form at that index the belt keeps its template's looks.
        if (m_dialogBeltSettingParam.DialogBeltTypeIndex >= DialogBeltKindAry.Length)
            return;
        var kind = DialogBeltKindAry[m_dialogBeltSettingParam.DialogBeltTypeIndex];
        BaseSprite.Size = kind.BaseSpriteSize;
        var panel = BodyParent.GetOrAddComponent<Panel>();
        (panel.ClipCenter, panel.ClipSize) = (kind.PanelCenter, kind.PanelSize);
    }

    /// <summary>
    /// Counted from waking, so the opening animation uses up part of DisplayTime.
    /// </summary>
    protected override void OnAwake() => m_beginTime = AppTime.time;

    protected override void OnUpdate()
    {
        var isDue = m_dialogBeltSettingParam.IsAutoClose && AppTime.time - m_beginTime > m_dialogBeltSettingParam.DisplayTime;
        var isTouched = m_dialogBeltSettingParam.IsTouchClose && InputRouter.CurrentOrNone?.Phase == PointerPhase.Ended;
        // Under another dialog a touch is lost, but a time that has run out stays so, and the belt
        // closes once it is topmost.
        if ((isDue || isTouched) && IsTopmost)
            Close();
    }
}
