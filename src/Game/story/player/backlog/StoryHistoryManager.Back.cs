/*
 * Takes the story back by one snapshot. RestoreHistory puts the newest snapshot on the cards, the
 * controls, the stage, the monologue, the chat and the photo feed, drops it from the log, stops
 * what still runs, sets the sounds right and finally hands its label and line to the scenario
 * player. The order matters: some steps count the snapshots before the removal and others after
 * it, and the skip flags go up only when the cards have been posed. Views are matched by object
 * name and never created here.
 */
using System.Globalization;

namespace K7.Game;

/// <summary>Back: the newest snapshot is put on the screen, and its line is played again, at once and in silence.</summary>
public sealed partial class StoryHistoryManager
{
    /// <summary>
    /// Checked only by RestoreHistory, so snapshots are still taken while Back is forbidden.
    /// </summary>
    private bool m_isRestore = true;

    /// <summary>Allows or forbids Back.</summary>
    public void SetRstore(bool isRestore) => m_isRestore = isRestore;

    /// <summary>
    /// Raises or drops the skip flags of six managers together, so that none of them plays at
    /// normal pace while the others skip. RestoreHistory only raises them; the call that drops them
    /// also lays the chat out again if it has messages.
    /// </summary>
    public void SetHistorySkipFlag(bool isSkip)
    {
        Hub.textManager.isTextSkip = Hub.soundManager.soundSkipFlag = Hub.animationManager.IsAnimeSkip = isSkip;
        Hub.monologueManager.IsTextSkip = Hub.limeManager.LimeBackFlag = Hub.insteManager.InsteBackFlag = isSkip;
        if (!isSkip && Hub.limeManager.LimeList.Count > 0)
            Hub.storyLimeMain.Reposition();
    }

    public void RestoreHistory()
    {
        // Does nothing while Back is forbidden or when no snapshot is left.
        if (!m_isRestore || Newest is not { } snapshot)
            return;
        // The cards are posed before the skip flags are set, which would swallow that.
        Hub.animationManager.IsAnimeSkip = false;
        // Both cards go away first, because RestoreCard only shows a card and never hides one.
        Hub.storyMain.HideCards();
        RestoreCard(Hub.storyMain.titleAnimator, snapshot.isTitle, snapshot);
        RestoreCard(Hub.storyMain.subTitleAnimator, snapshot.isSubTitle, snapshot);
        // Must run before the snapshot is removed, since it counts the snapshots with this one
        // included.
        RestoreControls(snapshot);
        // Fades end before the stage is set, as their ends hide things. Tweens and animations leave all as it is.
        Hub.fadeManager.ForceStopAll();
        RestoreStage(snapshot);
        Hub.monologueManager.RestoreMonologue(snapshot._historyMonologueDataList);
        // An empty list means that no monologue was on the screen, so one that began later has to
        // be ended as well.
        if (snapshot._historyMonologueDataList.Count == 0)
            Hub.monologueManager.EndMonologueForcing();
        RestoreChat(snapshot);
        Hub.insteManager.ForceStop();
        Hub.insteManager.RestoreInste(snapshot._historyInsteData);
        if (snapshot._historyInsteData._historyInsteDataList.Count == 0)
            Hub.insteManager.DeleteInsteItem();
        // Keys run from 0 without gaps, so Count - 1 is the newest: of the keys 0, 1 and 2 it
        // removes 2. From here on Newest is the snapshot before it, or null.
        historyDataDictionary.Remove(historyDataDictionary.Count - 1);

        Hub.textManager.SetPageStatusNone();
        Hub.inputManager.setStatusNext();
        SetHistorySkipFlag(true);
        Hub.tweenManager.ForceStopAll();
        Hub.animationManager.ForceStopAll();
        Hub.story3DMain.storyChrMainList.ForEach(chara => chara.Settle());
        // A choice that is open now belongs to a point after the snapshot.
        Hub.choiceManager.Dismiss();
        RestoreSounds(snapshot._historySondDataList);

        // Looks at what is left after the removal: with no snapshot there is nothing more to go
        // back to.
        if (Newest is null)
            Hub.storyUIManager.historyBackBackOff();
        // The flag is passed on from each snapshot to the next, so the newest one alone tells
        // whether any text came before.
        if (Newest is not { _historyLogFlag: true })
            Hub.storyUIManager.historyLogWindowOff();
        // Comes last, when the screen is as recorded and the skip flags are up, so that the line
        // is played again on top of that state.
        Hub.scenarioPlayer.OnBack(snapshot._historyScenarioLael, snapshot._historyLine);
    }

