/*
 * Builds the panel that the sequences of an act move, and keeps the parts that are needed later
 * for scores, results and link skills. OnInit has to run to its end first: it creates the prefabs
 * over many frames, fills them from the scene, and makes the cut-in last. After that SkillCutIn
 * plays the link skills and reports through SkillEndFlag, HideLinkSkills breaks them off, and the
 * skip button raises SkipFlag for others to read and lower. Everything is created under the
 * scene's tag, which the scene releases when it unloads.
 */
using System.Collections;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// The panel over an act. It makes the portraits, names, figures and banners that the sequences move, and keeps those that
/// the result flow needs.
/// </summary>
public sealed class DigestMain : Component
{
    private const string Tag = AppSceneDigestMain.TagName;

    [Authored] private SceneObject m_anchorT = null!, m_anchorC = null!, m_anchorB = null!;
    [Authored] private SceneObject m_scoreLink01 = null!, m_scoreLink02 = null!, m_scoreLink03 = null!;
    [Authored] private SceneObject m_treasureLink01 = null!, m_treasureLink02 = null!;
    [Authored] private SceneObject m_btnSkip = null!;
    /// <summary>
    /// Made by AddLinkSkills near the end of OnInit; the panel properties, SkillCutIn and
    /// HideLinkSkills fail before that.
    /// </summary>
    private LinkSkillCutIn m_cutIn = null!;
    /// <summary>
    /// Stays null when there was no skill to show, as SkillCutIn then starts no routine.
    /// </summary>
    private Routine? m_cuttingIn;

    public DigestMain() => IsResting = true;

    public SceneObject BtnSkip => m_btnSkip;

    public SceneObject TreasureLink01 => m_treasureLink01;

    public SceneObject TreasureLink02 => m_treasureLink02;

    /// <summary>The small figures in the order of their slots. The guest has none.</summary>
    public List<SceneObject> Figures { get; } = [];

    /// <summary>
    /// Null until OnInit has reached it, like the other parts with a private setter.
    /// </summary>
    public DigestGetScoreMain DigestGetScore01 { get; private set; } = null!;

    public DigestGetScoreMain DigestGetScore02 { get; private set; } = null!;

    public DigestGetScoreMain DigestGetScore03 { get; private set; } = null!;

    public SceneObject DigestTopMask { get; private set; } = null!;

    public SceneObject DigestBottomMask { get; private set; } = null!;

    public DigestResultMain DigestResultMain { get; private set; } = null!;

    public DigestResultClearMain DigestResultClearMain { get; private set; } = null!;

    public DigestResultFailureMain DigestResultFailureMain { get; private set; } = null!;

    public DigestLinkSkillTitleMain DigestLinkSkillTitleMain { get; private set; } = null!;

    /// <summary>
    /// Null when the deck has fewer link skills: with one skill, the second and third panels are
    /// null.
    /// </summary>
    public SceneObject? DigestLinkSkillPanel1 => m_cutIn.Panels.ElementAtOrDefault(0)?.Object;

    public SceneObject? DigestLinkSkillPanel2 => m_cutIn.Panels.ElementAtOrDefault(1)?.Object;

    public SceneObject? DigestLinkSkillPanel3 => m_cutIn.Panels.ElementAtOrDefault(2)?.Object;

    /// <summary>Whether the cut-in of the link skills is over.</summary>
    public bool SkillEndFlag { get; private set; }

    /// <summary>Raised by the skip button, and lowered by whoever follows it.</summary>
    public bool SkipFlag { get; set; }

    /// <summary>The five at the curtain call.</summary>
    public DigestCAllChr AllChr { get; private set; } = null!;

    private static AppSceneDigestMain Scene => AppSceneDigestMain.Instance!;

    /// <summary>
    /// For the user's own cards. The guest's entry is built straight from GuestInfo in
    /// AddLinkSkills.
    /// </summary>
    public static IdList getIdList(long? cardNo) => new(LinkMember.Own(cardNo));

