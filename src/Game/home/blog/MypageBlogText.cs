namespace K7.Game;

/// <summary>A paragraph of a blog entry.</summary>
public sealed class MypageBlogText : Component
{
    [Authored] public Label text = null!;
}
