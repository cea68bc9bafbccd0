/*
 * Fills five labels once the scene is there: the title by the act's ids, the others by text ids
 * from the scene's rows.
 */
namespace K7.Game;

/// <summary>The name of the act, and who made its music.</summary>
public sealed class DigestBInfo : Component
{
    [Authored] private Label m_labelTitle = null!, m_labelSongInfo = null!;
    [Authored] private Label m_labelLyricsInfo = null!, m_labelCompositionInfo = null!, m_labelArrangementInfo = null!;

    /// <summary>
    /// An act that the master data doesn't have gets a blank title.
    /// </summary>
    public static string TitleOf(int programId, int performanceId) =>
        SysMaster.GetProgramPerformanceObject(programId, performanceId) is { } act
            ? SysString.GetD_Performance(act.performance_name_id)
            : "";

    public void OnAwake(int programId, int performanceId)
    {
        var scene = AppSceneDigestMain.Instance!;
        var notes = scene.Row("musicDetail").mArg1;
        m_labelTitle.Text = TitleOf(programId, performanceId);
        m_labelSongInfo.Text = DigestRows.Line(SysString.GetD_Music, scene.Row("music").mArg1);
        m_labelLyricsInfo.Text = DigestRows.Line(SysString.GetD_MusicDetail, notes, 9);
        m_labelCompositionInfo.Text = DigestRows.Line(SysString.GetD_MusicDetail, notes, 11);
        m_labelArrangementInfo.Text = DigestRows.Line(SysString.GetD_MusicDetail, notes, 13);
    }
}
