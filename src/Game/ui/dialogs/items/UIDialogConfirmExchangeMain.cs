/*
 * Fills one of two layouts, card or item, and hides the other. Setup picks the layout from the
 * received thing and the second given one, and lets each NameAria write its own place. In the item
 * layout Arrange first moves the given things to suit their number. Counts are multiplied here, so
 * the caller passes the amounts of a single exchange and how often it is done.
 */
using System.Globalization;
using CardNameType = K7.Game.SysString.CardNameType;

namespace K7.Game;

/// <summary>What is given and what is received, side by side. A card has a line more for its character.</summary>
public sealed class UIDialogConfirmExchangeMain : MonoAutoHierarchy
{
    [Part("Ctrl_Item")] private SceneObject? m_rootItem;
    [Part("Ctrl_Card")] private SceneObject? m_rootCard;
    [Part("Ctrl_Item/Before_1")] private NameAria m_before01 = null!;
    [Part("Ctrl_Item/Before_2")] private NameAria m_before02 = null!;
    [Part("Ctrl_Item/After")] private NameAria m_after = null!;
    [Part("Ctrl_Card/Before_1")] private NameAria m_beforeCard = null!;
    [Part("Ctrl_Card/After")] private NameAria m_afterCard = null!;

    public void Setup(
        int count, ItemEventInfoObject? beforeItem01, ItemEventInfoObject? beforeItem02, ItemEventInfoObject? afterItem01)
    {
        // The card layout has no place for a second given thing, so a card paid for with two kinds
        // falls back to the item layout.
        var isCard = afterItem01 is { type: (int)Sys.ItemType.Card } && beforeItem02 is null;
        m_rootCard?.SetActive(isCard);
        m_rootItem?.SetActive(!isCard);
        if (isCard)
        {
            m_beforeCard.Show(beforeItem01, CardNameType.CardName_CharaName_oneLine, count);
            m_afterCard.Show(afterItem01, CardNameType.CardNameOnlyBracket, count);
            // The character's name goes on its own line here, because the form used above gives
            // the card's name only. The item can't be null, since isCard has matched its type.
            m_afterCard.LabelName02?.Write(NameOf(afterItem01!, CardNameType.CharaNameOnly));
            return;
        }
        Arrange(hasSecond: beforeItem02 is not null);
        m_before01.Show(beforeItem01, CardNameType.CardName_CharaName_oneLine, count);
        // Runs even without a second thing: a null item clears the texts left from an earlier
        // exchange.
        m_before02.Show(beforeItem02, CardNameType.CardName_CharaName_oneLine, count);
        m_after.Show(afterItem01, CardNameType.CardName_CharaName_oneLine, count);
    }

    /// <summary>One thing that is given stands across from what is received; two stand above and below that line.</summary>
    private void Arrange(bool hasSecond)
    {
        if (m_rootItem?.FindDeep("Before_1") is not { } first || m_rootItem.FindDeep("Before_2") is not { } second)
            return;
        second.SetActive(hasSecond);
        // The first place mirrors the second about zero: with the second at Y -40 the first goes
        // to 40, and alone it goes to 0. The second is only hidden, never moved, so its height
        // still serves the next call.
        first.LocalPosition = first.LocalPosition with { Y = hasSecond ? -second.LocalPosition.Y : 0 };
    }

    private static string NameOf(ItemEventInfoObject item, CardNameType form) =>
        SysString.GetRewardItem(item.type, item.option_id, form, SysString.TitleNameType.TwoLine);

    /// <summary>The place of one thing: its name in a line or two, and how many.</summary>
    [Authored]
    public sealed class NameAria
    {
        [Part("Label_Name01")] private Label? m_labelName01;
        [Part("Label_Name02")] private Label? m_labelName02;
        [Part("Label_Num")] private Label? m_labelNum;
        [Part("Img_Item")] private Picture? _picture;

        public Label? LabelName01 => m_labelName01;

        public Label? LabelName02 => m_labelName02;

        public Label? LabelNum => m_labelNum;

        internal void Show(ItemEventInfoObject? item, CardNameType form, int count)
        {
            _picture?.Object.SetActive(item is not null);
            if (_picture is not null && item is not null)
                FetchedPicture.Show(
                    _picture, SysPath.GetIcon(item.type, item.option_id), AppTag.GetParentTagName(_picture.Object));
            m_labelName01?.Write(item is null ? "" : NameOf(item, form));
            // The cast widens the product before it can overflow an int: 100,000 times 50,000
            // gives 5,000,000,000.
            m_labelNum?.Write(item is null
                ? ""
                : ((long)count * item.num).ToString(CultureInfo.InvariantCulture)
                    + SysString.GetRewardUnit(item.type, item.option_id));
        }
    }
}
