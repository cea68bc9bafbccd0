/*
 * Chains the steps of the staging by callbacks: the end of one leading sequence starts the next
 * step. Begin sets up the sound and createProc builds the cut-ins, after which startScout picks
 * the set-up to play. Stages 0 to 4 follow in turn with figures placed under m_linkSd, stage 5
 * goes through its cut-ins in three phases each, and stage 6 ends the run. The steps play through
 * play_sequences and share clones by name through m_fSequenceList.
 */
using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// Plays a draw's staging without a draw, from a set-up that it is given before it starts. Nothing in the game uses it: it is
/// for looking at the sequences.
/// </summary>
public sealed class ScoutMainFluxManager : BaseFluxManager<ScoutMainFluxManager>
{
    /// <summary>
    /// The first entry with playFlag set is the one that plays; with none, the cut-ins are built
    /// and nothing plays.
    /// </summary>
    public ScoutClass[] scoutClass = [];
    public SetChar[] setChar = [];

    /// <summary>For each cut-in, who appears in it, as a place in <see cref="setChar"/>.</summary>
    public int[] getChar = [];

    public FluxSoundScriptableObject? testSoundFile;

    /// <summary>The anchors of the places, from the first.</summary>
    public SceneObject[] m_linkSd = [];

    private const string Tag = AppSceneScoutMain.TagName;

    private readonly Dictionary<string, Sequence> m_fSequenceList = [];
    private readonly List<Sequence> m_currentSequences = [];
    private readonly List<ScoutCutIn> m_cutIns = [];
    private SceneObject m_sequence = null!;
    private ScoutClass m_currentScountData = null!;
    private ScoutCutIn? m_current_cutin;

    /// <summary>
    /// N to SSR have to stay in the order of ScoutProps.Rarities, one place later because of NONE,
    /// since playCutinAnime turns them into an index of m_cutIns.
    /// </summary>
    public enum Rarity
    {
        NONE,
        N,
        R,
        SR,
        SSR,
    }

    /// <summary>
    /// play05_in steps through these by adding 1, so their order is the order of play, and Next has
    /// to stay last.
    /// </summary>
    private enum state_stage5
    {
        In,
        On,
        Out,
        Next,
    }

    protected override void onAwake()
    {
        base.onAwake();
        m_sequence = new SceneObject("Sequence", Object);
        // Beside the game's screens these are there already.
        if (AppUICollider.Instance is null)
            Object.AddComponent<AppUICollider>().Create(Tag);
        if (AppScreenCollider.Instance is null)
            Object.AddComponent<AppScreenCollider>().Create(Tag);
        if (AppLoading.Instance is null)
            Object.AddComponent<AppLoading>().Create(Tag);
    }

    protected override void Begin()
    {
        var music = SysSound.GetBasicBgm();
        if (AppCueSheetManager.getCueSheet(music.cueSheetName) is null)
            AppCueSheetManager.addCueSheetList(music);
        else
            AppBgmManager.PlayStart(AppSceneScoutMain.Music, forceFlag_: true);
        if (testSoundFile is not null)
            AddSoundData(testSoundFile, new ScoutCriSound());
        createItem();
    }

    private static void replaceOwnerInTimeline(Sequence sequence, string oldValue, string newValue) =>
        sequence.ReplaceInOwnerPaths(oldValue, newValue);

    private void createItem()
    {
        AppLoading.While(Run(createProc()));
    }

    private IEnumerator createProc()
    {
        foreach (var rarity in ScoutProps.Rarities)
        {
            m_cutIns.Add(ScoutCutIn.Create(rarity, Tag));
            yield return m_cutIns[^1].OnAwake(AppSceneScoutMain.coCreateSdChr, ScoutProps.Tornado(rarity), Tag);
        }
        startScout();
    }

    private void startScout()
    {
        if (Array.Find(scoutClass, setUp => setUp.playFlag) is not { } played)
            return;
        m_currentScountData = played;
        play_stage0_wait();
    }

