namespace K7.Game;

/// <summary>The bands of any ranking but an outing's.</summary>
public sealed class UIDialogRewardListWindowRankingScrollMainDefault : UIDialogRewardListWindowRankingScrollMainBase;
