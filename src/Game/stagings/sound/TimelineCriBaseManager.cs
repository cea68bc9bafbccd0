/*
 * Makes a new handle for each request, bound through the record's id to the current table, and
 * scales later volume changes by the player's options.
 */
using K7.Engine.Audio;

namespace K7.Game;

/// <summary>Hands the clips of timelines their cues.</summary>
public abstract class TimelineCriBaseManager : CueManager<TimelineCriSoundBase>
{
    public TimelineSoundData GetData(ICueRecord eventData)
    {
        var handle = new TimelineSoundData();
        handle.Bind(getPlayData(eventData.Order.Id), eventData.Order);
        return handle;
    }

    public TimelinePlayData? getPlayData(int id) => m_data?.GetPlayData(id);

    public sealed class TimelineSoundData : CueHandle
    {
        public TimelinePlayData? playData => (TimelinePlayData?)m_playData;

        /// <summary>
        /// False whenever the sheet is gone or lacks the cue, whatever status is asked for.
        /// </summary>
        public bool IsState(PlaybackState status) => isCueName() && State == status;

        /// <summary>A share of the volume that the player chose for this kind of sound.</summary>
        public override void ChangeVolume(float v)
        {
            // Goes by the cue's name even if this handle has a playback of its own.
            if (isCueName())
                cueSheet!.changePlayingVolume(CueName, v * OptionVolume);
        }

        /// <summary>
        /// With an option volume of 0.8, a v of 0.5 becomes 0.4. A play type outside the three
        /// gives 0, which silences the cue.
        /// </summary>
        private float OptionVolume => TableType switch
        {
            PlayType.SE => SysOption.GetOptionVolumeSe(),
            PlayType.BGM => SysOption.GetOptionVolumeBgm(),
            PlayType.VOICE => SysOption.GetOptionVolumeVoice(),
            _ => 0,
        };
    }
}
