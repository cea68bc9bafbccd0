using static K7.Game.FixedStringAppStringEvent.ID;

namespace K7.Game;

/// <summary>Switches between buttons and drums, and names those that aren't shown.</summary>
public sealed class EventTopRevivalButtonChangeInputType : CommonButton
{
    /// <param name="onPress">Switches, and tells what is shown now.</param>
    public void Init(Func<EventTopRevivalCtrlLvSelect.InputType> onPress)
    {
        Name(EventTopRevivalCtrlLvSelect.InputType.Button);
        SetDelegate(_ => Name(onPress()));
    }

    private void Name(EventTopRevivalCtrlLvSelect.InputType shown) =>
        SetLabel(EventWords.Text(shown == EventTopRevivalCtrlLvSelect.InputType.Drum ? Ev_Revival_LvBtn02 : Ev_Revival_LvBtn01));
}
