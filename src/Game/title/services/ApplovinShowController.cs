using K7.Game;

namespace Pelora.Common;

/// <summary>A rewarded video from beginning to end: announce it to the server, show it, claim what it pays.</summary>
public static class ApplovinShowController
{
    private static readonly PerGame<Action?> s_closeAction = new();
    private static readonly PerGame<string> s_userId = new(() => "");
    private static readonly PerGame<Action?> m_unpaid = new();

    /// <summary>Runs when the server has paid for the latest viewing.</summary>
    public static Action? closeAction { get => s_closeAction.Value; set => s_closeAction.Value = value; }

    /// <summary>The token that proves the latest viewing.</summary>
    public static string m_userId { get => s_userId.Value; set => s_userId.Value = value; }

    /// <param name="closeAction">Runs only when the video was watched and paid.</param>
    /// <param name="storyId">The episode that the video opens; empty at all other places.</param>
    /// <param name="unpaid">Runs instead when it was broken off, couldn't be shown, or wasn't paid.</param>
    /// <param name="refused">Takes the place of the way to the title when the server wants no viewing.</param>
    public static void ShowApplovin(
        Action? closeAction, string PlaceId, string storyId, Action? unpaid = null, Action<enStatusCode>? refused = null)
    {
        ApplovinShowController.closeAction = closeAction;
        SysRequestOfferwall.Register("Applovin", "Direct_Video_Play", PlaceId, storyId, status =>
        {
            if (status != enStatusCode.OK)
            {
                (refused ?? DialogNetworkError.OpenTop)(status);
                return;
            }
            AppConnecting.On();
            var pseudo = SysRequest.Store.OfferwallRegister?.body?.pseudo ?? "";
            m_userId = DESEncrypt.Encrypt($"{pseudo}_{DateTime.Now}");
            ApplovinMaxController.MaxSetUserID(pseudo);
            ShowRewardedAd(unpaid);
        });
    }

    /// <summary>For those who announced the viewing themselves, stored token and action, and turned the indicator on.</summary>
    public static void ShowRewardedAd(Action? unpaid = null)
    {
        m_unpaid.Value = unpaid;
        ApplovinMaxController.OnRewardedAdHiddenEvent -= OnEnded;
        ApplovinMaxController.OnRewardedAdHiddenEvent += OnEnded;
        ApplovinMaxController.OnRewardedAdFailedToDisplayEvent -= OnFailed;
        ApplovinMaxController.OnRewardedAdFailedToDisplayEvent += OnFailed;
        ApplovinMaxController.ResetOnRewardedAdReceivedRewardEvent();
        ApplovinMaxController.OnRewardedAdReceivedRewardEvent += (_, _) => Claim(TakeUnpaid());
        ApplovinMaxController.ShowRewardedAd(ApplovinMaxController.AdUnitId);
    }

    /// <summary>A video that was watched has told so before it ends.</summary>
    private static void OnEnded(string adUnitId) => TakeUnpaid()?.Invoke();

    private static void OnFailed(string adUnitId, int errorCode) => OnEnded(adUnitId);

    private static Action? TakeUnpaid() => Interlocked.Exchange(ref m_unpaid.Value, null);

    private static void Claim(Action? unpaid) => SysRequestOfferwall.Callback(m_userId, status =>
    {
        if (status == enStatusCode.OK)
            closeAction?.Invoke();
        else
            DialogNetworkError.OpenClose(status, unpaid);
    });
}
