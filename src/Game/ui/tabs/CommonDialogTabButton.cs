/*
 * Keeps a dialog tab's on or off state in the name of its sprite alone. CommonDialogTab adds its
 * selection through SetDelegate when it wakes; a click then runs the joined callbacks, and that
 * selection repaints the tabs through EnableTabColor.
 */
using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>A tab of a dialog. Its picture says whether it is on.</summary>
public class CommonDialogTabButton : MonoAutoHierarchy
{
    private const string Tab_OnSpriteName = "TabBtn_1";
    private const string Tab_OffSpriteName = "TabBtn_0";
    private const int Label_OnColorIndex = 2;

    [Part] private BoxCollider? m_collider;
    [Part("Base")] private Sprite? m_sprite;
    [Part] private Label? m_label;
    [Part] private UILabelColorContainer? m_labelCC;
    private Action<State>? onPress;
    private bool m_isInitializedOnPress;

    public enum State
    {
        On,
        Off,
    }

    public State CurrentState => GetIsTabSelect ? State.On : State.Off;

    /// <summary>
    /// Without a sprite the comparison is with null, so the tab counts as off.
    /// </summary>
    public bool GetIsTabSelect => m_sprite?.SpriteName == Tab_OnSpriteName;

    /// <summary>Adds to what a press does. Everybody is told how the tab was before it.</summary>
    public void SetDelegate(Action<State>? onPress)
    {
        if (m_collider is null)
            return;
        // Clicked is assigned, not added to, so once is enough; later calls only extend onPress.
        if (!m_isInitializedOnPress)
            m_collider.Object.GetOrAddComponent<TouchListener>().Clicked = OnClick;
        m_isInitializedOnPress = true;
        this.onPress += onPress;
    }

    public void SetTabLabel(string? text) => m_label?.Write(text);

    public void EnableTabColor(bool enabled)
    {
        if (m_sprite is not null)
            m_sprite.SpriteName = enabled ? Tab_OnSpriteName : Tab_OffSpriteName;
        if (m_labelCC is not null)
            m_labelCC.ApplyColorIndex = enabled ? Label_OnColorIndex : 0;
    }

    private void OnClick(SceneObject touched)
    {
        AppBasicCueSheet.TabPlay();
        // The state is read before the first callback runs: a tab that was off passes Off,
        // although SelectOneButton then turns it on.
        onPress?.Invoke(CurrentState);
    }
}
