using System;
using System.Collections.Generic;
using System.Threading.Tasks;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>A change that the backend has not accepted yet, in the form in which it is stored on this machine.</summary>
internal sealed class UnsentChange
{
    /// <summary>The path below the service, including any query.</summary>
    public string Url { get; init; } = "";

    /// <summary>The record to post; null to send a file or a DELETE request.</summary>
    public string? Body { get; init; }

    /// <summary>The content of the file to post, if there is one.</summary>
    public byte[]? File { get; init; }

    /// <summary>Together with the path, identifies the changed record, so that a newer change can replace this one. Without a key, none does.</summary>
    public string? Key { get; init; }

    /// <summary>Whether the change was made without the account's data. It is never sent, because it must first be merged with that data.</summary>
    public bool IsUnmerged { get; init; }

    /// <summary>The record as the backend last confirmed it, as JSON. Null if the change is valid whatever the backend holds, such as an answer.</summary>
    public string? Base { get; set; }

    /// <summary>The earlier values that this change has replaced, if the backend may have received them without its answer arriving.</summary>
    public string[] Replaced { get; set; } = [];

    /// <summary>Whether an earlier session has left the change, which must be compared with the backend's present record before it is sent.</summary>
    [JsonIgnore]
    public bool IsHeld { get; set; }

    /// <summary>Whether the backend may have received the change although no answer has arrived.</summary>
    [JsonIgnore]
    public bool MayHaveArrived { get; set; }

    /// <summary>Ends when the change may be sent; null if it may be sent at once.</summary>
    [JsonIgnore]
    public Timer? Delay { get; set; }

    /// <summary>The growing pause after each failure of this change.</summary>
    [JsonIgnore]
    public RetryPause Pause { get; } = new();

    /// <summary>Receives the backend's final answer, or null if a newer change has replaced this one.</summary>
    [JsonIgnore]
    public Action<APIResultModel<JToken>?>? Answered { get; set; }

    /// <summary>The request that is on its way to the backend; null if there is none.</summary>
    [JsonIgnore]
    public Task<APIResultModel<JToken>>? Request { get; set; }

    [JsonIgnore]
    public bool CanBeSent => !IsUnmerged && !IsHeld;

    [JsonIgnore]
    public bool IsDue => CanBeSent && Transient.IsNullOrDeleted(Delay);

    /// <summary>The path of the changed record. A file, such as a portrait, belongs to the record above it.</summary>
    [JsonIgnore]
    public string RecordUrl => File == null ? Url : Url[..Url.LastIndexOf('/')];

    /// <summary>The records that the backend can hold if nobody else has changed them.</summary>
    [JsonIgnore]
    public IEnumerable<string> OwnValues => Body == null ? [Base!] : [Body, Base!, .. Replaced];

    /// <summary>The address without the query, which only a DELETE request has.</summary>
    private string Path => Url.Split('?')[0];

    /// <summary>Whether a newer change makes this one obsolete. One that must still be merged replaces only others of its kind.</summary>
    public bool IsReplacedBy(UnsentChange newer) => Key != null && Key == newer.Key && Path == newer.Path && (IsUnmerged || !newer.IsUnmerged);

    /// <summary>Continues an unsent change that this one replaces, so that both count as one change of the record that the backend last confirmed.</summary>
    public void TakeOverBase(UnsentChange earlier)
    {
        Base = earlier.Base;
        var isUncertain = earlier.MayHaveArrived || earlier.Request != null;
        Replaced = isUncertain && earlier.Body != null ? [.. earlier.Replaced, earlier.Body] : earlier.Replaced;
    }
}
