/*
 * Draws the state of a show's controls and slides them in and out, but decides nothing about the
 * show. PerformanceMain sets the buttons' delegates and calls the Show methods after it has
 * changed the timeline. In and Out animate and remember where the controls are, while disp
 * switches them at once and leaves that memory alone.
 */
using static K7.Game.FixedStringAppStringShowMain.ID;
using static K7.Game.SysString;

namespace K7.Game;

/// <summary>What lies over a show: the clock at the left, four buttons at the right.</summary>
public sealed class PerformanceControls : MonoAutoHierarchy
{
    [Part("Label_Rest")] public Label restLabel = null!;
    [Part("Label_Time")] public Label timeLabel = null!;
    [Part("Btn_Skip")] public CommonButton skip = null!;
    [Part("Btn_Pause")] public CommonButton pause = null!;
    [Part("Btn_Disp")] public CommonButton hide = null!;
    [Part("Btn_Speed")] public CommonButton speed = null!;

    [Part("Left")] private CommonAnimatorObject m_left = null!;
    [Part("Right")] private CommonAnimatorObject m_right = null!;

    /// <summary>
    /// True at first, so that the first In really plays.
    /// </summary>
    private bool m_isOut = true;

    /// <summary>Whether the player hasn't hidden them.</summary>
    public bool IsEnable => m_left.Object.ActiveSelf;

    /// <summary>Whether the pause button offers to go on.</summary>
    public bool IsPause { get; private set; }

    public void ShowPaused(bool isPaused)
    {
        IsPause = isPaused;
        pause.SetSprite(isPaused ? "BtnAudio_1" : "BtnAudio_0");
        pause.SetLabel(GetShowMain(isPaused ? Shm_Btn_Start : Shm_Btn_Stop));
        // It only asks while something plays.
        skip.SetAvailable(!isPaused);
    }

    public void ShowFast(bool isFast)
    {
        speed.SetSprite(isFast ? "BtnDouble_1" : "BtnDouble_0");
        speed.Object.GetComponentInChildren<TovarLib.UILabelColorContainer>()!.ApplyColorIndex = isFast ? 1 : 0;
    }

    public void In(Action? finish)
    {
        // A second In plays nothing, but still calls back at once so that the caller isn't left
        // waiting.
        if (!m_isOut)
        {
            finish?.Invoke();
            return;
        }
        m_isOut = false;
        m_left.In();
        // Only the right side reports the end, so that finish runs once and not for each side.
        m_right.In(finish);
    }

    public void Out(Action? finish)
    {
        // Controls that the player has hidden have nothing to slide out, so the callback runs at
        // once. An event's result waits for it.
        if (m_isOut || !IsEnable)
        {
            finish?.Invoke();
            return;
        }
        m_isOut = true;
        m_left.Out();
        m_right.Out(() =>
        {
            // Switched off only after the animation, or it couldn't be seen.
            disp(false);
            finish?.Invoke();
        });
    }

    /// <summary>
    /// Brings hidden controls back without touching m_isOut, so a later Out still plays.
    /// </summary>
    public void On()
    {
        m_left.On();
        m_right.On();
    }

    public void disp(bool isShown)
    {
        m_left.SetActive(isShown);
        m_right.SetActive(isShown);
    }
}
