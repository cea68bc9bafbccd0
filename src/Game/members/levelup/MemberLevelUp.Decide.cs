/*
 * Leads from the level-up button to the staging through a chain of methods, each of which opens a
 * dialog or calls the next. A warning receives the next check as its yes action, while a choice
 * that triggers nothing runs straight through to the confirmation. Confirming there sends the
 * training request with productionPlay as its callback, which opens the game screen with the
 * figures last reckoned by m_levelInfo and the success flag from the reply.
 */
using Text = K7.Game.FixedStringAppStringMember.ID;

namespace K7.Game;

public sealed partial class MemberLevelUp
{
    /// <summary>From the button to the staging: each check passes on to the next, unless the player says no.</summary>
    public sealed partial class ScrollViewCtrlGroup
    {
        public void onLevelUpButton() => minCheck();

        private static void Warn(Text title, Text text, Action yes) =>
            Dialogs.SimpleNoYesDialogOpen(Say(title), Say(text), UIDialog.Icon.Caution, yes);

        private void minCheck()
        {
            // Unlike the later warnings, this dialog is given no yes action, so the chain ends
            // here.
            if (Manager.CheckMinCardCout(CardData.memberCardDataList.GetUCardObjList(), Selection.mamberSelectUCardObjList))
                Dialogs.BelowMinMemberDialogOpen();
            else
                zorivarCheck();
        }

        /// <summary>One of the rarest skill cards takes a skill all the way, so any beside it is wasted.</summary>
        private void zorivarCheck()
        {
            var chosen = CardData.materialCardDataList.FindAll(
                stack => stack is { SelectNum: > 0, charaType: (int)Sys.CharaType.SkillOthers });
            var rarest = chosen.FindAll(stack => stack.rarity == (int)Sys.Rarity.SSR);
            // Two SSR cards bring the first warning, one SSR beside an R or SR the second, and one
            // SSR alone or with N cards none. With two SSR and an R only the first is shown, and
            // its yes skips the other.
            if (rarest.Exists(stack => stack.SelectNum > 1))
                Warn(Text.Mb_Dialog_Title25, Text.Mb_Dialog_Text22, rarityCheck);
            else if (rarest.Count > 0 && chosen.Exists(stack => (Sys.Rarity)stack.rarity is Sys.Rarity.R or Sys.Rarity.SR))
                Warn(Text.Mb_Dialog_Title25, Text.Mb_Dialog_Text21, rarityCheck);
            else
                rarityCheck();
        }

        private void rarityCheck()
        {
            if (Selection.selectCardDataList.Exists(partner => partner.Rarity >= (int)Sys.Rarity.SR))
                Warn(Text.Mb_Dialog_Title05, Text.Mb_Dialog_Text03, levelUpCheck);
            else
                levelUpCheck();
        }

        /// <summary>
        /// The card numbers are collected inside the lambda, so they are read when the player
        /// confirms and not when the dialog opens.
        /// </summary>
        private void levelUpCheck() => Dialogs.LevelUpConfirmPartnerDialogOpen(
            Selection.selectCardDataList,
            () => Requests.CardSelfTraining(
                m_baseUCardObj.card_no, Selection.mamberSelectUCardObjList.GetCardNoList(), productionPlay));

        private void productionPlay()
        {
            // These are the card's values from the last reckoning: its level and gauge before the
            // training, with the gain that was predicted for the choice. Only the success flag
            // comes from the reply, and a missing reply or body counts as 0.
            var before = m_levelInfo.GetProductionData();
            var greatFlag = ApiCommManager.Instance!.DataStoreReader.CardSelftraining?.body?.great_success_flag ?? 0;
            AppSceneManager.Next(
                AppScreen.ScreenType.Member_Game, new("stagingCategory", 1), new("baseCardNum", m_baseUCardObj.card_no),
                new("selectCardNumCount", Selection.selectCardDataList.Count), new("successDecision", greatFlag),
                new("baseCardBeforLevel", before.currentLevel), new("getExp", before.getExp),
                new("skillStarLevel", before.skillStarLevel), new("expGauge", before.gage),
                new("skillStarExp", before.skillStarCurrentPer),
                new("partnerCards", Selection.selectCardDataList.Select(partner => partner.cardId).ToArray()));
        }
    }
}
