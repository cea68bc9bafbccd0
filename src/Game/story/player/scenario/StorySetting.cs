namespace K7.Game;

/// <summary>The words and numbers that scenarios and the story player agree on.</summary>
public static class StorySetting
{
    public const string kStoryResourcesDataPath = "ScriptableObject/Story";
    public const string kStoryMasterBasicName = "Master_Basic", kStoryBasicName = "_Basic", kStoryScenarioName = "_Scenario";

    /// <summary>What a command answers when it is asked whether it is done: yes, no, and nearly.</summary>
    public const sbyte kNoWait = 0, kWait = 1, kHistory = 2;

    public const float kDefaultFade = 0.5f;

    /// <summary>How long a line stays in auto mode, after its voice and without one.</summary>
    public const float kAutoWaitTime = 1.5f, kAutoWaitTimeText = 2;

    public const int kDefaultFontSize = 26, kDefaultMonologueFontSize = 24;
    public const string kDefaultTextColor = "[323232]", kDefaultMaskColor = "000000";
    public const string kReplacePlayerName = "《User》", kPlayerame = "Heroine", kPlayerColor = "F9A1D0",
        kPlayerDefaultColor = "000000";
    public const string kSoundVoice = "voice", kSoundSe = "se", kSoundBgm = "bgm";

    /// <summary>The page control with which a sound is waited for.</summary>
    public const string kSoundWait = "Wait";

    public const string On = "On", Off = "Off", Out = "Out";
    public const string ArgsEmotionRight = "Right", ArgsEmotionReverse = "Reverse";
    public const string Jump01_animeName = "ChrAct_01", Jump02_animeName = "ChrAct_02", Jump03_animeName = "ChrAct_03";

    // The names of the commands. The last two have none.
    public const string IdTitle = "Title", IdTitleOff = "TitleOff", IdBg = "Bg", IdBgOff = "BgOff", IdText = "Text",
        IdSynchro = "Synchro", IdCharacter = "Character", IdCharacterOff = "CharacterOff", IdFace = "Face",
        IdFaceOff = "FaceOff", IdObj = "Obj", IdObjOff = "ObjOff", IdEmotion = "Emotion", IdEmotionOff = "EmotionOff",
        IdMonologue = "Monologue", IdMonologueEnd = "MonologueEnd", IdFadeIn = "FadeIn", IdFadeOut = "FadeOut", IdUi = "Ui",
        IdUiOff = "UiOff", IdAnime = "Anime", IdAnimeOff = "AnimeOff", IdBlossom = "Blossom", IdBlossomOff = "BlossomOff",
        IdReflection = "Reflection", IdReflectionOff = "ReflectionOff", IdSpeedLine = "SpeedLine",
        IdSpeedLineOff = "SpeedLineOff", IdVibrate = "Vibrate", IdWait = "Wait", IdTween = "Tween", IdJump = "Jump",
        IdChoice = "Choice", IdChoiceEnd = "ChoiceEnd", IdScenarioLabel = "ScenarioLabel", IdStoryClear = "StoryClear",
        IdStoryContinue = "StoryContinue", IdStoryEnd = "StoryEnd", IdSe = "Se", IdSeOff = "SeOff", IdSeAllOff = "SeAllOff",
        IdBgm = "Bgm", IdBgmOff = "BgmOff", IdStill = "Still", IdStillOff = "StillOff", IdLimeStart = "LimeStart",
        IdLime = "Lime", IdLimeRead = "LimeRead", IdLimeEnd = "LimeEnd", IdLimeOn = "LimeOn", IdEffInOut = "EffInOut",
        IdEffIn = "EffIn", IdEffOut = "EffOut", kIdEffPlay = "EffPlay", kIdEffOn = "EffOn", kIdEffOff = "EffOff",
        IdInsteStart = "InsteStart", IdInste = "Inste", IdInsteOn = "InsteOn", IdInsteEnd = "InsteEnd",
        IdSubTitle = "SubTitle", IdSubTitleOff = "SubTitleOff";

    public enum AnimeCommand
    {
        Jump01,
        Jump02,
        Jump03,
    }

    /// <summary>The page controls of rows that fade or move something.</summary>
    public static class WaitType
    {
        public const string Wait = "", NoWait = "NoWait";
    }
}
