/*
 * Fills the selection with partners picked from the player's filter. onRecommended opens the
 * dialog with a starting pool and passes Recommend as the action; that empties the selection, lets
 * m_levelInfo take candidates in order while they bring something, and adds those to the selection
 * before listing them.
 */
using Pool = K7.Game.MemberLevelUpRecommended.MemberButtonType;
using Rarity = K7.Game.MemberLevelUpRecommended.RarityButtonType;
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

public sealed partial class MemberLevelUp
{
    /// <summary>Chooses partners for the player, from the cards and rarities that he allows.</summary>
    public sealed partial class ScrollViewCtrlGroup
    {
        /// <summary>The chosen ones in the order of the candidates.</summary>
        public static List<SelectCardData> viewCardSort(List<SelectCardData> candidates, List<SelectCardData> chosen)
        {
            // Pairs are compared because the reckoning returns newly built entries. Each match
            // removes one pair, so duplicates are counted: two chosen copies of a card among three
            // equal candidates give back the first two.
            var left = chosen.ConvertAll(entry => (entry.cardId, entry.uCardObj?.card_no));
            return candidates.FindAll(candidate => left.Remove((candidate.cardId, candidate.uCardObj?.card_no)));
        }

        /// <summary>
        /// Counts cards and not stacks: stacks of 3 and 2 give 5.
        /// </summary>
        public static int getExpCardCount() =>
            CardData.materialCardDataList.Where(stack => stack.charaType == (int)Sys.CharaType.ExpOthers).Sum(stack => stack.Num);

        public void onRecommended() => Dialogs.LevelUpRecommendedDialogOpen(
            IsBaseLevelMax ? Pool.SkillOthers : getExpCardCount() > 0 ? Pool.ExpOthers : Pool.Member, Recommend, IsBaseLevelMax);

        private void Recommend(List<Rarity> rarities, Pool pool)
        {
            clearSelectingCard();
            var candidates = LevelUpRecommended.SelectRecommended(m_baseUCardObj, rarities, pool);
            var chosen =
                viewCardSort(candidates, m_levelInfo.SetInfoRecommended(candidates, pool == Pool.SkillOthers).selectCardData);
            if (chosen.Count == 0)
            {
                Dialogs.SimpleOkDialogOpen(
                    Say(Text.Mb_Dialog_Title06), Say(Text.Mb_Dialog_Text04), UIDialog.Icon.Info);
                return;
            }
            // An owned card is added by its own record, a practice card only by its id, since it
            // has no record.
            foreach (var partner in chosen)
                if (partner.uCardObj is { } card)
                    Selection.AddSelectCardData(card);
                else
                    Selection.AddSelectCardData(partner.cardId);
            Dialogs.LevelUpRecommendListDialogOpen(chosen);
        }
    }
}
