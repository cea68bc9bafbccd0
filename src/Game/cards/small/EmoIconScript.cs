namespace K7.Game;

/// <summary>What somebody feels, in a small balloon. Its states are named for the icon and end in _In, _On and _Off.</summary>
public sealed class EmoIconScript : Component
{
    [Authored] public SceneObject? ctrlFukiBaseObj;
    [Authored] public Animator? ctrlFukiBaseAnimator;
}
