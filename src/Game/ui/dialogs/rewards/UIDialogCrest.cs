namespace K7.Game;

/// <summary>The goods that a dialog tells of, shining above its window.</summary>
public sealed class UIDialogCrest : MonoAutoHierarchy
{
    public const string Path = "Prefab/UI/Dialog/DialogCrest";

    /// <summary>How far a window has to sink to make room for it.</summary>
    public const float Room = 80;

    private const float Pitch = 150, MostWidth = 900;

    [Part] private GoodsIcon[] m_goods = [];
    [Authored] private SceneObject m_row = null!;
    [Authored] private SceneObject m_parcel = null!;

    public UIDialogCrest() => IsResting = true;

    /// <summary>
    /// Equal goods are added up. The dialog's text names them all, so it waits for no picture and leaves out what doesn't fit;
    /// a parcel stands in when there is none to show.
    /// </summary>
    public void Show(IEnumerable<Sys.RewardItem> rewards, string tag)
    {
        var goods = rewards
            .GroupBy(reward => (reward.type, reward.option_id), (kind, equal) => new ItemEventInfoObject
            {
                type = kind.type,
                option_id = kind.option_id,
                num = equal.Sum(reward => reward.num),
            })
            .Where(good => SysPath.GetIcon(good.type, good.option_id) is { Length: > 0 } path
                && AppResourceManager.IsDownloaded(path))
            .Take(m_goods.Length).ToArray();
        m_parcel.SetActive(goods.Length == 0);
        m_row.LocalScale = Vector3.One * Math.Min(goods.Length > 1 ? 1 : 1.2f, MostWidth / (Pitch * Math.Max(1, goods.Length)));
        for (var i = 0; i < m_goods.Length; i++)
        {
            var place = m_goods[i].Object;
            place.SetActive(i < goods.Length);
            place.LocalPosition = new Vector3(Pitch * (i - (goods.Length - 1) / 2f), 0, 0);
            if (i < goods.Length)
                m_goods[i].Show(goods[i], tag);
        }
    }
}
