using System;
using System.Linq;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tech.Pellora;

namespace Client.Account;

/// <summary>Merges the changes of a record with what others have changed in it since. Records are given as JSON.</summary>
/// <param name="keyOf">Returns the key with which a record is posted; see <see cref="Outbox.Post"/>.</param>
internal sealed class RecordMerger<T>(Func<T, string> keyOf) where T : class, new()
{
    /// <param name="record">The backend's record.</param>
    /// <param name="stored">The progress in that record.</param>
    /// <param name="changed">The progress that this program has reached without knowing that record.</param>
    /// <param name="original">The progress from which this program started.</param>
    /// <returns>The progress of both together, or null if the member counts no progress in this record.</returns>
    public delegate int? ProgressHandler(T record, int stored, int changed, int original);

    public Func<T, string> KeyOf { get; } = keyOf;

    /// <summary>Creates a record as it is before its first change.</summary>
    public Func<T> Create { get; init; } = static () => new T();

    /// <summary>The name of the member that every change sets, even to the value that this program knows already; null if there is none.</summary>
    public string? Chosen { get; init; }

    /// <summary>The names of the members that only make sense together, such as a page and the position on it.</summary>
    public string[] Inseparable { get; init; } = [];

    /// <summary>The name of the member that counts progress; null if there is none.</summary>
    public string? Progress { get; init; }

    public ProgressHandler AddProgress { get; init; } = static (_, _, _, _) => null;

    /// <summary>Applies a change to a record, and returns the result. What the change has not touched stays as it is.</summary>
    /// <param name="record">The backend's record, to which other changes may have been applied already.</param>
    /// <param name="stored">The backend's record.</param>
    /// <param name="change">The change.</param>
    /// <exception cref="JsonException">The change is damaged.</exception>
    public string Apply(string record, string stored, UnsentChange change)
    {
        // Most often, nobody else has changed the record.
        if (record == UnsentChange.NoRecord || (record == change.Base && record == change.Stored))
            return RecordJson.Write(Read(change.Body!));
        var result = Members(record);
        var body = Members(change.Body!);
        var before = Members(change.Base!);
        var present = Members(stored);
        var past = Members(change.Stored ?? change.Base!);
        foreach (var (name, value) in body)
        {
            var isChangedHere = name == Chosen || IsChanged(name, body, before);
            var isChangedElsewhere = !change.IsUnmerged && IsChanged(name, present, past);
            if (isChangedHere && !isChangedElsewhere)
                result[name] = value;
        }

        return WithProgress(result, record, body, before);
    }

    /// <summary>Adds the progress that others have made to a change, and changes nothing else in it.</summary>
    public void Follow(UnsentChange change)
    {
        if (change.Stored == change.Base)
            return;
        var body = Members(change.Body!);
        var before = Members(change.Base!);
        change.Body = WithProgress(body, change.Stored!, body, before);
        change.Base = WithProgress(before, change.Stored!, before, before);
    }

    /// <summary>If the backend holds what was posted for a change without an answer, what it has of the change counts as known.</summary>
    public void Confirm(UnsentChange change, string stored)
    {
        if (!change.Sent.Contains(stored))
            return;
        var known = Members(change.Base!);
        var previous = Members(change.Stored ?? UnsentChange.NoRecord);
        // The rest of the backend's record can contain changes of others, which this program has never shown.
        foreach (var (name, value) in Members(stored))
        {
            if (!JToken.DeepEquals(value, previous[name]))
                known[name] = value;
        }

        change.Base = RecordJson.Write(known);
        change.Stored = stored;
    }

    /// <summary>Whether a member, or one that is inseparable from it, differs between two versions of a record.</summary>
    private bool IsChanged(string name, JObject record, JObject before)
    {
        string[] members = Inseparable.Contains(name) ? Inseparable : [name];
        return Array.Exists(members, member => !JToken.DeepEquals(record[member], before[member]));
    }

    private string WithProgress(JObject result, string stored, JObject changed, JObject original)
    {
        if (Progress != null)
        {
            var present = Number(Members(stored));
            var start = Number(original);
            // If nobody else has made any, a record may also go back.
            var sum = present == start ? Number(changed) : AddProgress(Read(stored), present, Number(changed), start);
            result[Progress] = sum ?? result[Progress];
        }

        return RecordJson.Write(RecordJson.Convert<T>(result));
    }

    private int Number(JObject record) => (int)record[Progress!]!;

    private JObject Members(string record) => RecordJson.Read<JObject>(RecordJson.Write(Read(record)))!;

    private T Read(string record) => RecordJson.Read<T>(record) ?? Create();
}
