namespace K7.Game;

/// <summary>One banner of a strip.</summary>
public sealed class MypageBennerItem : Component
{
    /// <summary>Turns while the picture is on its way.</summary>
    [Authored] public SceneObject indicator = null!;
    [Authored] public Picture imgBnr = null!;
}
