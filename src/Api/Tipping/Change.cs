namespace K7.Api.Tipping.Change;

public static class Request
{
    /// <summary>api/tipping/change redraws the marked icons of the chance bonus after an etude.</summary>
    public sealed class Main
    {
        public int event_id;
        public int change_card_bit; // one bit a slot to redraw
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/tipping/change.</summary>
    public sealed class Main : DeltaBody
    {
        public int[]? tipping_chara_icon_list; // icon of every slot after it
        public ItemEventInfoRootObject? tipping_list; // what was won
        public ItemEventInfoRootObject? event_point_achievement; // event point rewards reached, or null
    }
}
