/*
 * Makes a title's cell from DegreeItemPath and shows the picture that belongs to a title id;
 * FriendDialogInfo calls Setup for each cell that its scroll view fills.
 */
namespace K7.Game;

/// <summary>One of another player's titles.</summary>
public sealed class FriendDegreeItem : Component
{
    [Authored] private Picture m_texture = null!;

    public FriendDegreeItem() => IsResting = true;

    public static FriendDegreeItem Create(SceneObject parent) =>
        AppUIManager.CreateInstance(AppSceneFriend.DegreeItemPath, parent, AppSceneFriend.TagName)
            .GetComponent<FriendDegreeItem>()!;

    public void Setup(int titleId) => m_texture.Show(FriendData.TitlePath(titleId), AppSceneFriend.TagName);
}
