namespace K7.Game;

/// <summary>The pages of all helps.</summary>
[Authored]
public sealed class TutorialSubInfoScriptableObject
{
    public const string AssetPath = "ScriptableObject/Tutorial/TutorialSubInfo.asset";

    public List<GuideData> guides = [];

    [Authored]
    public sealed class GuideData
    {
        /// <summary>A <see cref="TutorialSubDef.ScreenType"/>.</summary>
        public int id;

        /// <summary>Any text makes a cursor follow the pages.</summary>
        public string pathUI = "";

        public List<Guide> guides = [];
    }

    [Authored]
    public sealed class Guide
    {
        /// <summary>The picture's name; empty for none.</summary>
        public string pathImage = "";

        public string text = "";

        /// <summary>Where on the picture a finger taps, from its middle; zero for nowhere.</summary>
        public Vector2 tapped;
    }
}
