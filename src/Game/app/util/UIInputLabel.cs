using K7.Engine.Input;

namespace K7.Game;

/// <summary>What a template says about a label that the player types into.</summary>
public sealed class UIInputLabel : Component
{
    [Authored] public BoxCollider? boxCollider;
    [Authored] public Label? label;
    [Authored] public int wordCount;
    [Authored] public bool oneLine;
    [Authored] public bool onlyAlphabetAndNum;
}
