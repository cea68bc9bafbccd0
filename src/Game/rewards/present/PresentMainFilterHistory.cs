namespace K7.Game;

/// <summary>Nothing expires in the history, so only the kind is asked for.</summary>
public sealed class PresentMainFilterHistory : PresentMainFilterBase
{
    public override string TermName => "";

    protected override (UIDialog.Window, string) Content => (UIDialog.Window.Middle, PresentData.PathFilterHistory);

    public override void Execute(PresentData data) => Execute(data.History, data.HistoryIdList);
}
