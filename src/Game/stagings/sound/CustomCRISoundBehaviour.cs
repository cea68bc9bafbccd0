/*
 * Adds a volume glide to the shared clip logic of CueBehaviour and takes its handles from the
 * timeline's sound manager.
 */
namespace K7.Game;

/// <summary>Music or an effect on a timeline. Its volume may glide to another.</summary>
public sealed class CustomCRISoundBehaviour : CueBehaviour
{
    [Authored] public Data data = new();

    protected override CueData Record => data;

    protected override TimelineCriBaseManager? Manager => TimelineManager.Instance?.Sound;

    protected override void onProcess(double time)
    {
        if (m_soundData is not null && data.isChangeVolume && m_currentVolume != data.changeVolume
            && time > data.changeStartFlame)
        {
            // From volume 1 to 0.2 between seconds 2 and 4, second 3 gives a share of 0.5 and a
            // volume of 0.6. Past the end the exact target is set, so the test above then ends the
            // glide.
            var share = ((float)time - data.changeStartFlame) / (data.changeEndFlame - data.changeStartFlame);
            m_currentVolume = time <= data.changeEndFlame
                ? float.Lerp(data.volume, data.changeVolume, Math.Clamp(share, 0, 1))
                : data.changeVolume;
            m_soundData.ChangeVolume(m_currentVolume);
        }
        // Comes last because a restart in the base plays at m_currentVolume.
        base.onProcess(time);
    }

    [Authored]
    public sealed class Data : CueData
    {
        public bool isChangeVolume;
        public float changeVolume;

        // In seconds of the clip.
        public float changeStartFlame;
        public float changeEndFlame;

        public bool isStates;
    }
}
