/*
 * Maps a partial to and from a bare JSON array by letting the serializer handle a double[], so
 * only the order and count of the values are decided here.
 */
using System;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace WrenfoldTools.Sound;

/// <summary>Reads a <see cref="Partial"/> from the list of its values, the last of which may be missing.</summary>
internal sealed class PartialConverter : JsonConverter<Partial>
{
    /// <summary>
    /// [2, 0.5] gives a decay of 0; a list of any other length than two or three throws.
    /// </summary>
    public override Partial Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        JsonSerializer.Deserialize<double[]>(ref reader, options) switch
        {
            [var ratio, var level] => new Partial(ratio, level, 0),
            [var ratio, var level, var seconds] => new Partial(ratio, level, seconds),
            _ => throw new JsonException("a partial has a ratio, a level and the seconds of its decay"),
        };

    /// <summary>
    /// Writes all three values, even a decay of 0, in the order that Read expects.
    /// </summary>
    public override void Write(Utf8JsonWriter writer, Partial partial, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, new[] { partial.Ratio, partial.Level, partial.DecaySeconds }, options);
}
