using System.Numerics;

namespace K7.Game;

/// <summary>A day on a board: what it brings, and a stamp once it has come.</summary>
public sealed class LoginBonusItem : Component
{
    /// <summary>How large the motion holds it up.</summary>
    private const float HeldSize = 2.4f;

    /// <summary>How far from the middle of the screen it may then be.</summary>
    private static readonly Vector2 Reach = new(150, 40);

    [Authored] private Animator m_anime = null!;
    [Authored] private Picture m_texture = null!;
    [Authored] private GoodsIcon m_goods = null!;
    [Authored] private GoodsIcon m_held = null!;
    [Authored] private SceneObject m_heldUp = null!;
    [Authored] private SceneObject m_today = null!;
    [Authored] private SceneObject m_veil = null!;

    private State m_currentState;

    public LoginBonusItem() => IsResting = true;

    public enum State
    {
        None,
        OnStamp,
        OnLightLine,
    }

    public void SetTexture(string path) => m_texture.Show(path, AppSceneLoginBonus.TagName);

    public void SetGoods(ItemEventInfoObject goods, bool isToday)
    {
        m_goods.Show(goods, AppSceneLoginBonus.TagName);
        m_held.Show(goods, AppSceneLoginBonus.TagName);
        m_today.SetActive(isToday);
        m_veil.SetActive(!isToday);
    }

    public void InCircle(Action? finish = null)
    {
        HoldOverBoard();
        play("In_Circle", m_currentState, finish);
    }

    public void InStamp(Action? finish = null) => play("In_Stamp", m_currentState, finish);

    public void OnStamp(Action? finish = null) => play("On_Stamp", State.OnStamp, finish);

    public void InLightline(Action? finish = null) => play("In_Lightline", m_currentState, finish);

    public void OnLightline(Action? finish = null) => play("On_Lightline", State.OnLightLine, finish);

    public void OnLightlineSeOff(Action? finish = null) =>
        play("On_Lightline_SeOff", State.None, () => play("On_Lightline_SeOff", State.None, finish));

    public void Off(Action? finish = null) => play("Off", State.None, finish);

    protected override void Shown()
    {
        if (m_currentState == State.OnStamp)
            OnStamp();
    }

    /// <summary>
    /// While it is held up, the gift hides neither the title nor a face beside the board: it grows from a point beyond its place,
    /// and so comes towards the middle.
    /// </summary>
    private void HoldOverBoard()
    {
        var place = -Object.ToLocal(default);
        var away = new Vector3(Math.Clamp(place.X, -Reach.X, Reach.X), Math.Min(place.Y, Reach.Y), place.Z) - place;
        m_heldUp.LocalPosition = away / (1 - HeldSize);
        m_heldUp.Part("Gift").LocalPosition = -m_heldUp.LocalPosition;
    }

    private void play(string motion, State state, Action? finish)
    {
        (m_currentState, m_anime.Enabled) = (state, true);
        m_anime.Move(motion, finish);
    }
}
