using System.Net;
using Microsoft.AspNetCore.Connections;

namespace K7.Server.Http;

/// <summary>
/// The connections to the server. When there are as many as it can have, a new one takes the place of another: of the address
/// that has the most, the one on which nothing was asked for the longest. So nobody keeps others out by saying nothing.
/// </summary>
internal sealed class OpenLines(int most)
{
    private readonly Dictionary<string, Line> _lines = [];

    /// <summary>Serves a connection for as long as it is open.</summary>
    public async Task Keep(ConnectionContext connection, ConnectionDelegate serve)
    {
        var line = new Line(connection) { LastHeard = Environment.TickCount64 };
        lock (_lines)
        {
            if (_lines.Count >= most)
                GiveUpOne();
            _lines.Add(connection.ConnectionId, line);
        }
        try
        {
            await serve(connection);
        }
        finally
        {
            lock (_lines)
                _lines.Remove(connection.ConnectionId);
        }
    }

    /// <summary>Notes that something was asked for on a line.</summary>
    public void Hear(string connectionId)
    {
        lock (_lines)
        {
            if (_lines.TryGetValue(connectionId, out var line))
                line.LastHeard = Environment.TickCount64;
        }
    }

    private void GiveUpOne()
    {
        var crowd = _lines.Values.GroupBy(line => line.From).MaxBy(group => group.Count())!;
        var quietest = crowd.MinBy(line => line.LastHeard)!.Connection;
        _lines.Remove(quietest.ConnectionId);
        quietest.Abort();
    }

    private sealed class Line(ConnectionContext connection)
    {
        public ConnectionContext Connection => connection;

        public IPAddress? From { get; } = (connection.RemoteEndPoint as IPEndPoint)?.Address;

        public long LastHeard { get; set; }
    }
}
