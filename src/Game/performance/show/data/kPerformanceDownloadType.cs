namespace K7.Game;

/// <summary>What a show does with a file that its table names: where it is placed, or what it is to the timelines.</summary>
public enum kPerformanceDownloadType
{
    None = 0,
    App = 1,
    LoadOnly = 2,
    UIRoot_RenderTex = 1001,
    UIPanel_Main = 2001,
    UIPanel_Main_Narration = 2002,
    UIPanel_RenderTex = 2101,
    UIPanel_RenderTex_ShowSpotLight = 2102,
    UIPanel_3D = 2201,
    All_CtrlScale = 3001,
    Link_SdChr = 4001,
    Link_Obj = 4002,
    TimelineDirectorAll = 5001,
    TimelineDirectorList = 5002,
    TimelineSoundFile = 6001,
    TimelineMessageInfoFile = 6002,
    TimelineMessageDataFile = 6003,
    TimelineEmoIconFile = 6004,
    TimelineNarrationFile = 6005,
    TimelineVoiceFile = 6006,
    TimelineShowLabelInfoFile = 6007,
    TimelineShowLabelDataFile = 6008,
    Sound_Start = 7001,
    Sound_Main = 7002,
    Sound_End = 7003,
}
