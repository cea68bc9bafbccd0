/*
 * Shows a player's profile, lent cards and titles on three tabbed pages. The dialog is built once
 * by create, where Init wires the tabs and one button bar per kind of list; Setup then fills it
 * for a player and shows the bar of the list they came from. A button doesn't send a request
 * itself: it stores the next step in FinishDel and closes, and the confirm dialog asks from there.
 */
using System.Collections;
using static K7.Game.FixedStringAppStringFriend.ID;
using Position = K7.Game.CommonDialogButton.Position;
using RequestType = K7.Game.AppSceneFriend.RequestType;

namespace K7.Game;

/// <summary>
/// Another player on three pages: who they are, whom they lend, and their titles. Its buttons are those of their list.
/// </summary>
public sealed class FriendDialogInfo : FriendDialog
{
    public const string TagName = AppSceneFriend.TagName;

    [Authored] private CommonDialogTab m_tab = null!;

    /// <summary>In the order of the tabs.</summary>
    [Authored] private SceneObject[] m_pages = [];
    [Authored] private FriendProfilePage m_proflie = null!;

    /// <summary>Comedy, action, serious.</summary>
    [Authored] private TabGuest[] m_guests = [];
    [Authored] private UIScrollViewCamera m_titles = null!;

    /// <summary>A bar for each kind of list.</summary>
    private UIDialogButton[] m_buttons = [];
    private FriendData m_data = null!;

    /// <summary>
    /// The numbers index the tab buttons and m_pages, so the three must keep the same order.
    /// </summary>
    public enum TabType
    {
        Proflie,
        Guest,
        Favorite,
    }

    public static void CreateIn(Action<FriendDialogInfo> del) => AppSceneFriend.LoadingRequest(create(del));

    public void Setup(FriendData data, AppSceneFriend.ItemType itemType)
    {
        // Set first, because setupTitle and the button handlers read the player from this field
        // and not from an argument.
        m_data = data;
        m_proflie.Setup(data);
        // Pairs go by position, so m_guests must be in this order; Zip stops at the shorter side.
        foreach (var (guest, card) in m_guests.Zip([data.digest.comedy, data.digest.action, data.digest.serious]))
            guest.Setup(card);
        // The first Setup starts the scroll view and hands it setupTitle. Later ones only give the
        // new count, and the same callback then reads the new player's titles.
        if (m_titles.IsRecycle)
            m_titles.OnFilter(data.title.titles.Count, true);
        else
            m_titles.OnStart(AppSceneFriend.DegreeItemPath, data.title.titles.Count, TagName, setupTitle, null);
        SetTab(TabType.Proflie);
        // The list type's number picks the bar, so m_buttons must follow the order of ItemType.
        // For number 2 only the third bar, that of the waits, is active.
        foreach (var (i, bar) in m_buttons.Index())
            bar.SetActive(i == (int)itemType);
    }

    public void SetTab(TabType type)
    {
        // An undefined type would match no page and hide all of them, so it leaves the current
        // page up.
        if (!Enum.IsDefined(type))
            return;
        m_tab.SelectOneButton((int)type);
        foreach (var (i, page) in m_pages.Index())
            page.SetActive(i == (int)type);
    }

    private static IEnumerator create(Action<FriendDialogInfo> del)
    {
        var dialog = CreateDialog(
            UIDialog.Window.Wide, UIDialog.Icon.None, UIDialog.Button.L_Mi, null, AppSceneFriend.DialogInfoPath,
            App.UI.Front).Dialog;
        yield return null;
        var info = dialog.ui!.GetComponent<FriendDialogInfo>()!;
        info.SetDialog(dialog, null);
        // Comes after SetDialog, as Init takes the first bar and the parent of the others from
        // Dialog, and before del, since Setup needs the bars.
        info.Init();
        del(info);
        dialog.In();
    }

    private void Init()
    {
        m_proflie.Init();
        foreach (var guest in m_guests)
            guest.Init(false, TagName, null);
        foreach (var type in Enum.GetValues<TabType>())
            m_tab.SetDelegate((int)type, _ => SetTab(type));

        // Friends use the bar that the dialog came with; the other three are made under the same
        // parent.
        var (friend, ask, wait, search) =
            (Dialog!.button, Bar(UIDialog.Button.L_Mi_Ne), Bar(UIDialog.Button.S_Mi_Ne_Po), Bar(UIDialog.Button.L_Mi_Po));
        m_buttons = [friend, ask, wait, search];
        // Each bar gets a Close button: in the centre for friends, on the left for the rest, whose
        // other positions are wired below.
        foreach (var bar in m_buttons)
            wire(bar, bar == friend ? Position.Center : Position.Left, SysString.Close, null);
        wire(ask, Position.Right, SysString.GetFriend(CancelApp), RequestType.Cancel);
        wire(wait, Position.Center, SysString.GetFriend(Denial), RequestType.Deny);
        wire(wait, Position.Right, SysString.GetFriend(Approval), RequestType.Agree);
        wire(search, Position.Right, SysString.GetFriend(Application), RequestType.Request);

        UIDialogButton Bar(UIDialog.Button kind) => CreateButton(kind, Dialog!.window.linkButton, TagName);
    }

    private void wire(UIDialogButton bar, Position position, string label, RequestType? request)
    {
        bar.SetLabel(position, label);
        bar.SetDelegate(position, () =>
        {
            // Set at each tap, so Close clears a request left from an earlier use, and the confirm
            // dialog gets the player shown at the tap.
            FinishDel = request is { } type ? () => AppSceneFriend.OpenDialogConfirm(m_data, type) : null;
            OnFinish();
        });
    }

    private void setupTitle(int index, SceneObject cell) =>
        cell.GetComponent<FriendDegreeItem>()!.Setup(m_data.title.titles[index]);

    /// <summary>A card that is lent.</summary>
    [Authored]
    public sealed class TabGuest : AppSceneFriend.CardIcon
    {
        /// <summary>Holds the labels, which are alike for all three.</summary>
        public SceneObject m_root = null!;

        public void Setup(FriendData.Card card)
        {
            Setup(card, true);
            // Without a name the label is emptied, so that no earlier card's name stays.
            Find("Label_Name").Text = Sys.GetFixedString(Find("Label_Name"), card.name, card.charaName) ?? "";
            Find("Label_Lv").Text = $"{card.lv}";
            Find("Label_Comedy").Text = $"{card.comedy}";
            Find("Label_Action").Text = $"{card.action}";
            Find("Label_Serious").Text = $"{card.serious}";
            Find("Label_SkillLv").Text = $"{card.skillLvStar}";
            Find("Label_SkillName").Text = card.skillName;
            Find("Label_SkillInfo").Text = card.skillNameInfo;
        }

        private Label Find(string name) => m_root.FindDeep(name)!.GetComponent<Label>()!;
    }
}
