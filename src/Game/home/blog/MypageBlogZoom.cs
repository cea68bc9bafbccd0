using K7.Engine.Input;

namespace K7.Game;

/// <summary>A photo of the blog over the whole screen, until the next tap.</summary>
public sealed class MypageBlogZoom : Component
{
    [Authored] private Animator m_zoomAnimation = null!;
    [Authored] private Picture m_img = null!;

    public void Initialize(int textureNumber)
    {
        m_img.Texture = MypageBlogImg.Photo(textureNumber);
        m_img.Object.OnTap(() => Play("Out", takesTaps: false));
    }

    public void In() => Play("In", takesTaps: true);

    private void Play(string state, bool takesTaps) =>
        AnimatorHelper.Get(m_zoomAnimation)!.PlayBlocking(state, _ => m_img.GetComponent<BoxCollider>()!.Enabled = takesTaps);
}
