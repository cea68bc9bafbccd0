using System.Globalization;
using K7.Engine.Graphics;

namespace K7.Game;

/// <summary>Something that the player gets, as its picture with the count on it.</summary>
public sealed class GoodsIcon : MonoAutoHierarchy
{
    [Part] private Picture m_picture = null!;
    [Part] private Label m_count = null!;

    /// <summary>For a picture that is no thing by itself, where there is room for it.</summary>
    [Part("Frame")] private SceneObject? m_frame;

    /// <summary>Says of a face that it's nobody who joins the troupe.</summary>
    [Part("Practice")] private SceneObject? m_practice;

    /// <summary>Of two cards with the same coach, it says which is which.</summary>
    [Part("Practice/Kind")] private CommonSpriteObject? m_kind;

    public GoodsIcon() => IsResting = true;

    /// <summary>At the foot, where a card's picture has its rarity already. So a card's count stands at the top.</summary>
    public static void PlaceCount(Label count, int type)
    {
        var place = count.Object.LocalPosition;
        var isCard = (Sys.ItemType)type is Sys.ItemType.Card or Sys.ItemType.TrainingCard;
        count.Object.LocalPosition = place with { Y = isCard ? MathF.Abs(place.Y) : -MathF.Abs(place.Y) };
    }

    /// <summary>A picture that isn't on the device yet comes as soon as it can.</summary>
    /// <param name="times">Stands before the count.</param>
    public void Show(ItemEventInfoObject goods, string tag, string times = "×")
    {
        var path = SysPath.GetIcon(goods.type, goods.option_id);
        m_picture.Texture = null;
        m_frame?.SetActive(goods.type == (int)Sys.ItemType.Music);
        m_practice?.SetActive(goods is { type: (int)Sys.ItemType.Card, option_id: { } card }
            && (Sys.CharaType?)SysMaster.GetCharaObjectFromCardID(card)?.chara_type
                is Sys.CharaType.ExpOthers or Sys.CharaType.SkillOthers);
        if (m_practice is { ActiveSelf: true })
            m_kind?.SetSpriteInt(SysMaster.GetCardObject(goods.option_id!.Value)!.attr_type);
        PlaceCount(m_count, goods.type);
        m_count.Text = string.Create(CultureInfo.InvariantCulture, $"{times}{goods.num}");
        if (path != "")
            FetchedPicture.Show(m_picture, path, tag);
    }

    public void Show(Texture? picture, string count) => (m_picture.Texture, m_count.Text) = (picture, count);
}
