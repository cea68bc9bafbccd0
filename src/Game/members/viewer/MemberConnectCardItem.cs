using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>One card of the line-up.</summary>
public sealed class MemberConnectCardItem : MonoAutoHierarchy
{
    [Part] private Picture m_texture = null!;

    public MemberConnectCardItem() => IsResting = true;

    public float WidgetWidse => m_texture.Size.X;

    public float WidgetHeight => m_texture.Size.Y;

    /// <summary>A blank one for an empty place.</summary>
    public static string PictureOf(long? cardNum) =>
        SysPath.GetCard04(SysUser.GetCardObject(cardNum ?? UICard.NoNumber)?.card_id ?? 0);

    public void SetTexture(long? cardNum, string tagName) =>
        m_texture.Texture = AppResourceManager.Load<Texture>(PictureOf(cardNum), tagName);

    /// <param name="order">From the left, from 0.</param>
    public void SetPositionX(int order) => Object.LocalPosition = new Vector3((order - 3 + 0.5f) * WidgetWidse, 0, 0);
}
