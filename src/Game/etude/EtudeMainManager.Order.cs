/*
 * Leads the player from the points to the next screen. resultOrder is a switch over the steps: a
 * step opens something whose closing calls resultOrder again, or passes straight on when it has
 * nothing to show. The path runs through event rewards, first-clear gift, friend request, chance
 * bonus and touch prompt, whose tap calls nextScene.
 */
using System.Collections;
using static K7.Game.AppSceneEtudeMain;

namespace K7.Game;

// After the points: rewards, the guest, the chance bonus, and the way on. Each step leads to the next when it is closed.
public sealed partial class EtudeMainManager
{
    public enum OrderType
    {
        eventRewardDialog, clear, friendDialog, friendRequest, friendRequestEnd, friendNotRequest, eventTippingBelt, touchscreen,
    }

    public void resultOrder(OrderType orderType)
    {
        switch (orderType)
        {
            case OrderType.eventRewardDialog:
                inEventPtRewardDialog();
                break;
            // The guard needs at least one gift, and the first of the list is the one given.
            // Closing it goes on to friendDialog, not back to clear, which would show it again.
            case OrderType.clear when Inner.m_getFirstItemList is [var gift, ..]:
                Inner.m_aftermath.GiveFirstClear(gift, Inner.m_cardIdLead, () => resultOrder(OrderType.friendDialog));
                break;
            // Reached by clear when the guard above has failed, and by friendDialog after the
            // gift.
            case OrderType.clear or OrderType.friendDialog:
                var isStranger = Inner.m_guestInfo.guestType == Sys.DigestGuestType.Guest;
                resultOrder(isStranger ? OrderType.friendRequest : OrderType.eventTippingBelt);
                break;
            case OrderType.friendRequest:
                // The question tells itself what has come of it.
                Inner.m_aftermath.friendRequest(Inner.m_guestInfo, () => resultOrder(OrderType.friendRequestEnd));
                break;
            case OrderType.friendRequestEnd or OrderType.friendNotRequest:
                resultOrder(OrderType.eventTippingBelt);
                break;
            // Both conditions have to hold. If one fails, the step falls to the default and the
            // touch prompt comes at once.
            case OrderType.eventTippingBelt when Inner.m_tippingFlag && EtudeChanceMain.CanBeDealt:
                Run(Chance());
                break;
            default:
                Run(inTouchscreen());
                break;
        }
    }

    public void nextScene()
    {
        AppUICollider.UntilNextScreen(this);
        // Acting_Main is opened only if ReturnToLesson answers false, and it gets the program's id
        // to open on.
        if (!ActAftermath.ReturnToLesson(Inner.m_programId))
            AppSceneManager.Next(AppScreen.ScreenType.Acting_Main,
                new KeyValuePair<string, object?>(ActingUtil.Key_program_id, Inner.m_programId));
    }

    private void inEventPtRewardDialog() => Inner.m_aftermath.GiveEventRewards(
        RewardTitle(Inner.m_eventPointNameId), Inner.m_eventReward?.item_event_info ?? [], (dialog, reward) =>
        {
            dialog.Object.Name = "appEventRewardDialog";
            dialog.In(SysString.Format(SysString.GetDialog(FixedStringAppStringDialog.ID.Di_Dialog_EventText06),
                ActAftermath.PointsOf(reward), SysString.GetEventUnitName(Inner.m_unitNameId)), reward);
        }, () => resultOrder(OrderType.clear));

    private IEnumerator Chance()
    {
        var cutIn = Create<EtudeChanceCutin>(Path_ChanceCutin);
        Inner.m_appCueSheetSe?.playSe(SeEtude18);
        yield return Wait.For(done => cutIn.In(_ => done()));
        yield return Wait.Seconds(1);
        yield return Wait.For(done => cutIn.Out(_ => done()));
        // The bonus's music starts once the cut-in has gone.
        Inner.m_appCueSheetEtudeChance?.setFadeOutTime(MusicFade);
        Inner.m_appCueSheetEtudeChance?.playBgm(BgmEtude02);
        // The coroutine ends here without waiting for the bonus; the callback leads on when that
        // is over.
        Inner.m_etudeChanceManager.In(() => resultOrder(OrderType.touchscreen));
    }

    private IEnumerator inTouchscreen()
    {
        var prompt = AppUIManager.CreateInstance(Path_TouchScreen, App.UI.Overlay, TagName).GetComponent<TouchScreen>()!;
        yield return Wait.Seconds(0.2f);
        // The sheet is null when the reply had no tipping flag, and then there is nothing to stop.
        Inner.m_appCueSheetEtudeChance?.stop(BgmEtude02, false);
        // The prompt is armed in the callback of In, so nextScene cannot be set off through it
        // before it has come in.
        prompt.In(_ => prompt.Arm(nextScene));
    }
}
