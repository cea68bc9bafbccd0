using K7.Engine.Input;

namespace TovarLib;

/// <summary>Holds what a click on its object does.</summary>
public sealed class ButtonAction : Component
{
    private Action? m_onClickEvent;

    public void SetClickEvent(Action? onClick) => m_onClickEvent = onClick;

    protected override void Wake() => Object.GetOrAddComponent<TouchListener>().Clicked += _ => OnClick();

    public void OnClick() => m_onClickEvent?.Invoke();

    public void OnDestory() => m_onClickEvent = null;
}