    private void play_stage0_wait()
    {
        var stage = m_currentScountData.stage0;
        play_sequences(stage.stageSequence, [.. getChrSequences(stage.chrSequenceInfo), .. stage.cutInSequence], play_stage1);
    }

    private void play_stage1() => Play(m_currentScountData.stage1, playStage2);

    private void playStage2() => Play(m_currentScountData.stage2, playStage3);

    private void playStage3() => Play(m_currentScountData.stage3, playStage4);

    private void playStage4() => Play(m_currentScountData.stage4, playStage5);

    private void playStage5()
    {
        // The figures hang under these anchors, so this takes them off the stage before the first
        // cut-in.
        Array.ForEach(m_linkSd, anchor => anchor.SetActive(false));
        playCutinAnime(0);
    }

    private void play06(ScoutClass setUp)
    {
        // getChar holds indexes: with [2, 0] the apron gets setChar[2], then setChar[0]. The
        // sheets and the ids keep the same order because Fill pairs them by position.
        var newcomers = Array.ConvertAll(getChar, place => SheetOf(setChar[place]));
        Object.GetComponentInChildren<ScoutApron>(includeInactive: true)?.Fill(
            newcomers, Array.ConvertAll(getChar, place => setChar[place].charId));
        play_sequences(setUp.stage6.stageSequence, setUp.stage6.cutInSequence, null);
    }

    private void Play(SeqClass stage, Action next) =>
        play_sequences(stage.stageSequence, getChrSequences(stage.chrSequenceInfo), next);

    private void playCutinAnime(int index)
    {
        m_current_cutin?.Object.SetActive(false);
        if (m_currentScountData.stage5.cutInSequence.ElementAtOrDefault(index) is not { } entry)
        {
            play06(m_currentScountData);
            return;
        }
        // Ends the run here, without stage 6; NONE would also give the index -1 below.
        if (!entry.flag || entry.rarity == Rarity.NONE)
            return;
        // getChar needs an entry for each cut-in that is reached, holding a valid place in
        // setChar, or this throws.
        var who = setChar[getChar[index]];
        // SR is 3, so it takes m_cutIns[2].
        var cutIn = m_current_cutin = m_cutIns[(int)entry.rarity - 1];
        cutIn.imgChrSpriteAlphaTransition.Texture = Load(SysPath.GetCard20(who.charId, who.variationNo));
        cutIn.changeSdChr(SheetOf(who), entry.zorivar);
        cutIn.labelName.Write(who.name);
        cutIn.labelMessage?.Write(who.name);
        cutIn.ShowCard(Load(SysPath.GetCard03(who.charId, who.variationNo)), m_currentScountData.name, true,
            entry.rarity == Rarity.SSR ? Load(SysPath.GetCard06(who.charId, who.variationNo)) : null);
        // Shown only after texts and pictures are set, since a cut-in that was used before still
        // holds those of its last card.
        cutIn.Object.SetActive(true);
        play05_in(index, entry, state_stage5.In);
    }

    private static Texture? SheetOf(SetChar who) => Load($"Img/SdChr/SdChr_{who.charId:000}_{who.sdVariationNo:000}.png");

    private static Texture? Load(string path) => AppResourceManager.Load<Texture>(path, Tag);

    private void play05_in(int index, SeqCutInClass entry, state_stage5 state)
    {
        if (state == state_stage5.Next)
        {
            playCutinAnime(index + 1);
            return;
        }
        var part = state switch
        {
            state_stage5.In => entry.inSequence,
            state_stage5.On => entry.onSequence,
            _ => entry.outSequence,
        };
        // The cut-in's own sequence leads, so its end moves the phase on, whatever the stage and
        // figure sequences are doing.
        play_sequences(
            Clone(part.cutInSequence), [Clone(part.stageSequence), Clone(part.sdChrSequence)],
            () => play05_in(index, entry, state + 1));

        Sequence Clone(Sequence template)
        {
            var clone = cloneSequence(template.Object, "");
            replaceOwnerInTimeline(clone, ScoutProps.CutInPlaceholder, ScoutProps.CutInFigure);
            return clone;
        }
    }

