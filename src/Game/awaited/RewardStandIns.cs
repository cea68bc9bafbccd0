namespace K7.Game;

// These stand where the refilling of stamina will be, with what the requests need of them: whoever brings a
// type of this name deletes its stand-in here.

public sealed class UIDialogRecoverManager : MonoSingleton<UIDialogRecoverManager>
{
    public Action? OnRefreshCallBack;

    public int TempSpValue { get; set; }

    public int TempDiamondValue { get; set; }

    public sealed class UseItemInfo
    {
        public Sys.RecoverType recoverType;
        public int? ID;
        public int count;
    }
}