    /// <summary>A routine that builds it all, a little in each frame.</summary>
    public IEnumerator OnInit()
    {
        var (top, middle, bottom) = (m_anchorT, m_anchorC, m_anchorB);
        // The small figures stand on this base in the 3D panel, not on one of the three anchors.
        var floor = AppUIManager.CreateInstancePanel(AppSceneDigestMain.StageTemplates + "3D_SdChr_Link", Tag)
            .GetComponent<Digest3DSdChrLink>()!.SdChrBase;
        // The lead has a serif and a cast plate of their own, so slot 1 is built by hand here,
        // while slots 2 to 6 go through AddMember.
        Create<DigestBChrName01>("B_Chr01_Name", bottom).OnAwake(Scene.chrName01);
        Create<DigestTChr01Serif>("T_Chr01_Serif", top).OnAwake();
        Create<DigestChr01Cast>("T_Chr01_Cast", top).OnAwake(Scene.Row("chr01").mArg1, Scene.Row("chr01").mArg2);
        Create<DigestChr>("C_Chr_01", middle).OnAwake(Scene.chr01);
        yield return null;
        // Waiting for the nested routine lets one figure finish before the next begins. That keeps
        // Figures in slot order, and AddFigure relies on it too.
        yield return AddFigure(1, floor);
        AddMember(2, Scene.chrName02, "C_Chr_02", middle, "C_Chr02_Name", middle);
        yield return AddFigure(2, floor);
        AddMember(3, Scene.chrName03, "C_Chr_03", middle, "B_Chr03_Name", bottom);
        yield return AddFigure(3, floor);
        AddMember(4, Scene.chrName04, "B_Chr_04", bottom, "B_Chr04_Name", bottom);
        yield return AddFigure(4, floor);
        AddMember(5, Scene.chrName05, "C_Chr_05", middle, "C_Chr05_Name", middle);
        yield return AddFigure(5, floor);
        // The guest gets a portrait and a name but no figure.
        AddMember(6, Scene.chrName06, "C_Chr_06", middle, "B_Chr06_Name", bottom);
        yield return null;

        Create<DigestTCatchCopy>("T_CatchCopy", top).OnAwake();
        yield return null;
        Create<DigestBInfo>("B_Info", bottom).OnAwake(Scene.programId, Scene.performanceId);
        // The treasures and score displays hang on link objects, not on an anchor, so they go
        // where those go.
        Create("Treasure", m_treasureLink01);
        Create("Treasure", m_treasureLink02);
        DigestGetScore01 = Create<DigestGetScoreMain>("GetScore", m_scoreLink01);
        DigestGetScore02 = Create<DigestGetScoreMain>("GetScore", m_scoreLink02);
        DigestGetScore03 = Create<DigestGetScoreMain>("GetScore", m_scoreLink03);
        yield return null;
        (DigestTopMask, DigestBottomMask) = (Create("TopMask", top), Create("BottomMask", bottom));
        Create<DigestCStarring>("C_Starring", middle).OnAwake();
        yield return null;
        Create("C_Chr01_Panel", middle);
        // If the card or its character isn't found, team 1 is used. Team 3 gives "Digest_Icon03",
        // and no team gives "Digest_Icon01".
        var team = SysMaster.GetCardObject(Scene.chr01) is { } lead ? SysMaster.GetCharaObject(lead)?.team_type : null;
        Create<DigestIconMain>("B_Icon01", bottom).sprite.SpriteName = $"Digest_Icon{team ?? 1:00}";
        yield return null;
        Create<DigestBFriend>("B_Friend", bottom).OnAwake();
        yield return null;
        Create("C_Supporter", middle);
        Create<DigestCSupporterName>("C_SupporterName", middle).OnAwake();
        yield return null;

        AllChr = Create<DigestCAllChr>("C_AllChr", middle);
        // Takes the five of the deck without the guest.
        AllChr.OnAwake(Scene.chr01, Scene.chr02, Scene.chr03, Scene.chr04, Scene.chr05);
        DigestResultClearMain = Create<DigestResultClearMain>("Result_Clear", middle);
        DigestResultFailureMain = Create<DigestResultFailureMain>("Result_Failure", middle);
        DigestResultMain = Create<DigestResultMain>("Result", middle);
        // Must exist before AddLinkSkills, which hands its object to the cut-in.
        DigestLinkSkillTitleMain = Create<DigestLinkSkillTitleMain>("C_LinkSkillTitle_Title", middle);
        yield return AddLinkSkills();
        // Wired up once the rest is built, so a press can't raise SkipFlag during the building.
        m_btnSkip.GetComponent<CommonButton>()!.SetDelegate(_ => SkipFlag = true);
        yield return null;
    }

