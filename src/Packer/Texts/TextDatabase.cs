using K7.Api;
using K7.Engine.Assets;
using Microsoft.Data.Sqlite;

namespace K7.Packer.Texts;

/// <summary>Makes the text database that the game reads: one table of ids, categories and scrambled texts.</summary>
public static class TextDatabase
{
    public const string FileName = "strings.sqlite3";

    /// <summary>The database file's content. The same texts always give the same bytes.</summary>
    public static byte[] Make(TextSource source)
    {
        var file = Path.GetTempFileName();
        try
        {
            Save(source, file);
            return File.ReadAllBytes(file);
        }
        finally
        {
            VirusScanner.Outlast(() => File.Delete(file));
        }
    }

    private static void Save(TextSource source, string file)
    {
        var address = new SqliteConnectionStringBuilder { DataSource = file, Pooling = false };
        using var connection = new SqliteConnection(address.ToString());
        connection.Open();
        using var transaction = connection.BeginTransaction();
        using var command = connection.CreateCommand();
        // The texts of a category lie together, in the order in which the game asks for them.
        command.CommandText = """
            CREATE TABLE strings (id INTEGER NOT NULL, category TEXT NOT NULL, jpn TEXT NOT NULL, PRIMARY KEY (category, id))
            WITHOUT ROWID
            """;
        command.ExecuteNonQuery();
        command.CommandText = "INSERT INTO strings (id, category, jpn) VALUES ($id, $category, $text)";
        var id = command.Parameters.Add("$id", SqliteType.Integer);
        var name = command.Parameters.Add("$category", SqliteType.Text);
        var text = command.Parameters.Add("$text", SqliteType.Text);
        foreach (var category in source.Categories)
        {
            name.Value = category.Name;
            foreach (var entry in category.Entries)
            {
                id.Value = entry.Id;
                text.Value = ScrambledText.Encode(entry.Text);
                command.ExecuteNonQuery();
            }
        }
        transaction.Commit();
    }
}
