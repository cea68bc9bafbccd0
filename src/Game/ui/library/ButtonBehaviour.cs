using K7.Engine.Input;
using TovarLib.DelegateMethodType;

namespace TovarLib;

/// <summary>Holds what a click on its object does.</summary>
public sealed class ButtonBehaviour : Component
{
    private DelegateCallback_NoReturnArg0? onClickEvent;

    public void SetClickEvent(DelegateCallback_NoReturnArg0? onClick) => onClickEvent = onClick;

    protected override void Wake() => Object.GetOrAddComponent<TouchListener>().Clicked += _ => OnClick();

    public void OnClick() => onClickEvent?.Invoke();
}
