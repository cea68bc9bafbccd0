/*
 * Shows a batch of rewards as a scrolling list and picks the row of buttons that suits them. Init
 * comes first, then SetButtonDelegate and SetUIText as needed, and then one of the In overloads,
 * which all turn their input into reward items and end in Show. Show fills the list through
 * UIDialogReceiveRewardScrollMain, sorts the batch into music and other things, and switches to
 * the matching bar. Bars are built when first needed and kept, so the dialog can be shown again
 * with other rewards.
 */
using Position = K7.Game.CommonDialogButton.Position;

namespace K7.Game;

/// <summary>
/// Lists what came in at once, added up by kind. Its buttons lead to where the things are now: to the present box, and to the
/// jukebox when there is music among them.
/// </summary>
public sealed class UIDialogReceiveRewardScroll : UIDialog
{
    /// <summary>
    /// Holds the bars made so far; CloseOnly is the dialog's own button, entered by Init.
    /// </summary>
    private readonly Dictionary<kPrefabType, UIDialogButton> m_prefabDict = [];
    /// <summary>
    /// Read only while a bar is built, so an action set after that doesn't reach the existing bar.
    /// </summary>
    private readonly Dictionary<kReceiveButtonType, Action?> m_eventDict = [];
    private Dictionary<kPrefabType, string> m_prefabTextDict = [];
    private UIDialogReceiveRewardScrollMain? m_scrollMain;
    private string m_defaultText = "";
    private string m_tagName = "";

    public enum kReceiveButtonType
    {
        CloseOnly,
        ToPresent,
        ToJukeBox,
    }

    /// <summary>The bars, by the buttons that they have.</summary>
    public enum kPrefabType
    {
        CloseOnly,
        CloseToPresent,
        CloseToJukeBox,
        CloseToPresentToJukeBox,
    }

    public void Init(AppSceneType.SceneType sceneType, Action? onPressClose, string? uiText, string tagName)
    {
        (m_defaultText, m_tagName) = (uiText ?? "", tagName);
        // Without this component the list and its text are skipped, but the bars still work.
        m_scrollMain = ui?.GetComponent<UIDialogReceiveRewardScrollMain>();
        m_prefabDict[kPrefabType.CloseOnly] = button;
        // The indexer replaces an earlier action, whereas SetButtonDelegate keeps the first one it
        // was given.
        m_eventDict[kReceiveButtonType.CloseOnly] = onPressClose;
        m_scrollMain?.Init(tagName);
    }

    /// <summary>Sets what a button does, once and before the first rewards that need it.</summary>
    public void SetButtonDelegate(kReceiveButtonType receiveButtonType, Action? onPressButton) =>
        m_eventDict.TryAdd(receiveButtonType, onPressButton);

    /// <summary>The texts over the list, by the bar that goes with them. The others keep the usual one.</summary>
    public void SetUIText(params ReadOnlySpan<KeyValuePair<kPrefabType, string>> prefabTextPairs) =>
        m_prefabTextDict = new Dictionary<kPrefabType, string>(prefabTextPairs.ToArray());

    public void In(ItemEventInfoRootObject itemEventInfoRoot) => In(itemEventInfoRoot.item_event_info ?? []);

    public void In(ItemEventInfoObject[] itemEventInfos) =>
        Show(Array.ConvertAll(itemEventInfos, item => new Sys.RewardItem(item.type, item.num, item.option_id)));

    public void In(BoxItemListObject[] boxItemListObjects) =>
        Show(Array.ConvertAll(boxItemListObjects, item => new Sys.RewardItem(item.type, item.num, item.option_id)));

    private void Show(Sys.RewardItem[] rewards)
    {
        ShowGoods(rewards);
        base.In();
        m_scrollMain?.ResetScrollView(rewards);
        // Both flags are false for an empty batch, which therefore gets CloseOnly. Two coins and a
        // song set both and get the bar with three buttons.
        var hasMusic = Array.Exists(rewards, item => Sys.CheckItemType(item.type, Sys.ItemType.Music));
        var hasOthers = Array.Exists(rewards, item => !Sys.CheckItemType(item.type, Sys.ItemType.Music));
        var kind = (hasMusic, hasOthers) switch
        {
            (true, true) => kPrefabType.CloseToPresentToJukeBox,
            (true, false) => kPrefabType.CloseToJukeBox,
            (false, true) => kPrefabType.CloseToPresent,
            _ => kPrefabType.CloseOnly,
        };
        if (!m_prefabDict.ContainsKey(kind))
            m_prefabDict[kind] = CreateBar(kind);
        // Exactly one bar stays on; those from earlier calls are hidden, not destroyed.
        foreach (var (other, bar) in m_prefabDict)
            bar.SetActive(other == kind);
        m_scrollMain?.SetUIText(m_prefabTextDict.GetValueOrDefault(kind, m_defaultText));
    }

    private UIDialogButton CreateBar(kPrefabType kind)
    {
        // Only the bar that leads to both places has three buttons, which moves the present box
        // from the right to the centre and leaves the right to the jukebox.
        var isLong = kind == kPrefabType.CloseToPresentToJukeBox;
        var bar = LoadingRequestDialog.CreateButton(isLong ? Button.S_Mi_Po_Po : Button.S_Mi_Po, window.linkButton, m_tagName);
        Wire(Position.Left, kReceiveButtonType.CloseOnly, SysString.GetCommon(FixedStringAppStringCmn.ID.Btn_Close));
        if (kind != kPrefabType.CloseToJukeBox)
            Wire(isLong ? Position.Center : Position.Right, kReceiveButtonType.ToPresent,
                SysString.GetCommon(FixedStringAppStringCmn.ID.ToPresentBox));
        if (kind != kPrefabType.CloseToPresent)
            Wire(
                Position.Right, kReceiveButtonType.ToJukeBox, SysString.GetTitleList(FixedStringAppStringTitleList.ID.ToJukebox));
        return bar;

        void Wire(Position position, kReceiveButtonType type, string label)
        {
            bar.SetLabel(position, label);
            // A type for which no action was set yields null here instead of throwing.
            bar.SetDelegate(position, m_eventDict.GetValueOrDefault(type));
        }
    }
}
