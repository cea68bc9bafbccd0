namespace K7.Game;

/// <summary>The length of a game, in seconds.</summary>
public sealed record InGameDataMaster(ArbeitMasterDataScriptableObject? Data)
{
    public float GetTime() => Data?.timeList is [var first, ..] ? first.gameTime : 30;
}
