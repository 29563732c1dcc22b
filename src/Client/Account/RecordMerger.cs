using System;
using Tech.Pellora;

namespace Client.Account;

/// <summary>Compares an earlier session's unsent change with the record that the backend holds now, and merges them if somebody else has changed it.</summary>
/// <param name="keyOf">Returns the key with which a record is posted; see <see cref="Outbox.Post"/>.</param>
internal sealed class RecordMerger<T>(Func<T, string> keyOf) where T : class
{
    public Func<T, string> KeyOf { get; } = keyOf;

    /// <summary>Returns what the user can change of a record.</summary>
    public Func<T, object?> ValueOf { get; init; } = static record => record;

    /// <summary>Adds a change to the backend's record. The last argument is the record before the change, if there was one.</summary>
    /// <remarks>Without this, the backend's record stays as it is.</remarks>
    public Action<T, T, T?>? Add { get; init; }

    public bool IsSame(string one, string other) => Normalise(one) == Normalise(other);

    /// <summary>Merges records that are given as JSON.</summary>
    public string Merge(string stored, string changed, string original)
    {
        var record = RecordJson.Read<T>(stored)!;
        Add?.Invoke(record, RecordJson.Read<T>(changed)!, RecordJson.Read<T>(original));
        return RecordJson.Write(record);
    }

    private string? Normalise(string json) => RecordJson.Read<T>(json) is { } record ? RecordJson.Write(ValueOf(record)) : null;
}
