using TextId = K7.Game.FixedStringAppStringActing.ID;

namespace K7.Game;

/// <summary>Leads from a program to the page of its event.</summary>
public sealed class ActingEventButton : CommonAnimatorObject
{
    [Part] private CommonButton m_button = null!;

    private bool _isShown;

    public void OnAwake(Action<CommonButton.State> onClick) => m_button.SetDelegate(onClick);

    public void In(MEventObject m_event)
    {
        m_button.SetLabel(SysString.GetActing(m_event.Traits.CountsExperience ? TextId.Ac_ToEventTop : TextId.Ac_EventTop));
        _isShown = true;
        In();
    }

    public void Out()
    {
        if (_isShown)
            Out(() => SetActive(false));
        _isShown = false;
    }
}
