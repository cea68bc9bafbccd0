namespace K7.Game;

/// <summary>
/// What a small figure does in the card detail: while it waits, when it is touched, and when it has waited too long.
/// </summary>
[Authored]
public sealed class CardDetailSdChrDataSet : DataSet
{
    // After so many rounds of waiting it falls asleep, the second one left out.
    public int waitCountMin;
    public int waitCountMax;

    public List<ActList> actWait = [];
    public List<ActList> actEmotion = [];
    public List<ActList> actSleep = [];

    /// <summary>What hangs over the figure meanwhile, by its number.</summary>
    public enum EmoIcon
    {
        None = 0,
        EmoIcon04 = 4,
        EmoIcon07 = 7,
        EmoIcon10 = 10,
        EmoIcon11 = 11,
        EmoIcon12 = 12,
    }

    /// <summary>Acts that follow each other.</summary>
    [Authored]
    public sealed class ActList
    {
        public string text = ""; // what it is about, for people
        public Act[] actList = [];
    }

    [Authored]
    public sealed class Act
    {
        public string animeActName = "";
        public string animeFaceName = "";
        public int playCount; // 0 and 1 for once
        public EmoIcon emoIconIndex;
    }
}