    private void RestoreCard(Animator card, bool isShown, HistoryData snapshot)
    {
        if (!isShown)
            return;
        // It waits for a tap before its row runs again, and a later card may have changed its words.
        (snapshot._historyCommand as StoryCommandTitle)?.FillCard();
        // IsShown counts a card as shown only at a scale of exactly one and with a clip other than
        // "Off", so both this and the "On" clip are needed for the next snapshot to see the card.
        card.Object.LocalScale = Vector3.One;
        Hub.animationManager.Play(StorySetting.WaitType.Wait, card, "On", null);
    }

    private void RestoreControls(HistoryData snapshot)
    {
        var (main, ui) = (Hub.storyMain, Hub.storyUIManager);
        // The snapshot holds only isWindowOn, and both flags are set from it.
        ui.isWindowOn = ui.isWindow = snapshot._historyMessagePanelFlag;
        ui.isSystem = snapshot._historyUISystemFlag;
        ui.systemToWindow(ui.isWindowOn);
        // Clears before the recorded texts go in, as it would wipe them afterwards. The character
        // limit is then set to int.MaxValue, so the whole line stands there at once.
        main.ClearWindowText();
        (main.windowUILabel.Text, main.windowUILabel.VisibleCharacters) = (snapshot._historyTextLog, int.MaxValue);
        main.windowUILabelRuby.Text = snapshot._historyTextRubyLog;
        main.windowUILabelRuby2.Text = snapshot._historyTextRuby2Log;
        (main.windowNameUILabel.Text, main.windowNameUISprite.Color) = (snapshot._historyChrName, snapshot._historyChrNameColor);
        main.windowChgtxt.SetActive(false);
        (ui.isMenuBarOn, ui.isMenuBar) = (snapshot._historyMenuBarOnFlag, snapshot._historyMenuBarFlag);
        // A card has no menu, but Back must be at hand while there are lines before it.
        var isCardOnTheWay = snapshot._historyCommand is StoryCommandTitle && historyDataDictionary.Count > 1;
        // With three snapshots and a title card as the newest, the menu bar is shown even if it
        // was recorded as hidden. With the card as the only snapshot, the recorded state holds.
        // isMenuBarOn keeps its recorded value either way.
        ui.isMenuBar |= isCardOnTheWay;
        ui.systemToMenuBar(ui.isMenuBarOn || isCardOnTheWay);
    }

    private void RestoreStage(HistoryData snapshot)
    {
        // Each list of views goes with the records of its own kind. The extra effects may be
        // missing from the stage and are then passed over.
        var stage = Hub.story3DMain;
        restoreHistoryObject(stage.storyBgMainList, snapshot._historyBgDataList);
        restoreHistoryObject(stage.storyChrMainList, snapshot._historyChrDataList);
        restoreHistoryObject(stage.storyObjMainList, snapshot._historyObjDataList);
        restoreHistoryObject(stage.storyIllustMainList, snapshot._historyIllustList);
        restoreHistoryObject(stage.storyEffectMainList, snapshot._historyEffectDataList);
        stage.storyEffectBlossom?.SetActive(snapshot._historyBlossomData._historyIsPlaying);
        stage.storyEffectReflection?.SetActive(snapshot._historyReflectionData._historyIsPlaying);
        var lines = snapshot._historySpeedLineData;
        stage.storyEffectSpeedLine?.SetActive(lines._historyIsPlaying);
        // The clip and position count only if the lines were visible, and the object is made
        // active before its animator plays.
        if (lines._historyIsPlaying)
            stage.SpeedLineAnimator?.Play(lines._historySpeedLineAnimeNameHAsh, lines._historySpeedLineNormalizedTime);
        stage.storyEffectCornerFilter?.SetActive(snapshot._historyCornerFilterFlag);
    }

    /// <summary>
    /// Goes through the views that exist now. One that came after the snapshot has no record and is
    /// switched off; a record whose view is gone is ignored.
    /// </summary>
    private static void restoreHistoryObject<T>(List<T> views, Dictionary<string, HistoryObjectData> records) where T : StoryView
    {
        foreach (var view in views)
        {
            // A missing record and one marked inactive both fail this test and end in the branches
            // below.
            if (records.GetValueOrDefault(view.Object.Name) is { _historySetActive: true } record)
            {
                Restore(view, record);
            }
            else if (view is StoryEffectMain effect)
            {
                // An effect is not hidden directly: Off gets Hide as its callback.
                effect.Off(effect.Hide);
                effect.IsAnimePlaying = false;
            }
            else
            {
                view.Hide();
                view.Release();
            }
        }
    }

