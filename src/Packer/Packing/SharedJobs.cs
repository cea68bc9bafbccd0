/*
 * Runs a job, or reads back what an equal job left in the shared folder. Make looks for a file
 * named after the job's name and digest; if there is none, it runs the job and stores the result
 * only when that took over 60 ms and the job has a digest. Read and Write must agree on the order
 * of the fields.
 */
using System.Security.Cryptography;
using System.Text;

namespace K7.Packer.Packing;

/// <summary>Lets several working copies on one machine share what slow jobs made, in the folder that K7_SHARED_JOBS names.</summary>
internal static class SharedJobs
{
    public static IEnumerable<(string Path, byte[] Bytes, string[] Needs)> Make(Job job)
    {
        if (Environment.GetEnvironmentVariable("K7_SHARED_JOBS") is not { } folder)
            return Run(job);
        // Another digest gives another file name, so a changed job doesn't find its old result.
        var file = Path.Combine(folder, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(job.Name + job.Digest))));
        if (File.Exists(file))
            return Read(file);
        var started = Environment.TickCount64;
        // ToArray forces the work to happen before the clock is read again.
        var made = Run(job).ToArray();
        if (Environment.TickCount64 - started > 60 && job.Digest != "")
            Write(file, made);
        return made;
    }

    private static IEnumerable<(string Path, byte[] Bytes, string[] Needs)> Run(Job job) =>
        job.Make().Select(file => (file.Path, file.Bytes, file.Needs.ToArray()));

    private static IEnumerable<(string Path, byte[] Bytes, string[] Needs)> Read(string file)
    {
        using var reader = new BinaryReader(File.OpenRead(file));
        for (var count = reader.ReadInt32(); count > 0; count--)
            yield return (reader.ReadString(), reader.ReadBytes(reader.ReadInt32()), reader.ReadString().Split('\n', StringSplitOptions.RemoveEmptyEntries));
    }

    private static void Write(string file, (string Path, byte[] Bytes, string[] Needs)[] made)
    {
        // Written under a unique name and moved when complete, so that other copies don't find a
        // half-written file.
        var draft = $"{file}.{Guid.NewGuid()}";
        using (var writer = new BinaryWriter(File.Create(draft)))
        {
            writer.Write(made.Length);
            foreach (var (path, bytes, needs) in made)
            {
                writer.Write(path);
                writer.Write(bytes.Length);
                writer.Write(bytes);
                writer.Write(string.Join('\n', needs));
            }
        }
        File.Move(draft, file, overwrite: true);
    }
}
