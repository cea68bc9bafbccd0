/*
 * Fills one row of a recovery list as an item, an offer of gems or a video. The three Init methods
 * gather their texts and the action for the button, Show writes them, and changeColor then decides
 * whether the row can be used. A press goes to the shared manager, which asks and checks again
 * before anything is spent.
 */
using TovarLib;
using DialogId = K7.Game.FixedStringAppStringDialog.ID;
using ItemTextId = K7.Game.FixedStringAppStringD_ItemText.ID;

namespace K7.Game;

/// <summary>One way to get LP, SP or EXP. It is grey while it would do nothing.</summary>
public sealed class UIDialogRecoverItem : Component
{
    public const int OnColorIndex = 0, OffColorIndex = 1, DefaultItemCount = 1;
    public const string PathVideo = "Img/Item01/Applovin_item.png";

    private const int GemItem = 1;

    [Authored] private Picture m_img = null!;
    [Authored] private Label m_labelNum = null!;
    [Authored] private Label m_labelName = null!;
    [Authored] private Label m_labelInfo = null!;
    [Authored] private Label m_labelLimit = null!;
    [Authored] private CommonButton m_col = null!;
    [Authored] private WidgetColorContainer m_widgetColor = null!;

    private static UIDialogRecoverManager Manager => UIDialogRecoverManager.Of(null);

    /// <summary>
    /// Without a name or detail of its own the row shows the item's standard texts. An item that
    /// isn't held has an empty count rather than 0.
    /// </summary>
    public void Init(int id, int count, string? nameLabel = null, string? detailLabel = null)
    {
        var held = SysUser.GetItemObject(id);
        Show(
            SysPath.GetItem(id), held is { num: > 0 } ? $"{held.num}" : "", nameLabel ?? SysString.GetItemName(id),
            detailLabel ?? SysString.GetItemDetail(id), "Use", () => Manager.PressUseItem(id, count));
        // Has to follow Show, which blanks the limit label.
        if (held is { consume_date.Length: > 0 })
            m_labelLimit.Fill(Comm.Utils.ToLocalString(held.consume_date, "yyyy/MM/dd HH:mm:ss"), "");
        var effect = (Sys.ItemEffectType)(SysMaster.GetItemObject(id)?.effect_type ?? 0);
        // An item without an effect depends on the number held. Otherwise only the maximum counts:
        // LP and SP items turn grey at full points, EXP items don't.
        changeColor(effect == Sys.ItemEffectType.None ? held is { num: > 0 } : !UIDialogRecoverManager.IsAtMaximum(effect));
    }

    /// <summary>
    /// A lack of gems doesn't grey the row; the manager finds it after the question and offers gems
    /// then.
    /// </summary>
    public void InitDiamond(int num, bool isLP)
    {
        var detail = isLP ? ShopText.Of(DialogId.Diamond_Text01) : ShopText.Of(DialogId.Diamond_Text02, SysString.Sp, num);
        Show(
            SysPath.GetItem(GemItem), $"{SysUser.DiamondCount}", ShopText.Of(DialogId.Diamond_Number, num), detail, "Use",
            () => Manager.PressUseJewel(num, EffectOf(isLP)));
        changeColor(!UIDialogRecoverManager.IsAtMaximum(EffectOf(isLP)));
    }

    public void InitApplovin(bool isLP)
    {
        // Without an offer for this place the id falls to 0 and the row is grey, as it is when no
        // video is left.
        var video = SysRequestOfferwall.GetOfferwallListObject(UIDialogRecoverManager.PlaceOf(isLP));
        var id = video?.item_data?.FirstOrDefault()?.type ?? 0;
        Show(
            PathVideo, "", "Watch Video", SysString.GetItemText(isLP ? ItemTextId.ItemText004 : ItemTextId.ItemText006), "Go",
            () => Manager.PressUseVidoes(id, isLP));
        changeColor(video is { leave: > 0 } && !UIDialogRecoverManager.IsAtMaximum(EffectOf(isLP)));
    }

    private static Sys.ItemEffectType EffectOf(bool isLP) => isLP ? Sys.ItemEffectType.LP : Sys.ItemEffectType.SP;

    private void Show(string picture, string owned, string name, string detail, string verb, Action press)
    {
        FetchedPicture.Show(m_img, picture, Manager.TagName);
        m_labelNum.Write(owned);
        m_labelName.Write(name);
        m_labelInfo.Write(detail);
        // Wipes the date an earlier fill may have left; only Init writes a new one.
        m_labelLimit.Write("");
        m_col.SetLabel(verb);
        m_col.SetDelegate(_ => press());
    }

    private void changeColor(bool isAvailable)
    {
        m_widgetColor.ApplyColorIndex = isAvailable ? OnColorIndex : OffColorIndex;
        m_col.SetAvailable(isAvailable);
    }
}
