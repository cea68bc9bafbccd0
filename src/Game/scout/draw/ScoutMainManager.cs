using System.Collections;
using K7.Engine.Graphics;
using StageSet = K7.Game.AppSceneScoutMain.StageSet;

namespace K7.Game;

/// <summary>
/// Directs a draw: the house waits, the curtain rises, ushers come on, show their colours and bow, each card is revealed, and
/// the curtain falls. A tap cuts a step short; the skip button leaves out all before the finale.
/// </summary>
public sealed partial class ScoutMainManager : BaseFluxManager<ScoutMainManager>
{
    private const string Tag = AppSceneScoutMain.TagName;

    private List<Sequence> m_fSequenceCurrentList = [];
    private bool m_isPlayStage00;
    private bool m_sequenceIsPlay;
    private bool m_sequenceIsSkip;
    private bool m_sequenceIsAllSkip;
    private Action? m_touchScreenAction;

    /// <summary>The sheets of those who come, for the finale, and what loads them while the house waits.</summary>
    private Texture?[] m_newcomers = [];
    private AppResourceManager.Request[] m_newcomersLoad = [];

    /// <summary>What a tap does during this step.</summary>
    private Action? m_skipAction;

    private AppSceneScoutMain Scene => field ??= GetComponent<AppSceneScoutMain>()!;

    private TouchScreen Prompt => Scene.DialogTouchScreen;

    public static IEnumerator setOwner(Sequence? fSequence_)
    {
        foreach (var timeline in fSequence_?.Timelines ?? [])
            timeline.SetOwner(timeline.Owner);
        yield return null;
    }

    public Sequence createFSequence(string path, string? name) => Scene.createFSequence(path, name);

    /// <summary>Shows the waiting house, and gets ready for the tap that begins.</summary>
    public IEnumerator ScoutStandby()
    {
        (m_sequenceIsSkip, m_sequenceIsAllSkip) = (false, false);
        LoadNewcomers();
        Scene.ScoutMainTapArea.Object.SetActive(true);
        Scene.ScoutMainTapArea.Collider.Object.OnSilentTap(() => m_skipAction?.Invoke());
        yield return coStage00Init();
    }

    public IEnumerator ScoutStart()
    {
        Scene.ScoutMainTapArea.Collider.Enabled = false;
        inTouchScreen(() =>
        {
            AppBasicCueSheet.ClickPlay();
            m_touchScreenAction?.Invoke();
        });
        while (m_isPlayStage00)
            yield return null;
        yield return coStage01();
        yield return coStage02();
        // Who has no patience for the entrance has none for the drum roll.
        if (!m_sequenceIsAllSkip && !m_sequenceIsSkip)
            yield return coStage03();
        if (!m_sequenceIsAllSkip)
            yield return coStage04();
        if (!m_sequenceIsAllSkip)
            yield return coStage05();
        Prompt.SetDelegate(null);
        yield return coStage06();
        yield return coResult();
    }

    protected override void Paused(bool paused)
    {
        foreach (var sequence in m_fSequenceCurrentList.Where(Alive))
        {
            if (paused)
                sequence.Pause();
            else
                sequence.Resume();
        }
    }

    private IEnumerator coStage00Init()
    {
        (m_isPlayStage00, m_skipAction) = (true, null);
        m_touchScreenAction = () =>
        {
            AppUICollider.On(this);
            Prompt.Out(_ =>
            {
                AppUICollider.Off(this);
                Scene.ScoutMainTapArea.Collider.Enabled = true;
                CutShort();
            });
        };
        Run(coStage00());
        yield return null;
    }

    private IEnumerator coStage00()
    {
        yield return Play(Scene.Stage00, onTap: null, endsByItself: false);
        m_isPlayStage00 = false;
    }

    private IEnumerator coStage01() => Play(Scene.Stage01 = new(Scene.SequenceOf("Scout_Stage_010")), onTap: null);

