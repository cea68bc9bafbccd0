/*
 * Drives an act frame by frame: Tick runs three procedures, for the steps, the sound and the skip
 * button. InitStart has to come first, as it stores the members and the first step. From there
 * each sequence starts through Play, whose end stores the next step, until sequence06Result ends
 * the sound and calls next. A skip before then cuts this chain and jumps to the end of
 * digestSequence_06_01, which leads to the same result step.
 */
namespace K7.Game;

/// <summary>
/// Runs an act from its first frame to the next screen. This part plays the seven sequences one after another, with the
/// members' own beside them.
/// </summary>
public sealed partial class DigestMainManager : BaseFluxManager<DigestMainManager>
{
    /// <summary>
    /// A null Func means idle. m_proc holds a single step, so setting a new one drops whatever was
    /// waiting.
    /// </summary>
    private readonly Procedure m_proc = new(), m_procSound = new(), m_procSkip = new();
    private DigestMain m_digestMain = null!;
    private DigestFlyer m_digestFlyer = null!;
    private Sequence? _fSequence, _fSequenceSd1, _fSequenceSd2;
    private bool _sequence06ResultFlag;

    private static AppSceneDigestMain Scene => AppSceneDigestMain.Instance!;

    /// <summary>The act begins with the next frame.</summary>
    public void InitStart(DigestMain digestMain, DigestFlyer digestFlyer)
    {
        (m_digestMain, m_digestFlyer) = (digestMain, digestFlyer);
        Store(sequence00Play);
        m_procSkip.Func = WatchSkip;
        PlanResults();
    }

    protected override void Tick()
    {
        m_proc.Update();
        m_procSound.Update();
        m_procSkip.Update();
    }

    protected override void Paused(bool paused)
    {
        foreach (var sequence in (ReadOnlySpan<Sequence?>)[_fSequence, _fSequenceSd1, _fSequenceSd2])
            if (paused)
                sequence?.Pause();
            else if (!_sequence06ResultFlag)
                sequence?.Resume();
    }

    private static Sequence PlayBeside(SceneObject holder)
    {
        var sequence = holder.GetComponent<Sequence>()!;
        sequence.Finished += _ => holder.SetActive(false);
        sequence.Play();
        return sequence;
    }

    private static void JumpToEnd(Sequence sequence)
    {
        sequence.Speed = Sequence.SkipSpeed;
        sequence.Play(sequence.Length);
    }

    /// <summary>The step runs once, in the next frame.</summary>
    private void Store(Action step) => m_proc.Func = () =>
    {
        // Cleared before the step runs, since a step such as sequence00SkillCutIn sets Func
        // itself; clearing it afterwards would wipe that out.
        m_proc.Func = null;
        step();
    };

    /// <summary>
    /// Paused and WatchSkip act on the sequence kept here. With putAway the holder is hidden at the
    /// end, otherwise it stays active.
    /// </summary>
    private void Play(SceneObject holder, Action then, bool putAway = false)
    {
        _fSequence = holder.GetComponent<Sequence>()!;
        _fSequence.Finished += _ =>
        {
            Store(then);
            holder.SetActive(!putAway);
        };
        _fSequence.Play();
    }

    private void sequence00Play() => Play(Scene.digestSequence_00_01, sequence00SkillCutIn);

    private void sequence00SkillCutIn()
    {
        _fSequence!.ClearFinished();
        m_digestMain.SkillCutIn();
        // Waits for the cut-in by asking for SkillEndFlag in every frame; storing sequence01Play
        // then replaces this wait.
        m_proc.Func = () =>
        {
            if (!m_digestMain.SkillEndFlag)
                return;
            Store(sequence01Play);
            Scene.digestSequence_00_01.SetActive(false);
        };
    }

    private void sequence01Play()
    {
        // The schedule's clock starts at zero here, so the rows' seconds count from this sequence
        // and not from the cut-in before it.
        m_procSound.Func = new DigestSoundSchedule(Scene.digestSoundDataList.Values, Scene.appCueSheetList).Step;
        Play(Scene.digestSequence_01_01, sequence02Play, putAway: true);
    }

