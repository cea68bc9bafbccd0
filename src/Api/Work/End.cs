namespace K7.Api.Work.End;

public static class Request
{
    /// <summary>api/work/end hands in what a part-time job earned.</summary>
    public sealed class Main
    {
        public string? hash; // token of the job
        public int workarea_id;
        public int workspot_id;
        public int get_coin; // coins collected
        public int get_item_count; // items collected
    }
}

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/work/end.</summary>
    public sealed class Main : DeltaBody
    {
        public int injustice_flag; // 1: the values sent were refused, and nothing else counts
        public ItemEventInfoRootObject? work_first_clear; // rewards of the first job at the spot, or null
        public ItemEventInfoRootObject? work_clear; // rewards of this job, coins included
        public UWorkspotCharaObject[]? u_workspot_chara;
    }
}
