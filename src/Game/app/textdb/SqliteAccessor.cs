using Microsoft.Data.Sqlite;

namespace K7.Game;

/// <summary>
/// Asks one database file, which it never changes. The file is open only while a query runs, so that a download can
/// replace it at any other time.
/// </summary>
public sealed class SqliteAccessor(string dbName, string filepath)
{
    private readonly string pathDB = Path.Combine(filepath, dbName);

    /// <summary>Whether the file was there when this was made.</summary>
    public bool Executable { get; } = File.Exists(Path.Combine(filepath, dbName));

    /// <summary>All rows, or nothing when one can't be read. The values take the places of ?1, ?2 and so on.</summary>
    public SQLiteTable? ExecuteQuery(string query, params ReadOnlySpan<string> values)
    {
        if (!Executable)
            return null;
        try
        {
            using var connection = new SqliteConnection(new SqliteConnectionStringBuilder
            {
                DataSource = pathDB,
                Mode = SqliteOpenMode.ReadOnly,
                Pooling = false,
            }.ToString());
            connection.Open();
            using var command = connection.CreateCommand();
            command.CommandText = query;
            for (var i = 0; i < values.Length; i++)
                command.Parameters.AddWithValue($"?{i + 1}", values[i]);
            using var rows = command.ExecuteReader();
            var names = new string[rows.FieldCount];
            for (var column = 0; column < names.Length; column++)
                names[column] = rows.GetName(column);
            var table = new SQLiteTable();
            while (rows.Read())
            {
                var record = table.AddRecord();
                for (var column = 0; column < names.Length; column++)
                    record[names[column]] = rows.IsDBNull(column) ? null : rows.GetValue(column);
            }
            return table;
        }
        catch (SqliteException e)
        {
            Log.Warning($"{pathDB}: {e.Message}");
            return null;
        }
    }

    /// <summary>The rows of one query, each a map from column names to values.</summary>
    public sealed class SQLiteTable
    {
        public List<Dictionary<string, object?>> m_records { get; } = [];

        public int RecordCount => m_records.Count;

        public Dictionary<string, object?> GetRecord(int index) => m_records[index];

        public Dictionary<string, object?> AddRecord()
        {
            var record = new Dictionary<string, object?>();
            m_records.Add(record);
            return record;
        }
    }
}
