/*
 * Holds one scene and its binary form, which Movie places after the pictures in its file. Write
 * and Read go through the same fields in the same order, with nothing in the bytes to name them. A
 * field added, dropped or moved in one must change in the other too, and files already written
 * then no longer fit.
 */
using K7.Engine.Animation;

namespace K7.Engine.Movies;

/// <summary>A stretch of a film. Its moves take all its layers along, as a camera would; times count from its start.</summary>
public sealed record MovieScene(float Start, float Length, MotionTrack[] Moves, MovieLayer[] Layers)
{
    internal void Write(BinaryWriter writer)
    {
        writer.Write(Start);
        writer.Write(Length);
        WriteMoves(writer, Moves);
        writer.Write(Layers.Length);
        foreach (var layer in Layers)
        {
            writer.Write(layer.Picture);
            writer.Write(layer.Glows);
            writer.Write(layer.Count);
            writer.Write(layer.Drift.X);
            writer.Write(layer.Drift.Y);
            WriteMoves(writer, layer.Moves);
        }
    }

    internal static MovieScene Read(BinaryReader reader)
    {
        var (start, length, moves) = (reader.ReadSingle(), reader.ReadSingle(), ReadMoves(reader));
        var layers = new MovieLayer[reader.ReadInt32()];
        // Arguments are evaluated from left to right, so the order of MovieLayer's parameters is
        // also the order of the bytes.
        for (var i = 0; i < layers.Length; i++)
            layers[i] = new MovieLayer(
                reader.ReadInt32(), reader.ReadBoolean(), reader.ReadInt32(), new(reader.ReadSingle(), reader.ReadSingle()),
                ReadMoves(reader));
        return new MovieScene(start, length, moves, layers);
    }

    private static void WriteMoves(BinaryWriter writer, MotionTrack[] moves)
    {
        // The count goes first, so a list without moves is just a 0 and comes back as an empty
        // array.
        writer.Write(moves.Length);
        foreach (var move in moves)
            move.Write(writer);
    }

    private static MotionTrack[] ReadMoves(BinaryReader reader)
    {
        var moves = new MotionTrack[reader.ReadInt32()];
        for (var i = 0; i < moves.Length; i++)
            moves[i] = MotionTrack.Read(reader);
        return moves;
    }
}