    /// <summary>
    /// Called only for records marked as active, so the view is switched on without a further
    /// check.
    /// </summary>
    private static void Restore(StoryView view, HistoryObjectData record)
    {
        view.Object.SetActive(true);
        view.Renderer?.Color = record._historyColor;
        (view.Object.LocalPosition, view.Object.LocalEuler, view.Object.LocalScale) = record._historyTransform;
        switch (view)
        {
            case StoryBgMain background:
                background.SetTextrue();
                break;
            case StoryChrMain chara:
                chara.SetTexture();
                chara.Face = record._historyFaceSprite;
                (chara.IsGreyedOut, chara.default_z) = (record._historyIsGreyedOut, record._historyDefaultZ);
                break;
            case StoryIllustMain still:
                still.spriteRendererFilter.Color = record._historyFilterColor;
                break;
            case StoryEffectMain effect:
                // Record marks an effect as active only in the states In, On and Play, so the
                // other branch means In or On. An effect caught while coming in is thus put
                // straight to On.
                if (record._historyAnimeType == StoryEffectMain.EffectAnimeTypeEnum.Play)
                    effect.Play(record.historyPlayAnimeName!, null);
                else
                    effect.On(record.historySubAnimeName);
                // Set after Play or On, so that the recorded values have the last word.
                effect.IsAnimePlaying = record._historyAnimePlaying;
                effect.SetFilter(record._historyFilter);
                break;
        }
    }

    private void RestoreChat(HistoryData snapshot)
    {
        var (chat, view) = (Hub.limeManager, Hub.storyLimeMain);
        // What the chat is doing now is stopped before its recorded messages are put back.
        chat.ForceStop();
        chat.RestoreLime(snapshot._historyLimeDataList);
        if (snapshot._historyLimeDataList.Count == 0)
        {
            chat.EndLimeForcing();
            return;
        }
        // The chat goes back to the message that it was scrolled to, unless a newer one had come since.
        var block = m_commandDictionary[snapshot._historyScenarioLael];
        // Takes the block's commands up to and including the snapshot's own: at index 4 that is
        // the first five. If the command is not in the block, IndexOf gives -1, which becomes 0,
        // and only the first command is looked at.
        var before = block.Take(Math.Max(block.IndexOf(snapshot._historyCommand), 0) + 1);
        if (before.LastOrDefault(command => command is StoryCommandLimeOn or StoryCommandLime) is not StoryCommandLimeOn focus)
            return;
        // Either focuses now or leaves it to the end of the next layout.
        if (view.isSpring)
            Focus();
        else
            view.OnEndReposition = Focus;

        // Clears its own callback first, so that it runs once and not after every later layout.
        void Focus()
        {
            (view.OnEndReposition, view.isLimeOn) = (null, true);
            // The copy made by "with" switches mArg4 off for this call only; the command's own
            // data stays as it was.
            chat.LimeOn(focus.GetScenarioData with { mArg4 = StorySetting.Off }, true, false);
        }
    }

    /// <summary>Music that played then and still plays is left alone.</summary>
    private void RestoreSounds(Dictionary<string, HistorySoundData> recorded)
    {
        // Goes through a copy, as players may leave the list while they are stopped. Voices and
        // sounds of kind kSoundSe are never recorded, so they stop here too.
        foreach (var (key, player) in Hub.currentCueList.ToArray())
            if (recorded.GetValueOrDefault(key) is not { _historyIsPlaying: true } || player.IsStopping)
                player.soundForceStop();
        // Starts music that was playing then and is not in the list now, at its recorded position.
        // Numbers are written in the invariant culture, so 0.5 never turns into "0,5".
        foreach (var (key, sound) in recorded)
            if (sound._historyIsPlaying && !Hub.currentCueList.ContainsKey(key))
                Hub.soundManager.SoundSeekPlay(new StoryScenarioData
                {
                    mArg1 = sound._historyLabel,
                    mArg2 = sound._historyVolume.ToString(CultureInfo.InvariantCulture),
                    mArg3 = sound._historyLoopFlg ? StorySetting.On : "",
                    mArg5 = sound._historyFadeInTime.ToString(CultureInfo.InvariantCulture),
                    mArg6 = sound._historyFadeOutTime.ToString(CultureInfo.InvariantCulture),
                    mPageCtrl = sound._historyWaitType ?? "",
                }, sound._historySoundType, sound._historyPlaybackPosition, true);
    }
}
