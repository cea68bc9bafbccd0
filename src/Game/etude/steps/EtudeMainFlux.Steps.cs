/*
 * Builds a SequenceControl for each step of the etude, from a main sequence and the companions
 * that run with it. BuildSteps does this once, at the end of OnInit, and the Play and Stop methods
 * then use the fields it fills. Sequences are instantiated under Inner.m_etudeSequence, either
 * from a path made of a figure and a step, or by copying one and pointing its owner paths at
 * another position. Some instances are shared by several steps. What Inner holds about the ad-lib
 * and the result must therefore be settled before building begins.
 */
using System.Collections;
using static K7.Game.AppSceneEtudeMain;
using TextId = K7.Game.FixedStringAppStringEtudeMain.ID;

namespace K7.Game;

// Which sequences make up each step. One that was written for one position of the stage serves others as a copy.
public sealed partial class EtudeMainFlux
{
    public static void sequenceReplaceOwner(Sequence sequence, string oldValue_, string newValue_) =>
        sequence.ReplaceInOwnerPaths(oldValue_, newValue_);

    public static SceneObject createInstance(string path, SceneObject parent) =>
        AppUIManager.CreateInstance(path, parent, TagName);

    public static SceneObject createInstancePanel(string path) => AppUIManager.CreateInstancePanel(path, TagName);

    public SceneObject createInstance(string path) => createInstance(path, Inner.m_etudeSequence);

    /// <summary>
    /// An empty path gives null, which as a main sequence makes coStage pass over the whole step.
    /// </summary>
    public Sequence? createInstanceFSequence(string path) => path == "" ? null : createInstance(path).GetComponent<Sequence>();

    /// <summary>
    /// Copies the sequence under the common parent, then renames it and redirects its owner paths,
    /// so that it moves another figure. Null in gives null out, so a missing model leaves its
    /// copies missing as well.
    /// </summary>
    public Sequence? cloneFSequence(Sequence? sequence, string gameobjectName, string replaceOld, string replaceNew)
    {
        if (sequence?.Object.Copy(Inner.m_etudeSequence).GetComponent<Sequence>() is not { } copy)
            return null;
        copy.Object.Name = gameobjectName;
        sequenceReplaceOwner(copy, replaceOld, replaceNew);
        return copy;
    }

    /// <summary>
    /// Has to match the owner paths inside the sequences, since Copy replaces this text. Position 2
    /// gives Pos_SdChr02/Link_SdChr02/SdChr02.
    /// </summary>
    private static string PathOf(int position) => $"Pos_SdChr{position:00}/Link_SdChr{position:00}/SdChr{position:00}";

