namespace K7.Game;

/// <summary>Tells the server who goes to work.</summary>
public sealed class ArbeitUnitSelManager : MonoSingleton<ArbeitUnitSelManager>
{
    /// <param name="error">Never runs: every failure leads to the title.</param>
    public void ConnectArbeitStart(long[] cardNoList, Action success, Action? error) =>
        SysRequestWork.Deck(cardNoList, DialogNetworkError.OrTop(success));
}