    private IEnumerator coStage02()
    {
        var ui = Scene.ScoutMainUI;
        AnimatorHelper.Get(ui.ctrlBtnSet)!.PlayInstead("In", _ =>
        {
            ui.btnSkip.EnableCollider(true);
            ui.btnSkip.SetDelegate(_ =>
            {
                AppUICollider.On(this);
                m_sequenceIsAllSkip = true;
                CutShort();
            });
        });
        return Play(Scene.Stage02, CutShort);
    }

    private IEnumerator coStage03() => Play(Scene.Stage03, CutShort);

    private IEnumerator coStage04() => Play(Scene.Stage04, CutShort);

    private IEnumerator coStage06()
    {
        m_sequenceIsAllSkip = false;
        // A press from now on would raise a blocker that nobody lowers.
        Scene.ScoutMainUI.btnSkip.EnableCollider(false);
        foreach (var load in m_newcomersLoad)
            yield return load;
        var buttons = AnimatorHelper.Get(Scene.ScoutMainUI.ctrlBtnSet)!;
        buttons.Stop();
        buttons.PlayInstead("Out", _ => AppUICollider.Off(this));
        Array.ForEach(Scene.CutIns, cutIn => cutIn.Object.SetActive(false));
        Scene.ScoutStage.Apron.Fill(
            m_newcomers, Scene.resultCardInfoList.ConvertAll(card => SysMaster.GetCardObject(card.card_id)?.chara_id ?? 0));
        yield return Play(new(Scene.SequenceOf("Scout_Stage_060")), onTap: null);
    }

    /// <summary>Whoever skips hasn't seen them yet, and shouldn't have to wait for ten at once.</summary>
    private void LoadNewcomers()
    {
        var sheets = m_newcomers = new Texture?[Scene.resultCardInfoList.Count];
        m_newcomersLoad = [.. Scene.resultCardInfoList.Select((card, i) => AppResourceManager.LoadAsync<Texture>(
            sheet => sheets[i] = sheet, SysPath.GetSdChr(card.card_id), Tag))];
    }

    private void CutShort() => (m_sequenceIsPlay, m_sequenceIsSkip) = (false, true);

    /// <summary>One step. Unless it ends by itself, it waits for a tap when its sequences are over.</summary>
    private IEnumerator Play(StageSet set, Action? onTap, bool endsByItself = true)
    {
        m_skipAction = onTap;
        if (endsByItself)
            addFinishedCallback(set.stageSequence);
        m_fSequenceCurrentList = [.. set.sequenceList, set.stageSequence];
        m_fSequenceCurrentList.ForEach(sequence => Run(setOwner(sequence)));
        yield return coSeqPlay();
    }

    private void addFinishedCallback(Sequence finishJudgeSequence_)
    {
        // Once is enough, however often it plays.
        finishJudgeSequence_.Finished -= EndStep;
        finishJudgeSequence_.Finished += EndStep;
    }

    private void EndStep(Sequence _) => m_sequenceIsPlay = false;

    private IEnumerator coSeqPlay()
    {
        (m_sequenceIsPlay, m_sequenceIsSkip) = (true, false);
        var sequences = m_fSequenceCurrentList;
        // The first frame may take long, and is not counted.
        ScoutProps.PlayInStep(sequences);
        sequences.ForEach(sequence => sequence.Pause());
        yield return null;
        sequences.ForEach(sequence => sequence.Resume());
        while (m_sequenceIsPlay && !m_sequenceIsAllSkip)
            yield return null;

        if (m_sequenceIsAllSkip)
        {
            sequences.ForEach(sequence => sequence.Pause());
        }
        else if (m_sequenceIsSkip)
        {
            sequences.ForEach(ToEnd);
            // They must have told their end, or it would be taken for that of the next step.
            while (sequences.Exists(static sequence => sequence.IsPlaying))
                yield return null;
        }
        yield return null;

        static void ToEnd(Sequence sequence)
        {
            sequence.Speed = 2;
            sequence.Pause();
            sequence.Play(sequence.Length);
            sequence.Speed = sequence.DefaultSpeed;
        }
    }
}
