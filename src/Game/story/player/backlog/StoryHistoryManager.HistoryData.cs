/*
 * Defines what one snapshot holds. saveHistory fills a HistoryData once, and RestoreHistory reads
 * it back. The small structs default to "not playing", which also stands for an effect that the
 * stage lacks.
 */
using K7.Engine.Graphics;

namespace K7.Game;

public sealed partial class StoryHistoryManager
{
    public readonly record struct HistoryReflectionData(bool _historyIsPlaying);

    public readonly record struct HistoryBlossomData(bool _historyIsPlaying);

    /// <summary>
    /// The hash and the time are read only if the lines were playing.
    /// </summary>
    public readonly record struct HistorySpeedLineData(
        bool _historyIsPlaying, int _historySpeedLineAnimeNameHAsh, float _historySpeedLineNormalizedTime);

    /// <summary>A snapshot: all that was seen and heard when one line was over.</summary>
    public sealed class HistoryData
    {
        /// <summary>
        /// RestoreChat searches for this command in its block to learn how far the chat had come.
        /// </summary>
        public required StoryCommandBase _historyCommand;
        /// <summary>
        /// Also the key of the command's block, so it must exist in the saved commands.
        /// </summary>
        public required string _historyScenarioLael;
        public int _historyLine;

        /// <summary>Whether anything had been said up to here.</summary>
        public bool _historyLogFlag;

        public required string _historyChrName, _historyTextLog, _historyTextRubyLog, _historyTextRuby2Log, _historyVoiceLabel;
        public Color _historyChrNameColor;

        public bool isTitle, isSubTitle;
        public int _historyTitleNameHAsh, _historySubTitleNameHAsh;
        public float _historyTitleNormalizedTime, _historySubTitleNormalizedTime;

        public bool _historyMenuBarFlag, _historyMenuBarOnFlag, _historyMessagePanelFlag, _historyUISystemFlag;

        /// <summary>
        /// Keyed by object name. Hidden views are in here too, marked as inactive.
        /// </summary>
        public required Dictionary<string, HistoryObjectData> _historyChrDataList, _historyObjDataList, _historyBgDataList,
            _historyIllustList, _historyEffectDataList;

        /// <summary>
        /// Holds no voices and no sounds of kind kSoundSe.
        /// </summary>
        public required Dictionary<string, HistorySoundData> _historySondDataList;
        public HistoryReflectionData _historyReflectionData;
        public HistoryBlossomData _historyBlossomData;
        public HistorySpeedLineData _historySpeedLineData;
        public bool _historyCornerFilterFlag;

        // In the order in which they appeared
        public required OrderedDictionary<string, HistoryMonologueData> _historyMonologueDataList;
        public required OrderedDictionary<string, LimeItemInfo> _historyLimeDataList;
        public required HistoryInsteData _historyInsteData;
    }
}
