/*
 * Makes a new handle for each request and binds it to the play data that the record's id finds in
 * the current table.
 */
using K7.Engine.Audio;

namespace K7.Game;

/// <summary>Hands the events of sequences their cues.</summary>
public abstract class FluxCriBaseManager : CueManager<FluxCriSoundBase>
{
    /// <summary>
    /// The result is never null: without a table or a matching entry the handle stays unbound and
    /// its calls do nothing.
    /// </summary>
    public FluxSoundData GetData(ICueRecord eventData)
    {
        var handle = new FluxSoundData();
        handle.Bind(getPlayData(eventData.Order.Id), eventData.Order);
        return handle;
    }

    public FluxPlayData? getPlayData(int id) => m_data?.GetPlayData(id);

    public sealed class FluxSoundData : CueHandle
    {
        public FluxPlayData? playData => (FluxPlayData?)m_playData;

        public bool IsStateRemoved() => isCueName() && (m_playBack ?? default).State == PlaybackState.Removed;

        /// <summary>The volume as it is given, whatever the player's options say.</summary>
        public override void ChangeVolume(float v)
        {
            if (!isCueName())
                return;
            // Once this handle has played, only its own playback is levelled; before that the cue
            // is addressed by name.
            if (m_playBack is { } own)
                cueSheet!.changePlayingVolume(own, v);
            else
                cueSheet!.changePlayingVolume(CueName, v);
        }
    }
}
