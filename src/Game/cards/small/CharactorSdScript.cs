using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>
/// The small figure of a character, in parts that turn around their joints. Everybody's sheet has the same layout, so any figure
/// becomes anybody by one change of texture, and every motion fits all of them. Costs eighteen pictures a frame.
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

    /// <summary>Lies over the shirt while the figure is mirrored, so that one can still read what is on it.</summary>
    [Part("letters")] private SceneObject? m_letters;

    [Authored] public Animator? ChrSdAnimator;
    [Part("Ctrl_Angle")] public Animator? ctrlAngleAnimator;
    [Part("Ctrl_Top")] public Animator? ctrlTopAnimator;
    [Part("Ctrl_Act")] public Animator? ctrlActAnimator;
    [Part("head")] public Animator? ctrlFaceAnimator;

    /// <summary>The arm at its far side, which hangs behind the body.</summary>
    [Part("arm-right-upper")] private SceneObject? m_farArm;

    /// <summary>Its own parts, and nothing that is hung on it later.</summary>
    [Part("Ctrl_Angle/*")] private List<Picture> m_spriteRenderers = [];

    /// <summary>How much of its width a figure shows at least while it turns: from its edge it would be a sliver.</summary>
    private const float Narrowest = 0.7f;

    /// <summary>How high the hair behind the head is below a costume's hat, so that no bun sticks out of it.</summary>
    private const float Pressed = 0.88f;

    /// <summary>An arm that is raised so far comes in front of the hair, and goes back only when it hangs again.</summary>
    private const float Raised = 57, Hanging = 28;

    /// <summary>Then it lies as the near one does: from below the collar, and its hand before all else.</summary>
    private const int BeforeCoat = 9, BeforeHair = 16;

    private Texture? m_texture, m_costume;
    private bool m_isArmRaised;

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
            part.Texture = part.Object.Name is "hair-back" or "head" or "face" or "hair-front" or "hair-crown" or "bare-arm"
                ? m_texture : m_costume ?? m_texture;
            if (part.Object.Name == "hair-back")
                part.Object.LocalScale = new Vector3(1, m_costume is null ? 1 : Pressed, 1);
            if (part.Object.Name == "bare-arm")
                part.Object.SetActive(m_costume is not null);
            // Every costume has a hat, and hair that stands up would stand around it.
            if (part.Object.Name == "hair-crown")
                part.Object.SetActive(m_costume is null);
        }
    }

    protected override void LateTick()
    {
        if (ctrlAngleObj is { LocalScale: var size } angle && MathF.Abs(size.X) < Narrowest)
            angle.LocalScale = size with { X = MathF.CopySign(Narrowest, size.X) };
        if (ctrlActObj is { LocalEuler: var turn } act && MathF.Abs(MathF.Cos(turn.Y * MathF.PI / 180)) < Narrowest)
            act.LocalEuler = turn with { Y = PastTheEdge(turn.Y) };
        if (m_letters is not null && ctrlPelvis is { } torso)
            m_letters.SetActive(IsMirrored(torso.WorldMatrix));
        if (m_farArm is { LocalAngle: var rise } arm && rise > (m_isArmRaised ? Hanging : Raised) != m_isArmRaised)
            BringForward(arm, m_isArmRaised = !m_isArmRaised);
    }

    /// <summary>Whoever waves, points or holds something out has an arm that one sees, however long their hair is.</summary>
    private void BringForward(SceneObject arm, bool isRaised)
    {
        foreach (var part in m_spriteRenderers)
        {
            var nearer = part.Object == arm ? BeforeCoat : part.Object.IsBelow(arm) ? BeforeHair : 0;
            part.Depth += isRaised ? nearer : -nearer;
        }
    }

    /// <summary>The nearest angle from which one sees enough of the figure.</summary>
    private static float PastTheEdge(float degrees)
    {
        var edge = MathF.Floor(degrees / 180) * 180 + 90;
        return edge + MathF.CopySign(MathF.Asin(Narrowest) * 180 / MathF.PI, degrees - edge);
    }

    private static bool IsMirrored(in Matrix4x4 place) => place.M11 * place.M22 < place.M12 * place.M21;

    /// <summary>Nothing before the first change.</summary>
    public Texture? GetTexture() => m_texture;
}
