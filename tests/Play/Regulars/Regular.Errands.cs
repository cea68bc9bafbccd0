/*
 * Carries out the errands that fill a visit around the lessons: missions and presents, tryouts,
 * training, a job and the main story. Spend sets their days and order, with TryOut before Train,
 * so that cards just drawn can already serve Bloom as second copies. Each errand reaches its
 * screen through GoTo or GoHome, gives fixed steps to play, and leaves it to Until to tap through
 * dialogs whose number isn't known beforehand. BestFirst ranks the cards for Bloom and Practice,
 * and Pick finds the chosen one on the screen.
 */
using K7.Api.Master;
using K7.Api.User;
using K7.Game;
using static K7.Game.AppScreen;

namespace K7.Play.Regulars;

// What he does beside lessons and acts.
internal sealed partial class Regular
{
    private const int TenTryouts = 250, EpisodesADay = 2;

    /// <summary>Takes what the missions have brought, and all presents.</summary>
    private void Collect()
    {
        GoHome();
        play("tap Btn_Missions; expect no screen Mypage_Top; play 3");
        Until(() => CanTap("Home"), Onward);
        // The rookies' board comes first, as long as there is one.
        play("try Btn_Daily; play 1");
        foreach (var tab in (string[])["Tab_Daily", "Tab_Weekly", "Tab_Limited"])
        {
            play($"try {tab}; try CloseHelp; try Take All");
            Until(() => CanTap("Home"), Onward);
        }
        GoHome();
        play("tap Btn_Prizes; screen Mypage_Pressent_List; try Take All; try Close");
    }

    /// <summary>The free ones, and ten more when the gems are there.</summary>
    private void TryOut()
    {
        // The 21 leave room for two draws of ten and one card more. With places for 200, he still
        // draws at 179 cards, but not at 180.
        if (SysUser.CardCount + 21 > SysUser.CardCountMax)
            return;
        GoTo("Tryouts");
        Draw("panel Open Tryouts; tap Btn_Free");
        if (SysUser.DiamondCount >= TenTryouts)
            Draw("tap Btn_Ten");
        Draw("panel Open House; tap Ten for free!*");

        void Draw(string order)
        {
            // Until Btn_History can be tapped again, results may lie over the page, and the next
            // draw couldn't start.
            play($"{order}; until screen Scout_Game: tap OK | Close; skip-draw");
            play("until touchable Btn_History: tap OK | Close; rest");
        }
    }

    private void Train()
    {
        Bloom();
        Practice("Btn_Exp");
        Practice("Btn_Member");
        // The units are filled last, from the cards as Bloom and Practice have left them.
        GoTo("Actors");
        play("tap Btn_Unit; past-help; tap Tab_2; past-help");
        for (var unit = 1; unit <= 3; unit++)
            play("tap Performance > Btn_Recommend; tap OK; tap Performance > Arrow_R");
    }

    /// <summary>The rarest card of which he has a second one that no unit needs.</summary>
    private void Bloom()
    {
        var inUse = MemberDecks.CardsInUse();
        // The copy must be another record of the same card_id, neither a favorite nor in a deck,
        // as it is used up. Too few coins end the errand before any screen is opened.
        if (BestFirst().FirstOrDefault(card => KindOf(card).bloom == 0 && User.u_card!.Any(other =>
                other != card && other.card_id == card.card_id && other.favorite_flag == 0 && !inUse.Contains(other.card_no)))
            is not { } chosen || SysUser.CoinCount < 20_000)
            return;
        GoTo("Actors");
        play("tap Btn_Evolution; past-help");
        Pick(chosen);
        play("tap CardList > CardIcon #1; tap Btn_Evolution");
        Until(() => Screen == ScreenType.Member_Game, "Yes");
        Until(() => Screen != ScreenType.Member_Game, Onward);
    }

    /// <summary>The best card that can still grow practices with the partners that are recommended of this sort.</summary>
    private void Practice(string sort)
    {
        GoTo("Actors");
        play("tap Btn_LevelUp; past-help");
        // First throws when each card is at its highest level, so one that can grow must be left.
        Pick(BestFirst().First(card => !SysUser.IsCardLevelMax(card.card_no)));
        play($"tap Btn_Recommended; tap {sort}; tap OK; rest; tap OK");
        if (CanTap("Btn_Decide"))
        {
            play("tap Btn_Decide; rest");
            // A notice about coins is left open here: the next GoTo puts it away before it taps
            // the footer.
            if (Sight.Find("Not Enough Coins") is null)
            {
                Until(() => Screen == ScreenType.Member_Game, "Yes | OK");
                Until(() => Screen != ScreenType.Member_Game, Onward);
            }
        }
    }

    private void Pick(UCardObject card)
    {
        for (var turns = 0; turns < 40; turns++)
        {
            Driver.Settle();
            // Only icons with a point that can be tapped count, so a card that is loaded but
            // hidden is passed over. The list is wheeled one way only, and so has to start at its
            // top.
            if (Sight.Find("CardList")!.GetComponentsInChildren<UICardIcon>()
                .Find(icon => icon.VirtualData?.u_card.card_no == card.card_no && Sight.PointOn(icon.Object) is not null)
                is { } found)
            {
                Tap(found.Object);
                return;
            }
            play("wheel CardList > CardIcon by -2");
        }
        throw new Walking.WalkFailure($"Card {card.card_no} isn't in the list.");
    }

    private void Work()
    {
        GoTo("Jobs");
        play("tap Btn_Start; screen Arbeit_Game; past-help; tap Btn_Place2; work");
        Until(() => Screen == ScreenType.Arbeit_Top, "OK | Close | Btn_Back");
    }

    /// <summary>The next episodes of the main story, as far as it is open.</summary>
    private void ReadOn()
    {
        for (var read = 0; read < EpisodesADay; read++)
        {
            // The lowest act comes first, then the lowest episode, so act 1 episode 9 goes before
            // act 2 episode 1. With nothing unread, MinBy gives null and the errand ends.
            if (User.u_story_episode!.Where(row => row.read_flag == 0).MinBy(row => (row.act_id, row.episode_id)) is not { } next)
                return;
            _diary.Read();
            var (act, episode) = ($"Main{next.act_id}", $"Main{next.act_id}_{next.episode_id}");
            GoTo("Story");
            play($"until touchable {act}: wheel Main* by -1");
            play($"tap {act}; rest; until touchable {episode}: wheel {act}_* by -1");
            play($"tap {episode}; until screen Story_Game: tap Just Read; screen Story_Game; read");
            // A staff roll may come between the episode and the list. It is waited out and tapped
            // away, and the loop then looks again for the list.
            while (Screen != ScreenType.Story_Main_Top)
            {
                Until(() => Screen is ScreenType.Story_Main_Top or ScreenType.Story_Staffroll, "No");
                if (Screen == ScreenType.Story_Staffroll)
                    play("within 180: expect Tap to go on; until no screen Story_Staffroll: tap at 0,0");
            }
            play("screen Story_Main_Top");
        }
    }

    private static MCardObject KindOf(UCardObject card) => SysMaster.GetCardObject(card.card_id)!;

    /// <summary>
    /// The number is negated so that the older of two equal cards leads: of 12 and 30, -12 is the
    /// greater, and 12 comes first.
    /// </summary>
    private static IEnumerable<UCardObject> BestFirst() => SysUser.GetMainList()
        .OrderByDescending(card => (KindOf(card).rarity, card.card_level, -card.card_no));
}
