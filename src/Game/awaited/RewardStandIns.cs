namespace K7.Game;

// These stand where the missions and the refilling of stamina will be, with what the requests need of them: whoever brings a
// type of this name deletes its stand-in here.

public sealed class AppSceneChallenge
{
    public enum ChallengeType
    {
        None = -1,
        Daily,
        Weekly,
        Limited,
        Videos,
        Max,
    }
}

public sealed class UIDialogRecoverManager : MonoSingleton<UIDialogRecoverManager>
{
    public int TempSpValue { get; set; }

    public int TempDiamondValue { get; set; }

    public sealed class UseItemInfo
    {
        public Sys.RecoverType recoverType;
        public int? ID;
        public int count;
    }
}
