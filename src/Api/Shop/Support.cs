namespace K7.Api.Shop.Support;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/shop/support, which lists diamonds bought and spent.</summary>
    public sealed class Main
    {
        public GetList.GetListObject[]? get_list;
        public ConsumeList.ConsumeListObject[]? consume_list;
    }

    public static class GetList
    {
        /// <summary>A purchase of diamonds.</summary>
        public sealed class GetListObject
        {
            public string? in_date;
            public float price;
            public uint num; // diamonds
        }
    }

    public static class ConsumeList
    {
        /// <summary>A use of diamonds.</summary>
        public sealed class ConsumeListObject
        {
            public string? in_date;
            public int consume_message_id; // shop text that says what for; with option_name_id, the name of a scout
            public int? option_name_id; // shop text whose {0} takes that name, or null
            public uint num; // diamonds
        }
    }
}
