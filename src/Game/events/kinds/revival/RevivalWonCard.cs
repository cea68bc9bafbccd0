/*
 * Fills one card slot of the dialog about the first run, from all rewards that give the same card.
 * The array must not be empty, since picture and rarity come from its first entry; grouping by
 * card id ensures that.
 */
using K7.Engine.Graphics;
using TovarLib;
using static K7.Game.FixedStringAppStringRevivalEventSel.ID;

namespace K7.Game;

/// <summary>A rare card of a past event, with how many of it the player won then.</summary>
public sealed class RevivalWonCard : Component
{
    [Authored] private Picture m_imgChr = null!;
    [Authored] private Label m_label = null!;
    [Authored] private WidgetColorContainer m_base = null!;

    /// <param name="rewards">All that give this card.</param>
    public void Show(RevivalEventSelectDialogManager.RewardClass[] rewards)
    {
        var won = rewards.Count(reward => reward.getFlag);
        m_imgChr.Texture =
            AppResourceManager.Load<Texture>(SysPath.GetCardIcon(rewards[0].cardId ?? -1), AppSceneRevivalEventSelect.TagName);
        var words = (Sys.Rarity)rewards[0].rarity switch
        {
            Sys.Rarity.SR => SysString.GetRevivalEventSel(won > 0 ? Re_SR_Get : Re_SR_NotGet),
            Sys.Rarity.SSR => SysString.GetRevivalEventSel(won > 0 ? Re_SSR_Get : Re_SSR_NotGet),
            _ => "",
        };
        // With two rewards and one won, the text gets 1 and 2.
        m_label.Text = SysString.Format(words, won, rewards.Length);
        // Picture and base share the colour index, which is 1 only when every reward was won. The
        // picture's object therefore needs a WidgetColorContainer too.
        m_base.ApplyColorIndex = m_imgChr.GetComponent<WidgetColorContainer>()!.ApplyColorIndex = won == rewards.Length ? 1 : 0;
    }
}
