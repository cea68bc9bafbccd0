/*
 * Carries only references for one log row, to two labels, a voice button and its animator, with no
 * logic of its own.
 */
namespace K7.Game;

/// <summary>One entry of the log.</summary>
public sealed class StoryLogItemMain : Component
{
    [Authored] public Label nameUILabel = null!;
    [Authored] public Label textUILabel = null!;
    [Authored] public SceneObject btnVoice = null!;
    [Authored] public Animator btnVoiceAnimator = null!;
}
