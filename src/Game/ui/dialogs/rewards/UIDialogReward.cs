using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Hands over one reward, with its picture and a sentence.</summary>
public sealed class UIDialogReward : UIDialog
{
    private Sys.RewardItem? m_reward;

    /// <summary>The cards of those who are glad of it. Without any, it is one of the player's favorites.</summary>
    public IReadOnlyList<int> EarnedBy { get; set; } = [];

    private UIDialogRewardItem? Item => ui?.GetComponent<UIDialogRewardItem>();

    /// <summary>Setting nothing keeps the text.</summary>
    public string? ItemText
    {
        get => Item?.labelItem.Text;
        set
        {
            if (value is not null)
                Item?.labelItem.Write(value);
        }
    }

    /// <summary>Setting nothing keeps the picture.</summary>
    public Texture? Texture
    {
        get => Item?.textureItem.Texture;
        set
        {
            if (value is null || Item is not { } item)
                return;
            item.textureItem.Texture = value;
            Celebrate(new Win { Size = Vector2.One });
        }
    }

    /// <param name="item_type">A <see cref="Sys.ItemType"/>.</param>
    /// <param name="option_id">Which card, item or the like.</param>
    public void Additional(int item_type, int num, int? option_id)
    {
        ItemText = RewardWords.Fill(
            SysString.GetDialog(FixedStringAppStringDialog.ID.Di_InfoSet_Reward), item_type, num, option_id);
        m_reward = new(item_type, num, option_id);
    }

    public override void In(GameObjectDelegate? finishDel = null, GameObjectDelegate? updateDel = null)
    {
        if (m_reward is not null)
        {
            var win = Win.Of([m_reward]);
            // Whoever joins is glad of it themselves.
            Celebrate(win.Cards.Count > 0 ? win : win with { Cards = EarnedBy });
        }
        base.In(finishDel, updateDel);
    }
}
