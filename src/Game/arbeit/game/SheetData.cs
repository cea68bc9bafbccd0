namespace K7.Game;

/// <summary>One target: when and where it begins to rise.</summary>
public sealed record SheetData(float appearTime, Vector2 pos, ArbeitDetailData detailData)
{
    /// <summary>Units a second.</summary>
    public float speed { get; } = (ArbeitDisplaySize.Instance.limitHeight - pos.Y) / detailData.speed;
}
