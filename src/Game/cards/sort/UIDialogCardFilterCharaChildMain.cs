namespace K7.Game;

/// <summary>The characters of one team in the card filter.</summary>
public sealed class UIDialogCardFilterCharaChildMain(Sys.TeamType teamType, CommonFilterButtons buttons)
{
    public Sys.TeamType TeamType => teamType;

    public CommonFilterButtons Buttons => buttons;

    /// <summary>Lights the button that stands for all of them, and no other.</summary>
    public void On_AllButtonOnly() => buttons.SetEnumList([buttons.AllButton!.EnumType!]);
}
