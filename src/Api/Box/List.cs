namespace K7.Api.Box.List;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/box/list, which lists the presents that wait in the box.</summary>
    public sealed class Main : DeltaBody
    {
        public UBoxObject[]? u_box;
        public BoxItemListObject[]? expired_list; // what expired unreceived
    }
}
