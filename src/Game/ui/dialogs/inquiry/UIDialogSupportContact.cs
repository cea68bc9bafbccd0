using K7.Engine.Input;

namespace K7.Game;

/// <summary>Five subjects of which one is on, a box to confirm, and the button that sends.</summary>
public sealed class UIDialogSupportContact : MonoAutoHierarchy
{
    private const int SubjectCount = 5;

    [Part("Check_#")] private Sprite[] m_checkBtnSprite = [];
    [Part] private CommonButton? m_button;
    [Part] private Table? m_uiTable;

    public void SetDelegates(Action<int> choose, Action confirm, Action send)
    {
        for (var i = 0; i <= SubjectCount; i++)
        {
            var index = i;
            m_checkBtnSprite[i].Object.GetOrAddComponent<TouchListener>().Clicked = _ =>
            {
                AppBasicCueSheet.ClickPlay();
                if (index < SubjectCount)
                    choose(index);
                else
                    confirm();
            };
        }
        m_button?.SetDelegate(_ => send());
    }

    /// <summary>Turns one subject on and the others off.</summary>
    public void Choose(int subject)
    {
        for (var i = 0; i < SubjectCount; i++)
            Switch(m_checkBtnSprite[i], i == subject);
    }

    public void Confirm(bool isOn) => Switch(m_checkBtnSprite[SubjectCount], isOn);

    public void EnableSend(bool enable)
    {
        if (enable)
            m_button?.Enable();
        else
            m_button?.Disable();
    }

    public void LayOut() => m_uiTable?.LayOut();

    /// <summary>The names of a mark's two pictures differ in their last letter.</summary>
    private static void Switch(Sprite mark, bool isOn) => mark.SpriteName = mark.SpriteName[..^1] + (isOn ? '1' : '0');
}
