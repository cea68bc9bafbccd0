namespace K7.Game;

/// <summary>Base of the dialogs around a show: each is told its contents first, made at its first opening, and kept.</summary>
public abstract class PerformanceDialogBase() : RefilledDialog<PerformanceDialogBase>(startsHidden: true);
