/*
 * Brings purchases to their ends by swapping in a Store whose answer the test chooses, or by
 * making the server refuse, and watches the input blocker and the notices. The constructor leaves
 * a session with the gem tab open, from which the tests go on. The blocker counts levels, so a
 * purchase must give back the one it took and no more. The remaining tests look at the gem sets
 * offered for SP, at an exchange tab without offers and at allocations.
 */
using K7.Engine.Platform;
using K7.Play;
using K7.Play.Walking;
using Reason = K7.Game.IStoreListener.FailureReason;

namespace K7.Game.Tests.shop;

/// <summary>The ends of a purchase that the stand-in store never brings about, and what else the walks can't see.</summary>
public sealed class PurchaseTests : IDisposable
{
    private readonly Session _session = new(GamePlatform.Headless());

    public PurchaseTests() => Run("player born 1990; home; shop; tap Btn_Buy; expect touchable Tab_Gems");

    private Driver Player => _session.Driver;

    private static InAppPurchaseManager Purchases => InAppPurchaseManager.Instance!;

    public void Dispose() => _session.Dispose();

    [Fact]
    public void Every_end_gives_back_the_one_level_of_the_blocker_that_the_purchase_took()
    {
        (Action Start, string? Notice)[] ends =
        [
            (() => Buy(Fails(Reason.PurchasingUnavailable)), "Purchases aren't possible*"),
            (() => Buy(Fails(Reason.UserCancelled)), "*canceled*"),
            (() => Buy(Fails(Reason.Unknown)), null), (() => Buy(Fails(Reason.DuplicateTransaction)), null),
            (() => Buy(new Store(null)), null),
            (() => Refused("api/shop/androidcheck", () => Purchases.DiaPurchase(1, AppSceneShop.TagName)), "You've bought this*"),
            (() => Refused("api/shopsetbox/check", () => Purchases.DiaPurchaseSet(1, AppSceneShop.TagName)),
                "You cannot purchase*"),
            (() => Buy(new Store(() => Purchases.ProcessPurchase(new("pack1", "", 1, "USD", "torn")))), "We couldn't confirm*"),
            (() => Buy(Fails(Reason.Unknown)), "An Unfinished Purchase"),
        ];
        // The order counts: a failure for reason Unknown has no notice at first, but after the
        // torn receipt the same failure tells of an unfinished purchase.
        foreach (var (index, (start, notice)) in ends.Index())
        {
            // Somebody else's level must outlast the purchase.
            AppUICollider.On();
            start();
            // The second of play lets the purchase finish behind its notice, and the refusal set
            // up by Refused is lifted before the next end.
            Run(notice is null ? "play 2" : $"expect {notice}; play 1; switch Status off");
            Assert.True(AppUICollider.IsOn, $"End {index} gave back too much.");
            AppUICollider.Off();
            Assert.False(AppUICollider.IsOn, $"End {index} left the screen blocked.");
            // A notice left open could be taken for that of the next end.
            if (notice is not null)
                Run("tap Close; play 1");
        }

        // The failure is reported from inside InitiatePurchase.
        static Store Fails(Reason reason) => new(() => Purchases.OnPurchaseFailed(null, reason));

        static void Buy(Store store)
        {
            Purchases.OnInitialized(store);
            Purchases.DiaPurchase(1, AppSceneShop.TagName);
        }

        void Refused(string operation, Action buy)
        {
            // The named operation is made to answer with status 484, which must be set before the
            // purchase asks.
            Run($"switch Operation {operation}; switch Status 484");
            buy();
        }
    }

    [Fact]
    public void The_gems_for_SP_begin_with_those_that_reach_the_need()
    {
        Run("tap Close; player set u_status.sp 1, set u_status.diamond_free 10; restart; home; shop");
        // With 1 SP and 4 needed 3 are missing, so the sets of 3 and 4 are shown and those of 2
        // and 5 are not.
        var missing = 4 - AppUser.Sp;
        UIDialogManager.CreateRecoverSP(null, App.UI.Front, AppSceneShop.TagName).In(4);
        Run($"tap Tab_Gems; expect Gems x{missing}; expect Gems x{missing + 1}");
        Run($"expect no Gems x{missing - 1}; expect no Gems x{missing + 2}");
    }

    [Fact]
    public void A_tab_without_offers_is_told_of_once_and_then_only_when_it_is_tapped()
    {
        // With the Item offers gone, opening the exchange tells of it; the refresh must stay
        // silent, and a tap on the tab tells of it again.
        SysMaster.Instance.m_exchange = Array.FindAll(
            SysMaster.Instance.m_exchange!, offer => offer.exchange_category != (int)AppSceneExchange.TabType_Ex.Item);
        Run("tap Close; go Menu_Exchange; expect Offer Closed; tap Close");
        AppSceneExchange.Instance!.RefreshList();
        Run("play 1; expect no Offer Closed; tap Tab_Item; expect Offer Closed; tap Close; expect Choice Medal");
    }

    [Fact]
    public void Nothing_is_allocated_at_rest()
    {
        foreach (var steps in new[]
        {
            "play 1", "tap Close", "tap Btn_Lp", "tap Close; go Menu_Item_Consume; screen Menu_Item_Consume",
            "go Menu_Exchange; screen Menu_Exchange",
        })
        {
            Run(steps);

            // The running text pays for each of its lines once.
            Player.Play(90);
            Assert.Equal((steps, 0L), (steps, Player.Allocations(1)));
        }
    }

    private void Run(string steps) => new Script(_session).Run(steps, nameof(PurchaseTests));

    /// <param name="purchase">Without it the store has nothing to sell.</param>
    private sealed class Store(Action? purchase) : IStore
    {
        public bool IsAvailable(string productId) => purchase is not null;

        /// <summary>
        /// This counts on IsAvailable having been asked: a store without a purchase would throw
        /// here.
        /// </summary>
        public void InitiatePurchase(string productId, string payload) => purchase!();

        public void ReportUnconfirmed()
        {
        }

        public void ConfirmPendingPurchase(StoreProduct product)
        {
        }
    }
}
