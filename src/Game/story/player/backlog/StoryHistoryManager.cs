/*
 * Keeps a growing list of snapshots of the story screen. saveHistory reads the window, the cards,
 * the controls, the stage, the sounds, the monologue, the chat and the photo feed through the hub,
 * and adds the result under the next number. Helpers turn live views and players into plain
 * records, and note a running fade or tween by its end state, so that going back never lands in
 * the middle of a movement. RestoreHistory consumes the newest snapshot, and SaveCommands must
 * have supplied the command blocks before a chat can be restored.
 */
using EffectType = K7.Game.StoryEffectMain.EffectAnimeTypeEnum;

namespace K7.Game;

/// <summary>Takes a snapshot after every line, for the log and for Back.</summary>
public sealed partial class StoryHistoryManager : StoryManager
{
    /// <summary>
    /// Command blocks by scenario label. RestoreChat indexes it directly, so a label that is not in
    /// it throws.
    /// </summary>
    private Dictionary<string, List<StoryCommandBase>> m_commandDictionary = [];

    /// <summary>Counted from 0. Only the newest is ever taken away.</summary>
    public OrderedDictionary<int, HistoryData> historyDataDictionary { get; } = [];

    /// <summary>
    /// Null when there is no snapshot, as the key is then -1.
    /// </summary>
    private HistoryData? Newest => historyDataDictionary.GetValueOrDefault(historyDataDictionary.Count - 1);

    public void Init() => historyDataDictionary.Clear();

    /// <summary>
    /// Keeps the given dictionary itself, not a copy, so later changes to it show here.
    /// </summary>
    public void SaveCommands(Dictionary<string, List<StoryCommandBase>> commands) => m_commandDictionary = commands;

    /// <summary>
    /// Reads the screen as it stands, so it has to be called while the line's text is still in the
    /// window.
    /// </summary>
    public void saveHistory(StoryCommandBase command, string voiceLabel)
    {
        var (main, ui, stage) = (Hub.storyMain, Hub.storyUIManager, Hub.story3DMain);
        // The line kept is one less than the player's counter: at scenarioLine 8 the snapshot
        // holds 7, and Back hands 7 to OnBack. The monologue entries get the same label and line.
        var (label, line) = (Hub.scenarioPlayer.scenarioLabel, Hub.scenarioPlayer.scenarioLine - 1);
        var snapshot = new HistoryData
        {
            _historyCommand = command,
            _historyScenarioLael = label,
            _historyLine = line,
            _historyLogFlag = main.windowUILabel.Text != "" || Newest is { _historyLogFlag: true },
            _historyChrName = main.windowNameUILabel.Text,
            _historyChrNameColor = main.windowNameUISprite.Color,
            _historyTextLog = main.windowUILabel.Text,
            _historyTextRubyLog = main.windowUILabelRuby.Text,
            _historyTextRuby2Log = main.windowUILabelRuby2.Text,
            _historyVoiceLabel = voiceLabel,
            isTitle = IsShown(main.titleAnimator),
            _historyTitleNameHAsh = main.titleAnimator.CurrentHash,
            _historyTitleNormalizedTime = (float)main.titleAnimator.NormalizedTime,
            isSubTitle = IsShown(main.subTitleAnimator),
            _historySubTitleNameHAsh = main.subTitleAnimator.CurrentHash,
            _historySubTitleNormalizedTime = (float)main.subTitleAnimator.NormalizedTime,
            _historyMenuBarFlag = ui.isMenuBar,
            _historyMenuBarOnFlag = ui.isMenuBarOn,
            _historyMessagePanelFlag = ui.isWindowOn,
            _historyUISystemFlag = ui.isSystem,
            _historyObjDataList = saveHistoryObject(stage.storyObjMainList),
            _historyChrDataList = saveHistoryObject(stage.storyChrMainList),
            _historyBgDataList = saveHistoryObject(stage.storyBgMainList),
            _historyIllustList = saveHistoryObject(stage.storyIllustMainList),
            _historyEffectDataList = saveHistoryObject(stage.storyEffectMainList),
            _historySondDataList = saveHistorySound(),
            _historyReflectionData = saveHistoryReflection(),
            _historyBlossomData = saveHistoryBlossom(),
            _historySpeedLineData = saveHistorySpeedLine(),
            _historyCornerFilterFlag = saveHistoryCornerFilter(),
            _historyMonologueDataList = Copy(Hub.monologueManager.UiLabelList,
                entry =>
                    new HistoryMonologueData(label, line, entry.line, entry.uILabel.Text, entry.objName, entry.uILabel.Align)),
            _historyLimeDataList = Copy(Hub.limeManager.LimeList, message => message.Info),
            _historyInsteData = saveHistoryInsteData(),
        };
        // The log is offered only once some text has been shown. The flag looks at this window's
        // text or at the previous snapshot, which is still Newest while this one is being built.
        if (snapshot._historyLogFlag)
            ui.historyLogWindowOn();
        ui.historyBackOn();
        // The count before adding is the next free key: after 0, 1 and 2 comes 3. Newest relies on
        // this.
        historyDataDictionary.Add(historyDataDictionary.Count, snapshot);
    }

    /// <summary>
    /// False both when the effect is missing and when it is inactive.
    /// </summary>
    private HistoryReflectionData saveHistoryReflection() => new(Hub.story3DMain.storyEffectReflection is { ActiveSelf: true });

