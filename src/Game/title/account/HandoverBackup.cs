using static K7.Game.DialogNetworkError;
using TextId = K7.Game.FixedStringAppStringHandover.ID;

namespace K7.Game;

/// <summary>The page on which sign-ins are bound to the account and taken off it.</summary>
public sealed class HandoverBackup : CommonAnimatorObject
{
    [Authored] private CommonButton m_btnGoogle = null!;
    [Authored] private CommonButton m_btnFacebook = null!;
    [Authored] private CommonButton m_btnUnBindGoogle = null!;
    [Authored] private CommonButton m_btnUnBindFacebook = null!;
    [Authored] private CommonButton m_btnRelease = null!;
    [Authored] private Label m_labelGoogleName = null!;
    [Authored] private Label m_labelFacebookName = null!;

    /// <summary>What is said of the older backup: that there is none, and that there is one.</summary>
    [Authored] private SceneObject m_backup01 = null!;

    /// <inheritdoc cref="m_backup01"/>
    [Authored] private SceneObject m_backup02 = null!;

    public void Init()
    {
        m_btnGoogle.SetDelegate(_ => SignIn.WithGoogle(Bind));
        m_btnFacebook.SetDelegate(_ => SignIn.WithFacebook(Bind));
        m_btnUnBindGoogle.SetDelegate(_ => Unbind(GoogleOauthLogin.Service));
        m_btnUnBindFacebook.SetDelegate(_ => Unbind(FacebookOauthLogin.Service));
        m_btnRelease.SetDelegate(_ => SysRequestHandover.SnsCancel(onReleased));
    }

    /// <summary>Shows the bindings as the server told them last.</summary>
    public void setData()
    {
        if (SysRequest.Store.PlayerCfmunoauth?.body is not { } reply)
            return;
        ShowRow(reply.oauth_bind is { google: not 0 }, reply.google_name, m_labelGoogleName, m_btnGoogle, m_btnUnBindGoogle);
        ShowRow(reply.oauth_bind is { facebook: not 0 }, reply.facebook_name, m_labelFacebookName,
            m_btnFacebook, m_btnUnBindFacebook);
    }

    private static void ShowRow(bool isBound, string? name, Label label, CommonButton bind, CommonButton unbind)
    {
        label.Write(isBound ? name : "Not Found");
        bind.SetActive(!isBound);
        unbind.SetActive(isBound);
    }

    private static void Tell(UIDialog.Icon icon, TextId title, TextId text, Action? closed)
    {
        UIDialog? dialog = null;
        dialog = UIDialogManager.CreateSimple_Close(
            icon, SysString.GetHandover(title), SysString.GetHandover(text), _ => Close(dialog!, closed), App.UI.Front,
            AppSceneHandover.TagName);
        dialog.In();
    }

    private static void Close(UIDialog dialog, Action? closed) => dialog.Out(_ =>
    {
        dialog.Object.Destroy();
        closed?.Invoke();
    });

    private void Reload() => SysRequestHandover.getBindingInfo(OrTop(setData));

    private void Bind(UserDataEventArgs user, int isExisted)
    {
        if (isExisted == 1)
            Tell(UIDialog.Icon.Caution, TextId.Ho_Dialog_Title09, TextId.Ho_Dialog_Text07, null);
        else
            SysRequestHandover.Binging(user.oauth_id, user.type, user.name, user.email, OrTop(() =>
                Tell(UIDialog.Icon.Info, TextId.Ho_Dialog_Title03, TextId.Ho_Dialog_Text01, Reload)));
    }

    private void Unbind(string service)
    {
        UIDialog? question = null;
        question = UIDialogManager.CreateSimple_NoYes(
            UIDialog.Icon.Edit, SysString.GetHandover(TextId.Ho_Dialog_Title06), SysString.GetHandover(TextId.Ho_Dialog_Text03),
            _ => Close(question!, null), _ => Close(question!, () => SysRequestHandover.unLink(service, onUnbound)), App.UI.Front,
            AppSceneHandover.TagName);
        question.In();
    }

    private void onUnbound(enStatusCode status)
    {
        if (status == enStatusCode.OK)
            Tell(UIDialog.Icon.Info, TextId.Ho_Dialog_Title04, TextId.Ho_Dialog_Text02, Reload);
        else
            SignIn.Fail();
    }

    private void onReleased(enStatusCode status)
    {
        if (status == enStatusCode.AlreadyFlagged)
        {
            Tell(UIDialog.Icon.Info, TextId.Ho_Dialog_Title02, TextId.Ho_Release_Nothing, null);
            return;
        }
        if (status != enStatusCode.OK)
        {
            OpenTop(status);
            return;
        }
        HandoverDialogManager.Instance!.InCancel(() =>
        {
            m_backup01.SetActive(true);
            m_backup02.SetActive(false);
        });
    }
}
