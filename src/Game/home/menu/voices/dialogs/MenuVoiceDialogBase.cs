namespace K7.Game;

/// <summary>Base of the gallery's dialogs. Each is always opened as the same kind, so it has only one window.</summary>
public abstract class MenuVoiceDialogBase() : RefilledDialog<MenuVoiceDialogBase>(startsHidden: true)
{
    public enum kDialogType
    {
        MoveExChange,
        MoveEventTop,
        CantEarn,
    }

    public void In(kDialogType type)
    {
        if (Enum.IsDefined(type))
            In();
    }
}
