namespace K7.Game;

/// <summary>The button that skips a draw's staging.</summary>
public sealed class ScoutMainUI : Component
{
    [Authored] public Animator ctrlBtnSet = null!;
    [Authored] public CommonButton btnSkip = null!;
}
