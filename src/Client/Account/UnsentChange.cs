using System;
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

    /// <summary>Ends when the change may be sent; null if it may be sent at once.</summary>
    [JsonIgnore]
    public Timer? Delay { get; init; }

    /// <summary>Receives the backend's final answer, or null if a newer change has replaced this one.</summary>
    [JsonIgnore]
    public Action<APIResultModel<JToken>?>? Answered { get; set; }

    /// <summary>The request that is on its way to the backend; null if there is none.</summary>
    [JsonIgnore]
    public Task<APIResultModel<JToken>>? Request { get; set; }

    [JsonIgnore]
    public bool IsDue => !IsUnmerged && Transient.IsNullOrDeleted(Delay);

    /// <summary>The address without the query, which only a DELETE request has.</summary>
    private string Path => Url.Split('?')[0];

    /// <summary>Whether a newer change makes this one obsolete. One that must still be merged replaces only others of its kind.</summary>
    public bool IsReplacedBy(UnsentChange newer) => Key != null && Key == newer.Key && Path == newer.Path && (IsUnmerged || !newer.IsUnmerged);
}
