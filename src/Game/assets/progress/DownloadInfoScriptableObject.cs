namespace K7.Game;

/// <summary>What the members of the troupe say while the player waits for a long download.</summary>
[Authored]
public sealed class DownloadInfoScriptableObject
{
    public const string AssetPath = "ScriptableObject/Download/DownloadInfo.asset";

    public List<Data> datas = [];

    [Authored]
    public sealed class Data
    {
        /// <summary>Whose picture is shown.</summary>
        public int charaId;

        /// <summary>The voice line, by its number in the download's cue sheet.</summary>
        public int cueId;

        public string text = "";
    }
}
