using K7.Packer.Packing;

return args switch
{
    ["pack", var content, var output] => Pack(content, output),
    _ => Usage(),
};

static int Pack(string folder, string output)
{
    var content = new ContentFolder(folder);
    var packer = new ContentPacker(output, new Shipping(content.Text("builtin.txt")));
    packer.Run(ContentJobs.List(content, packer));
    foreach (var error in packer.Errors)
        Console.Error.WriteLine(error);
    Console.WriteLine($"Content: {packer.Done.Count} of {packer.Count} packed.");
    return packer.Errors.Count == 0 ? 0 : 1;
}

static int Usage()
{
    Console.Error.WriteLine("""
        pack CONTENT OUTPUT   packs the content folder for the program and the asset server
        """);
    return 2;
}
