/*
 * Builds a Yes/No dialog around another player's card. CreateIn makes the window, prepares the
 * card, lets the caller set the dialog up and only then shows it. Setup with a request type picks
 * the words and the request to send; the buttons merely record the answer in IsOk, which is read
 * when the dialog finishes.
 */
using System.Collections;
using static K7.Game.FixedStringAppStringFriend.ID;
using RequestType = K7.Game.AppSceneFriend.RequestType;
using TextId = K7.Game.FixedStringAppStringFriend.ID;

namespace K7.Game;

/// <summary>Shows another player and asks a question about them. The results of acts use it, too, for their guest.</summary>
public sealed class FriendDialogConfirm : LoadingRequestDialog
{
    [Authored] private AppSceneFriend.CardInfo m_card = null!;
    [Authored] private Label m_labelText = null!;

    private FriendData? m_data;

    /// <summary>Whether it was last closed with Yes.</summary>
    public bool IsOk { get; private set; }

    public static void CreateIn(Action<FriendDialogConfirm> del) => CreateIn("", "", AppSceneFriend.TagName, null, del);

    /// <summary>Needs <see cref="AppSceneFriend.DialogConfirmPath"/> and the guest's card to be downloaded.</summary>
    /// <param name="finishDel">Runs after either button.</param>
    /// <param name="del">Gets the dialog before it shows, to set it up.</param>
    public static void CreateIn(string title, string text, string tagName, Action? finishDel, Action<FriendDialogConfirm> del)
    {
        var dialog = CreateDialog(
            UIDialog.Window.Middle, UIDialog.Icon.Caution, UIDialog.Button.L_Ne_Po, title, AppSceneFriend.DialogConfirmPath,
            App.UI.Front, tagName).Dialog;
        var confirm = dialog.ui!.GetComponent<FriendDialogConfirm>()!;
        // The card is initialised before del runs, because del may call Setup, which fills that
        // card.
        confirm.Init(tagName, null);
        confirm.SetDialogYesNo(dialog, finishDel);
        confirm.m_labelText.Text = text;
        del(confirm);
        dialog.In();
    }

    public void Init(string tagName, Action<FriendData.Card>? openProfileDel) => m_card.Init(false, tagName, openProfileDel);

    /// <summary>
    /// Clears the last answer, so that a Yes given for an earlier player can't count for this one.
    /// </summary>
    public void Setup(FriendData data)
    {
        (IsOk, m_data) = (false, data);
        m_card.Setup(data);
    }

    public void Setup(FriendData data, RequestType type)
    {
        Setup(data);
        // A type without a case leaves the title, text and FinishDel as they are.
        switch (type)
        {
            case RequestType.Delete:
                Ask(Fr_Dialog_Title01, Fr_Dialog_Text01, AppSceneFriend.RequestDelete);
                break;
            case RequestType.Cancel:
                Ask(Fr_Dialog_Title05, Fr_Dialog_Text05, AppSceneFriend.RequestCancel);
                break;
            case RequestType.Deny:
                Ask(Fr_Dialog_Title09, Fr_Dialog_Text09, AppSceneFriend.RequestDeny);
                break;
            case RequestType.Agree:
                Ask(Fr_Dialog_Title07, Fr_Dialog_Text07, AppSceneFriend.RequestAgree);
                break;
            case RequestType.Request:
                Ask(Fr_Dialog_Title13, Fr_Dialog_Text14, AppSceneFriend.RequestRequest);
                break;
        }

        void Ask(TextId title, TextId text, Action<uint> request)
        {
            Dialog!.SetTitleText(SysString.GetFriend(title));
            m_labelText.Text = SysString.GetFriend(text);
            // IsOk is read when this runs, not now, so the request goes out only after Yes. For
            // example, Delete with Yes calls RequestDelete with the player's id, and with No
            // nothing is sent.
            FinishDel = () =>
            {
                if (IsOk)
                    request(data.playerId);
            };
        }
    }

    /// <summary>
    /// The assignment's value is also the result: true is stored and returned, which lets the
    /// dialog close, as onCancel's true does.
    /// </summary>
    protected override bool onOk() => IsOk = true;

    protected override bool onCancel()
    {
        IsOk = false;
        return true;
    }

    protected override void Shown() => Run(WriteTime());

    /// <summary>Other screens don't have the words for it yet.</summary>
    private IEnumerator WriteTime()
    {
        yield return SysString.LoadCategory(SysString.Category_AppSceneFriend);
        // Checked after the words have loaded, so it uses the player set by then; without a Setup
        // there is none, and the time is left alone.
        if (m_data is not null)
            AppSceneFriend.SetLoginTimeLabel(m_card.m_labelTime, m_data.dateLogin);
    }
}
