/*
 * Loads the three data assets of an episode and builds from them the tables that rows look their
 * labels up in. Init merges the episode's own rows with the master's, gathers the files they name,
 * picks the scenario sheet and checks that labels and block names are unique. The tables and Files
 * are of use only after Init, and Download fetches what Files lists.
 */
namespace K7.Game;

/// <summary>
/// Loads an episode: its rows, and what their labels stand for. Where the episode leaves a blank, the master fills it.
/// </summary>
public sealed class StoryDataLoader : MonoSingleton<StoryDataLoader>
{
    public const string KEY_Scenario = "Scenario";

    private const string Tag = AppSceneStoryMain.TagName;

    /// <summary>
    /// Paths as the rows give them, blanks and repeats included; Files filters both out.
    /// </summary>
    private readonly List<string> m_downloadList = [];

    public Dictionary<string, StoryLayerData> layerDatas { get; } = [];

    public Dictionary<string, StoryCharaData> charaDatas { get; } = [];

    public Dictionary<string, StoryTextureData> textureDatas { get; } = [];

    public Dictionary<string, StorySoundData> soundDatas { get; } = [];

    /// <summary>
    /// Null until Init has found a sheet named KEY_Scenario.
    /// </summary>
    public StoryScenarioDataList? scenarioDatas { get; private set; }

    /// <returns>Whether the episode can be played.</returns>
    public bool Init(string path_master, string path_basic, string path_scenario) =>
        AppResourceManager.Load<StoryBasicDataSet>(path_master, Tag) is { } master
        && AppResourceManager.Load<StoryBasicDataSet>(path_basic, Tag) is { } basic
        && AppResourceManager.Load<StoryScenarioDataSet>(path_scenario, Tag) is { } scenario
        && Init(master, basic, scenario);

    /// <returns>False when a label or the name of a block is used twice.</returns>
    public bool Init(StoryBasicDataSet asset_master, StoryBasicDataSet asset_basic, StoryScenarioDataSet asset_scenario)
    {
        // The episode's rows decide which labels exist: a master row only fills blanks and is not
        // added by itself.
        var isWhole = Merge(layerDatas, asset_basic.storyLayerDataList, asset_master.storyLayerDataList, row => row.mLabel,
            (row, master) => row with { mX = Or(row.mX, master.mX), mY = Or(row.mY, master.mY), mZ = Or(row.mZ, master.mZ) });
        // The &= still runs the merge when an earlier one has failed, so one repeated label does
        // not leave the later tables unfilled.
        isWhole &= Merge(charaDatas, asset_basic.storyCharaDataList, asset_master.storyCharaDataList, row => row.mLabel,
            (row, master) => row with
            {
                mNameText = Or(row.mNameText, master.mNameText),
                mNameBoxColor = Or(row.mNameBoxColor, master.mNameBoxColor),
                mFileName = Or(row.mFileName, master.mFileName),
                mFaceFileName = Or(row.mFaceFileName, master.mFaceFileName),
            });
        isWhole &= Merge(textureDatas, asset_basic.storyTextureDataList, asset_master.storyTextureDataList, row => row.mLabel,
            (row, master) => row with { mType = Or(row.mType, master.mType), mFileName = Or(row.mFileName, master.mFileName) });
        isWhole &= Merge(soundDatas, asset_basic.storySoundDataList, asset_master.storySoundDataList, row => row.mLabel,
            (row, master) => row with
            {
                mType = Or(row.mType, master.mType),
                mCueSheet = Or(row.mCueSheet, master.mCueSheet),
                mCueName = Or(row.mCueName, master.mCueName),
            });
        // This must follow the merges, since a file name may come from the master.
        m_downloadList.AddRange(charaDatas.Values.SelectMany(row => new[] { row.mFileName, row.mFaceFileName }));
        m_downloadList.AddRange(textureDatas.Values.Select(row => row.mFileName));
        m_downloadList.AddRange(soundDatas.Values.SelectMany(FilesOf));

        scenarioDatas = asset_scenario.storyScenarioDataList.Find(sheet => sheet.mSheetName == KEY_Scenario);
        var blocks = scenarioDatas?.mScenarioDataList?.FindAll(row =>
            StoryCreateCommand.getKey(row) == StorySetting.IdScenarioLabel) ?? [];
        // With the blocks "*A", "*A" and "*B" there are two distinct names for three rows, so the
        // result is false.
        return isWhole && blocks.DistinctBy(row => row.mCommand).Count() == blocks.Count;
    }

    /// <summary>All that the episode shows and plays.</summary>
    public IEnumerable<string> Files => m_downloadList.Where(path => !string.IsNullOrWhiteSpace(path)).Distinct();

    public void Download() => SysDownload.Download(Files, Tag);

    public bool HasChara(string label) => charaDatas.ContainsKey(label);

    private static bool Merge<T>(
        Dictionary<string, T> table, List<T> rows, List<T> masters, Func<T, string> labelOf, Func<T, T, T> fill)
    {
        table.Clear();
        // Masters with the same label are applied in turn, and each fills only what is still
        // blank, so the first to give a value wins. TrueForAll stops at the first repeated label,
        // and the table then lacks the rows from there on.
        return rows.TrueForAll(row =>
            table.TryAdd(labelOf(row), masters.Where(master => labelOf(master) == labelOf(row)).Aggregate(row, fill)));
    }

    private static string Or(string own, string master) => string.IsNullOrWhiteSpace(own) ? master : own;

    private string[] FilesOf(StorySoundData row)
    {
        if (string.IsNullOrWhiteSpace(row.mCueSheet) || string.IsNullOrWhiteSpace(row.mType))
            return [];
        var folder = row.mType;
        if (StorySoundManager.IsVoiceType(row.mType))
        {
            // Voices are left out if the scene component on this object has a setting other than
            // 1, or if the sheet's name has fewer than two parts.
            if (GetComponent<AppSceneStoryMain>() is { isStorySoundDL: not 1 }
                || row.mCueSheet.Split('_') is not [var first, var second, ..])
                return [];
            // A voice sheet "ab_cd_01" lies in "ab/cd", which gives "Sound/ab/cd/ab_cd_01.acb".
            // Other sounds lie in a folder named after their type.
            folder = $"{first}/{second}";
        }
        var path = $"Sound/{folder}/{row.mCueSheet}";
        return row.mStreaming ? [path + ".acb", path + ".awb"] : [path + ".acb"];
    }
}