    private HistoryBlossomData saveHistoryBlossom() => new(Hub.story3DMain.storyEffectBlossom is { ActiveSelf: true });

    /// <summary>
    /// Without an animator the default record says "not playing". With one, the object itself is
    /// taken to exist.
    /// </summary>
    private HistorySpeedLineData saveHistorySpeedLine() => Hub.story3DMain.SpeedLineAnimator is { } lines
        ? new(Hub.story3DMain.storyEffectSpeedLine!.ActiveSelf, lines.CurrentHash, (float)lines.NormalizedTime)
        : default;

    private bool saveHistoryCornerFilter() => Hub.story3DMain.storyEffectCornerFilter is { ActiveSelf: true };

    private HistoryInsteData saveHistoryInsteData() => new(Copy(Hub.insteManager.InsteList, post => post.NoteLike()),
        Hub.storyInsteMain.InsteNameCenterOn, Hub.storyInsteMain.InstePosition);

    /// <summary>
    /// The scale must be exactly one, so a card caught while it is scaled differently counts as
    /// hidden.
    /// </summary>
    private static bool IsShown(Animator card) => card.Object.LocalScale == Vector3.One && card.CurrentName != "Off";

    /// <summary>
    /// Builds a new dictionary in the same order, so entries that are added or removed later do not
    /// change the snapshot.
    /// </summary>
    private static OrderedDictionary<string, TRecord> Copy<T, TRecord>(
        OrderedDictionary<string, T> items, Func<T, TRecord> record) =>
        new(items.Select(item => KeyValuePair.Create(item.Key, record(item.Value))));

    /// <summary>
    /// Names must differ within a list, because ToDictionary throws on a duplicate key.
    /// </summary>
    private static Dictionary<string, HistoryObjectData> saveHistoryObject<T>(List<T> views) where T : StoryView =>
        views.ToDictionary(view => view.Object.Name, Record);

    /// <summary>What fades or moves is recorded as it will be in the end.</summary>
    private static HistoryObjectData Record(StoryView view)
    {
        // A view on its way from x = 0 to x = 10 is noted at 10, even if it is at 4 now. A view
        // without a renderer gets the default colour.
        var record = new HistoryObjectData
        {
            _historySetActive = view.Object.ActiveSelf,
            _historyColor = view.Renderer?.Color ?? default,
            _historyTransform = view.GetComponent<StoryTweenPlayer>() is { isPlaying: true } tween
                ? tween.afterTransform
                : StoryTweenPlayer.AfterTransform.Of(view.Object),
        };
        if (view.Renderer?.GetComponent<StoryFadePlayer>() is { isPlaying: true } fade)
        {
            // Overrules the object's present state. A view at alpha 0.4 is noted as hidden with
            // alpha 0 if it fades out, and as visible with alpha 1 in any other fade.
            record._historySetActive = fade.fadeType != StoryFadePlayer.FadeType.FadeOut;
            record._historyColor = record._historyColor.WithAlpha(record._historySetActive ? 1 : 0);
        }
        switch (view)
        {
            case StoryChrMain chara:
                record._historyFaceSprite = chara.Face;
                (record._historyIsGreyedOut, record._historyDefaultZ) = (chara.IsGreyedOut, chara.default_z);
                break;
            case StoryIllustMain still:
                // A still and its filter are noted as opaque, whatever the fade above gave. One
                // that was fading out stays marked as inactive, so the alpha does not bring it
                // back.
                record._historyColor = record._historyColor.WithAlpha(1);
                record._historyFilterColor = still.spriteRendererFilter.Color.WithAlpha(1);
                break;
            case StoryEffectMain effect:
                // An active object is not enough: an effect in any state other than these three
                // counts as gone. Restore depends on this when it tells Play from the rest.
                record._historySetActive &= effect.EffectAnimeType is EffectType.In or EffectType.On or EffectType.Play;
                record._historyAnimeType = effect.EffectAnimeType;
                record._historyAnimeNameHAsh = effect.Animator.CurrentHash;
                record._historyNormalizedTime = (float)effect.Animator.NormalizedTime;
                (record._historyAnimePlaying, record._historyFilter) = (effect.IsAnimePlaying, effect.IsFilter);
                (record.historyPlayAnimeName, record.historySubAnimeName) = (effect.playAnimeName, effect.subAnimeName);
                break;
        }
        return record;
    }

    /// <summary>
    /// Leaves out voices and sounds of kind kSoundSe, so Back never starts them from a snapshot.
    /// Keys must be unique, or ToDictionary throws. The position is the time in milliseconds turned
    /// into seconds, plus the fade-out time: 42000 with a fade-out of 2 gives 44. A time below 1
    /// gives 0, the start.
    /// </summary>
    private Dictionary<string, HistorySoundData> saveHistorySound() => Hub.currentCueList.Values
        .Where(player => player.soundType is not (StorySetting.kSoundVoice or StorySetting.kSoundSe))
        .ToDictionary(player => player.GetKey(), player => new HistorySoundData(
            player.isPlaying, player.soundType, player.cueSheetName, player.cueName, player.label, null, player.volume,
            player.isLoop, player.fadeInTime, player.fadeOutTime,
            player.getTime() is >= 1 and var milliseconds ? player.fadeOutTime + milliseconds / 1000 : 0));
}
