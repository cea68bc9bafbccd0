using K7.Engine.Input;
using TovarLib;

namespace K7.Game;

/// <summary>The button that calls the next favourite onto the home screen.</summary>
public sealed class MypageChangeBtn : Component
{
    private const int Slots = 6;

    [Authored] private Animator m_changeBtnAnimation = null!;
    [Authored] private BoxCollider m_changeBtn = null!;
    [Authored] private WidgetColorContainer m_changeBtnBase = null!;

    public static int selectCharaNumberOverCheck(int slot) => slot + 1 < Slots ? slot + 1 : 0;

    /// <param name="changeAction">Shows the new choice, and ends with <see cref="Enable"/>.</param>
    public void Initialize(Action? changeAction) => m_changeBtn.Object.OnTap(() =>
    {
        setGloabalValue();
        Enable(false);
        changeAction?.Invoke();
    });

    public void In(Action? action) => m_changeBtnAnimation.Move("In", action);

    public void Out(Action? action) => m_changeBtnAnimation.Move("Out", action);

    /// <summary>Goes on to the next slot in which somebody has lines.</summary>
    public void setGloabalValue()
    {
        var slot = AppGlobalManager.GetInt(AppSceneMypage.MypageMain_SelectCharaNumber, 0);
        for (var tried = 0; tried < Slots; tried++)
        {
            slot = selectCharaNumberOverCheck(slot);
            if (MypageVoiceManager.Instance?.charaVoiceDic.ContainsKey(slot) == true)
                break;
        }
        AppSceneMypage.Instance?.Select(slot);
    }

    /// <summary>While it is off, all touches wait.</summary>
    public void Enable(bool enable)
    {
        if (enable)
            AppUICollider.Off(this);
        else
            AppUICollider.On(this);
        m_changeBtnBase.ApplyColorIndex = enable ? 0 : 1;
    }
}
