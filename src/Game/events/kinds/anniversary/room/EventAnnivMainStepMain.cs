/*
 * Dresses one thing of the room with pictures chosen by member and team, and switches it between
 * hidden, shown and entering. Download and OnInit build the same paths from step, member and tag,
 * so both need the same arguments, and Download has to come first. After OnInit the room calls On,
 * Off or In, which pass the motion to the animator if the thing has one. The curtain follows the
 * room's step, not the thing's own.
 */
using K7.Engine.Graphics;
using Step = K7.Game.Anniv2ndStepPtDataSet.kAnniv2ndEventStep;

namespace K7.Game;

/// <summary>What one step adds to the anniversary's room. Some of it shows the member, or the colours of their team.</summary>
public sealed class EventAnnivMainStepMain : Component
{
    private const int m_kNoneSeason = -1;
    private const int m_kStep0BgNum = 0;
    private const string m_kStageCurtainName_Close = "Stage_Close";
    private const string m_kStageCurtainName_Open = "Stage_Open";

    [Authored] private Step m_step;
    [Authored] private StepAnimatorObject? m_stepAnim;
    [Authored] private Picture[] m_chrSpriteRenderers = [];
    [Authored] private Picture[] m_sesonSpriteRenderers = [];
    [Authored] private SpriteTexture? m_textureBg;
    [Authored] private SpriteTexture? m_textureCurtain;
    [Authored] private CommonAnimatorObject? m_stageCurtainAnim;
    [Authored] private EventAnnivMainHangerMain? m_hangerCtrl;

    public Step step => m_step;

    public static void Download(Step stepNum, int charaId, string tagName)
    {
        var team = getSeasonNum(stepNum, charaId);
        SysDownload.Download(CharaPath(charaId), tagName);
        if (team != m_kNoneSeason)
            SysDownload.Download([CurtainPath(team), SeasonPath(team)], tagName);
        SysDownload.Download(BgPath(team), tagName);
    }

    public void OnInit(Action<int> onDressTap, Step currentStepNum, int charaId, string tagName)
    {
        // The motions are named after the thing's own step, and On, Off and In rely on these
        // names.
        m_stepAnim?.OnInit(m_step);
        var team = getSeasonNum(currentStepNum, charaId);
        m_textureBg?.Texture = Load(BgPath(team));
        // A picture keeps the part that the template has cut out for it.
        foreach (var picture in m_chrSpriteRenderers)
            picture.Texture = Load(CharaPath(charaId));
        // At Step0, or for a member who isn't found, there is no team: the curtain and the team's
        // pictures stay as the template has them, and only the background has a picture for that
        // case.
        if (team != m_kNoneSeason)
        {
            m_textureCurtain?.Texture = Load(CurtainPath(team));
            foreach (var picture in m_sesonSpriteRenderers)
                picture.Texture = Load(SeasonPath(team));
        }
        m_hangerCtrl?.OnInit(onDressTap);

        Texture? Load(string path) => AppResourceManager.Load<Texture>(path, tagName);
    }

    public void On(Step stepNum)
    {
        m_stepAnim?.On();
        SetCurtainAnim(stepNum);
    }

    public void Off(Step stepNum)
    {
        m_stepAnim?.Off();
        SetCurtainAnim(stepNum);
    }

    public void In(Step currentStepNum, Action? finishDel)
    {
        // A thing without an animator reports its end at once, or whoever waits for the entrance
        // would wait forever.
        if (m_stepAnim is null)
            finishDel?.Invoke();
        else
            m_stepAnim.In(finishDel);
    }

    /// <summary>
    /// The stage stays closed through Step5 and is open from Step6 on.
    /// </summary>
    public void SetCurtainAnim(Step currentStepNum) =>
        m_stageCurtainAnim?.Play(null, currentStepNum < Step.Step6 ? m_kStageCurtainName_Close : m_kStageCurtainName_Open);

    /// <summary>A bare room belongs to no team yet.</summary>
    private static int getSeasonNum(Step stepNum, int charaId) =>
        stepNum != Step.Step0 && SysMaster.GetCharaObject(charaId) is { } chara ? chara.team_type : m_kNoneSeason;

    private static string CurtainPath(int team) => $"Img/3D/AnnivMain/AnnivMain_Curtain{team:00}.png";

    /// <summary>
    /// No team gives AnnivMain_Bg00.png, team 3 gives AnnivMain_Bg03.png.
    /// </summary>
    private static string BgPath(int team) =>
        $"Img/3D/AnnivMain/AnnivMain_Bg{(team == m_kNoneSeason ? m_kStep0BgNum : team):00}.png";

    private static string CharaPath(int charaId) => $"Img/3D/AnnivMain/AnnivMain_ObjChr{charaId:000}.png";

    private static string SeasonPath(int team) => $"Img/3D/AnnivMain/AnnivMain_ObjClass{team:00}.png";
}