    private List<Sequence> getChrSequences(List<SeqChrInfo> places) => places.ConvertAll(place =>
    {
        // Places count from 1, so place 1 uses m_linkSd[0]; the anchors must reach up to the
        // highest place used.
        var (name, anchor) = (ScoutProps.FigureName(place.plaseNo), m_linkSd[place.plaseNo - 1]);
        // The figure's name goes into the clone's, so one template used at two places gives two
        // clones, each with its own owner path.
        var clone = cloneSequence(place.chrSequence.Object, place.chrSequence.Object.Name + name);
        // A figure made by an earlier stage is found by its name and used again.
        if (anchor.Find(name) is null)
        {
            // Places 1 to 3 use figures 1 to 3; from 4 on the number is one less, so place 4 uses
            // figure 3 again and place 10 uses figure 9.
            var template = ScoutProps.Figure(place.plaseNo > 3 ? place.plaseNo - 1 : place.plaseNo);
            var figure = AppUIManager.CreateInstance(template, anchor, Tag);
            figure.Name = name;
            ScoutProps.Dress(figure, Tag);
        }
        replaceOwnerInTimeline(clone, ScoutProps.PrevOwnerPath, ScoutProps.OwnerPath(place.plaseNo));
        return clone;
    });

    /// <summary>One copy for each name.</summary>
    private Sequence cloneSequence(SceneObject template, string name)
    {
        name = name == "" ? template.Name : name;
        // Templates with the same name get the copy of the first one, so templates that differ
        // need names that differ.
        if (m_fSequenceList.TryGetValue(name, out var made))
            return made;
        var copy = template.Copy(m_sequence);
        copy.Name = name;
        return m_fSequenceList[name] = copy.GetComponent<Sequence>()!;
    }

    private void play_sequences(Sequence master, List<Sequence> children, Action? onFinish)
    {
        Sequence[] all = [master, .. children];
        // A cached sequence can lead more than once, for example when two cut-ins share a
        // template; without this the callback of the earlier run would fire again and repeat its
        // next step.
        master.ClearFinished();
        master.Finished += _ =>
        {
            // Taken out before onFinish runs, because that may at once start a step with some of
            // the same sequences, which then have to stay listed.
            m_currentSequences.RemoveAll(all.Contains);
            onFinish?.Invoke();
        };
        ScoutProps.PlayInStep(all);
        m_currentSequences.AddRange([.. all.Except(m_currentSequences)]);
    }

    public sealed record SetChar(string name, int charId, int variationNo, int sdVariationNo);

    public sealed record ScoutClass(
        string name, bool playFlag, SeqStage0 stage0, SeqClass stage1, SeqClass stage2, SeqClass stage3, SeqClass stage4,
        SeqStage5 stage5, SeqStage6 stage6);

    public sealed record SeqChrInfo(int plaseNo, Sequence chrSequence);

    public sealed record SeqClass(Sequence stageSequence, List<SeqChrInfo> chrSequenceInfo);

    public sealed record SeqStage0(Sequence stageSequence, List<SeqChrInfo> chrSequenceInfo, List<Sequence> cutInSequence);

    public sealed record SeqStage5(List<SeqCutInClass> cutInSequence);

    public sealed record SeqStage6(Sequence stageSequence, List<Sequence> cutInSequence);

    public sealed record SeqCutInInfoClass(Sequence stageSequence, Sequence cutInSequence, Sequence sdChrSequence);

    /// <param name="zorivar">Whether one who teaches skills appears.</param>
    /// <param name="flag">Without it the preview ends here.</param>
    public sealed record SeqCutInClass(
        bool zorivar, bool flag, Rarity rarity, SeqCutInInfoClass inSequence, SeqCutInInfoClass onSequence,
        SeqCutInInfoClass outSequence);
}
