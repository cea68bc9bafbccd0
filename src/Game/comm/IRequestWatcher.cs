namespace K7.Game;

/// <summary>A manager that compares the player's state after a request with that before it.</summary>
public interface IRequestWatcher
{
    /// <summary>Runs once for a request, when it is queued.</summary>
    void BeforeRequest(enApiType apiType)
    {
    }

    /// <summary>
    /// Runs when the request has succeeded and its data is taken over, ahead of the caller's callback.
    /// </summary>
    void AfterRequest(enApiType apiType)
    {
    }
}