    private IEnumerator BuildSteps()
    {
        int[] own = EtudeMainAll.OwnPositions, rivals = EtudeMainAll.RivalPositions;

        var step = "000_Wait";
        // Kept in a variable because the rival's act uses the same instance again.
        var silence = Make("AnnUi", step);
        m_sequence000Wait = new(Make("Cam", step), silence);
        // Building pauses after each step, which spreads the instantiating out instead of doing it
        // all in one go.
        yield return null;

        step = "010_AllIn";
        var entrances = Each("MyChr", own, step);
        // The first rival has an entrance of his own. The others copy the entrance of the own
        // member with the same index, so rivals must be at least as long as own.
        m_sequence010AllIn = new(Make("Cam", step),
        [
            Make("AnnUi", step), .. entrances, Make("EnmChr02", step),
            .. Enumerable.Range(1, own.Length - 1).Select(i => Copy(entrances[i], own[i], rivals[i])),
        ])
        {
            m_startAction = () => m_etudeMainStart = createInstancePanel(Path_EtudeMain_Start),
            m_finishAction = () => m_etudeMainStart?.SetActive(false),
        };
        yield return null;

        step = "020_EnmIn";
        m_sequence020EnmIn = new(Make("Cam", step),
            [Make("AnnUi", step), .. Each("EnmChr", rivals, step), .. Troupe("MyChr", own, step)])
        {
            m_startAction = () => setEtudeTurn((int)TextId.Etm_Turn_Rival, Inner.m_rivalName),
            m_finishAction = HideTurn,
        };
        yield return null;

        // One waiting sequence is copied to everybody but the first rival, who performs in the
        // next step. The own members come first in the array, and the other rivals start at index
        // own.Length.
        var waiting = Alike("MyChr", [.. own, .. rivals[1..]], "000_Wait");
        m_sequence021EnmEtude =
            new(createInstanceFSequence(Inner.m_battleEnmChr02Etude), [Make("Cam", "021_EnmEtude"), silence, .. waiting]);
        yield return null;

        step = "022_EnmOut";
        m_sequence022EnmOut = new(Make("Cam", step), [.. Troupe("MyChr", own, step), .. Troupe("EnmChr", rivals, step)]);
        yield return null;

        step = "030_MyIn";
        // The own members now move by themselves, so only the rivals wait. The first rival gets a
        // new copy, and the others use the instances from the rival's act again.
        m_sequence030MyIn = new(Make("Cam", step),
            [Make("AnnUi", step), .. Each("MyChr", own, step), Copy(waiting[0], own[0], rivals[0]), .. waiting[own.Length..]])
        {
            m_startAction = () => setEtudeTurn((int)TextId.Etm_Turn_Mine, Inner.m_bellamName),
            m_finishAction = HideTurn,
        };
        // Without an ad-lib the main sequence is null, so the step is passed over and ShowAdlib
        // never runs. Otherwise the skill's name ends the step's name, as in 031_MyWait_Set.
        var cutIn = Inner.m_adlibSkill == AdlibSkill.None ? null : Make("CutIn", $"031_MyWait_{Inner.m_adlibSkill}");
        m_sequence031MyWait = new(cutIn)
        {
            m_startAction = ShowAdlib,
            m_finishAction = HideAdlib,
        };
        yield return null;

        m_sequence031MyEtude = new(createInstanceFSequence(Inner.m_battleMyChr01Etude), Make("Cam", "031_MyEtude"));
        yield return null;

        step = "032_MyOut";
        m_sequence032MyOut = new(Make("Cam", step), [.. Troupe("MyChr", own, step), .. Alike("EnmChr", rivals, step)]);
        yield return null;

        var flinches = Alike("EnmChr", rivals, "040_EnmReact");
        // There is no camera here, so the first rival's reaction is the main sequence and the
        // others accompany it.
        m_sequence040EnmReact = new(flinches[0], flinches[1..]);
        yield return null;

        // Only the sequence for the actual result is built. Both kinds share one field and one
        // start action, so playing and skipping need not tell them apart.
        m_sequence050Result = Inner.m_resultType == ResultType.Lose ? Defeat(own, rivals) : Victory(own, rivals);
        m_sequence050Result.m_startAction = ShowVerdict;
        yield return null;
    }

    private SequenceControl Defeat(int[] own, int[] rivals)
    {
        const string Step = "060_Lose";
        return new(Make("Cam", Step), [Make("AnnUi", Step), .. Troupe("MyChr", own, Step), .. Troupe("EnmChr", rivals, Step)]);
    }

    /// <summary>There are two ways to rejoice, and three to take it.</summary>
    private SequenceControl Victory(int[] own, int[] rivals)
    {
        const string Step = "050_Win01";
        var joys = Each("MyChr", own[..3], Step);
        // A great win is tested first and so outweighs m_isOverAct, which only chooses between the
        // first and second reaction of a plain win.
        var blow = Inner.m_resultType == ResultType.GreatWin ? "052_Win03" : Inner.m_isOverAct ? Step : "051_Win02";
        return new(
            Make("Cam", Step), [Make("AnnUi", Step), .. joys, .. own[3..].Select(ByLot), .. Alike("EnmChr", rivals, blow)]);

        Sequence? ByLot(int position)
        {
            // Next(2) yields 0 or 1, so the model is joys[2] or joys[1] with equal chance. Index 0
            // is the leader's own joy and is never copied.
            var model = AppRandom.Shared.Next(2) == 1 ? 1 : 2;
            return Copy(joys[model], own[model], position);
        }
    }

    private Sequence? Make(string who, string step) => createInstanceFSequence(CommonPath(who, step));

    private Sequence? Copy(Sequence? model, int from, int to) =>
        cloneFSequence(model, $"{model?.Object.Name}_{to:00}", PathOf(from), PathOf(to));

    /// <summary>Everybody has a sequence of their own.</summary>
    private Sequence?[] Each(string side, int[] positions, string step) =>
        Array.ConvertAll(positions, position => Make($"{side}{position:00}", step));

    /// <summary>All do as the first does.</summary>
    private Sequence?[] Alike(string side, int[] positions, string step)
    {
        var model = Make($"{side}{positions[0]:00}", step);
        return [model, .. positions[1..].Select(position => Copy(model, positions[0], position))];
    }

    /// <summary>The leader has a sequence, and the others share one.</summary>
    private Sequence?[] Troupe(string side, int[] positions, string step) =>
        [.. Each(side, positions[..1], step), .. Alike(side, positions[1..], step)];
}
