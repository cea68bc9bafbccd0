using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Hands over one reward, with its picture and a sentence.</summary>
public sealed class UIDialogReward : UIDialog
{
    private UIDialogRewardItem? Item => ui?.GetComponent<UIDialogRewardItem>();

    /// <summary>Setting nothing keeps the text.</summary>
    public string? ItemText
    {
        get => Item?.Text;
        set
        {
            if (value is not null)
                Item?.SetText(value);
        }
    }

    /// <summary>Setting nothing keeps the picture.</summary>
    public Texture? Texture
    {
        get => Item?.Texture;
        set
        {
            if (value is not null)
                Item?.SetTexture(value);
        }
    }

    /// <param name="item_type">A <see cref="Sys.ItemType"/>.</param>
    /// <param name="option_id">Which card, item or the like.</param>
    public void Additional(int item_type, int num, int? option_id)
    {
        var name = SysString.GetRewardItem(item_type, option_id, SysString.CardNameType.Default, SysString.TitleNameType.TwoLine);
        var count = SysString.GetRewardNum(item_type, num, option_id);
        // Of some things there is only one.
        ItemText = count == "" ? name : SysString.Format(
            SysString.GetDialog(FixedStringAppStringDialog.ID.Di_InfoSet_Reward), name, count, SysString.GetRewardUnit(item_type, option_id));
        Texture = AppResourceManager.Load<Texture>(SysPath.GetIcon(item_type, option_id), TagName);
    }
}
