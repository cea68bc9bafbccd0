using static K7.Game.MenuProfileDialogManager;

namespace K7.Game;

/// <summary>Sends the profile's changed texts. One with a banned word comes back to its dialog.</summary>
public sealed class MenuProfileAPIManager : MonoSingleton<MenuProfileAPIManager>
{
    /// <param name="errorDel">What the dialog's OK does when it opens again after a refusal.</param>
    public void UserNameAPI(string userName, Action? finishDel, Action<string>? errorDel) =>
        SysRequestMenuProfile.ProfileUserName(
            userName, Route(InputDialogType.UserName, (() => LobiManager.Instance?.UpdateUserName()) + finishDel, errorDel));

    /// <inheritdoc cref="UserNameAPI"/>
    public void HeroineNameAPI(string heroineName, Action? finishDel, Action<string>? errorDel) =>
        SysRequestMenuProfile.ProfileHeroineName(heroineName, Route(InputDialogType.HeroineName, finishDel, errorDel));

    /// <inheritdoc cref="UserNameAPI"/>
    public void CommentAPI(string comment, Action? finishDel, Action<string>? errorDel) =>
        SysRequestMenuProfile.ProfileCommentName(comment, Route(InputDialogType.Comment, finishDel, errorDel));

    private static Action<enStatusCode> Route(InputDialogType type, Action? finishDel, Action<string>? errorDel) => status =>
    {
        if (status == enStatusCode.OK)
            finishDel?.Invoke();
        else if (status == enStatusCode.ContainedNgword)
            MenuProfileDialogManager.Instance!.EditOf(type).Refuse(errorDel);
        else
            DialogNetworkError.OpenTop(status);
    };
}
