namespace K7.Game;

/// <summary>Words of a song.</summary>
[Authored]
public abstract class SongWordsRecord
{
    public int wordsId;
    public string words = "";
}
