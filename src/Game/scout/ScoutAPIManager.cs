using Consume = K7.Game.Sys.ScoutConsumeType;

namespace K7.Game;

/// <summary>Asks the server for a draw.</summary>
public static class ScoutAPIManager
{
    public static void RequestScoutPlay(int scoutId, Consume consumeType, Action? action) =>
        SysRequestScout.Play(scoutId, (int)consumeType,
            Route(action, () => ScoutDialogManager.Instance?.InHaveNotEnoughItemDialog(enStatusCode.NotEnoughItem)));

    /// <summary>Falling short is the one refusal that leaves the player on the screen.</summary>
    internal static Action<enStatusCode> Route(Action? done, Action? fellShort) => status =>
    {
        if (status == enStatusCode.OK)
            done?.Invoke();
        else if (status == enStatusCode.NotEnoughItem)
            fellShort?.Invoke();
        else
            DialogNetworkError.OpenTop(status);
    };
}
