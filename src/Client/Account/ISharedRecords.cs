using System.Threading.Tasks;

namespace Client.Account;

/// <summary>The account's records of one path, which other programs can change too, as the <see cref="Delivery"/> of their changes needs them.</summary>
internal interface ISharedRecords
{
    /// <summary>Whether the records have been read so recently that a change can be based on them.</summary>
    bool AreCurrent { get; }

    /// <summary>Begins to read the records again.</summary>
    Task Read();

    /// <summary>Takes over what <see cref="Read"/> has brought, and returns whether a change can be based on it. If not, read again after a pause.</summary>
    bool FinishReading();

    /// <summary>Notes what a new change is based on.</summary>
    /// <param name="change">The change.</param>
    /// <param name="replaced">The unsent change that it replaces; null if there is none.</param>
    void NoteBase(UnsentChange change, UnsentChange? replaced);

    /// <summary>Returns what must be posted for a change, which is the backend's record with the change, and notes that the backend may hold it soon.</summary>
    string Prepare(UnsentChange change);

    /// <summary>Notes that the backend holds what was posted for a change.</summary>
    void Accept(UnsentChange change, string posted);

    /// <summary>Notes that the backend does not hold what was posted last for a change.</summary>
    void Reject(UnsentChange change);
}
