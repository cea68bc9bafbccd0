using static K7.Game.FixedStringAppStringShowUnitSel.ID;

namespace K7.Game;

/// <summary>The dialogs of the cast screen.</summary>
public sealed class PerformanceUnitSelDialogManager
{
    public const string TagName = AppScenePerformanceUnitSel.TagName;

    public PerformanceUnitSelDialogMember Member { get; } = new();

    public PerformanceUnitSelDialogStart Start { get; } = new();

    public PerformanceUnitSelDialogReward Reward { get; } = new();

    public PerformanceUnitSelDialogCast Cast { get; } = new();

    public PerformanceUnitSelDialogSynopsis Synopsis { get; } = new();

    /// <summary>Some of the first players have their parts again.</summary>
    public PerformanceUnitSelDialogNotice OriCast { get; } = new(UIDialog.Icon.Info, Sh_Dialog_Title05, Sh_Dialog_Text02);

    /// <summary>None of them is in the album.</summary>
    public PerformanceUnitSelDialogNotice OriCastNot { get; } = new(UIDialog.Icon.Caution, Sh_Dialog_Title06, Sh_Dialog_Text03);

    /// <summary>The show could not be fetched.</summary>
    public PerformanceUnitSelDialogNotice Missing { get; } = new(UIDialog.Icon.Caution, Sh_Dialog_Title07, Sh_Dialog_Text04);
}
