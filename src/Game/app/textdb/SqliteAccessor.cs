using Microsoft.Data.Sqlite;

namespace K7.Game;

/// <summary>
/// Runs statements on one database file. A query opens it for reading only, and only while it runs, so that a download can
/// replace the file at any other time. Whole statements may come from any thread; they take turns.
/// </summary>
public sealed class SqliteAccessor(string dbName, string filepath)
{
    private readonly string pathDB = Path.Combine(filepath, dbName);
    private readonly Lock m_turn = new();
    private SqliteConnection? m_connection;

    /// <summary>Whether the file was there when this was made.</summary>
    public bool Executable { get; } = File.Exists(Path.Combine(filepath, dbName));

    /// <summary>All rows, or nothing when one can't be read. The values take the places of ?1, ?2 and so on.</summary>
    public SQLiteTable? ExecuteQuery(string query, params ReadOnlySpan<string> values)
    {
        using var turn = m_turn.EnterScope();
        if (!Executable || m_connection is null && !Open(pathDB, SqliteOpenMode.ReadOnly))
            return null;
        try
        {
            using var statement = prepare(query);
            if (statement is null)
                return null;
            for (var i = 0; i < values.Length; i++)
                statement.Parameters.AddWithValue($"?{i + 1}", values[i]);
            using var rows = statement.ExecuteReader();
            var names = new string[rows.FieldCount];
            for (var column = 0; column < names.Length; column++)
                names[column] = rows.GetName(column);
            var table = new SQLiteTable();
            while (rows.Read())
            {
                var record = table.AddRecord();
                for (var column = 0; column < names.Length; column++)
                    if (rows.GetValue(column) is var value and not byte[])
                        record[names[column]] = value switch
                        {
                            long number => (int)number,
                            DBNull => null,
                            _ => value,
                        };
            }
            return table;
        }
        catch (SqliteException failure)
        {
            Tell(failure);
            return null;
        }
        finally
        {
            close();
        }
    }

    /// <summary>Runs a statement that gives no rows, and tells whether it went through.</summary>
    public bool executeNonQuery(string query)
    {
        using var turn = m_turn.EnterScope();
        if (!Executable || m_connection is null && !open(pathDB))
            return false;
        try
        {
            using var statement = prepare(query);
            using var rows = statement?.ExecuteReader();
            return rows is { HasRows: false };
        }
        catch (SqliteException failure)
        {
            Tell(failure);
            return false;
        }
        finally
        {
            close();
        }
    }

    /// <summary>The statement, ready to run on the open file; nothing when none is open or the text is at fault.</summary>
    public SqliteCommand? prepare(string query)
    {
        if (m_connection is null)
            return null;
        var statement = new SqliteCommand(query, m_connection);
        try
        {
            statement.Prepare();
            return statement;
        }
        catch (SqliteException failure)
        {
            Tell(failure);
            finalize(statement);
            return null;
        }
    }

    public bool finalize(SqliteCommand? statement)
    {
        statement?.Dispose();
        return true;
    }

    public void open() => open(pathDB);

    /// <summary>Opens a file for reading and writing. False when it can't, or when one is open already.</summary>
    public bool open(string path) => m_connection is null && Open(path, SqliteOpenMode.ReadWrite);

    /// <summary>False when nothing was open.</summary>
    public bool close()
    {
        var connection = m_connection;
        m_connection = null;
        connection?.Dispose();
        return connection is not null;
    }

    public void ForceClose() => close();

    private bool Open(string path, SqliteOpenMode mode)
    {
        m_connection = new SqliteConnection(new SqliteConnectionStringBuilder
        {
            DataSource = path,
            Mode = mode,
            Pooling = false,
        }.ToString());
        try
        {
            m_connection.Open();
            return true;
        }
        catch (SqliteException failure)
        {
            Tell(failure);
            close();
            return false;
        }
    }

    private void Tell(SqliteException failure) => Log.Warning($"{pathDB}: {failure.Message}");

    /// <summary>
    /// The rows of one query, each a map from column names to integers, doubles, texts and nothing. Binary data is left out.
    /// </summary>
    public sealed class SQLiteTable
    {
        public List<Dictionary<string, object?>> m_records { get; set; } = [];

        public int RecordCount => m_records.Count;

        public Dictionary<string, object?> GetRecord(int index) => m_records[index];

        public Dictionary<string, object?> AddRecord()
        {
            var record = new Dictionary<string, object?>();
            m_records.Add(record);
            return record;
        }

        public void AddColumn(int index, string name, object? value) => m_records[index].Add(name, value);

        public void SetColumn(int index, string name, object? value) => m_records[index][name] = value;
    }
}
