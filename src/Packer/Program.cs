using K7.Packer.Art;

return args switch
{
    ["art", var output, .. var names] => ContactSheet.Save(output, names),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("""
        art OUTPUT.png NAME   draws a family of pictures side by side; content/art/README.md lists them
        """);
    return 2;
}
