using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// The small figure of a character, in parts that turn around their joints. Everybody's sheet has the same layout, so any figure
/// becomes anybody by one change of texture, and every motion fits all of them. Costs fifteen pictures a frame.
/// </summary>
public class CharactorSdScript : MonoAutoHierarchy
{
    /// <summary>Turns the figure round.</summary>
    [Part("Ctrl_Angle")] public SceneObject? ctrlAngleObj;

    /// <summary>Moves it from place to place.</summary>
    [Part("Ctrl_Top")] public SceneObject? ctrlTopObj;

    /// <summary>Moves its limbs.</summary>
    [Part("Ctrl_Act")] public SceneObject? ctrlActObj;

    /// <summary>What it feels hangs here, above the head.</summary>
    [Part("Link_Emo")] public SceneObject? linkEmoObj;

    [Part("Link_Eff01")] public SceneObject? linkEff01Obj;
    [Part("Link_Eff02")] public SceneObject? linkEff02Obj;
    [Part("torso")] public SceneObject? ctrlPelvis;
    [Authored] public Animator? ChrSdAnimator;
    [Part("Ctrl_Angle")] public Animator? ctrlAngleAnimator;
    [Part("Ctrl_Top")] public Animator? ctrlTopAnimator;
    [Part("Ctrl_Act")] public Animator? ctrlActAnimator;
    [Part("head")] public Animator? ctrlFaceAnimator;

    /// <summary>Its own parts, and nothing that is hung on it later.</summary>
    [Part("Ctrl_Angle/*")] private List<Picture> m_spriteRenderers = [];

    private Texture? m_texture, m_costume;

    public override void Reset()
    {
        base.Reset();
        ChrSdAnimator = GetComponent<Animator>();
    }

    /// <summary>Makes the figure somebody else, or somebody in other clothes.</summary>
    public void SetTexture(Texture? texture)
    {
        m_texture = texture;
        Dress();
    }

    /// <summary>Puts a costume on, which fits everybody: hat and clothes are its own, face, hair and hands the member's.</summary>
    public void Wear(Texture? costume)
    {
        m_costume = costume;
        Dress();
    }

    public Texture? GetCostume() => m_costume;

    private void Dress()
    {
        foreach (var part in m_spriteRenderers)
        {
            part.Texture = part.Object.Name is "hair-back" or "head" or "face" or "hair-front" or "arm-left-lower"
                or "arm-right-lower" ? m_texture : m_costume ?? m_texture;
            if (part.Object.Name == "sleeve")
                part.Object.SetActive(m_costume is not null);
        }
    }

    /// <summary>Nothing before the first change.</summary>
    public Texture? GetTexture() => m_texture;
}
