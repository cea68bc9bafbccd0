namespace K7.Game;

/// <summary>The head of a blog entry: what it is called, and who wrote it.</summary>
public sealed class MypageBlogTitle : Component
{
    [Authored] public Label title = null!;
    [Authored] public Label name = null!;
}
