namespace K7.Game;

/// <summary>The words on dialog buttons that mean "close", for every screen or for one. The back key presses those.</summary>
[Authored]
public sealed class KeywordCloseDialogScriptableObject
{
    public List<KeySet> list = [];

    public void Add(KeySet set) => list.Add(set);

    public void Clear() => list = [];

    [Authored]
    public sealed class KeySet
    {
        /// <summary>The name of a scene type; "None" means every screen.</summary>
        public string SceneType = "None";

        /// <summary>The name of the text's category, and its number there.</summary>
        public string Category = "";

        public int ID;
    }
}
