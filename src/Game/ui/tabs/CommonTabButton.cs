/*
 * A screen tab whose state is read back from its widgets: greyed out from the first colour
 * container, otherwise on or off from the sprite's name. CommonTab adds its selection through
 * SetDelegate, and a click plays the sound and passes on the state. The selection then repaints
 * through EnableTabColor, unless the tab is greyed out.
 */
using System.Globalization;

namespace K7.Game;

/// <summary>A tab of a screen, which may carry a badge with a number. Its picture says whether it is on.</summary>
public class CommonTabButton : CommonButtonBase
{
    private const int Label_OnColorIndex = 2;

    [Authored] private string m_onSpriteName = "TabBtn_1";
    [Authored] private string m_offSpriteName = "TabBtn_0";
    [Part("Ctrl_Pop")] private SceneObject? m_popRoot;
    [Part("Ctrl_Pop/*")] private Label? m_popNum;
    private Action<State>? onPress;
    private bool m_isInitializedOnPress;

    public enum State
    {
        GreyedOut,
        On,
        Off,
    }

    public State CurrentState
    {
        get
        {
            // Comes before the sprite checks because a greyed-out tab still carries its on or off
            // sprite.
            if (m_widgetCC is [{ ApplyColorIndex: OffColorIndex }, ..])
                return State.GreyedOut;
            if (m_sprite?.SpriteName == m_onSpriteName)
                return State.On;
            if (m_sprite?.SpriteName == m_offSpriteName)
                return State.Off;
            App.Assert($"{Object} is neither on nor off.");
            // A missing sprite or another name ends here, so SelectOneButton passes over the tab.
            return State.GreyedOut;
        }
    }

    /// <summary>Adds to what a press does. Everybody is told how the tab was before it.</summary>
    public void SetDelegate(Action<State>? onPress)
    {
        if (Listener is not { } listener)
            return;
        if (!m_isInitializedOnPress)
            listener.Clicked = OnClick;
        m_isInitializedOnPress = true;
        this.onPress += onPress;
    }

    public void EnableTabColor(bool enabled)
    {
        SetSprite(enabled ? m_onSpriteName : m_offSpriteName);
        // Only the label's colour waits while the tab is greyed out; the sprite has changed
        // already and remembers on or off.
        if (m_labelCC is not null && !IsGreyedOut)
            m_labelCC.ApplyColorIndex = enabled ? Label_OnColorIndex : OnColorIndex;
    }

    public override void SetGreyedOut(bool isGreyedOut)
    {
        base.SetGreyedOut(isGreyedOut);
        // Paints the present state again, so that a tab no longer greyed out gets its label colour
        // back. A name other than the on sprite's becomes off.
        EnableTabColor(m_sprite?.SpriteName == m_onSpriteName);
    }

    public void SetActivePop(bool enabled) => m_popRoot?.SetActive(enabled);

    public void SetPopNum(int num) => m_popNum?.Write(num.ToString(CultureInfo.InvariantCulture));

    protected override void playSound() => AppBasicCueSheet.TabPlay();

    private void OnClick(SceneObject touched)
    {
        playSound();
        onPress?.Invoke(CurrentState);
    }
}
