using System;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>A change that the backend has not accepted yet, in the form in which it is stored on this machine.</summary>
internal sealed class UnsentChange
{
    /// <summary>The JSON of a record that does not exist.</summary>
    public const string NoRecord = "null";

    private string? _path;

    /// <summary>The path below the service, including any query.</summary>
    public string Url { get; init; } = "";

    /// <summary>The record as this program knows it now, as JSON; null to send a file or a DELETE request.</summary>
    public string? Body { get; set; }

    /// <summary>The content of the file to post, if there is one.</summary>
    public byte[]? File { get; init; }

    /// <summary>Together with the path, identifies the changed record, so that a newer change can replace this one. Without a key, none does.</summary>
    public string? Key { get; init; }

    /// <summary>The record as this program knew it before the change, as JSON; for a file, the record that the file shows.</summary>
    /// <remarks>Null if the change is valid whatever the backend holds, such as an answer.</remarks>
    public string? Base { get; set; }

    /// <summary>The record as the backend last held it, as JSON. It can contain changes of others that this program does not show.</summary>
    public string? Stored { get; set; }

    /// <summary>The records that were posted for this change, and that the backend may hold although it has not confirmed them.</summary>
    public string[] Sent { get; set; } = [];

    /// <summary>Whether the change was made before the account's records had loaded. Nobody can tell then whether others have changed them since.</summary>
    public bool IsUnmerged { get; set; }

    /// <summary>Whether the change must be merged with the account's records when they load. It is not sent before.</summary>
    [JsonIgnore]
    public bool IsHeld { get; set; }

    /// <summary>Ends when the change may be sent; null if it may be sent at once.</summary>
    [JsonIgnore]
    public Timer? Delay { get; set; }

    /// <summary>The growing pause after each failure of this change.</summary>
    [JsonIgnore]
    public RetryPause Pause { get; } = new();

    /// <summary>Receives the backend's final answer, or null if a newer change has replaced this one.</summary>
    [JsonIgnore]
    public Action<APIResultModel<JToken>?>? Answered { get; set; }

    /// <summary>Whether everything is there that the stored form of a change must have.</summary>
    [JsonIgnore]
    public bool IsComplete => !string.IsNullOrEmpty(Url) && Sent != null && (Base == null || Key != null);

    [JsonIgnore]
    public bool IsDue => !IsHeld && Transient.IsNullOrDeleted(Delay);

    /// <summary>The address without the query, which only a DELETE request has.</summary>
    [JsonIgnore]
    public string Path => _path ??= Url.Split('?')[0];

    /// <summary>The path of the changed record. A file, such as a portrait, belongs to the record above it.</summary>
    [JsonIgnore]
    public string RecordUrl => File == null ? Url : Url[..Math.Max(0, Url.LastIndexOf('/'))];

    /// <summary>Whether a newer change makes this one obsolete.</summary>
    public bool IsReplacedBy(UnsentChange newer) => Key != null && Key == newer.Key && Path == newer.Path;

    /// <summary>Returns a copy that later changes do not affect.</summary>
    public UnsentChange Copy() => (UnsentChange)MemberwiseClone();
}
