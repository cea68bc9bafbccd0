using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// The small figure of a character, in parts that turn around their joints. Everybody's sheet has the same layout, so any figure
/// becomes anybody by one change of texture, and every motion fits all of them. Costs fourteen pictures a frame.
/// </summary>
public class CharactorSdScript : MonoAutoHierarchy
{
    /// <summary>Turns the figure round.</summary>
    [Authored] public SceneObject? ctrlAngleObj;

    /// <summary>Moves it from place to place.</summary>
    [Authored] public SceneObject? ctrlTopObj;

    /// <summary>Moves its limbs.</summary>
    [Authored] public SceneObject? ctrlActObj;

    /// <summary>What it feels hangs here, above the head.</summary>
    [Authored] public SceneObject? linkEmoObj;

    [Authored] public SceneObject? linkEff01Obj;
    [Authored] public SceneObject? linkEff02Obj;
    [Authored] public SceneObject? ctrlPelvis;
    [Authored] public Animator? ChrSdAnimator;
    [Authored] public Animator? ctrlAngleAnimator;
    [Authored] public Animator? ctrlTopAnimator;
    [Authored] public Animator? ctrlActAnimator;
    [Authored] public Animator? ctrlFaceAnimator;

    /// <summary>Its own parts, and nothing that is hung on it later.</summary>
    [Authored] private List<Picture> m_spriteRenderers = [];

    private Texture? m_texture;

    public override void Reset()
    {
        ctrlAngleObj = Object.FindDeep("Ctrl_Angle");
        ctrlTopObj = Object.FindDeep("Ctrl_Top");
        ctrlActObj = Object.FindDeep("Ctrl_Act");
        linkEmoObj = Object.FindDeep("Link_Emo");
        linkEff01Obj = Object.FindDeep("Link_Eff01");
        linkEff02Obj = Object.FindDeep("Link_Eff02");
        ctrlPelvis = Object.FindDeep("torso");
        ChrSdAnimator = GetComponent<Animator>();
        ctrlAngleAnimator = ctrlAngleObj?.GetComponent<Animator>();
        ctrlTopAnimator = ctrlTopObj?.GetComponent<Animator>();
        ctrlActAnimator = ctrlActObj?.GetComponent<Animator>();
        setHierarchy(ref ctrlFaceAnimator, "head", true);
        m_spriteRenderers = ctrlAngleObj?.GetComponentsInChildren<Picture>(includeInactive: true) ?? [];
    }

    /// <summary>Makes the figure somebody else, or somebody in other clothes.</summary>
    public void SetTexture(Texture? texture)
    {
        m_texture = texture;
        foreach (var part in m_spriteRenderers)
            part.Texture = texture;
    }

    /// <summary>Nothing before the first change.</summary>
    public Texture? GetTexture() => m_texture;
}
