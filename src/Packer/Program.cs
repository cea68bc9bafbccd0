using K7.Packer.Texts;

return args switch
{
    ["text-names", var texts, var output] => MakeTextNames(texts, output),
    _ => Usage(),
};

static int MakeTextNames(string texts, string output)
{
    try
    {
        TextNames.Save(TextSource.Read(texts), output);
        return 0;
    }
    catch (InvalidDataException e)
    {
        Console.Error.WriteLine(e.Message);
        return 1;
    }
}

static int Usage()
{
    Console.Error.WriteLine("""
        text-names TEXTS OUTPUT   makes the code that names the texts: text-names content/texts src/Game/data/texts/names
        """);
    return 2;
}
