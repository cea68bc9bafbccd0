namespace K7.Api.Shopset.List;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shopsetbox/list, which lists the sets on offer to this player.</summary>
    public sealed class Main
    {
        public Products.ProductsObject[]? products;
    }

    public static class Products
    {
        /// <summary>A set on offer.</summary>
        public sealed class ProductsObject
        {
            public int box_id; // key
            public string? product_id; // its name in the platform's store
            public string? box_name;
            public int shelves_id; // unused
            public string? op_date;
            public string? ed_date;
            public string? box_img; // Img/Item01/{0}.png
            public int sale_flag; // 1: reduced, and listed first
            public int sort; // unused
            public float price;
            public ItemsObject[]? item_data; // what it contains
            public int limit_max; // purchases a player may make; 0: no limit
            public ConditionsRestrictionsObject? conditions_restrictions; // further purchase condition; unused
            public CertificationObject? certification; // which players it is for
            public string? body; // its description
            public int enable; // 1: the player can buy it now
            public int? left; // purchases left
            public string? next_buy_datetime; // when a reached limit resets, or null
        }

        /// <summary>A part of what a set contains.</summary>
        public sealed class ItemsObject
        {
            public int type; // Sys.ItemType
            public int num;
            public int? option_id; // which card, item or the like, or null
        }

        /// <summary>Which players a set is for.</summary>
        public sealed class CertificationObject
        {
            public int player_time_more; // unused
            public int player_time_inside; // hours after registration; 0: any time
            public int rank_more; // unused
            public int rank_inside; // highest player rank; 0: any
        }

        /// <summary>A further condition of a set.</summary>
        public sealed class ConditionsRestrictionsObject
        {
            public string? type;
            public string? value;
        }

        /// <summary>The store product of a set.</summary>
        public sealed class LowProductsObject
        {
            public string? product_id; // its name in the platform's store
            public int box_id;
        }
    }
}
