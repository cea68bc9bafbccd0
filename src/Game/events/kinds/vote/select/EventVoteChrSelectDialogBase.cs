namespace K7.Game;

/// <summary>Base of the dialogs with one button on the screen of the candidates. Each is made when it first opens.</summary>
public abstract class EventVoteChrSelectDialogBase() : RefilledDialog<EventVoteChrSelectDialogBase>(startsHidden: true);