    public void SkillCutIn()
    {
        // Without panels there is nothing to wait for, so the flag is up at once. Otherwise it is
        // lowered here and rises when Play is over, which also makes a second run start clean.
        SkillEndFlag = m_cutIn.Panels.Count == 0;
        if (!SkillEndFlag)
            m_cuttingIn = Run(Steps());

        IEnumerator Steps()
        {
            yield return m_cutIn.Play();
            SkillEndFlag = true;
        }
    }

    public void HideLinkSkills()
    {
        // If the cut-in is stopped midway, Steps doesn't get to raise SkillEndFlag, so nobody
        // should go on waiting for it after this call.
        m_cuttingIn?.Stop();
        m_cutIn.Hide();
    }

    /// <param name="delayFrameCount_">In seconds.</param>
    public void CoDelayStart(float delayFrameCount_, Action action) => Run(DelayMethod(delayFrameCount_, action));

    private static IEnumerator DelayMethod(float delayFrameCount_, Action action)
    {
        yield return Wait.Seconds(delayFrameCount_);
        action();
    }

    /// <summary>
    /// "GetScore" becomes the Templates folder plus "Digest_GetScore"; callers leave the prefix
    /// out.
    /// </summary>
    private static SceneObject Create(string name, SceneObject anchor) =>
        AppUIManager.CreateInstance($"{AppSceneDigestMain.Templates}Digest_{name}", anchor, Tag);

    /// <summary>
    /// The component must sit on the created object itself. A prefab without it gives null here,
    /// which shows up at the first use.
    /// </summary>
    private static T Create<T>(string name, SceneObject anchor) where T : class => Create(name, anchor).GetComponent<T>()!;

    /// <summary>
    /// The portrait and the name plate take separate anchors, since they may hang on different
    /// edges: member 3 has the portrait in the middle and the name at the bottom.
    /// </summary>
    private static void AddMember(
        int slot, string name, string portrait, SceneObject portraitAnchor, string plate, SceneObject plateAnchor)
    {
        // The number has two digits here, so slot 2 reads the row "chr02". Its two arguments go to
        // the name plate.
        var role = Scene.Row($"chr{slot:00}");
        Create<DigestChr>(portrait, portraitAnchor).OnAwake(Scene.CardOf(slot));
        Create<DigestChrName>(plate, plateAnchor).OnAwake(name, role.mArg1, role.mArg2);
    }

    private IEnumerator AddFigure(int slot, SceneObject floor)
    {
        Figures.Add(AppUIManager.CreateInstance(AppSceneDigestMain.FigurePath(slot), floor, Tag));
        yield return null;
        // The last entry is still this figure after the pause because OnInit adds them one at a
        // time. Two of these routines side by side would dress the wrong one.
        var figure = Figures[^1].GetComponent<CharactorSdScript>()!;
        figure.SetTexture(AppResourceManager.Load<Texture>(SysPath.GetSdChr(Scene.CardOf(slot)), Tag));
        // The key has no leading zero, unlike the rows: "costume1" beside "chr01". Without a
        // costume, the figure keeps just the texture of its card.
        if (Scene.PictureOf($"costume{slot}") is { Length: > 0 } costume)
            figure.Wear(AppResourceManager.Load<Texture>(costume, Tag));
        yield return null;
    }

    private IEnumerator AddLinkSkills()
    {
        // Made even when the deck has no link skill, so that SkillCutIn can count zero panels.
        m_cutIn = new(DigestLinkSkillTitleMain.Object);
        List<IdList> cast =
        [
            .. Scene.DeckInfo.deckInfo.GetCards().Select(getIdList),
            new(new(Scene.GuestInfo.cardId, Scene.GuestInfo.ultimate)),
        ];
        // Skills beyond the limit of the cut-in get no panel. The pause at the start of each round
        // spreads the panels over the frames.
        foreach (var skill in Scene.DeckInfo.skillLinlList.Take(LinkSkillCutIn.MostPanels))
        {
            yield return null;
            var panel = Create<DigestCLinkSkillPaneMain>("C_LinkSkill_Panel", m_anchorC);
            // Every panel gets the same cast, the deck's cards and then the guest.
            panel.OnAwake(skill, cast);
            m_cutIn.Add(panel);
        }
    }

    /// <summary>A member of this act, for the link skills to find.</summary>
    public sealed class IdList(LinkMember member) : LinkMember(member.cardId, member.ultimate);
}
