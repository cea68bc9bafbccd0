namespace K7.Packer.Story;

/// <summary>One row of a scenario as the story player reads it: a command, seven arguments and what is said.</summary>
public sealed record StoryRow(string Command, string Arg1 = "", string Arg2 = "", string Arg3 = "", string Arg4 = "",
    string Arg5 = "", string Arg6 = "", string Arg7 = "", string Text = "", string PageCtrl = "", string Voice = "")
{
    /// <summary>The same, and the story goes on at once.</summary>
    public StoryRow NoWait() => this with { PageCtrl = "NoWait" };
}