    private void sequence02Play()
    {
        m_digestMain.DigestGetScore01.setScoreSprite(Scene.score01);
        setTreasure(1);
        Play(Scene.digestSequence_02_01, sequence03Play, putAway: true);
        _fSequenceSd1 = PlayBeside(Scene.digestSequence_02_01_Sd01);
    }

    private void sequence03Play()
    {
        m_digestMain.DigestGetScore02.setScoreSprite(Scene.score02);
        m_digestMain.DigestGetScore03.setScoreSprite(Scene.score03);
        setTreasure(2);
        Play(Scene.digestSequence_03_01, sequence04Play, putAway: true);
        _fSequenceSd1 = PlayBeside(Scene.digestSequence_03_01_Sd02);
        _fSequenceSd2 = PlayBeside(Scene.digestSequence_03_01_Sd03);
    }

    private void sequence04Play()
    {
        // The two widgets of the third sequence serve again, the other way round: DigestGetScore03
        // shows score04, and DigestGetScore02 shows score05.
        m_digestMain.DigestGetScore03.setScoreSprite(Scene.score04);
        m_digestMain.DigestGetScore02.setScoreSprite(Scene.score05);
        setTreasure(3);
        Play(Scene.digestSequence_04_01, sequence05Play);
        _fSequenceSd1 = PlayBeside(Scene.digestSequence_04_01_Sd04);
        _fSequenceSd2 = PlayBeside(Scene.digestSequence_04_01_Sd05);
    }

    private void sequence05Play() => Play(Scene.digestSequence_05_01, sequence06Play);

    private void sequence06Play() => Play(Scene.digestSequence_06_01, sequence06Result);

    private void sequence06Result()
    {
        _sequence06ResultFlag = true;
        m_digestMain.BtnSkip.SetActive(false);
        (m_procSound.Func, m_procSkip.Func) = (null, null);
        // Dropping the schedule only keeps it from starting or ending more cues; what already
        // sounds has to be stopped here.
        foreach (var sheet in Scene.appCueSheetList.Values)
            sheet.stop();
        m_digestMain.DigestTopMask.SetActive(false);
        m_digestMain.DigestBottomMask.SetActive(false);
        next();
    }

    /// <summary>The first drop falls for the lead; the second and fourth, then the third and fifth, for the pairs.</summary>
    private void setTreasure(int index)
    {
        // With a count of 4, index 1 shows the first box, index 2 both (4 >= 4 and 4 >= 2) and
        // index 3 only the first (4 >= 3, but 4 < 5), which makes four drops in all.
        var count = Scene.tresureCount;
        spotLight(count >= index);
        treasure01(count >= (index == 2 ? 4 : index));
        treasure02(index > 1 && count >= (index == 2 ? 2 : 5));
    }

    private static void spotLight(bool isOn) => Scene.renderSpotLightMain?.ctrlLightB.SetActive(isOn);

    private void treasure01(bool isOn) => m_digestMain.TreasureLink01.SetActive(isOn);

    private void treasure02(bool isOn) => m_digestMain.TreasureLink02.SetActive(isOn);

    private void WatchSkip()
    {
        if (!m_digestMain.SkipFlag)
            return;
        m_digestMain.SkipFlag = false;
        m_digestMain.BtnSkip.SetActive(false);
        m_digestFlyer.SetActive(false);
        m_digestMain.HideLinkSkills();
        _fSequenceSd1?.Stop();
        _fSequenceSd2?.Stop();

        var last = Scene.digestSequence_06_01.GetComponent<Sequence>()!;
        if (_fSequence is { IsRunning: true } interrupted && interrupted != last)
        {
            // Only the last sequence's end leads on.
            interrupted.ClearFinished();
            interrupted.Stop();
            JumpToEnd(interrupted);
        }
        // A step may be waiting, such as the one for the cut-in; left in place, it would start the
        // next sequence over the last one.
        m_proc.Func = null;
        last.ClearFinished();
        last.Finished += _ => Store(sequence06Result);
        JumpToEnd(_fSequence = last);
    }
}
