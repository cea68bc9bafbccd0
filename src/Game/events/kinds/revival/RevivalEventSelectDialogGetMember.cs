using K7.Engine.Graphics;
using TovarLib;
using static K7.Game.FixedStringAppStringRevivalEventSel.ID;
using RewardClass = K7.Game.RevivalEventSelectDialogManager.RewardClass;

namespace K7.Game;

/// <summary>Up to three rare cards of an event, and how many of each the player won in its first run.</summary>
public sealed class RevivalEventSelectDialogGetMember : Component
{
    [Authored] private Table m_grid = null!;
    [Authored] private Slot[] m_slots = [];

    public void Initialize(List<RewardClass> rewardClassList)
    {
        var cards = rewardClassList.GroupBy(reward => reward.cardId).ToList();
        foreach (var (i, slot) in m_slots.Index())
        {
            slot.m_ctrl.SetActive(i < cards.Count);
            if (i < cards.Count)
                slot.Show([.. cards[i]]);
        }
    }

    public void Reposition() => m_grid.LayOut();

    [Authored]
    private sealed class Slot
    {
        public SceneObject m_ctrl = null!;
        public Picture m_imgChr = null!;
        public Label m_label = null!;
        public WidgetColorContainer m_base = null!;

        /// <param name="rewards">All that give one card.</param>
        public void Show(RewardClass[] rewards)
        {
            var won = rewards.Count(reward => reward.getFlag);
            m_imgChr.Texture =
                AppResourceManager.Load<Texture>(SysPath.GetCardIcon(rewards[0].cardId ?? -1), AppSceneRevivalEventSelect.TagName);
            m_label.Text = (Sys.Rarity)rewards[0].rarity switch
            {
                Sys.Rarity.SR => SysString.Format(SysString.GetRevivalEventSel(won > 0 ? Re_SR_Get : Re_SR_NotGet), won, rewards.Length),
                Sys.Rarity.SSR =>
                    SysString.Format(SysString.GetRevivalEventSel(won > 0 ? Re_SSR_Get : Re_SSR_NotGet), won, rewards.Length),
                _ => "",
            };
            m_base.ApplyColorIndex = m_imgChr.GetComponent<WidgetColorContainer>()!.ApplyColorIndex = won == rewards.Length ? 1 : 0;
        }
    }
}
