namespace K7.Game.Tests;

public sealed class ErrorReportTests : SavedGame
{
    /// <summary>Reports in their order, critical ones with "!", and the one that the next start must find.</summary>
    [Theory]
    [InlineData("video scene!", "scene", true)]
    [InlineData("scene! texts!", "scene", true)]
    [InlineData("scene! video", "scene", true)]
    [InlineData("video sound", "sound", false)]
    public void The_first_critical_report_stays(string reports, string left, bool isCritical)
    {
        Restart();
        foreach (var report in reports.Split(' '))
            AppErrorReportManager.Write(report.TrimEnd('!'), report.EndsWith('!'));
        Restart();
        Assert.True(AppErrorReportManager.IsSend);
        Assert.Matches($@"^{(isCritical ? "" : "NotPro ")}\d\d/\d\d/\d\d \d\d:\d\d:\d\d \d+\.\d+\.\d+ \d+ {left}$",
            AppErrorReportManager.Read());

        AppErrorReportManager.Delete();
        AppErrorReportManager.Write("later", true);
        Assert.False(AppErrorReportManager.IsSend);
    }

    [Fact]
    public void A_critical_report_that_could_not_be_written_leaves_room_for_the_next()
    {
        Restart();
        var obstacle = Directory.CreateDirectory(FileOf("SystemDump/reportdump.dump.new"));
        AppErrorReportManager.Write("first", true);
        Assert.Null(AppErrorReportManager.Read());
        obstacle.Delete();
        AppErrorReportManager.Write("second", true);
        Assert.EndsWith(" second", AppErrorReportManager.Read());
    }
}
