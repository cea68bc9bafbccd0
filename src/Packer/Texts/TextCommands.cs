namespace K7.Packer.Texts;

/// <summary>What the packer's command line offers for texts. A mistake in the sources ends it with a line that tells the place.</summary>
public static class TextCommands
{
    public static int MakeDatabase(string source, string output) => Try(() => TextDatabase.Save(TextSource.Read(source), output));

    public static int MakeNames(string source, string output) => Try(() => TextNames.Save(TextSource.Read(source), output));

    private static int Try(Action work)
    {
        try
        {
            work();
            return 0;
        }
        catch (TextSourceException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
    }
}
