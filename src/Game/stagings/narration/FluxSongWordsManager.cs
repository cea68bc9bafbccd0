/*
 * Fills the words table from a sequence asset, loaded by path or handed in; both ways end in add.
 */
namespace K7.Game;

/// <summary>The song words of sequences.</summary>
public sealed class FluxSongWordsManager : SongWordsManager
{
    public void AddFluxSongWordsFromPath<T>(string path, string? tag) where T : FluxSongWordsScriptableObject =>
        add(AppResourceManager.Load<T>(path, tag));

    public void AddFluxSongWordsFromScriptableObject(FluxSongWordsScriptableObject asset) => add(asset);
}
