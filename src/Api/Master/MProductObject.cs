namespace K7.Api.Master;

/// <summary>A diamond pack in the store.</summary>
public sealed class MProductObject
{
    public uint product_id; // key
    public int product_name_id; // text (Cmn)
    public string? platform_product_id; // its name in the platform's store
    public string? icon_file_name; // Img/Item01/{0}.png
    public float price;
    public int num; // diamonds it gives
    public int? sort_no; // unused
    public int? target_product_id; // null, or the earlier product whose place it takes in the store
    public uint? sale_explanation_id; // unused
    public int max_count; // unused
}
