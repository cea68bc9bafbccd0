namespace K7.Game;

/// <summary>What becomes of a file that an outing's table names.</summary>
public enum OutingDownloadType
{
    None,
    UIPanel_Main,
    UIPanel_3D, // the stage, with the three links
    UIPanel_Footer, // the backdrop of the results
    SpotAll_Result, // a figure before that backdrop
    Link_Spot,
    Link_Obj,
    Link_SdChr,
    TimelineAssetList,
    TimelineEmoIconFile,
    TimelineVoiceFile,
    TimelineSoundFile,
    TimelineMessageInfoFile,
    TimelineMessageDataFile,
}
