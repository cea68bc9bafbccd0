/*
 * Asks for read or skip and acts on the answer when the dialog finishes. onOk and onCancel just
 * note the answer in m_isSkip, and onFinish reads it. Reading leads straight to the title scene's
 * NextScene, while skipping first requests the step Scout_Navi and hands NextScene to OrTop.
 */
using TextId = K7.Game.FixedStringAppStringTutorial.ID;

namespace K7.Game;

/// <summary>Asks whether the tutorial begins with the story, or with the first tryout.</summary>
public sealed class TitleDialogPrologueSkip : LoadingRequestDialog
{
    private bool m_isSkip;

    public static void CreateIn(Action<TitleDialogPrologueSkip> del) => AppSceneTitle.LoadingRequest(TitleDialog.Build(
        () => TitleDialog.CreateDialogSimple(
            UIDialog.Window.Middle, UIDialog.Icon.None, UIDialog.Button.S_Ne_Po, SysString.GetTutorial(TextId.Tu_Dialog_Title01),
            App.UI.Fore),
        (question, dialog) =>
        {
            TitleDialog.Say(dialog, SysString.GetTutorial(TextId.Tu_Dialog_Text01));
            question.SetDialogReadSkip(dialog, question.onFinish);
        },
        del));

    protected override bool onOk()
    {
        m_isSkip = false;
        return true;
    }

    /// <summary>
    /// The assignment is the result too, so this returns true just as onOk does.
    /// </summary>
    protected override bool onCancel() => m_isSkip = true;

    /// <summary>
    /// Read when it is called. If the scene has no NextScene set, nothing happens.
    /// </summary>
    private static void NextScene() => AppSceneTitle.Instance!.NextScene?.Invoke();

    private void onFinish()
    {
        if (m_isSkip)
            SysRequestTutorial.SetMainTutorialID((int)TutorialMainDef.ID.Scout_Navi, DialogNetworkError.OrTop(NextScene));
        else
            NextScene();
    }
}
