namespace K7.Game;

/// <summary>All that the guide says and points at, and where an interrupted tutorial goes on.</summary>
[Authored]
public sealed class TutorialMainInfoScriptableObject
{
    public const string AssetPath = "ScriptableObject/Tutorial/TutorialMainInfo.asset";
    public const int VoiceNone = -1;

    /// <summary>One for each <see cref="TutorialMainDef.CursorType"/>, in that order.</summary>
    public List<CursorData> cursors = [];

    public List<NaviData> navis = [];
    public List<SceneData> scenes = [];

    [Authored]
    public sealed class CursorData
    {
        /// <summary>A <see cref="TutorialMainManager.AnchorType"/>.</summary>
        public int anchorId;

        /// <summary>The middle of what is lit, from the middle of the screen.</summary>
        public Vector2 at;

        public Vector2 size;

        /// <summary>Nothing around the spot is dimmed, for the rest is worth a look too.</summary>
        public bool isBright;

        public string animeNameSpot = "";

        /// <summary>Blank for a spot that is only looked at.</summary>
        public string animeNameCursor = "";

        public CursorData MovedTo(Vector2 place)
        {
            var moved = (CursorData)MemberwiseClone();
            moved.at = place;
            return moved;
        }
    }

    /// <summary>A block of pages.</summary>
    [Authored]
    public sealed class NaviData
    {
        public int restoringNumber;

        /// <summary>Which block of that step, from 1.</summary>
        public int indexId = 1;

        public List<Navi> navis = [];
    }

    [Authored]
    public sealed class Navi
    {
        public int faceId;
        public int cueId = VoiceNone;

        /// <summary>The screen that asks for it fills in what stands in braces.</summary>
        public string text = "";
    }

    [Authored]
    public sealed class SceneData
    {
        public int restoringNumber;
        public ulong screenId;
    }
}
