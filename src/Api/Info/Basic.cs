namespace K7.Api.Info.Basic;

public static class Response
{
    public sealed class Root : Reply<Main>;

    /// <summary>The answer to api/info/basic, which gives the whole player record and the master data.</summary>
    public sealed class Main
    {
        public int basic_revision; // unused; the one inside master counts
        public MasterObject? master;
        public UserObject? user;
    }
}
