namespace K7.Game;

/// <summary>The rewards of an outing whose spots are all cleared.</summary>
public sealed class UIDialogRewardListWindowPointScrollMainOuting : UIDialogRewardListWindowPointScrollMainBase
{
    protected override void sortRewardList() => sortOutingRewardListClear();
}
