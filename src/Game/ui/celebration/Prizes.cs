using K7.Engine.Ui;

namespace K7.Game;

/// <summary>What was won, as large as there is room for above its dialog, whose title stands below it on a ribbon.</summary>
public sealed class Prizes : MonoAutoHierarchy
{
    public const string Path = "Prefab/UI/Celebration/Prizes";

    /// <summary>What the ribbon takes of the room above the window.</summary>
    private const float Ribbon = 58;

    private const float MostWidth = 640, Gap = 12, Edge = 14, Tile = 140, Largest = 250;

    /// <summary>Above and below a picture, whose corners go up and down as it sways.</summary>
    private const float Sway = 30;

    /// <summary>The drawing of the rim has a margin, and covers the edge of the paper.</summary>
    private const float RimBeyond = 6;

    /// <summary>Two stand above their names.</summary>
    private const float PairPitch = 304;

    private const int MostInRow = 5;

    [Part] private GoodsIcon[] m_goods = [];
    [Part("Lettering")] private Label m_title = null!;
    [Part("Title")] private SceneObject m_ribbon = null!;
    [Part("Things")] private SceneObject m_things = null!;
    /// <summary>Stands for what isn't named.</summary>
    [Part("Parcel")] private SceneObject m_parcel = null!;
    [Part("Paper")] private Sprite m_paper = null!;
    [Part("Rim")] private Sprite m_rim = null!;
    [Part("Img_Prize")] private Picture m_picture = null!;

    public Prizes() => IsResting = true;

    /// <summary>What is shown when there are no goods.</summary>
    public Picture Picture => m_picture;

    public string Title
    {
        set
        {
            m_title.Text = value;
            m_ribbon.SetActive(value != "");
        }
    }

    /// <summary>
    /// Equal goods are added up. The dialog's text names them all, so those without a picture or a place are left out, the rarest
    /// actors last.
    /// </summary>
    /// <param name="room">From the top of the window to that of the screen.</param>
    public void Show(Win win, float room, string tag)
    {
        var height = room - Ribbon;
        m_things.SetActive(!win.IsInDialog);
        m_things.LocalPosition = new Vector3(0, Ribbon + height / 2, 0);
        ShowGoods(win.Goods, height, tag);
        m_parcel.SetActive(win is { Goods.Count: 0, Picture: "", Cards.Count: 0 } && m_picture.Texture is null);
        m_picture.Object.SetActive(win.Goods.Count == 0);
        m_picture.Size = win.Size * MathF.Min((height - 2 * Sway) / win.Size.Y, MostWidth / win.Size.X);
        m_paper.Object.SetActive(win is { IsOnPaper: true, Goods.Count: 0 });
        m_paper.Size = m_picture.Size + new Vector2(Edge);
        m_rim.Object.SetActive(m_paper.Object.ActiveSelf);
        m_rim.Size = m_paper.Size + new Vector2(RimBeyond);
        if (win.Picture != "")
            FetchedPicture.Show(m_picture, win.Picture, tag);
    }

    private void ShowGoods(IEnumerable<Sys.RewardItem> rewards, float height, string tag)
    {
        var goods = rewards
            .GroupBy(reward => (reward.type, reward.option_id), (kind, equal) => new ItemEventInfoObject
            {
                type = kind.type,
                option_id = kind.option_id,
                num = equal.Sum(reward => reward.num),
            })
            .Where(good => SysPath.GetIcon(good.type, good.option_id) != "").ToArray();
        if (goods.Length > m_goods.Length)
            goods = [.. goods.OrderByDescending(RarityOf).Take(m_goods.Length)];
        var rows = goods.Length > MostInRow ? 2 : 1;
        var inRow = Math.Max(1, (goods.Length + rows - 1) / rows);
        var size = Math.Min(Math.Min(height / rows, MostWidth / inRow), Largest);
        var pitch = goods.Length == 2 ? PairPitch : size;
        for (var i = 0; i < m_goods.Length; i++)
        {
            var place = m_goods[i].Object;
            place.SetActive(i < goods.Length);
            if (i >= goods.Length)
                continue;
            var (row, column) = (i / inRow, i % inRow);
            var last = Math.Min(inRow, goods.Length - row * inRow) - 1;
            place.LocalPosition = new Vector3(pitch * (column - last / 2f), size * ((rows - 1) / 2f - row), 0);
            place.LocalScale = Vector3.One * ((size - Gap) / Tile);
            m_goods[i].Show(goods[i], tag);
        }
    }

    private static int RarityOf(ItemEventInfoObject good) =>
        good is { type: (int)Sys.ItemType.Card, option_id: { } card } ? SysMaster.GetCardObject(card)?.rarity ?? 0 : 0;
}
