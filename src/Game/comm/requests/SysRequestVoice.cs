namespace K7.Game;

/// <summary>The voice gallery.</summary>
public static class SysRequestVoice
{
    /// <summary>Notes that the player has heard these voices.</summary>
    public static void Read(int[] voiceIdList, Action<enStatusCode>? responseDel) =>
        SysRequest.Request(enApiType.VoiceRead, responseDel, new Api.Voice.Read.Request.Main { voice_id_list = voiceIdList });
}
