/*
 * Plays the reveal of the drawn cards, the step of a draw before its finale. coStage05 first
 * prepares the figure sequences and hides the ushers, then runs Reveal for one card after another
 * until m_sequenceIsAllSkip is set. Reveal fills the cut-in for the card's rarity and takes it
 * through three phases, each handed to Play, which sets what a tap does meanwhile.
 */
using System.Collections;
using K7.Engine.Graphics;
using Card = K7.Game.AppSceneScoutMain.ScoutResultCardInfo;
using StageSet = K7.Game.AppSceneScoutMain.StageSet;

namespace K7.Game;

// The cards, one after the other: each comes in, stays until a tap, and goes.
public sealed partial class ScoutMainManager
{
    /// <summary>
    /// The values are part of the sequence names, as in 050_1 and 050_01, so they can't be
    /// renumbered alone.
    /// </summary>
    private const int In = 1, Hold = 2, Out = 3;

    private IEnumerator coStage05()
    {
        foreach (var name in ScoutProps.RevealSequences)
        {
            var sequence = Scene.SequenceOf(name);
            if (name.StartsWith("Scout_SdChr", StringComparison.Ordinal))
                yield return AppSceneScoutMain.SequenceReplaceOwner(sequence, ScoutProps.CutInPlaceholder,
                    ScoutProps.CutInFigure);
        }
        Scene.ScoutStage.SetActiveLinkSdChr(false);
        // The flag is tested anew before each card, so a skip during one card keeps the next from
        // starting.
        foreach (var card in Scene.resultCardInfoList.TakeWhile(_ => !m_sequenceIsAllSkip))
            yield return Reveal(card);
    }

    private IEnumerator Reveal(Card card)
    {
        // Rarity 4 gives 3 and rarity 2 gives 1; anything outside 2 to 4 gives 0.
        var grade = card.rarity is >= 2 and <= 4 ? card.rarity - 1 : 0;
        var isStar = card.rarity == (int)Sys.Rarity.SSR;
        var cutIn = Scene.CutIns[grade];
        var (portrait, sheet) = (Load(SysPath.GetCard20(card.card_id)), Load(SysPath.GetSdChr(card.card_id)));
        var face = isStar ? null : Load(SysPath.GetCard03(card.card_id));
        var scene = isStar ? Load(SysPath.GetCard06(card.card_id)) : null;
        cutIn.imgChrSpriteAlphaTransition.Texture = portrait;
        cutIn.labelName.Write(SysString.GetCharaFullName(card.chara_id));
        cutIn.labelMessage?.Write(isStar && card.scout_serif_id is { } line ? SysString.GetD_ScmText(line) : "");
        cutIn.ShowCard(face, SysString.GetCardName(card.card_id), card.new_flag == 1, scene);

        cutIn.Object.SetActive(true);
        yield return Phase(In, CutShort);
        if (m_sequenceIsAllSkip)
            yield break;
        yield return Routine.EndOfFrame;

        if (card.Voice is { } voice)
            AppCueSheetManager.addCueSheetList(voice)?.playVoice("0");
        yield return Phase(Hold, CutShort);
        // Comes before the skip check, so the voice is removed whether a tap or the skip button
        // ended the hold.
        if (card.Voice is { } spoken)
            AppCueSheetManager.removeCueSheet(spoken.cueSheetName);
        if (m_sequenceIsAllSkip)
            yield break;
        yield return Routine.EndOfFrame;

        // With no tap action, a tap can't cut the exit short.
        yield return Phase(Out, null);
        cutIn.Object.SetActive(false);
        Array.ForEach([portrait, sheet, face, scene], picture => AppResourceManager.Release(picture, Tag));
        yield return Routine.EndOfFrame;

        IEnumerator Phase(int phase, Action? onTap)
        {
            // ScoutProps lists no 053_3, so a star leaves on 050_3 like the others.
            var stage = Scene.SequenceOf($"Scout_Stage_05{(isStar && phase != Out ? 3 : 0)}_{phase}");
            // A card of rarity 4 that teaches skills gives 5 + 3, so it comes in with
            // Scout_SdChr_058_01.
            var figure = Scene.SequenceOf($"Scout_SdChr_05{(card.TeachesSkills ? 5 : 0) + grade}_0{phase}");
            var set = new StageSet(Scene.SequenceOf($"Scout_CutIn_05{grade}_0{phase}")) { sequenceList = [stage, figure] };
            return coStage05Detail(set, () => cutIn.changeSdChr(sheet, card.TeachesSkills), onTap, endsByItself: phase != Hold);
        }

        static Texture? Load(string path) => AppResourceManager.Load<Texture>(path, Tag);
    }

    /// <summary>
    /// Not an iterator itself: the action runs during the call, so the figure has its sheet before
    /// Play takes its first step.
    /// </summary>
    private IEnumerator coStage05Detail(StageSet stage05DetailInfo_, Action action_, Action? onTap, bool endsByItself)
    {
        action_();
        return Play(stage05DetailInfo_, onTap, endsByItself);
    }
}
