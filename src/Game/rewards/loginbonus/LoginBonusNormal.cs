/*
 * Shows the daily calendar with its two figures and the count of total days. Init fills it from
 * the numbers that AppSceneLoginBonus has picked, so the scene must exist by then. The base class
 * drives the rest: open runs two motions and marks the days, stand starts the greetings, and close
 * silences them.
 */
namespace K7.Game;

/// <summary>The calendar of every day, held up by a pair who greet the player one after the other.</summary>
public sealed class LoginBonusNormal : LoginBonusBoard
{
    private const string VoiceCue = "1";

    [Authored] private Picture m_chrL = null!;
    [Authored] private Picture m_chrR = null!;
    [Authored] private LoginBonusNormalTotal m_total = null!;
    [Authored] private LoginBonusNormalItemList m_itemList = null!;

    private AppCueSheet? m_voice01;
    private AppCueSheet? m_voice02;

    protected override LoginBonusItemList Days => m_itemList;

    private static AppSceneLoginBonus Scene => AppSceneLoginBonus.Instance!;

    public override void Init()
    {
        m_chrL.Show(SysPath.GetCard10(Scene.normalCardID_L), AppSceneLoginBonus.TagName);
        m_chrR.Show(SysPath.GetCard10(Scene.normalCardID_R), AppSceneLoginBonus.TagName);
        m_total.Init();
        m_itemList.Init();
    }

    public void Refresh() => m_total.Refresh();

    protected override void open() =>
        m_anime.Move("In1", () => m_anime.Move("In2", () => markDays((today, next) => today.InCircle(next), on)));

    protected override void stand()
    {
        // The right figure waits for the left one's voice to end. That may happen after a tap has
        // sent the board away, hence the check. If the left one has no cue sheet, the callback is
        // not run and the right one stays silent.
        m_voice01 = Greet(m_chrL, Scene.normalCharaID_L, () =>
        {
            if (IsAlive && CurrentState == State.On)
                m_voice02 = Greet(m_chrR, Scene.normalCharaID_R, null);
        });
        m_anime.Move("On2");
    }

    protected override void close()
    {
        // Either voice may be missing, as a tap can come before the right figure has spoken.
        m_voice01?.stop(VoiceCue, true);
        m_voice02?.stop(VoiceCue, true);
        base.close();
    }

    private static AppCueSheet? Greet(Picture figure, int charaId, Action? finish)
    {
        GameRun.Current.Figures.Nod(figure);
        var sheet = AppCueSheetManager.addCueSheetList(SysSound.GetLoignVoice(charaId));
        sheet?.playVoice(VoiceCue, finish);
        return sheet;
    }
}
