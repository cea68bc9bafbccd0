/*
 * Ties the table of members in Title009Data to the icon panel, the picture and the voices. OnAwake
 * finds the row for the cue it is given and shows it without an entrance. A picked icon leads
 * through onClickIcon to another row, whose picture, entrance and voice follow. The start button
 * leads on from the title, for taps elsewhere reach the base only during the entrance.
 */
using K7.Engine.Input;
using TextId = K7.Game.FixedStringAppStringTitle.ID;

namespace K7.Game;

/// <summary>The title on which the player picks a member, who answers, and begins with a button.</summary>
public sealed class Title009Main : TitleMain
{
    private const string m_kCueNameStart = "24";
    /// <summary>
    /// The same number as the start cue, yet this one picks the music's cue sheet and the other a
    /// voice.
    /// </summary>
    private const int m_kPerformanceBgmId = 24;
    private const string m_kCueNameBgmId = "bgm_Shm46_loop";

    [Authored] private CommonButton m_startButton = null!;
    [Authored] private Title009CharaMain m_chara2P = null!;
    [Authored] private Title009IconPanelMain m_charaIconPanel = null!;
    private readonly Title009Data m_data = new();
    /// <summary>
    /// Cue of the last pick; empty until the first one, when there is nothing to stop yet.
    /// </summary>
    private string m_currentCueName = "";

    public sealed record CharaData(string m_cueName, int m_charaId, TextId m_stringId, string m_pathTexture);

    /// <summary>Who can be picked.</summary>
    public sealed class Title009Data
    {
        private const string m_kCharaPath = "Img/TitleImg/TitleImg_009/TitleImg_009_Chr{0:000}.png";

        /// <summary>
        /// The list's initializer runs before this body, so setData finds it ready.
        /// </summary>
        public Title009Data() => setData();

        public List<CharaData> m_charaDatas { get; } = [];

        public void AddData(string cueName, int charaId, TextId stringId) =>
            m_charaDatas.Add(new(cueName, charaId, stringId, SysString.Format(m_kCharaPath, charaId)));

        /// <summary>Cues and texts leave room for six in each team.</summary>
        private void setData()
        {
            AddRun(firstCue: 0, firstChara: 1, TextId.Ti_AprilFool_001, count: 5);
            AddRun(firstCue: 6, firstChara: 11, TextId.Ti_AprilFool_007, count: 4);
            AddRun(firstCue: 12, firstChara: 21, TextId.Ti_AprilFool_013, count: 5);
            AddRun(firstCue: 18, firstChara: 31, TextId.Ti_AprilFool_019, count: 2);
            AddRun(firstCue: 20, firstChara: 33, TextId.Ti_AprilFool_021, count: 2);
        }

        /// <summary>
        /// Counts cue, member and text up together, so the text ids of a run must follow one
        /// another. In the second run, i = 3 gives cue 9, member 14, the third text after
        /// Ti_AprilFool_007 and a picture ending in Chr014.png.
        /// </summary>
        private void AddRun(int firstCue, int firstChara, TextId firstText, int count)
        {
            for (var i = 0; i < count; i++)
                AddData($"{firstCue + i}", firstChara + i, firstText + i);
        }
    }

    private static SysSound.CueSheetInfo Music => SysSound.GetPeformanceBgm(m_kPerformanceBgmId);

    public override void Download()
    {
        SysDownload.Download(m_data.m_charaDatas.Select(row => row.m_pathTexture), AppSceneTitle.TagName);
        SysDownload.Download([Music.cueSheetAcbDownloadPath, Music.cueSheetAwbDownloadPath], AppSceneTitle.TagName);
    }

    public override void PlayBgm() => AppBgmManager.PlayStart(Music.cueSheetName, m_kCueNameBgmId, Music.cueSheetPath);

    public override void OnAwake(string initialCueName)
    {
        base.OnAwake(initialCueName);
        // A cue that no row has falls back to the first row, cue 0.
        var row = m_data.m_charaDatas.Find(row => row.m_cueName == initialCueName) ?? m_data.m_charaDatas[0];
        m_startButton.SetDelegate(_ => onClickStartButton());
        m_charaIconPanel.Setup(row.m_charaId, onClickIcon);
        m_chara2P.SetChara(row);
    }

    protected override void onEndInAnime()
    {
        base.onEndInAnime();
        m_btnScreen.GetComponent<BoxCollider>()!.Enabled = false;
    }

    protected override void onScreen()
    {
        // Once IsEntering is false, a tap on the screen does nothing here; onClickStartButton
        // calls onScreenTouchScreen directly instead.
        if (IsEntering)
            base.onScreen();
    }

    private void onClickIcon(int charaId)
    {
        if (!string.IsNullOrWhiteSpace(m_currentCueName))
            AppSceneTitle.StopVoice(m_currentCueName);
        // Every icon that can be picked must have a row with its id in the table.
        var row = m_data.m_charaDatas.Find(row => row.m_charaId == charaId)!;
        m_chara2P.SetChara(row);
        m_chara2P.PlayIn();
        AppSceneTitle.PlayVoice(m_currentCueName = row.m_cueName);
    }

    private void onClickStartButton()
    {
        onScreenTouchScreen();
        AppSceneTitle.PlayVoice(m_kCueNameStart);
    }
}
