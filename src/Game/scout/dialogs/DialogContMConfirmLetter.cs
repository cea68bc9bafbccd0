namespace K7.Game;

/// <summary>How many letters of each kind there are. The tryouts' screen writes the numbers.</summary>
public sealed class DialogContMConfirmLetter : Component
{
    [Authored] public Label letterSNum = null!;
    [Authored] public Label letterNum = null!;
}
