using K7.Packer.Texts;

return args switch
{
    ["texts", var source, var output] => TextCommands.MakeDatabase(source, output),
    ["text-names", var source, var output] => TextCommands.MakeNames(source, output),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("""
        texts SOURCE OUTPUT.sqlite3   makes the text database, as from content/texts
        text-names SOURCE FOLDER      makes the code that names the texts, as from content/texts in src/Game/data/texts/names
        """);
    return 2;
}
