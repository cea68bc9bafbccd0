using System.Numerics;
using K7.Engine.Animation;

namespace K7.Engine.Movies;

/// <summary>One picture of a scene and how it moves.</summary>
/// <param name="Picture">Its place among the film's pictures.</param>
/// <param name="Glows">Adds its light to what is below.</param>
/// <param name="Count">
/// More than one are strewn over the frame, where they drift, turn and come round again: petals, snow.
/// </param>
/// <param name="Drift">How far they go in a second.</param>
public sealed record MovieLayer(int Picture, bool Glows, int Count, Vector2 Drift, MotionTrack[] Moves);
