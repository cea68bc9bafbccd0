namespace K7.Game;

/// <summary>The bands of an outing's ranking, for which the points of all spots count together.</summary>
public sealed class UIDialogRewardListWindowRankingScrollMainOuting : UIDialogRewardListWindowRankingScrollMainBase;
